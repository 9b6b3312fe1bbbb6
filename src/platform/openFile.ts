import { File } from "expo-file-system";
import { startActivityAsync } from "expo-intent-launcher";
import { shareAsync } from "expo-sharing";
import { Platform } from "react-native";
import { Alert } from "./alert";

const VIEW = "android.intent.action.VIEW";

/**
 * The other app may read the file. It isn't given a task of its own: Android would answer before the
 * launcher listens for it, and that starts nothing more until it has its answer.
 */
const MAY_READ = 0x1;

/** The second tap of two: the file is open already. */
const IS_OPEN = "E_ACTIVITY_ALREADY_STARTED";

/**
 * Shows a local file in another app; tells the user when none can. Nothing waits for the answer,
 * which may come only when the user is back.
 */
export function openFile(uri: string) {
  // An iPhone's share sheet also offers the apps that open the file.
  const answer =
    Platform.OS === "ios"
      ? shareAsync(uri)
      : startActivityAsync(VIEW, { data: new File(uri).contentUri, flags: MAY_READ });
  answer.catch(({ code }: { code?: string }) => {
    if (code !== IS_OPEN) Alert.alert("手机上没有可以打开此文件的应用");
  });
}
