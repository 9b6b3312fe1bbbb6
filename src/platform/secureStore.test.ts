/*
 * Checks that the same failed read gives null on Android but is passed on to the caller on an
 * iPhone.
 */
import { getItemAsync } from "expo-secure-store";
import { Platform } from "react-native";
import { secureStore } from "./secureStore";

jest.mock("expo-secure-store", () => ({ getItemAsync: jest.fn() }));

test("an Android phone that lost its key has kept nothing; a locked iPhone is asked again", async () => {
  // Not the "once" kind: both reads below must fail alike, so that the system alone makes the
  // difference.
  jest.mocked(getItemAsync).mockRejectedValue(new Error("Could not decrypt the value"));
  const system = jest.replaceProperty(Platform, "OS", "android");
  expect(await secureStore.read("AppStore.token")).toBeNull();
  system.replaceValue("ios");
  await expect(secureStore.read("AppStore.token")).rejects.toThrow();
});
