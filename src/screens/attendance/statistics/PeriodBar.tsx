/*
 * Draws the week and month tabs and the arrows around the current range, and holds no state of its
 * own. A press hands show a function that calls setRangeType, preDate or nextDate. In
 * PeriodFigures, show runs that function, copies the period it leaves in the store and mounts a
 * new Period, which loads again and passes the copy back here as props. A direct call to the store
 * would move the shared period while the bar and the figures stayed on the old one.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, IconButton } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { type DateRange, type RangeType, rangeText } from "./periods";
import statisticsStore from "./StatisticsStore";

interface Props {
  /**
   * Together with dateRange, the copy that PeriodFigures took after the last move, not the store's
   * live value.
   */
  rangeType: RangeType;
  dateRange: DateRange;
  /** Takes what moves the shared period. */
  show: (move: () => void) => void;
}

/**
 * before and after are the labels handed to the two arrow buttons, so they change with the kind:
 * for "month" the left arrow is "上个月".
 */
const kinds: { type: RangeType; label: string; before: string; after: string }[] = [
  { type: "week", label: "周", before: "上一周", after: "下一周" },
  { type: "month", label: "月", before: "上个月", after: "下个月" },
];

/** Chooses between weeks and months, and goes from one to the next. */
export function PeriodBar({ rangeType, dateRange, show }: Props) {
  // find is typed as possibly undefined, hence the fallbacks for the arrow labels below.
  const kind = kinds.find(({ type }) => type === rangeType);
  return (
    <View style={styles.bar}>
      <View accessibilityRole="tablist" style={styles.kinds}>
        {kinds.map(({ type, label }) => (
          <Pressable
            key={type}
            accessibilityRole="tab"
            aria-selected={type === rangeType}
            style={[styles.kind, type === rangeType && styles.chosen]}
            onPress={() => show(() => statisticsStore.setRangeType(type))}
          >
            <CustomText
              selectable={false}
              style={[styles.label, type === rangeType && styles.chosenLabel]}
            >
              {label}
            </CustomText>
          </Pressable>
        ))}
      </View>
      <View style={styles.period}>
        <IconButton
          name="s_kaoqin_arrow_zuo"
          label={kind?.before ?? ""}
          color="#A3A5A8"
          style={styles.arrow}
          onPress={() => show(() => statisticsStore.preDate())}
        />
        <CustomText style={styles.range}>{rangeText(dateRange)}</CustomText>
        <IconButton
          name="s_kaoqin_arrow_you"
          label={kind?.after ?? ""}
          color="#A3A5A8"
          style={styles.arrow}
          onPress={() => show(() => statisticsStore.nextDate())}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: getPixel(56),
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingLeft: getPixel(16),
    paddingRight: getPixel(6),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  kinds: {
    flexDirection: "row",
    overflow: "hidden",
    borderWidth: 1,
    borderColor: colors.accent,
    borderRadius: getPixel(4),
  },
  kind: {
    width: getPixel(52),
    height: getPixel(30),
    alignItems: "center",
    justifyContent: "center",
  },
  chosen: { backgroundColor: colors.accent },
  label: { fontSize: getPixel(14), color: colors.accent },
  chosenLabel: { color: colors.white },
  period: { flexDirection: "row", alignItems: "center" },
  arrow: { padding: getPixel(10) },
  range: { fontSize: getPixel(15), color: colors.title },
});
