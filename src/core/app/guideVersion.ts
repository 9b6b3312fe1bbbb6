import { appVersion } from "@/platform/appVersion";
import { keyValueStore } from "@/platform/keyValueStore";

const VERSION_KEY = "appVersion";

/** 1.2.10 and 1.21.0 count as one version; no version equals none. */
const digits = (version: string | null) => Number.parseInt((version ?? "").replaceAll(".", ""), 10);

/** Whether this version's guide pages are still to be shown. */
export async function needsGuide() {
  try {
    return digits(appVersion) !== digits(await keyValueStore.read(VERSION_KEY));
  } catch {
    return false;
  }
}

export const leaveGuide = () => keyValueStore.write(VERSION_KEY, appVersion).catch(() => {});
