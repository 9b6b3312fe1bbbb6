/*
 * Renders the form rows for the hours of one day: the number of periods, their start and end, a
 * rest and the punch windows. It keeps no state; each edit builds a new DayTimes and passes it to
 * change, and the parent has to give it back as day for the rows to show it. SetDayShiftTime and
 * EditShift both use it in this way. The punch windows are edited on a further screen, which
 * reports through the same change.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { PanelDivider, PanelSelect, PanelSwitch, PanelTitle } from "@/components/form";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { type DayTimes, onePeriod, type ShiftTime, twoPeriods } from "../workDays";
import { TimeRow } from "./TimeRow";

/**
 * What switching the rest on fills in. Both times have to be set, or hasRest would stay false and
 * the switch would fall back.
 */
const REST = { restStartTime: "12:00", restEndTime: "13:00" };
/**
 * Explicit nulls, because set() merges fields: leaving them out would keep the old rest times.
 */
const NO_REST = { restStartTime: null, restEndTime: null };

interface Props {
  day: DayTimes;
  change: (times: DayTimes) => void;
}

/** Once or twice a day; either starts the day anew. */
const PeriodNumber = ({ day, change }: Props) => (
  <View style={styles.numbers}>
    {[onePeriod, twoPeriods].map((periods) => {
      // Told by length alone, so the hours may differ from the presets. The length is also the key
      // and part of the label.
      const isChosen = periods.length === day.shiftTimes.length;
      // A press replaces all periods with the preset, even on the choice already made, and resets
      // isOpenSet because the old windows go with the old periods. The spread keeps the day's
      // other fields.
      return (
        <Pressable
          key={periods.length}
          accessibilityRole="radio"
          aria-checked={isChosen}
          style={[styles.number, isChosen && styles.chosen]}
          onPress={() => change({ ...day, shiftTimes: periods, isOpenSet: false })}
        >
          <CustomText selectable={false} style={[styles.text, isChosen && styles.chosenText]}>
            一天{periods.length}次上下班
          </CustomText>
        </Pressable>
      );
    })}
  </View>
);

/** The working hours of a weekday or of a named shift. */
export function DayTimeRows({ day, change }: Props) {
  const navigation = useNavigation();
  const { shiftTimes, isOpenSet } = day;
  const [first] = shiftTimes;
  // Derived, not stored. A start of 12:00 without an end counts as no rest: the switch is off and
  // both rest rows are hidden.
  const hasRest = Boolean(first?.restStartTime && first.restEndTime);
  // Merges some fields into one period and leaves the other period alone: set(0, { workStart:
  // "08:30" }) keeps that period's end, rest and windows. Both the array and the period are
  // copies, so the parent's state isn't written to.
  const set = (at: number, fields: ShiftTime) =>
    change({ ...day, shiftTimes: shiftTimes.with(at, { ...shiftTimes[at], ...fields }) });
  // The new screen gets the day as it is now, with the edits not yet submitted, so its windows are
  // checked against the hours on show.
  const openWindows = () =>
    navigation.push("AttendanceGroupParams", { type: "cardRange", day, cb: change });

  return (
    <>
      <PanelTitle text="设置该班次一天内上下班次数" />
      <PeriodNumber day={day} change={change} />
      {shiftTimes.map((time, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a period is known by its place
        <View key={at}>
          <PanelDivider />
          <TimeRow
            title="上班时间"
            value={time.workStart}
            onSelect={(workStart) => set(at, { workStart })}
          />
          <TimeRow
            title="下班时间"
            value={time.workEnd}
            onSelect={(workEnd) => set(at, { workEnd })}
          />
        </View>
      ))}
      <PanelDivider />
      {shiftTimes.length === 1 && (
        <PanelSwitch
          label="开启休息"
          value={hasRest}
          onPress={(isOn) => set(0, isOn ? REST : NO_REST)}
        />
      )}
      {shiftTimes.length === 1 && hasRest && (
        <>
          <TimeRow
            title="开始时间"
            value={first?.restStartTime}
            onSelect={(restStartTime) => set(0, { restStartTime })}
          />
          <TimeRow
            title="结束时间"
            value={first?.restEndTime}
            onSelect={(restEndTime) => set(0, { restEndTime })}
          />
          <PanelDivider />
        </>
      )}
      <PanelSelect
        title="打卡时段设置"
        value={isOpenSet ? "已设置" : "未设置"}
        onPress={openWindows}
      />
    </>
  );
}

const styles = StyleSheet.create({
  numbers: {
    flexDirection: "row",
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(12),
    backgroundColor: colors.white,
  },
  number: {
    flex: 1,
    height: getPixel(38),
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderColor: colors.accent,
  },
  chosen: { backgroundColor: colors.accent },
  text: { fontSize: getPixel(14), color: colors.accent },
  chosenText: { color: colors.white },
});
