/*
 * Lays out figures side by side in cells of equal width and highlights the selected one. It keeps
 * no selection of its own: a press reports the cell's index, and the parent passes the new
 * selectedTab back.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

interface Props {
  /**
   * The label is also the React key, so it has to be unique within the row.
   */
  data: readonly { num: number; label: string; color: string }[];
  /**
   * Counts from 0. Left out, it equals no index and nothing is marked.
   */
  selectedTab?: number;
  /**
   * Without it the cells are disabled and lose their button role.
   */
  onPress?: (index: number) => void;
}

/** A row of figures, each with its label; one of them may be marked. */
export const StatisticPanel = ({ data, selectedTab, onPress }: Props) => (
  <View style={styles.row}>
    {data.map(({ num, label, color }, index) => {
      const isSelected = index === selectedTab;
      return (
        <Pressable
          key={label}
          style={styles.cell}
          disabled={!onPress}
          accessibilityRole={onPress && "button"}
          onPress={() => onPress?.(index)}
        >
          <CustomText style={[styles.number, { color: isSelected ? colors.accent : color }]}>
            {num}
          </CustomText>
          <CustomText style={[styles.label, isSelected && styles.selected]}>{label}</CustomText>
          <View style={[styles.bar, isSelected && styles.marked]} />
        </Pressable>
      );
    })}
  </View>
);

/**
 * The bar takes up its height in each cell and `marked` only colours it, so a change of selection
 * moves nothing.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", backgroundColor: colors.white },
  cell: { flex: 1, alignItems: "center", paddingTop: getPixel(12) },
  number: { fontSize: getPixel(20), fontWeight: "bold" },
  label: { marginTop: getPixel(4), fontSize: getPixel(13), color: colors.textSecond },
  selected: { color: colors.accent },
  bar: { width: getPixel(24), height: getPixel(2), marginTop: getPixel(8) },
  marked: { backgroundColor: colors.accent },
});
