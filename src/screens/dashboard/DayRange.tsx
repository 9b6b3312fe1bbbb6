/*
 * Shows a start and an end day, each of which opens its own date wheel. A picked day is merged
 * into the current range and checked before the parent hears of it. The range itself lives with
 * the parent, so a refused pick leaves the shown days as they were.
 */
import { useRef } from "react";
import { StyleSheet, View } from "react-native";
import { CustomText, PressableText } from "@/components/basic";
import { DatetimeWheel, type DatetimeWheelRef } from "@/components/wheel";
import { colors } from "@/core/utils/colors";
import { formatDay } from "@/core/utils/dates";
import { getPixel } from "@/core/utils/metrics";
import { isBackwards } from "@/core/utils/periods";
import { showToast } from "@/platform/toast";

export interface Days {
  monthStart: string;
  monthEnd: string;
}

interface Props {
  days: Days;
  onChange: (days: Days) => void;
}

interface DayProps {
  label: string;
  day: string;
  onSelect: (day: string) => void;
}

/**
 * The wheel is driven through its ref: pressing the text calls show(), and the picked day comes
 * back through onSelect.
 */
function Day({ label, day, onSelect }: DayProps) {
  const wheel = useRef<DatetimeWheelRef>(null);
  return (
    <>
      <PressableText
        accessibilityLabel={`${label}，${formatDay(day)}`}
        textStyle={styles.text}
        onPress={() => wheel.current?.show()}
      >
        {formatDay(day)}
      </PressableText>
      <DatetimeWheel ref={wheel} mode="date" value={day} onSelect={onSelect} />
    </>
  );
}

/** A range of days that figures are shown for; each end is changed by itself. */
export function DayRange({ days, onChange }: Props) {
  // A backwards range ends in a toast and never reaches onChange. Moving the start past the end is
  // thus refused, and the end has to be moved first.
  const change = (next: Days) => {
    if (isBackwards(next.monthStart, next.monthEnd)) showToast("开始时间不能大于结束时间");
    else onChange(next);
  };
  return (
    <View style={styles.range}>
      <Day
        label="开始时间"
        day={days.monthStart}
        onSelect={(monthStart) => change({ ...days, monthStart })}
      />
      <CustomText style={styles.text}>至</CustomText>
      <Day
        label="结束时间"
        day={days.monthEnd}
        onSelect={(monthEnd) => change({ ...days, monthEnd })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  range: { flexDirection: "row", alignItems: "center", gap: getPixel(6) },
  text: { paddingVertical: getPixel(6), fontSize: getPixel(14), color: colors.text },
});
