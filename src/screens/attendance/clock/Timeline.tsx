import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

interface Props {
  dotColor?: string;
  isLast: boolean;
  children: ReactNode;
}

/** An entry of the day, with the line that leads down to the next. */
export const Timeline = ({ dotColor = "#D1D5DA", isLast, children }: Props) => (
  <View style={styles.entry}>
    <View style={styles.track}>
      <View style={[styles.dot, { backgroundColor: dotColor }]} />
      {!isLast && <View style={styles.line} />}
    </View>
    <View style={styles.content}>{children}</View>
  </View>
);

const DOT = getPixel(9);

const styles = StyleSheet.create({
  entry: { flexDirection: "row", paddingHorizontal: getPixel(16) },
  track: { width: DOT, alignItems: "center" },
  dot: { width: DOT, height: DOT, marginVertical: getPixel(6), borderRadius: DOT / 2 },
  // One dashed side alone isn't drawn on every phone: a box of no width is.
  line: {
    flex: 1,
    width: 0,
    borderWidth: 0.5,
    borderStyle: "dashed",
    borderColor: colors.placeholder,
  },
  content: {
    flex: 1,
    minWidth: 0,
    gap: getPixel(4),
    paddingLeft: getPixel(12),
    paddingBottom: getPixel(24),
  },
});
