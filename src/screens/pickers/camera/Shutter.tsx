/*
 * Draws the round white camera button, which dims while it is held and leaves any guard against
 * repeated taps to `onPress`.
 */
import { Pressable, StyleSheet } from "react-native";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

/** Takes the photo. */
export const Shutter = ({ onPress }: { onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel="拍照"
    style={({ pressed }) => [styles.shutter, pressed && styles.pressed]}
    onPress={onPress}
  />
);

/**
 * The radius is half the width, 33 of 66, which makes the square a circle.
 */
const styles = StyleSheet.create({
  shutter: {
    width: getPixel(66),
    height: getPixel(66),
    borderWidth: getPixel(4),
    borderColor: colors.textHint,
    borderRadius: getPixel(33),
    backgroundColor: colors.white,
  },
  pressed: { opacity: 0.7 },
});
