/*
 * Lets the user pick the first and last day of a period, each on its own date wheel. The dates
 * belong to the parent: a choice is checked against the other end and handed up through onSelect,
 * and the bar shows it once the parent passes the new dates back down.
 */
import { useRef } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { DatetimeWheel, type DatetimeWheelRef } from "@/components/wheel";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";

interface Props {
  /** "yyyy-MM-dd". */
  start: string;
  /**
   * Same form as the start, which the comparison in select relies on.
   */
  end: string;
  /**
   * Gets both days, also when just one was changed, and never a start after the end.
   */
  onSelect: (start: string, end: string) => void;
}

/** The days that are counted. */
export function StatisticsDateRange({ start, end, onSelect }: Props) {
  // The ends differ in the refusal they show, so each passes its own. After a refusal the parent
  // hears nothing and the old dates stay.
  const select = (first: string, last: string, refusal: string) => {
    // Comparing text works because year, month and day stand in that order with leading zeros:
    // "09" sorts before "10", while a bare "9" would not. Equal days pass, which gives a period of
    // one day.
    if (first > last) showToast(refusal);
    else onSelect(first, last);
  };
  return (
    <View style={styles.bar}>
      <End
        label="开始时间"
        date={start}
        onSelect={(date) => select(date, end, "开始日期不能大于结束日期")}
      />
      <FontIcon name="l_next" size={getPixel(16)} color={colors.textHint} />
      <End
        label="结束时间"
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
  // The wheel is opened by a call to show() and not by a prop, so the press needs a handle on it.
  const wheel = useRef<DatetimeWheelRef>(null);
  return (
    <>
      <Pressable
        accessibilityRole="button"
        style={styles.end}
        onPress={() => wheel.current?.show()}
      >
        <CustomText selectable={false} style={styles.label}>
          {label}
        </CustomText>
        <CustomText selectable={false} style={styles.date}>
          {date}
        </CustomText>
      </Pressable>
      <DatetimeWheel ref={wheel} title={label} mode="date" value={date} onSelect={onSelect} />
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
  end: { flex: 1, alignItems: "center", gap: getPixel(6), paddingVertical: getPixel(12) },
  label: { fontSize: getPixel(12), color: colors.textHint },
  date: { fontSize: getPixel(16), color: colors.title },
});
