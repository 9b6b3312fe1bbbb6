import * as Updates from "expo-updates";

/** The build value that a published update carries in its own configuration. */
const modeOf = (manifest: object) =>
  (manifest as { extra?: { expoClient?: { extra?: { values?: { updateMode?: string } } } } }).extra
    ?.expoClient?.extra?.values?.updateMode ?? "";

/**
 * Fetches a newer version of the app's script, to run from the next start on. Resolves with the
 * mode it was published with, or "" when there is nothing to install. A launch that fails is rolled
 * back by the service itself.
 */
export async function installUpdate(): Promise<string> {
  if (!Updates.isEnabled) return "";
  const found = await Updates.checkForUpdateAsync();
  const mode = found.isAvailable ? modeOf(found.manifest) : "";
  if (mode === "") return "";
  const { isNew } = await Updates.fetchUpdateAsync();
  return isNew ? mode : "";
}

export const restartApp = () => void Updates.reloadAsync().catch(() => {});

/** A phone has the scripts of all its screens. */
export const renewPage = async () => {};
