import { Linking, Platform } from "react-native";
import { Alert } from "./alert";
import { showToast } from "./toast";

/** Opens a web, telephone or other link outside the app; resolves with whether that went. */
export async function openLink(url: string) {
  try {
    if (!(await Linking.canOpenURL(url))) return false;
    await Linking.openURL(url);
    return true;
  } catch {
    return false;
  }
}

async function dial(number: string) {
  try {
    if (await Linking.canOpenURL(`tel:${number}`)) await Linking.openURL(`tel:${number}`);
    else Alert.alert("提示", `您的设备不支持该功能，请手动拨打 tel:${number}`, [{ text: "确定" }]);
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

/** Calls a number with the phone's dialler. */
export function callNumber(number: string, { ask, askOnIos = true }: CallOptions = {}) {
  if (!ask || (Platform.OS === "ios" && !askOnIos)) return dial(number);
  Alert.alert("提示", ask, [{ text: "取消" }, { text: "确定", onPress: () => dial(number) }]);
}
