/*
 * Draws a small framed label for a punch. One colour serves both the border and the text, and the
 * caller chooses it together with the words.
 */
import { StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { getPixel } from "@/core/utils/metrics";

/** One thing that is to be said of a punch. */
export const CardStatusTag = ({ color, label }: { color: string; label: string }) => (
  <View style={[styles.frame, { borderColor: color }]}>
    <CustomText selectable={false} style={[styles.label, { color }]}>
      {label}
    </CustomText>
  </View>
);

/**
 * No colour is set here: the border and the text get theirs inline from the `color` prop.
 */
const styles = StyleSheet.create({
  frame: {
    paddingHorizontal: getPixel(4),
    paddingVertical: getPixel(1),
    borderWidth: 1,
    borderRadius: getPixel(2),
  },
  label: { fontSize: getPixel(12), fontWeight: "bold" },
});
