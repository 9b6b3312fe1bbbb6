/*
 * Shows whole months in one scrolling column under a fixed row of weekday names, and passes a
 * pressed day up through `onPick`. The months end with the current one, and the column jumps to
 * its end whenever its content changes size. Weeks come from `weeksOf` as rows of day strings, in
 * which an empty string marks a cell without a day.
 */
import { useRef } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { formatDate, getDayTime } from "@/core/utils/dates";
import { getPixel } from "@/core/utils/metrics";
import { DayButton } from "./DayButton";
import { monthsTo, weeksOf } from "./month";

/**
 * Months before the current one. The current month is added where the list is built, so 10 here
 * gives 11 months.
 */
const MONTHS_BACK = 10;
/**
 * Sunday comes first. The names are matched to the days by column alone, so this order has to
 * agree with the order of days in `weeksOf`.
 */
const weekdays = [..."天一二三四五六"];

interface Props {
  picked: string;
  onPick: (day: string) => void;
}

/** The months up to this one, which is seen first. */
export function MonthCalendar({ picked, onPick }: Props) {
  // Needed to scroll once the content has been measured; an earlier call would have no height to
  // scroll through. The jump isn't animated, so the older months don't rush past.
  const scroll = useRef<ScrollView>(null);
  const months = monthsTo(getDayTime(0), MONTHS_BACK + 1);
  // Cells without a day are still drawn, since each cell takes an equal share of the row and the
  // days would otherwise slide under the wrong weekday. They use their column as key, because
  // several empty strings in one week would clash.
  return (
    <View style={styles.panel}>
      <View style={[styles.week, styles.weekdays]}>
        {weekdays.map((weekday) => (
          <CustomText key={weekday} selectable={false} style={styles.weekday}>
            {weekday}
          </CustomText>
        ))}
      </View>
      <ScrollView
        ref={scroll}
        onContentSizeChange={() => scroll.current?.scrollToEnd({ animated: false })}
      >
        {months.map((month) => (
          <View key={month}>
            <CustomText selectable={false} style={styles.title}>
              {formatDate(`${month}-01`, "yyyy年M月")}
            </CustomText>
            {weeksOf(month).map((week) => (
              <View key={week.join()} style={styles.week}>
                {week.map((day, weekday) => (
                  <View key={day || String(weekday)} style={styles.cell}>
                    {day !== "" && (
                      <DayButton
                        day={day}
                        isPicked={day === picked}
                        room={getPixel(5)}
                        onPick={onPick}
                      />
                    )}
                  </View>
                ))}
              </View>
            ))}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1, backgroundColor: colors.white },
  week: { flexDirection: "row", paddingHorizontal: getPixel(8) },
  weekdays: { paddingVertical: getPixel(12), borderBottomWidth: 1, borderColor: colors.line },
  weekday: { flex: 1, textAlign: "center", fontSize: getPixel(13), color: colors.textSecond },
  title: {
    paddingTop: getPixel(20),
    paddingBottom: getPixel(8),
    textAlign: "center",
    fontSize: getPixel(16),
    fontWeight: "bold",
    color: colors.title,
  },
  cell: { flex: 1, height: getPixel(44), alignItems: "center", justifyContent: "center" },
});
