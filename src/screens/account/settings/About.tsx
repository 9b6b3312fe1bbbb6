/*
 * Shows the app's icon, name and product version, links to three web pages, and leads to the
 * version page. The web pages come from the `pages` table and open in the shared "CommonPage" as a
 * webview; the notice at the bottom is read from `AppConfig`.
 */
import { Image, Pressable, ScrollView, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { PanelSelect } from "@/components/form";
import { AppConfig } from "@/core/config/AppConfig";
import { featuresUrl, privacyUrl, serviceUrl } from "@/core/config/sites";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { Alert } from "@/platform/alert";
import { appVersion } from "@/platform/appVersion";

/**
 * `as const` keeps each entry a pair of title and address, so the destructuring in `map` stays
 * precisely typed. The title also serves as the React key, so two entries mustn't share one.
 */
const pages = [
  ["新功能介绍", featuresUrl],
  ["服务协议", serviceUrl],
  ["隐私协议", privacyUrl],
] as const;

/** What the product calls itself; each build has a version of its own. */
const PRODUCT_VERSION = "3.13.1.1";

/** The app, its version, and the pages about it. */
export default function About({ navigation }: ScreenProps<"About">) {
  // A long press on the notice shows `appVersion`, which comes from the platform and is
  // independent of the `PRODUCT_VERSION` printed under the name, so changing one doesn't move the
  // other. A plain tap does nothing, as just `onLongPress` is set.
  return (
    <ScrollView>
      <View style={styles.app}>
        <Image source={require("@/assets/images/icon.png")} style={styles.icon} />
        <CustomText style={styles.name}>Brellin(专业版)</CustomText>
        <CustomText style={styles.version}>Version {PRODUCT_VERSION}</CustomText>
      </View>
      {pages.map(([title, link]) => (
        <PanelSelect
          key={title}
          title={title}
          placeholder=""
          onPress={() => navigation.navigate("CommonPage", { type: "webview", title, link })}
        />
      ))}
      <PanelSelect title="版本更新" placeholder="" onPress={() => navigation.navigate("Version")} />
      <Pressable onLongPress={() => Alert.alert(appVersion)}>
        <CustomText numberOfLines={2} style={styles.notice}>
          {AppConfig.getValue("publisherNotice")}
        </CustomText>
      </Pressable>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  app: { alignItems: "center", gap: getPixel(8), paddingVertical: getPixel(36) },
  icon: { width: getPixel(72), height: getPixel(72), borderRadius: getPixel(16) },
  name: { fontSize: getPixel(18), fontWeight: "bold", color: colors.title },
  version: { fontSize: getPixel(13), color: colors.textSecond },
  notice: {
    padding: getPixel(24),
    textAlign: "center",
    fontSize: getPixel(12),
    color: colors.textSecond,
  },
});
