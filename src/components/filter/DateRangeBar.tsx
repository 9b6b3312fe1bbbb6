/*
 * Shows two days on either side of given content and lets each be changed on a date wheel of its
 * own. The days belong to the parent: a chosen day is paired with the present day of the other
 * end, and the pair goes to onSelect unless it is backwards. A refused pair brings a toast and
 * leaves the props, and so the days in view, as they were.
 */
import { type ReactNode, useRef } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { DatetimeWheel, type DatetimeWheelRef } from "@/components/wheel";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { isBackwards } from "@/core/utils/periods";
import { showToast } from "@/platform/toast";

interface Props {
  /** "yyyy-MM-dd". */
  start: string;
  end: string;
  /**
   * Gets both days, even though one tap changes just one of them.
   */
  onSelect: (start: string, end: string) => void;
  /** What the two ends are called. */
  labels: readonly [string, string];
  /** A day in two lines, the small one above. */
  faceOf: (date: string, label: string) => readonly [string, string];
  /** What stands between the two days. */
  children: ReactNode;
}

/** A first and a last day, each changed by a tap; the first never comes after the last. */
export function DateRangeBar({ start, end, onSelect, labels, faceOf, children }: Props) {
  // Both ends pass the full pair, with the new day in its own place. The refusal text depends on
  // which end was moved: from 5 to 9, a first day of 10 and a last day of 4 are both backwards,
  // but each has its own message.
  const select = (first: string, last: string, refusal: string) => {
    if (isBackwards(first, last)) showToast(refusal);
    else onSelect(first, last);
  };
  return (
    <View style={styles.bar}>
      <End
        label={labels[0]}
        date={start}
        face={faceOf(start, labels[0])}
        onSelect={(date) => select(date, end, "开始日期不能大于结束日期")}
      />
      {children}
      <End
        label={labels[1]}
        date={end}
        face={faceOf(end, labels[1])}
        onSelect={(date) => select(start, date, "结束日期不能小于开始日期")}
      />
    </View>
  );
}

interface EndProps {
  label: string;
  date: string;
  face: readonly [string, string];
  onSelect: (date: string) => void;
}

/**
 * Keeps no day of its own, so a chosen day appears only after the parent has passed it back as
 * date. The wheel is mounted beside the button from the start, which gives the ref something to
 * show on the first tap.
 */
function End({ label, date, face: [small, large], onSelect }: EndProps) {
  const wheel = useRef<DatetimeWheelRef>(null);
  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${label}，${date}`}
        style={({ pressed }) => [styles.end, pressed && styles.pressed]}
        onPress={() => wheel.current?.show()}
      >
        <CustomText selectable={false} style={styles.small}>
          {small}
        </CustomText>
        <CustomText selectable={false} style={styles.large}>
          {large}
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
  end: { flex: 1, alignItems: "center", gap: getPixel(5), paddingVertical: getPixel(11) },
  pressed: { opacity: 0.6 },
  small: { fontSize: getPixel(12), color: colors.textSecond },
  large: { fontSize: getPixel(16), color: colors.title },
});
