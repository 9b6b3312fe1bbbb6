import {
  getForegroundPermissionsAsync,
  hasServicesEnabledAsync,
  type LocationPermissionResponse,
  PermissionStatus,
  requestForegroundPermissionsAsync,
} from "expo-location";
import type { Point } from "@/core/utils/distance";
import { findPosition } from "./locationProvider";
import { toMapPoint } from "./mapPoint";

export const isLocationOn = () => hasServicesEnabledAsync();

/** The system's question for the position, while it is open. */
let question: Promise<LocationPermissionResponse> | null = null;

/** While it is open the system tells the app that the user has left, and then that they are back. */
export const isAskingForLocation = () => question !== null;

function ask() {
  question ??= requestForegroundPermissionsAsync().finally(() => {
    question = null;
  });
  return question;
}

/** How well the app may know the position: users can also give away only the part of the town. */
export async function askForLocation(): Promise<"precise" | "approximate" | "none"> {
  let held = await getForegroundPermissionsAsync();
  // Whether it may be asked again is the system's to say: the library hears of no change in the settings.
  if (held.status !== PermissionStatus.GRANTED) held = await ask();
  if (held.status !== PermissionStatus.GRANTED) return "none";
  const isVague = held.android?.accuracy === "coarse" || held.ios?.accuracy === "reduced";
  return isVague ? "approximate" : "precise";
}

/** Where the device is, in the coordinates of the maps that the app shows. */
export async function locate(timeOut: number): Promise<Point> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error("timed out")), timeOut);
  });
  try {
    return toMapPoint(await Promise.race([findPosition(timeOut), late]));
  } finally {
    clearTimeout(timer);
  }
}
