/*
 * Gathers the user's settings, links to further pages and the way to sign out. What the app stores
 * is read from appStore and changed through accountStore, while the notification permission
 * belongs to the system and can only be read here and changed in the system's own settings.
 * Signing out runs only after a confirmation.
 */
import { observer } from "mobx-react";
import { useEffect, useState } from "react";
import { AppState, Linking, Platform, ScrollView, StyleSheet } from "react-native";
import { CustomButtonBorder } from "@/components/basic";
import { PanelDivider, PanelSelect, PanelSwitch } from "@/components/form";
import { askFirst, useRequest } from "@/components/record";
import type { ScreenProps } from "@/core/navigation/navigation";
import { logout } from "@/core/screen/session";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { Alert } from "@/platform/alert";
import { mayNotify } from "@/platform/notifications";
import accountStore from "./AccountStore";

/**
 * If the settings can't be opened, an alert tells the user to go there by hand.
 */
const openSystemSettings = () =>
  Linking.openSettings().catch(() =>
    Alert.alert("提示", "请前往系统设置页面配置通知权限", [{ text: "确定" }]),
  );

/** Whether the app may notify; the user may change that while the app is in the background. */
function Notifications() {
  // Reads as off until the first answer arrives.
  const [isOn, setOn] = useState(false);
  useEffect(() => {
    // A failed read is dropped and leaves the last known state showing.
    const read = () => void mayNotify().then(setOn, () => {});
    read();
    // Coming back from the system settings makes the app active again, which is when a changed
    // permission shows up.
    const events = AppState.addEventListener("change", (state) => state === "active" && read());
    // Without this the listener would go on reading after the row is gone.
    return () => events.remove();
  }, []);
  return (
    <PanelSelect
      title="新消息通知"
      value={isOn ? "已开启" : "未开启"}
      onPress={openSystemSettings}
    />
  );
}

/** How the app behaves for this user, and the way out. */
function Settings({ navigation }: ScreenProps<"Settings">) {
  const request = useRequest();
  const leave = () => askFirst("退出登录后，你将不会再收到Brellin(专业版)的消息", logout, "确定");
  // The photo switch shows the store's value and keeps none itself, so it moves only when the user
  // in the store changes. The notification row is for iOS only.
  return (
    <ScrollView>
      <PanelSelect
        title="账号与安全"
        placeholder=""
        onPress={() => navigation.navigate("AccountSecurity")}
      />
      <PanelDivider />
      {Platform.OS === "ios" && <Notifications />}
      <PanelSwitch
        label="拍照保存相册"
        value={appStore.user?.savePics}
        onPress={(isOn) => void request(() => accountStore.userEditSavePics(isOn), "修改中")}
      />
      <PanelSelect title="关于我们" placeholder="" onPress={() => navigation.navigate("About")} />
      <CustomButtonBorder
        text="退出登录"
        containerStyle={styles.leave}
        buttonStyle={styles.leaveFrame}
        textStyle={styles.leaveText}
        onPress={leave}
      />
    </ScrollView>
  );
}

export default observer(Settings);

const styles = StyleSheet.create({
  leave: {
    width: "auto",
    marginTop: getPixel(24),
    marginHorizontal: getPixel(16),
  },
  leaveFrame: { borderColor: colors.line },
  leaveText: { color: colors.red },
});
