/*
 * Draws a rank as a rounded, coloured badge.
 */
import { StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

/**
 * Colours for places 1 to 3, found at index - 1. Place 4, or 0 for a missing rank, finds no entry
 * and takes the fallback.
 */
const places = ["#FF6D32", "#FF8F33", "#FFB133"];

/** A place in a ranking. */
export const NumberLabel = ({ index }: { index: number }) => (
  <View style={[styles.badge, { backgroundColor: places[index - 1] ?? "#C1CED9" }]}>
    <CustomText style={styles.number}>{index}</CustomText>
  </View>
);

/**
 * The minimum width equals the height, so a single digit sits in a circle and longer numbers widen
 * it.
 */
const styles = StyleSheet.create({
  badge: {
    height: getPixel(24),
    minWidth: getPixel(24),
    paddingHorizontal: getPixel(4),
    borderRadius: getPixel(12),
    alignItems: "center",
    justifyContent: "center",
  },
  number: {
    fontSize: getPixel(16),
    fontWeight: "bold",
    fontStyle: "italic",
    color: colors.white,
  },
});
