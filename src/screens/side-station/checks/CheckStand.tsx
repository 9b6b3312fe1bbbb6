/*
 * Shows a text handed over by the caller on a scrolling page, where it can be selected but not
 * changed.
 */
import { ScrollView, StyleSheet } from "react-native";
import { CustomText } from "@/components/basic";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

/** What the standard demands of a check point. */
export default function CheckStand({ params }: ScreenProps<"CheckStand">) {
  // `SiteCheckInfo` offers the way here only if the point's `desc` isn't empty, so no empty case
  // is handled.
  return (
    <ScrollView style={styles.page}>
      <CustomText selectable style={styles.text}>
        {params.stand}
      </CustomText>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  text: {
    margin: getPixel(20),
    fontSize: getPixel(15),
    lineHeight: getPixel(24),
    color: colors.title,
  },
});
