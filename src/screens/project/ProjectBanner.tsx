/*
 * Draws the head of the settings screen over the aerial photo, or over a plain colour when there
 * is none. It holds no state: the caller passes in the project's data and both actions. The lower
 * line has two roles, the address in the normal case and a press to reload when onRetry is given.
 */
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Backdrop, CustomText, IconButton } from "@/components/basic";
import { GoBack } from "@/components/chrome";
import { Shade } from "@/components/chrome/Shade";
import { colors } from "@/core/utils/colors";
import { cropImage } from "@/core/utils/files";
import { getPixel } from "@/core/utils/metrics";

/**
 * The texts and the photo may be missing or null, as they are until the project has been read; the
 * banner is drawn all the same.
 */
interface Props {
  name?: string | null;
  address?: string | null;
  /** A photo of the site from above. */
  aerialView?: string | null;
  /** Loads the project again; given only after that has failed. */
  onRetry?: () => void;
  /**
   * Called when the code icon beside the name is pressed; where it leads is the caller's choice.
   */
  onCode: () => void;
}

/** The head of a project's settings: the site, its name and where it is. */
export function ProjectBanner({ name, address, aerialView, onRetry, onCode }: Props) {
  // The inset becomes padding inside the fixed height of the banner, so the back button clears the
  // status bar while the banner keeps its size. With an inset of 40, for instance, the content is
  // left with 40 less than the full height.
  const { top } = useSafeAreaInsets();
  return (
    <Backdrop
      source={aerialView ? { uri: cropImage({ u: aerialView, s: 600 }) } : undefined}
      style={[styles.banner, { paddingTop: top }]}
    >
      {aerialView ? <Shade /> : null}
      <View style={styles.back}>
        <GoBack color={colors.white} />
      </View>
      <View style={styles.foot}>
        <View style={styles.line}>
          <CustomText numberOfLines={1} style={styles.name}>
            {name}
          </CustomText>
          <IconButton
            name="erweima-2"
            label="项目二维码"
            size={getPixel(18)}
            color={colors.white}
            onPress={onCode}
          />
        </View>
        <CustomText numberOfLines={1} style={styles.address} onPress={onRetry}>
          {onRetry ? "加载失败，点击重新加载" : address}
        </CustomText>
      </View>
    </Backdrop>
  );
}

/**
 * space-between holds the back button at the top and the texts at the bottom, whatever the inset
 * takes away. In the line with the icon, flexShrink lets a long name be cut short instead of
 * pushing the icon off the edge.
 */
const styles = StyleSheet.create({
  banner: { height: getPixel(180), justifyContent: "space-between", backgroundColor: "#0071d5" },
  back: { height: getPixel(48), justifyContent: "center", paddingHorizontal: getPixel(12) },
  foot: { gap: getPixel(6), padding: getPixel(20) },
  line: { flexDirection: "row", alignItems: "center", gap: getPixel(10) },
  // Both lines have their height before they are known.
  name: {
    flexShrink: 1,
    height: getPixel(28),
    fontSize: getPixel(20),
    lineHeight: getPixel(28),
    fontWeight: "bold",
    color: colors.white,
  },
  address: {
    height: getPixel(18),
    fontSize: getPixel(13),
    lineHeight: getPixel(18),
    color: colors.white,
  },
});
