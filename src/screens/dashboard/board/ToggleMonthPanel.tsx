/*
 * Shows the current date as a pressable text and opens a wheel to choose another. The date isn't
 * kept here: the choice goes to onSelect, and the text changes only when the parent passes the new
 * date back.
 */
import { useRef } from "react";
import { PressableText } from "@/components/basic";
import { FontIcon } from "@/components/basic/FontIcon";
import { DatetimeWheel, type DatetimeWheelRef } from "@/components/wheel";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

interface Props {
  date: string;
  showIcon?: boolean;
  onSelect: (date: string) => void;
}

/** A day that figures are shown for; a press changes it. */
export function ToggleMonthPanel({ date, showIcon = true, onSelect }: Props) {
  // The wheel is opened by calling show() on this ref, so no visible flag is kept in state. Before
  // the wheel is mounted a press does nothing.
  const wheel = useRef<DatetimeWheelRef>(null);
  return (
    <>
      <PressableText
        textStyle={{
          paddingVertical: getPixel(8),
          fontSize: getPixel(13),
          color: colors.textHint,
        }}
        onPress={() => wheel.current?.show()}
      >
        {date} {showIcon && <FontIcon name="down" size={getPixel(10)} color={colors.arrow} />}
      </PressableText>
      <DatetimeWheel ref={wheel} mode="date" value={date} onSelect={onSelect} />
    </>
  );
}
