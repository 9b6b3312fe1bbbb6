import { Platform } from "react-native";
import { keyValueStore } from "./keyValueStore";

/** Loaded when it is needed: the package listens for pushes from then on. */
const library = () => import("expo-notifications");

const ASKED = "askedToNotify";

/** Whether the phone shows, sounds and counts what the app reports. */
export async function mayNotify(): Promise<boolean> {
  const { granted, ios } = await (await library()).getPermissionsAsync();
  if (Platform.OS !== "ios") return granted;
  return Boolean(ios?.allowsAlert && ios.allowsSound && ios.allowsBadge);
}

/** Once on each phone: Android doesn't tell a refusal from a question that was never asked. */
async function askToNotify() {
  if (await keyValueStore.read(ASKED)) return;
  await keyValueStore.write(ASKED, "1");
  await (await library()).requestPermissionsAsync();
}

/**
 * Has the phone take pushes. Resolves with the token under which an iPhone is reached; other phones
 * have none, since the library only knows Google's, which the messaging service doesn't take.
 */
export async function startPushes(): Promise<string> {
  await askToNotify();
  if (Platform.OS !== "ios") return "";
  return String((await (await library()).getDevicePushTokenAsync()).data);
}

/** Nobody reads on a phone what is sent to a user who has signed out of it. */
export async function stopPushes() {
  if (Platform.OS === "ios") await (await library()).unregisterForNotificationsAsync();
}
