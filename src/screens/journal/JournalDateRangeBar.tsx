/*
 * Shows a range of dates to choose from, with a bordered count of the days between its ends. The
 * range belongs to the parent: start and end come in as props, and a choice goes out through
 * onSelect.
 */
import { StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { DateRangeBar } from "@/components/filter/DateRangeBar";
import { colors } from "@/core/utils/colors";
import { formatDay, getDayWeek, toDate } from "@/core/utils/dates";
import { getPixel } from "@/core/utils/metrics";

/**
 * The milliseconds of 24 hours. A day of 23 hours gives about 0.96 and one of 25 about 1.04, and
 * rounding makes both 1.
 */
const DAY = 86_400_000;

/** Whole days between two dates; a day on which the clocks change counts like any other. */
const daysBetween = (start: string, end: string) =>
  Math.round((toDate(end).getTime() - toDate(start).getTime()) / DAY);

interface Props {
  /** "yyyy-MM-dd". */
  start: string;
  /**
   * In the same form as start, since both go through toDate for the count.
   */
  end: string;
  onSelect: (start: string, end: string) => void;
}

/** The days whose journals a list shows. */
export const JournalDateRangeBar = (props: Props) => (
  <DateRangeBar
    {...props}
    labels={["开始日期", "结束日期"]}
    faceOf={(date) => [getDayWeek(date), formatDay(date, "MM月dd日", "yyyy年")]}
  >
    <View style={styles.count}>
      <CustomText selectable={false} style={styles.countText}>
        {daysBetween(props.start, props.end)}天
      </CustomText>
    </View>
  </DateRangeBar>
);

const styles = StyleSheet.create({
  count: {
    minWidth: getPixel(56),
    alignItems: "center",
    paddingHorizontal: getPixel(10),
    paddingVertical: getPixel(3),
    borderWidth: 1,
    borderColor: colors.accent,
    borderRadius: getPixel(12),
  },
  countText: { fontSize: getPixel(12), color: colors.accent },
});
