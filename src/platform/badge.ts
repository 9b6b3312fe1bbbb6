import { Platform } from "react-native";

/** The number on the app's icon, once the user allows it; only iOS has one that the app sets. */
export async function setIconBadge(count: number) {
  if (Platform.OS !== "ios") return;
  try {
    // The package registers for pushes as soon as it is loaded, which other phones don't need.
    const { setBadgeCountAsync } = await import("expo-notifications");
    await setBadgeCountAsync(count);
  } catch {
    // Without a number the list of messages still says it.
  }
}
