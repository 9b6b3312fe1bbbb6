/*
 * Draws one figure as a line with its label and value, and its details beneath while it is open.
 * Whether it is open is the only state, and each row holds its own, so opening one leaves the
 * others alone. PeriodFigures mounts its content anew for each move of the period, so after a step
 * to another week or month the rows are closed again.
 */
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

interface Props {
  label: string;
  /**
   * Drawn as it stands; the row adds no unit.
   */
  value: string;
  /** The lines behind the figure; a press shows and hides them. */
  details: readonly string[];
}

/** One figure of a staff member's statistics. */
export function StatisticsFigureRow({ label, value, details }: Props) {
  // React keeps this state by key, and PersonalWeekMonthStatistics keys the rows by position, so
  // an open row belongs to a place in the list and not to a label.
  const [isOpen, setOpen] = useState(false);
  // The check on the length keeps an empty details array from drawing a block that would be
  // nothing but padding.
  return (
    <View style={styles.row}>
      <Pressable
        accessibilityRole="button"
        aria-expanded={isOpen}
        style={styles.line}
        onPress={() => setOpen(!isOpen)}
      >
        <CustomText selectable={false} numberOfLines={1} style={styles.label}>
          {label}
        </CustomText>
        <CustomText selectable={false} style={styles.value}>
          {value}
        </CustomText>
        <FontIcon name={isOpen ? "arrow_down" : "jinru"} size={getPixel(16)} color="#A3A5A8" />
      </Pressable>
      {isOpen && details.length > 0 && (
        <View style={styles.details}>
          {details.map((text, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two lines may say the same
            <CustomText key={index} style={styles.detail}>
              {text}
            </CustomText>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { borderBottomWidth: 1, borderColor: colors.line, backgroundColor: colors.white },
  line: {
    height: getPixel(50),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(6),
    paddingLeft: getPixel(16),
    paddingRight: getPixel(12),
  },
  label: { flex: 1, fontSize: getPixel(15), color: colors.title },
  value: { fontSize: getPixel(15), color: colors.textSecond },
  details: {
    gap: getPixel(8),
    paddingHorizontal: getPixel(16),
    paddingBottom: getPixel(14),
  },
  detail: { fontSize: getPixel(13), color: colors.textSecond },
});
