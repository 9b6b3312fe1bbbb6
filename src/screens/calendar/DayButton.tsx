/*
 * Draws one day as a round radio button and hands its date string back through `onPick`. It keeps
 * no state: the parent decides what is picked, and today is worked out anew at each render.
 */
import type { ComponentProps } from "react";
import { StyleSheet } from "react-native";
import { CustomText, SmallPressable } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { formatDate, getDayTime } from "@/core/utils/dates";
import { getPixel } from "@/core/utils/metrics";

interface Props extends Pick<ComponentProps<typeof SmallPressable>, "room"> {
  day: string;
  isPicked: boolean;
  onPick: (day: string) => void;
}

/** A day of the calendar; those to come can't be picked. */
export function DayButton({ day, isPicked, onPick, room }: Props) {
  const today = getDayTime(0);
  // The comparison is of text, so it follows the calendar only while both strings put the year
  // first and pad months and days: "2024-05-09" then sorts before "2024-05-10".
  const isToCome = day > today;
  // Later entries win. Today turns white once picked, as accent text would vanish on the accent
  // disc, and a day to come keeps the note colour even if picked.
  const look = [
    styles.text,
    day === today && styles.today,
    isPicked && styles.pickedText,
    isToCome && styles.toCome,
  ];
  return (
    <SmallPressable
      accessibilityRole="radio"
      accessibilityLabel={formatDate(day, "yyyy年M月d日")}
      aria-checked={isPicked}
      disabled={isToCome}
      room={room}
      style={[styles.day, isPicked && !isToCome && styles.picked]}
      onPress={() => onPick(day)}
    >
      <CustomText selectable={false} style={look}>
        {Number(day.slice(-2))}
      </CustomText>
    </SmallPressable>
  );
}

const SIZE = getPixel(34);

const styles = StyleSheet.create({
  day: {
    width: SIZE,
    height: SIZE,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: SIZE / 2,
  },
  picked: { backgroundColor: colors.accent },
  text: { fontSize: getPixel(16), color: "#232323" },
  today: { color: colors.accent },
  pickedText: { color: colors.white },
  toCome: { color: colors.note },
});
