import { ExpoApi, type Position } from "@/core/device/ExpoApi";
import { isInRange, type Point } from "@/core/utils/distance";
import type { DayCards } from "./clockInGql";

type Group = NonNullable<DayCards["group"]>;

/** A group's places, and how far around them its people may punch. */
export type GroupPlaces = Pick<Group, "coordinates" | "range">;

/** What the map service answers where it knows no address. */
const NO_ADDRESS = "当前经纬度所属国家及地区无法显示";

/** Where the phone is, and whether that lies within the group's range; without a group it always does. */
export async function takePosition(group: GroupPlaces | null | undefined) {
  const position = await ExpoApi.getCurrentPositionAsync({ precise: true });
  return group ? placeAmong(position, group) : { position, inRange: true };
}

export function placeAmong(position: Position, { coordinates, range }: GroupPlaces) {
  const options = { range: range ?? 0 };
  const near = (coordinates ?? []).find(
    (place) => place && isInRange(position, pointOf(place), options),
  );
  const isUnknown = near !== undefined && position.address === NO_ADDRESS;
  return {
    position: isUnknown ? { ...position, address: near?.address ?? "" } : position,
    inRange: near !== undefined,
  };
}

const pointOf = (place: { longitude: string | null; latitude: string | null }): Point => ({
  longitude: Number(place.longitude),
  latitude: Number(place.latitude),
});
