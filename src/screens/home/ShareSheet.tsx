/*
 * Offers two ways to recommend the app through WeChat, to a friend or to Moments, in a menu that
 * slides over the screen at its owner's request. The owner opens and closes it through the ref. A
 * choice closes the menu and then starts the share, which first checks that WeChat is installed
 * and reports problems in an alert.
 */
import { type Ref, useImperativeHandle, useRef } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, type GlyphName } from "@/components/basic";
import { PopMenu, type PopMenuRef } from "@/components/chrome";
import { sharePage, sharePicture } from "@/core/config/sites";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { Alert } from "@/platform/alert";
import { type ShareScene, wechat } from "@/platform/wechat";

/**
 * `scene` is handed to the WeChat call unchanged and also serves as the list key, so it must be
 * unique here.
 */
const ways: { scene: ShareScene; icon: GlyphName; color: string; label: string }[] = [
  { scene: 0, icon: "weixin2", color: "#3CB035", label: "微信好友" },
  { scene: 1, icon: "moments", color: "#FFB316", label: "微信朋友圈" },
];

async function share(scene: ShareScene) {
  // A check that fails counts as not installed, so the user gets the hint to install instead of an
  // unhandled rejection.
  if (!(await wechat.isInstalled().catch(() => false))) {
    Alert.alert("请安装微信");
    return;
  }
  try {
    await wechat.sharePage(scene, {
      title: "监理工作，就用Brellin",
      description: `您的好友${appStore.user?.name ?? ""}邀请你使用监理管理工具Brellin`,
      thumbnail: sharePicture,
      address: sharePage,
    });
  } catch (failure) {
    // The thrown value is taken to be an Error, whose message is shown to the user as it is.
    Alert.alert((failure as Error).message);
  }
}

/** Recommends the app to friends. */
export function ShareSheet({ ref }: { ref?: Ref<PopMenuRef> }) {
  const menu = useRef<PopMenuRef>(null);
  // The menu's ref stays inside this component, and the owner gets a handle that forwards to it.
  // Optional calls make both methods do nothing while the menu is not mounted.
  useImperativeHandle(ref, () => ({
    show: (shown) => menu.current?.show(shown),
    hide: () => menu.current?.hide(),
  }));
  return (
    <PopMenu ref={menu} height={180}>
      <View style={styles.ways}>
        {ways.map(({ scene, icon, color, label }) => (
          <Pressable
            key={scene}
            accessibilityRole="button"
            style={styles.way}
            onPress={() => {
              // Closing does not wait for the share, so the menu is not left open behind WeChat or
              // an alert.
              menu.current?.hide();
              // Nobody awaits this promise; `share` handles the rejections of both WeChat calls
              // itself.
              void share(scene);
            }}
          >
            <FontIcon name={icon} size={getPixel(44)} color={color} />
            <CustomText style={styles.label}>{label}</CustomText>
          </Pressable>
        ))}
      </View>
      <Pressable
        accessibilityRole="button"
        style={styles.cancel}
        onPress={() => menu.current?.hide()}
      >
        <CustomText style={styles.cancelText}>取消</CustomText>
      </Pressable>
    </PopMenu>
  );
}

const styles = StyleSheet.create({
  ways: { flex: 1, flexDirection: "row", alignItems: "center", justifyContent: "space-evenly" },
  way: { alignItems: "center" },
  label: { marginTop: getPixel(8), fontSize: getPixel(13), color: colors.textSecond },
  cancel: {
    height: getPixel(50),
    alignItems: "center",
    justifyContent: "center",
    borderTopWidth: 1,
    borderColor: colors.line,
  },
  cancelText: { fontSize: getPixel(16), color: colors.text },
});
