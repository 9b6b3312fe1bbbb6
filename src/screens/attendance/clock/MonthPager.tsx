/*
 * Draws one month as a grid of days to pick from, with arrows that move to the month before or
 * after. MonthPager keeps just the month on show; the picked day, the opened day and the abnormal
 * days come in as props, and a press goes back out through onPick. Days are strings such as
 * "2024-05-07" throughout, so they are compared, sliced and looked up as text. Each grid cell
 * compares its day with the props and hands the results to Day, which works out by itself whether
 * the day is today or still to come.
 */
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, IconButton } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { formatDate, getDayTime, toDate } from "@/core/utils/dates";
import { getPixel } from "@/core/utils/metrics";
import { weeksOf } from "@/screens/calendar/month";
import { punchColours } from "./punchColours";

/**
 * Sunday stands first. The spread splits the string into seven single characters, which also serve
 * as the keys of the heading row.
 */
const weekdays = [..."天一二三四五六"];

/**
 * Counts from the first of the month, so a short month can't be skipped as it could be from the
 * 31st. The Date constructor carries the month over the year's end: "2024-12" with step 1 asks for
 * month index 12 of 2024 and gives "2025-01".
 */
const monthBeside = (month: string, step: number) => {
  const first = toDate(`${month}-01`);
  return formatDate(new Date(first.getFullYear(), first.getMonth() + step, 1), "yyyy-MM");
};

interface DayProps {
  day: string;
  isPicked: boolean;
  isOpened: boolean;
  isAbnormal: boolean;
  onPick: (day: string) => void;
}

function Day({ day, isPicked, isOpened, isAbnormal, onPick }: DayProps) {
  const today = getDayTime(0);
  // Text order equals date order here because year, month and day are zero-padded: "2024-10-01"
  // sorts after "2024-09-30". Today itself can still be picked.
  const isToCome = day > today;
  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityLabel={`${formatDate(day, "yyyy年M月d日")}${isAbnormal ? "，异常" : ""}`}
      aria-checked={isPicked}
      disabled={isToCome}
      style={[styles.day, isPicked && styles.picked]}
      onPress={() => onPick(day)}
    >
      <CustomText
        selectable={false}
        style={[
          styles.number,
          day === today && styles.today,
          isPicked && styles.pickedText,
          isToCome && styles.toCome,
        ]}
      >
        {Number(day.slice(-2))}
      </CustomText>
      {(isAbnormal || isOpened) && <View style={[styles.dot, isAbnormal && styles.abnormal]} />}
    </Pressable>
  );
}

interface Props {
  picked: string;
  /** The day that the calendar was opened for keeps a dot. */
  opened: string;
  /**
   * Looked up by exact text, so the entries need the same form as the days of the grid.
   */
  abnormalDays: ReadonlySet<string>;
  onPick: (day: string) => void;
}

/** A month to pick a day from; the arrows turn to the months beside it. */
export function MonthPager({ picked, opened, abnormalDays, onPick }: Props) {
  // Taken from picked on the first render only, "2024-05-17" giving "2024-05". Picking a day or
  // turning the pages later doesn't touch the other.
  const [month, setMonth] = useState(picked.slice(0, 7));
  // A function that returns an element, not a component: both arrows share the month of this
  // render and differ in icon, label and step.
  const arrow = (
    name: "s_kaoqin_arrow_zuo" | "s_kaoqin_arrow_you",
    label: string,
    step: number,
  ) => (
    <IconButton
      name={name}
      label={label}
      size={getPixel(16)}
      color={colors.icon}
      style={styles.arrow}
      onPress={() => setMonth(monthBeside(month, step))}
    />
  );
  // An empty string in a week is a cell without a day. It still takes its seventh of the row,
  // which keeps the other days under their weekday, and it uses its column number as key since
  // blanks would otherwise share one.
  return (
    <View style={styles.panel}>
      <View style={styles.head}>
        {arrow("s_kaoqin_arrow_zuo", "上个月", -1)}
        <CustomText selectable={false} style={styles.title}>
          {formatDate(`${month}-01`, "yyyy年MM月")}
        </CustomText>
        {arrow("s_kaoqin_arrow_you", "下个月", 1)}
      </View>
      <View style={styles.week}>
        {weekdays.map((weekday) => (
          <CustomText key={weekday} selectable={false} style={styles.weekday}>
            {weekday}
          </CustomText>
        ))}
      </View>
      {weeksOf(month).map((week) => (
        <View key={week.join()} style={styles.week}>
          {week.map((day, at) => (
            <View key={day || String(at)} style={styles.cell}>
              {day !== "" && (
                <Day
                  day={day}
                  isPicked={day === picked}
                  isOpened={day === opened}
                  isAbnormal={abnormalDays.has(day)}
                  onPick={onPick}
                />
              )}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

const SIZE = getPixel(36);

/**
 * Day lists these so that later ones win: a picked today is white, not accent. In the same way
 * abnormal repaints the dot of a day that is both opened and abnormal. The dot is positioned
 * absolutely, so showing it doesn't move the number.
 */
const styles = StyleSheet.create({
  panel: { paddingBottom: getPixel(12), backgroundColor: colors.white },
  head: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingVertical: getPixel(10),
    paddingHorizontal: getPixel(16),
  },
  arrow: { padding: getPixel(6) },
  title: { fontSize: getPixel(16), fontWeight: "bold", color: colors.title },
  week: { flexDirection: "row", paddingHorizontal: getPixel(8) },
  weekday: {
    flex: 1,
    paddingVertical: getPixel(6),
    textAlign: "center",
    fontSize: getPixel(13),
    color: colors.textSecond,
  },
  cell: { flex: 1, height: getPixel(42), alignItems: "center", justifyContent: "center" },
  day: {
    width: SIZE,
    height: SIZE,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: SIZE / 2,
  },
  picked: { backgroundColor: colors.icon },
  number: { fontSize: getPixel(15), lineHeight: getPixel(18), color: colors.text },
  today: { color: colors.accent },
  pickedText: { color: colors.white },
  toCome: { color: colors.placeholder },
  dot: {
    position: "absolute",
    bottom: getPixel(4),
    width: getPixel(5),
    height: getPixel(5),
    borderRadius: getPixel(3),
    backgroundColor: punchColours.normal,
  },
  abnormal: { backgroundColor: punchColours.abnormal },
});
