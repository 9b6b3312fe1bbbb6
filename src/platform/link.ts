import { Linking, Platform } from "react-native";
import { Alert } from "./alert";
import { showToast } from "./toast";

/**
 * Opens a web, telephone or other link outside the app; resolves with whether that went. Phones are
 * not asked first whether they can: they say no to every kind of link that the build doesn't name.
 */
export async function openLink(url: string) {
  try {
    await Linking.openURL(url);
    return true;
  } catch {
    return false;
  }
}

/** `written` is the number as the user reads it when the phone can't dial. */
async function dial(number: string, written: string) {
  try {
    if (await Linking.canOpenURL(`tel:${number}`)) await Linking.openURL(`tel:${number}`);
    else Alert.alert("提示", `您的设备不支持该功能，请手动拨打 ${written}`, [{ text: "确定" }]);
  } catch (failure) {
    showToast(`出错了：${failure instanceof Error ? failure.message : failure}`);
  }
}

interface CallOptions {
  /** Asks this first. */
  ask?: string;
  /** iPhones ask by themselves before they dial. */
  askOnIos?: boolean;
}

/** Calls a number with the phone's dialler: a person's at once, the hotline after a question. */
export function callNumber(number: string, { ask, askOnIos = true }: CallOptions = {}) {
  if (!ask) return dial(number, number);
  const call = () => dial(number, `tel:${number}`);
  if (Platform.OS === "ios" && !askOnIos) return call();
  Alert.alert("提示", ask, [{ text: "取消" }, { text: "确定", onPress: call }]);
}
