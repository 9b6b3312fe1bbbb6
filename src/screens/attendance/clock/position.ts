import attendanceAppStore from "@/components/attendance/AttendanceAppStore";
import { ExpoApi, type Position } from "@/core/device/ExpoApi";
import { isInRange, type Point } from "@/core/utils/distance";
import clockInStore from "./ClockInStore";
import type { DayCards } from "./clockInGql";

type Group = NonNullable<DayCards["group"]>;

/** A group's places, and how far around them its people may punch. */
export type GroupPlaces = Pick<Group, "coordinates" | "range">;

/** What stands for an address that the map service doesn't know, or didn't answer. */
const NO_ADDRESS = ["当前经纬度所属国家及地区无法显示", ""];

/** Without a group every place is in range. The day may not have been read yet. */
function placesOf({ attendanceCardsByDate, myStaff }: typeof clockInStore) {
  const { currentDateTime, isHaveGroup, group } = attendanceCardsByDate;
  return !currentDateTime || isHaveGroup ? (group ?? myStaff.attendanceGroup) : null;
}

/** How often the position was asked for: an answer comes too late once it is asked for again. */
let asked = 0;

/** Finds out where the user punches; resolves with false when the answer came too late. */
export async function locate(): Promise<boolean> {
  asked += 1;
  const mine = asked;
  try {
    const found = await ExpoApi.getCurrentPositionAsync({ precise: true });
    if (mine !== asked) return false;
    const group = placesOf(clockInStore);
    const { position, inRange } = group
      ? placeAmong(found, group)
      : { position: found, inRange: true };
    attendanceAppStore.setState({ locationInfo: position });
    clockInStore.setState({ inRange, getLocationSuccess: true, getLocationPermissions: true });
    return true;
  } catch (failure) {
    if (mine !== asked) return false;
    // Whoever asked before needn't wait any longer either.
    if (clockInStore.getLocationSuccess === null) {
      clockInStore.setState({ getLocationSuccess: false });
    }
    throw failure;
  }
}

export function placeAmong(position: Position, { coordinates, range }: GroupPlaces) {
  const options = { range: range ?? 0 };
  const near = (coordinates ?? []).find(
    (place) => place && isInRange(position, pointOf(place), options),
  );
  const isUnknown = near !== undefined && NO_ADDRESS.includes(position.address);
  return {
    position: isUnknown ? { ...position, address: near?.address ?? "" } : position,
    inRange: near !== undefined,
  };
}

const pointOf = (place: { longitude: string | null; latitude: string | null }): Point => ({
  longitude: Number(place.longitude),
  latitude: Number(place.latitude),
});
