/*
 * Draws one row with an icon and a text beside it; it takes no presses itself.
 */
import { StyleSheet, View } from "react-native";
import { CustomText, FontIcon, type GlyphName } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

interface Props {
  text: string;
  icon: GlyphName;
  /**
   * Tints the icon alone; the text keeps the title colour.
   */
  color?: string;
}

/** An entry of an action sheet that is told by its sign, too. */
export const SheetOption = ({ text, icon, color = colors.accent }: Props) => (
  <View style={styles.option}>
    <FontIcon name={icon} size={getPixel(22)} color={color} />
    <CustomText selectable={false} style={styles.text}>
      {text}
    </CustomText>
  </View>
);

const styles = StyleSheet.create({
  option: { flexDirection: "row", alignItems: "center", gap: getPixel(10) },
  text: { fontSize: getPixel(16), color: colors.title },
});
