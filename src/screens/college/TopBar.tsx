/*
 * Lays out a header in three parts, with the way back on the left, the children in the middle and
 * an optional element on the right, and offers a title to put in the middle.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { GoBack, SafeAreaHeader } from "@/components/chrome";
import { getPixel } from "@/core/utils/metrics";

interface Props {
  right?: ReactNode;
  children?: ReactNode;
}

/**
 * A long title is cut to one line, as the bar's height is fixed.
 */
export const TopTitle = ({ text }: { text: string }) => (
  <CustomText accessibilityRole="header" numberOfLines={1} style={styles.title}>
    {text}
  </CustomText>
);

/** The header of a screen whose middle is more than a title. */
export const TopBar = ({ right, children }: Props) => (
  <SafeAreaHeader>
    <View style={styles.bar}>
      <View style={styles.side}>
        <GoBack />
      </View>
      <View style={styles.middle}>{children}</View>
      <View style={[styles.side, styles.right]}>{right}</View>
    </View>
  </SafeAreaHeader>
);

/**
 * Both sides are equally wide even when nothing stands on the right, which keeps the middle
 * centred in the bar.
 */
const styles = StyleSheet.create({
  bar: {
    height: 48,
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(8),
    paddingHorizontal: getPixel(12),
  },
  side: { width: getPixel(62), flexDirection: "row" },
  right: { justifyContent: "flex-end" },
  title: { fontSize: getPixel(17), fontWeight: "600", color: "#000" },
  middle: { flex: 1, minWidth: 0, alignItems: "center" },
});
