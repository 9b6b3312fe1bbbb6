/*
 * Draws a white letter centred on a small rounded square.
 */
import { StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

interface Props {
  /**
   * Best a single character, as the square has a fixed size and doesn't grow with the text.
   */
  letter: string;
  /**
   * The accent colour if left out. The letter stays white, so a pale colour would hide it.
   */
  color?: string;
}

/** The character by which a kind of journal is known. */
export const LetterBadge = ({ letter, color = colors.accent }: Props) => (
  <View style={[styles.badge, { backgroundColor: color }]}>
    <CustomText selectable={false} style={styles.letter}>
      {letter}
    </CustomText>
  </View>
);

const styles = StyleSheet.create({
  badge: {
    width: getPixel(36),
    height: getPixel(36),
    alignItems: "center",
    justifyContent: "center",
    borderRadius: getPixel(4),
  },
  letter: { fontSize: getPixel(18), color: colors.white },
});
