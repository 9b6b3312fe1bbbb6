import { useRef } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { DatetimeWheel, type DatetimeWheelRef } from "@/components/wheel";
import { colors } from "@/core/utils/colors";
import { formatDate, getDayWeek, toDate } from "@/core/utils/dates";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";

const DAY = 86_400_000;

/** Whole days between two dates; a day on which the clocks change counts like any other. */
const daysBetween = (start: string, end: string) =>
  Math.round((toDate(end).getTime() - toDate(start).getTime()) / DAY);

interface Props {
  /** "yyyy-MM-dd". */
  start: string;
  end: string;
  onSelect: (start: string, end: string) => void;
}

/** The days whose journals a list shows. */
export function JournalDateRangeBar({ start, end, onSelect }: Props) {
  const select = (first: string, last: string, refusal: string) => {
    if (first > last) showToast(refusal);
    else onSelect(first, last);
  };
  return (
    <View style={styles.bar}>
      <End
        label="开始日期"
        date={start}
        onSelect={(date) => select(date, end, "开始日期不能大于结束日期")}
      />
      <View style={styles.count}>
        <CustomText selectable={false} style={styles.countText}>
          {daysBetween(start, end)}天
        </CustomText>
      </View>
      <End
        label="结束日期"
        date={end}
        onSelect={(date) => select(start, date, "结束日期不能小于开始日期")}
      />
    </View>
  );
}

interface EndProps {
  label: string;
  date: string;
  onSelect: (date: string) => void;
}

function End({ label, date, onSelect }: EndProps) {
  const wheel = useRef<DatetimeWheelRef>(null);
  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={label}
        style={({ pressed }) => [styles.end, pressed && styles.pressed]}
        onPress={() => wheel.current?.show()}
      >
        <CustomText selectable={false} style={styles.weekday}>
          {getDayWeek(date)}
        </CustomText>
        <CustomText selectable={false} style={styles.date}>
          {formatDate(date, "MM月dd日")}
        </CustomText>
      </Pressable>
      <DatetimeWheel ref={wheel} mode="date" value={date} onSelect={onSelect} />
    </>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  end: { flex: 1, alignItems: "center", gap: getPixel(4), paddingVertical: getPixel(10) },
  pressed: { opacity: 0.6 },
  weekday: { fontSize: getPixel(12), color: colors.textHint },
  date: { fontSize: getPixel(16), color: colors.title },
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
