/*
 * Draws a horizontal bar chart from plain views, one pressable row per entry in the order given.
 * Bar lengths are percentages of the greatest count, so they compare entries within one chart and
 * not between two charts. An empty list gives a short notice instead.
 */
import { type DimensionValue, Pressable, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

export interface BarRow {
  name: string;
  count: number;
  /**
   * Covers the whole row, so an entry with a count of 0 and no visible bar can still be pressed.
   */
  onPress: () => void;
}

/** Counts as bars; the greatest is as long as there is room. */
export function BarRows({ rows }: { rows: readonly BarRow[] }) {
  // The 1 guards the division below: with all counts at 0 the greatest would be 0, and 0 / 0 is
  // NaN, no valid width.
  const most = Math.max(1, ...rows.map(({ count }) => count));
  if (rows.length === 0) return <CustomText style={styles.none}>暂无数据</CustomText>;
  return (
    <View style={styles.rows}>
      {rows.map(({ name, count, onPress }, index) => {
        // Counts of 8, 4 and 0 give 100%, 50% and 0% of the room between name and number.
        const width: DimensionValue = `${(count / most) * 100}%`;
        return (
          <Pressable
            // biome-ignore lint/suspicious/noArrayIndexKey: two unit projects may bear one name
            key={index}
            accessibilityRole="button"
            style={styles.row}
            onPress={onPress}
          >
            <CustomText numberOfLines={1} selectable={false} style={styles.name}>
              {name}
            </CustomText>
            <View style={styles.room}>
              <View style={[styles.bar, { width }]} />
            </View>
            <CustomText selectable={false} style={styles.count}>
              {count}
            </CustomText>
          </Pressable>
        );
      })}
    </View>
  );
}

/**
 * The fixed name width lets the bars start at the same place. The number has a minimum width, so
 * the room is equal in all rows as long as the numbers fit into it.
 */
const styles = StyleSheet.create({
  rows: { paddingHorizontal: getPixel(16), paddingVertical: getPixel(8) },
  row: { flexDirection: "row", alignItems: "center", height: getPixel(38) },
  name: { width: getPixel(88), fontSize: getPixel(13), color: colors.textSecond },
  room: { flex: 1 },
  bar: { height: getPixel(12), borderRadius: getPixel(2), backgroundColor: "#359bff" },
  count: {
    minWidth: getPixel(34),
    marginLeft: getPixel(8),
    fontSize: getPixel(13),
    textAlign: "right",
    color: colors.title,
  },
  none: {
    paddingVertical: getPixel(24),
    fontSize: getPixel(14),
    textAlign: "center",
    color: colors.textSecond,
  },
});
