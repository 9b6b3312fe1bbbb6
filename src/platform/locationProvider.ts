import type { GeolocationResponse } from "@react-native-community/geolocation";
import { Accuracy, getCurrentPositionAsync } from "expo-location";
import { Platform, TurboModuleRegistry } from "react-native";

/** Satellite coordinates of a fresh position. */
export async function findPosition(timeOut: number) {
  if (Platform.OS === "android" && TurboModuleRegistry.get("RNCGeolocation")) {
    return askPhone(timeOut);
  }
  // On Android, in Expo Go alone: it needs Google's services and may ask to switch them on.
  const options = { accuracy: Accuracy.High, mayShowUserSettingsDialog: false };
  return (await getCurrentPositionAsync(options)).coords;
}

type Coords = GeolocationResponse["coords"];

/** How long satellites are waited for, and how long once the network knows the place well. */
const SATELLITES = 10_000;
const SATELLITES_FIRST = 3_000;

/** Metres: a position no better than this may lie on another site. */
const VAGUE = 100;

/**
 * Asks the Android phone itself, not Google's services: most phones sold in China lack them, or
 * have them without a network behind. Satellites are the more exact; the network works indoors.
 */
async function askPhone(timeOut: number): Promise<Coords> {
  const { default: Geolocation } = await import("@react-native-community/geolocation");
  Geolocation.setRNConfiguration({ skipPermissionRequests: true, locationProvider: "android" });
  const find = (enableHighAccuracy: boolean, timeout: number) =>
    new Promise<Coords>((resolve, reject) => {
      // With an age of 0, a phone whose clock is slow would give an old position for a new one.
      const options = { enableHighAccuracy, timeout, maximumAge: Number.MIN_SAFE_INTEGER };
      Geolocation.getCurrentPosition(({ coords }) => resolve(coords), reject, options);
    });

  const satellites = find(true, SATELLITES);
  const network = find(false, timeOut);
  const considered = network.then(async (coords) => {
    if (coords.accuracy > VAGUE) return satellites.catch(() => coords);
    await new Promise((resolve) => setTimeout(resolve, SATELLITES_FIRST));
    return coords;
  });
  return Promise.race([satellites.catch(() => network), considered.catch(() => satellites)]);
}
