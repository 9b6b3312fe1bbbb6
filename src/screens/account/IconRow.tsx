/*
 * Draws a menu row that can be pressed: an optional icon, a title on one line and an arrow. It
 * keeps no state; what a press does is up to the caller.
 */
import { Pressable, StyleSheet } from "react-native";
import { CustomText, FontIcon, type GlyphName } from "@/components/basic";
import { RowArrow } from "@/components/form/FormRow";
import { rowStyles } from "@/components/form/rowStyles";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

interface Props {
  /**
   * Without it no room is kept, and the title starts at the row's edge.
   */
  icon?: GlyphName;
  /**
   * Colours the icon alone, not the title.
   */
  color?: string;
  /** Design length of the icon. */
  size?: number;
  title?: string | null;
  onPress: () => void;
}

/** One way on from a menu. */
export const IconRow = ({ icon, color = colors.icon, size = 20, title, onPress }: Props) => (
  <Pressable
    accessibilityRole="button"
    style={[rowStyles.frame, rowStyles.line, styles.row]}
    onPress={onPress}
  >
    {icon && <FontIcon name={icon} size={getPixel(size)} color={color} />}
    <CustomText numberOfLines={1} selectable={false} style={[rowStyles.text, styles.title]}>
      {title}
    </CustomText>
    <RowArrow />
  </Pressable>
);

/**
 * The title takes the width that is left and may shrink below its text's length, so a long one is
 * cut off instead of pushing the arrow out.
 */
const styles = StyleSheet.create({
  row: { gap: getPixel(12) },
  title: { flex: 1, minWidth: 0 },
});
