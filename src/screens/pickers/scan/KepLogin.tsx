/*
 * Shows a confirmation page for the request id in the route params and, on consent, has the store
 * grant it. Success leads back to the page before; a failed grant shows a toast and leaves the
 * page open, so the user can press again or cancel. The close and cancel controls both go back
 * without sending anything.
 */
import { Image, Pressable, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { CustomButton, CustomText, SmallPressable } from "@/components/basic";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import kepLoginStore from "./KepLoginStore";

/** Asks whether the web console may sign in as the user. */
export default function KepLogin({ navigation, params: { id } }: ScreenProps<"KepLogin">) {
  const { top } = useSafeAreaInsets();
  const leave = () => navigation.goBack();
  const allow = async () => {
    // Without an id there is no request to grant, so the press ends here and the page stays as it
    // is.
    if (!id) return;
    try {
      // The store itself tries a second time with a refreshed token when the first try is refused
      // as unauthenticated, so a rejection that arrives here is final for this press.
      await kepLoginStore.kepLogin(id);
      showToast("成功");
      leave();
    } catch {
      showToast("授权失败");
    }
  };
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <Pressable accessibilityRole="button" style={styles.close} onPress={leave}>
        <CustomText selectable={false} style={styles.closeText}>
          关闭
        </CustomText>
      </Pressable>
      <View style={styles.upper}>
        <Image
          source={require("@/assets/brl/images/pickers/kep_login.png")}
          style={styles.picture}
        />
        <CustomText style={styles.title}>网页端登录确认</CustomText>
      </View>
      <View style={styles.lower}>
        <CustomButton
          text="登录网页端"
          containerStyle={styles.box}
          buttonStyle={styles.allow}
          onPress={allow}
        />
        <SmallPressable onPress={leave}>
          <CustomText selectable={false} style={styles.cancel}>
            取消登录
          </CustomText>
        </SmallPressable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  close: { alignSelf: "flex-start", padding: getPixel(16) },
  closeText: { fontSize: getPixel(16), color: colors.accent },
  upper: { flex: 3, alignItems: "center", justifyContent: "center", gap: getPixel(30) },
  picture: { width: getPixel(143), height: getPixel(112) },
  title: { fontSize: getPixel(18), color: colors.title },
  lower: { flex: 2, alignItems: "center", gap: getPixel(22) },
  box: { width: getPixel(200) },
  allow: { height: getPixel(45) },
  cancel: { fontSize: getPixel(15), color: colors.textSecond },
});
