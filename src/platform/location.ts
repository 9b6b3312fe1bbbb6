import {
  Accuracy,
  getCurrentPositionAsync,
  hasServicesEnabledAsync,
  requestForegroundPermissionsAsync,
} from "expo-location";
import { Platform } from "react-native";
import type { Point } from "@/core/utils/distance";
import { toMapPoint } from "./mapPoint";

export const isLocationOn = () => hasServicesEnabledAsync();

export const askForLocation = async () => (await requestForegroundPermissionsAsync()).granted;

/** A browser would answer with the first position that it ever found. */
const options = { accuracy: Accuracy.High, ...(Platform.OS === "web" && { maximumAge: 0 }) };

/** Where the device is, in the coordinates of the maps that the app shows. */
export async function locate(timeOut: number): Promise<Point> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error("timed out")), timeOut);
  });
  try {
    const fix = getCurrentPositionAsync(options);
    const { coords } = await Promise.race([fix, late]);
    return toMapPoint(coords);
  } finally {
    clearTimeout(timer);
  }
}
