import { Platform } from "react-native";

/** Loaded when it is needed: the package listens for pushes from then on. */
const library = () => import("expo-notifications");

/** Whether an iPhone shows, sounds and counts what the app reports. */
export async function mayNotify(): Promise<boolean> {
  const { ios } = await (await library()).getPermissionsAsync();
  return Boolean(ios?.allowsAlert && ios.allowsSound && ios.allowsBadge);
}

/**
 * Has an iPhone take pushes, once the user allows it; resolves with the token under which it is
 * reached. Others get none: the library only knows Google's, which the messaging service doesn't take.
 */
export async function startPushes(): Promise<string> {
  if (Platform.OS !== "ios") return "";
  const { requestPermissionsAsync, getDevicePushTokenAsync } = await library();
  await requestPermissionsAsync();
  return String((await getDevicePushTokenAsync()).data);
}

/** Nobody reads on a phone what is sent to a user who has signed out of it. */
export async function stopPushes() {
  if (Platform.OS === "ios") await (await library()).unregisterForNotificationsAsync();
}
