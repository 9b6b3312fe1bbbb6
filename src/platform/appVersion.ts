import { nativeApplicationVersion } from "expo-application";
import Constants from "expo-constants";

/** The version the device reports; in the browser, the one the app was built with. */
export const appVersion = nativeApplicationVersion ?? Constants.expoConfig?.version ?? "";
