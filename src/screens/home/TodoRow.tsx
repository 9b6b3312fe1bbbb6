/*
 * Draws one pressable line with an icon, a label, a count badge and an arrow. It holds no state:
 * the screens that list waiting work pass in the count and decide what a press does.
 */
import { Pressable, StyleSheet } from "react-native";
import { CountBadge, CustomText, FontIcon, type GlyphName } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

interface Props {
  label: string;
  icon: GlyphName;
  /**
   * May be missing while the counts are still loading; it goes to the badge as it is, so callers
   * need no fallback.
   */
  count?: number | string | null;
  onPress: () => void;
}

/** One kind of thing that waits, with how many there are. */
export const TodoRow = ({ label, icon, count, onPress }: Props) => (
  <Pressable
    accessibilityRole="button"
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    onPress={onPress}
  >
    <FontIcon name={icon} size={getPixel(30)} color={colors.accent} />
    <CustomText style={styles.label}>{label}</CustomText>
    <CountBadge count={count} />
    <FontIcon name="right" size={getPixel(14)} color={colors.placeholder} />
  </Pressable>
);

/**
 * The label takes the free width, which pushes badge and arrow to the right edge.
 */
const styles = StyleSheet.create({
  row: {
    height: getPixel(56),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(12),
    paddingHorizontal: getPixel(16),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  pressed: { backgroundColor: colors.page },
  label: { flex: 1, fontSize: getPixel(15), color: colors.text },
});
