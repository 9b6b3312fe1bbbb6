/*
 * A small square badge with a single character. Screen readers get the full term from the label,
 * as the character alone would say too little.
 */
import { StyleSheet } from "react-native";
import { CustomText } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

/** Marks a check item on which people's lives depend. */
export const KeyBadge = () => (
  <CustomText accessibilityLabel="保证项目" selectable={false} style={styles.badge}>
    保
  </CustomText>
);

/**
 * The line height equals the height, which centres the character vertically; change both together.
 */
const styles = StyleSheet.create({
  badge: {
    flexShrink: 0,
    width: getPixel(18),
    height: getPixel(18),
    borderRadius: getPixel(2),
    overflow: "hidden",
    fontSize: getPixel(12),
    lineHeight: getPixel(18),
    textAlign: "center",
    color: colors.white,
    backgroundColor: colors.orange,
  },
});
