/*
 * Calls startPushes as Android, then as iPhone: the first returns an empty string before the
 * library is loaded, the second asks and returns the mock's token.
 */
import * as library from "expo-notifications";
import { Platform } from "react-native";
import { startPushes } from "./notifications";

jest.mock("expo-notifications", () => ({
  requestPermissionsAsync: jest.fn(async () => ({ granted: false })),
  getDevicePushTokenAsync: async () => ({ type: "ios", data: "a1b2" }),
}));

test("only an iPhone asks whether it may notify, and has a token to send", async () => {
  const system = jest.replaceProperty(Platform, "OS", "android");
  expect(await startPushes()).toBe("");
  expect(library.requestPermissionsAsync).not.toHaveBeenCalled();
  system.replaceValue("ios");
  expect(await startPushes()).toBe("a1b2");
  // The count covers both calls, so Android added none.
  expect(library.requestPermissionsAsync).toHaveBeenCalledTimes(1);
});
