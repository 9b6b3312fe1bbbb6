import { getPermissionsAsync } from "expo-notifications";
import { Platform } from "react-native";

/** Whether the phone shows, sounds and counts what the app reports. */
export async function mayNotify(): Promise<boolean> {
  const { granted, ios } = await getPermissionsAsync();
  if (Platform.OS !== "ios") return granted;
  return Boolean(ios?.allowsAlert && ios.allowsSound && ios.allowsBadge);
}
