import { File } from "expo-file-system";
import { startActivityAsync } from "expo-intent-launcher";
import { shareAsync } from "expo-sharing";
import { Platform } from "react-native";
import { Alert } from "./alert";

const VIEW = "android.intent.action.VIEW";
/** Lets the other app read the file, and stand beside this one instead of over it. */
const READ_IN_NEW_TASK = 0x1 | 0x10000000;

/** Shows a local file in another app; tells the user when none can. */
export async function openFile(uri: string) {
  // An iPhone's share sheet also offers the apps that open the file.
  if (Platform.OS === "ios") return shareAsync(uri);
  const { contentUri } = new File(uri);
  try {
    await startActivityAsync(VIEW, { data: contentUri, flags: READ_IN_NEW_TASK });
  } catch {
    Alert.alert("手机上没有可以打开此文件的应用");
  }
}
