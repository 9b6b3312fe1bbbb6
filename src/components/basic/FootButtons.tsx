/*
 * Lays its children out in a white row in which every button gets the same share of the width. A
 * null or false child gets no slot, so if one of two buttons is left out, the other takes the
 * whole row.
 */
import { Children, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useWhiteFoot } from "@/core/screen/lowerEdge";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

/** The buttons at the foot of a page: side by side, equally wide. */
export function FootButtons({ children }: { children: ReactNode }) {
  useWhiteFoot();
  return (
    <View style={styles.bar}>
      {Children.map(children, (button) => button && <View style={styles.button}>{button}</View>)}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    gap: getPixel(12),
    paddingHorizontal: getPixel(16),
    paddingVertical: getPixel(10),
    backgroundColor: colors.white,
  },
  button: { flex: 1 },
});
