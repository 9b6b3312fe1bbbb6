/*
 * Draws a text button with a badge for the count at its upper right corner. A count of zero or
 * less draws no badge, 99 is shown as it is and 100 becomes "99+".
 */
import { StyleSheet, View } from "react-native";
import { CustomText, SmallPressable } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

/** The way to those who want to join, with how many wait. */
export const ReviewButton = ({ count, onPress }: { count: number; onPress: () => void }) => (
  <SmallPressable onPress={onPress}>
    <CustomText selectable={false} style={styles.text}>
      成员审核
    </CustomText>
    {count > 0 && (
      <View style={styles.badge}>
        <CustomText selectable={false} style={styles.count}>
          {count > 99 ? "99+" : count}
        </CustomText>
      </View>
    )}
  </SmallPressable>
);

/**
 * The badge is placed absolutely, so it doesn't move the text when it appears. Its least width
 * equals its height and the radius is half of that, which makes it round until a longer count
 * widens it.
 */
const styles = StyleSheet.create({
  text: { fontSize: getPixel(16), color: colors.accent },
  badge: {
    position: "absolute",
    top: getPixel(-8),
    right: getPixel(-8),
    minWidth: getPixel(16),
    height: getPixel(16),
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: getPixel(4),
    borderRadius: getPixel(8),
    backgroundColor: colors.badge,
  },
  count: { fontSize: getPixel(10), color: colors.white },
});
