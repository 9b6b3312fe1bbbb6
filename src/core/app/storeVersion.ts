/*
 * Asks the App Store for the version it offers and opens the store's page. The reply counts only
 * when its version is newer than the installed one, and is then brought into the shape of
 * `StoreVersion`, with the size as a number and the date formatted. A look-up that fails shows a
 * toast and gives null, the same value as when there is nothing newer.
 */
import { Platform } from "react-native";
import { AppConfig } from "@/core/config/AppConfig";
import { formatDate } from "@/core/utils/dates";
import { isNewerVersion } from "@/core/utils/versions";
import { appVersion } from "@/platform/appVersion";
import { openLink } from "@/platform/link";
import { showToast } from "@/platform/toast";

/** What the store says of the version it offers. */
export interface StoreVersion {
  url: string;
  version: string;
  releaseNotes: string;
  fileSizeBytes: number;
  currentVersionReleaseDate: string;
}

interface Lookup {
  results?: {
    trackViewUrl: string;
    version: string;
    releaseNotes?: string;
    fileSizeBytes: string;
    currentVersionReleaseDate: string;
  }[];
}

const reportFailure = () => showToast("检测新版本失败，请前往应用商店更新");

/** The store's version when it is newer than this one; only production builds for iOS ask. */
export async function getIosAppVersion(): Promise<StoreVersion | null> {
  if (AppConfig.getValue("env") !== "pro" || Platform.OS !== "ios") return null;
  try {
    const reply = (await (await fetch(AppConfig.iosAppStoreUrl)).json()) as Lookup;
    const found = reply.results?.[0];
    // An empty list of results is no failure: it ends here, without a toast.
    if (!found || !isNewerVersion(found.version, appVersion)) return null;
    // With `itms-apps` in place of `https` the link opens in the store's own app instead of a
    // browser.
    return {
      url: found.trackViewUrl.replace("https", "itms-apps"),
      version: found.version,
      releaseNotes: found.releaseNotes ?? "",
      fileSizeBytes: Number.parseInt(found.fileSizeBytes, 10),
      currentVersionReleaseDate: formatDate(found.currentVersionReleaseDate, "yyyy-MM-dd hh:mm:ss"),
    };
  } catch {
    // Reached without a network, and also when the reply is not JSON.
    reportFailure();
    return null;
  }
}

export async function toAppStore(url: string) {
  if (!(await openLink(url))) reportFailure();
}
