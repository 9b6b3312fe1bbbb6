/*
 * Draws a pressable row for a menu of settings: a coloured icon, a title over a short text, and an
 * arrow at the end. It keeps no state, and a press goes to the caller's `onPress`.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, type GlyphName } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

interface Props {
  icon: GlyphName;
  color: string;
  title: string;
  brief: string;
  onPress: () => void;
}

/** A way into one group of settings, with a word on what it holds. */
export const SettingItem = ({ icon, color, title, brief, onPress }: Props) => (
  <Pressable accessibilityRole="button" style={styles.item} onPress={onPress}>
    <FontIcon name={icon} size={getPixel(20)} color={color} />
    <View style={styles.texts}>
      <CustomText selectable={false} style={styles.title}>
        {title}
      </CustomText>
      <CustomText numberOfLines={1} selectable={false} style={styles.brief}>
        {brief}
      </CustomText>
    </View>
    <FontIcon name="jinru" size={getPixel(16)} color={colors.arrow} />
  </Pressable>
);

/**
 * In `texts`, `flex: 1` takes the room between the two icons and `minWidth: 0` lets the column be
 * narrower than its text, so a long brief is cut and the arrow stays at the edge.
 */
const styles = StyleSheet.create({
  item: {
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(12),
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(12),
    backgroundColor: colors.white,
  },
  texts: { flex: 1, minWidth: 0, gap: getPixel(4) },
  title: { fontSize: getPixel(15), color: colors.title },
  brief: { fontSize: getPixel(12), color: colors.textSecond },
});
