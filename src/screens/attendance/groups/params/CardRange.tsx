/*
 * Edits the earliest and latest punch times around the start and end of each working period in a
 * day. CardRange keeps a draft of the periods, and each TimeCell sends its picked time through a
 * setter bound to one period and one field. The setter checks the time against the draft before
 * taking it. Nothing reaches the caller until the submit button calls cb with the whole day;
 * leaving the page in another way drops the draft.
 */
import { useRef, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { useTitle } from "@/components/chrome";
import { PanelTitle } from "@/components/form";
import { EditorPage } from "@/components/record";
import { formatAttendTime } from "@/core/utils/attendance";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { hasWindows, type ShiftTime } from "../workDays";
import { ClockPicker, type ClockPickerRef } from "./ClockPicker";
import type { DayTimesParams } from "./groupParams";
import { fitsWindow, type WindowField } from "./punchWindow";

interface CellProps {
  label: string;
  /** What the time is of, for those who can't see it. */
  of: string;
  value?: string | null;
  /**
   * Null means that the time was cleared, which the picker allows here through mayClear.
   */
  onSelect: (time: string | null) => void;
}

/**
 * The picker wraps the cell but is opened through its ref. The spoken label joins the block's
 * title with the cell's own: under the title 上班 09:00 an open time reads 上班 09:00最早打卡时间，未设置, which
 * tells apart cells that look the same.
 */
function TimeCell({ label, of, value, onSelect }: CellProps) {
  const picker = useRef<ClockPickerRef>(null);
  const time = formatAttendTime(value) ?? "未设置";
  return (
    <ClockPicker ref={picker} mayClear value={value} onSelect={onSelect}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${of}${label}，${time}`}
        style={styles.cell}
        onPress={() => picker.current?.show()}
      >
        <CustomText selectable={false} style={styles.label}>
          {label}
        </CustomText>
        <CustomText selectable={false} style={[styles.time, !value && styles.unset]}>
          {time}
        </CustomText>
      </Pressable>
    </ClockPicker>
  );
}

interface BlockProps {
  title: string;
  /** What the two times have to keep to. */
  hint: string;
  from: CellProps["value"];
  to: CellProps["value"];
  onFrom: CellProps["onSelect"];
  onTo: CellProps["onSelect"];
}

/**
 * The title serves twice, as the heading and as the "of" in the spoken labels of both cells.
 */
const Block = ({ title, hint, from, to, onFrom, onTo }: BlockProps) => (
  <View style={styles.block}>
    <CustomText style={styles.title}>
      {title}
      <CustomText style={styles.label}>{`　${hint}`}</CustomText>
    </CustomText>
    <View style={styles.cells}>
      <TimeCell label="最早打卡时间" of={title} value={from} onSelect={onFrom} />
      <TimeCell label="最晚打卡时间" of={title} value={to} onSelect={onTo} />
    </View>
  </View>
);

/** From when until when the punches of a day are taken. */
export function CardRange({ day, cb, back }: DayTimesParams & { back: () => void }) {
  // A draft taken from the day once, on mounting. The changes below build new arrays, so the
  // caller's shiftTimes stay as they were.
  const [periods, setPeriods] = useState(day.shiftTimes);
  useTitle("设置打卡时间段");
  const submit = () => {
    // isOpenSet is worked out from the final periods and written after the spread, so it replaces
    // the flag that the day came with. This is how clearing times can also change the flag.
    cb({ ...day, shiftTimes: periods, isOpenSet: hasWindows(periods) });
    back();
  };
  // Called while rendering to bind a place and a field; the function it returns takes the picked
  // time. For example, setter(1, "endTo") changes only the latest punch after the second period's
  // end.
  const setter = (at: number, field: WindowField) => (time: string | null) => {
    // A time that doesn't fit is dropped without a message and the cell keeps its old value. Null
    // skips the check, so a time can be cleared whatever the others are.
    if (time && !fitsWindow(periods, at, field, time)) return;
    const changed: ShiftTime = { ...periods[at], [field]: time };
    // with() throws a RangeError for an index outside the array; here the index comes from mapping
    // the same periods.
    setPeriods(periods.with(at, changed));
  };
  return (
    <EditorPage text="确定" onSubmit={submit}>
      {periods.map((period, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a period is known by its place
        <View key={at}>
          <PanelTitle text={at === 0 ? "第一次上下班" : "第二次上下班"} />
          <Block
            title={`上班 ${formatAttendTime(period.workStart) ?? ""}`}
            hint="最早须早于、最晚须晚于上班时间"
            from={period.startFrom}
            to={period.startTo}
            onFrom={setter(at, "startFrom")}
            onTo={setter(at, "startTo")}
          />
          <Block
            title={`下班 ${formatAttendTime(period.workEnd) ?? ""}`}
            hint="最早须早于、最晚须晚于下班时间"
            from={period.endFrom}
            to={period.endTo}
            onFrom={setter(at, "endFrom")}
            onTo={setter(at, "endTo")}
          />
        </View>
      ))}
    </EditorPage>
  );
}

const styles = StyleSheet.create({
  block: {
    gap: getPixel(10),
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(14),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  title: { fontSize: getPixel(15), fontWeight: "bold", color: colors.title },
  cells: { flexDirection: "row", gap: getPixel(12) },
  cell: {
    flex: 1,
    gap: getPixel(6),
    padding: getPixel(10),
    borderRadius: getPixel(4),
    backgroundColor: colors.page,
  },
  label: { fontSize: getPixel(12), fontWeight: "normal", color: colors.textSecond },
  time: { fontSize: getPixel(16), color: colors.accent },
  unset: { color: colors.placeholder },
});
