/*
 * Chooses a group's working weekdays and their hours. The draft holds an entry for each working
 * day only; a weekday without one is a rest day. Hours come from three sources: the defaults when
 * a day is ticked, a named shift applied to all ticked days, or the editor for a single day. The
 * two further screens report back through callbacks that update the draft, and the submit button
 * hands it to cb.
 */
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, IconButton, roomAfter } from "@/components/basic";
import { useTitle } from "@/components/chrome";
import { PanelDivider, PanelSelect, PanelTitle } from "@/components/form";
import { rowStyles } from "@/components/form/rowStyles";
import { EditorPage } from "@/components/record";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import type { DayShift } from "../dayShifts";
import {
  type DayTimes,
  type GroupWorkDay,
  hasWindows,
  newDay,
  periodsText,
  WorkDayEnum,
} from "../workDays";
import type { WorkDaysParams } from "./groupParams";

interface RowProps {
  label: string;
  /** None for a rest day. */
  times?: DayTimes;
  onToggle: () => void;
  onEdit: () => void;
}

/**
 * Whether times is there decides the tick, the hours and the edit button together, so a rest day
 * can be ticked but not edited.
 */
const DayRow = ({ label, times, onToggle, onEdit }: RowProps) => (
  <View style={[rowStyles.frame, rowStyles.line, styles.row]}>
    <Pressable
      accessibilityRole="checkbox"
      aria-checked={times !== undefined}
      accessibilityLabel={label}
      style={styles.day}
      onPress={onToggle}
    >
      <FontIcon
        name={times ? "select" : "unselect"}
        size={getPixel(18)}
        color={times ? colors.accent : "#DBDBDB"}
      />
      <CustomText selectable={false} style={rowStyles.text}>
        {label}
      </CustomText>
      <CustomText numberOfLines={1} selectable={false} style={styles.times}>
        {times && periodsText(times.shiftTimes)}
      </CustomText>
    </Pressable>
    {times && (
      <IconButton
        name="edit"
        label={`编辑${label}`}
        room={roomAfter}
        size={getPixel(18)}
        color={colors.accent}
        onPress={onEdit}
      />
    )}
  </View>
);

/** On which weekdays a group works, and when. */
export function WorkDays({ days: given, cb, back }: WorkDaysParams & { back: () => void }) {
  const navigation = useNavigation();
  const [days, setDays] = useState(given);
  // Only for display. It starts empty on each visit and isn't part of what submit hands over.
  const [shiftName, setShiftName] = useState("");
  useTitle("选择工作日");

  // Overwrites the hours of the days ticked now, including those set one by one. Which days are
  // ticked doesn't change, and a day ticked later gets the defaults of newDay(), not this shift.
  const takeShift = ({ name, shiftTimes, flexMinutes }: DayShift) => {
    const isOpenSet = hasWindows(shiftTimes);
    setShiftName(name);
    // All days now share one shiftTimes array. This works because the editors replace periods with
    // copies; writing into the array would change every day at once.
    setDays((now) => now.map(({ day }) => ({ day, shiftTimes, flexMinutes, isOpenSet })));
  };
  // Unticking throws the day's hours away, so ticking it again brings the defaults. A new day goes
  // to the end of the array, which therefore follows the order of ticking, not of the week.
  const toggle = (day: string) =>
    setDays((now) =>
      now.some((one) => one.day === day)
        ? now.filter((one) => one.day !== day)
        : [...now, { ...newDay(), day }],
    );
  const edit = (workDay: GroupWorkDay) =>
    navigation.push("AttendanceGroupParams", {
      type: "setDayShiftTime",
      day: workDay,
      // Runs later, when the day's editor submits. It finds the day by its key in the latest draft
      // and merges the times into that entry; the other days keep theirs.
      cb: (times) =>
        setDays((now) => now.map((one) => (one.day === workDay.day ? { ...one, ...times } : one))),
    });
  const submit = () => {
    cb(days);
    back();
  };

  return (
    <EditorPage text="确定" onSubmit={submit}>
      <PanelDivider />
      <PanelSelect
        title="设置班次"
        value={shiftName}
        onPress={() =>
          navigation.push("AttendanceGroupParams", { type: "selectDayShift", cb: takeShift })
        }
      />
      <PanelTitle text="点击编辑图标，对某一天进行单独设置" />
      {Object.entries(WorkDayEnum).map(([day, label]) => {
        // The rows follow WorkDayEnum, not the draft, so all its weekdays show in a fixed order.
        // The entry is undefined for a rest day, which is why onEdit checks it first.
        const workDay = days.find((one) => one.day === day);
        return (
          <DayRow
            key={day}
            label={`每${label}`}
            times={workDay}
            onToggle={() => toggle(day)}
            onEdit={() => workDay && edit(workDay)}
          />
        );
      })}
    </EditorPage>
  );
}

const styles = StyleSheet.create({
  row: { gap: getPixel(10) },
  day: {
    flex: 1,
    minWidth: 0,
    minHeight: getPixel(49),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(8),
  },
  times: { flex: 1, minWidth: 0, fontSize: getPixel(12), color: colors.textSecond },
});
