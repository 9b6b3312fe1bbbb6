/*
 * Draws a full-width button with an icon and the caller's text, and leaves the adding itself to
 * onPress.
 */
import { Pressable, StyleSheet } from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

/** The button under a list that adds one more entry to it. */
export const AddLine = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Pressable accessibilityRole="button" style={styles.line} onPress={onPress}>
    <FontIcon name="jia" size={getPixel(13)} color={colors.accent} />
    <CustomText selectable={false} style={styles.text}>
      {text}
    </CustomText>
  </Pressable>
);

/**
 * The height is fixed, with the icon and text centred as a pair, so the line keeps its size
 * whatever the text.
 */
const styles = StyleSheet.create({
  line: {
    height: getPixel(46),
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: getPixel(6),
    backgroundColor: colors.white,
  },
  text: { fontSize: getPixel(14), color: colors.accent },
});
