import { ActivityAction, startActivityAsync } from "expo-intent-launcher";
import { Linking, Platform } from "react-native";

/**
 * Opens the system's page for the location service or for what this app may do; an iPhone has one
 * page for both. Resolves with whether that went.
 */
export async function openSystemSettings(page: "location" | "app") {
  try {
    if (Platform.OS === "android" && page === "location") {
      // Ends only when the user comes back.
      startActivityAsync(ActivityAction.LOCATION_SOURCE_SETTINGS).catch(() => {});
    } else await Linking.openSettings();
    return true;
  } catch {
    return false;
  }
}
