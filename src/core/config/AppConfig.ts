import Constants from "expo-constants";
import { Platform } from "react-native";

const values: Record<string, string | undefined> = Constants.expoConfig?.extra?.values ?? {};

/** A value fixed when the app was built (app.config.js), without surrounding blanks. */
const getValue = (name: string) => (values[name] ?? "").trim();

const host = getValue("host");

/** Drawn once, so that no cache answers the store look-up. */
const lookupNumber = Math.floor(Math.random() * 1e9);

export const AppConfig = {
  /** Any text counts as set, even one that reads as false. */
  isDebug: values.DEBUG ?? "",
  host,
  rest: { baseUrl: host + getValue("rest") },
  graphql: { baseUrl: host + getValue("graphql") },
  appState: { active: "active", background: "background", inactive: "inactive" },
  isAndroid: Platform.OS !== "ios",
  clockInStatus: { Earlier: "早退", Late: "迟到", Normal: "正常", Out: "范围外" },
  iosAppStoreUrl: `${getValue("iosLookup")}/cn/lookup?bundleId=${getValue("iosBundleId")}&num=${lookupNumber}`,
  getValue,
} as const;

export default AppConfig;
