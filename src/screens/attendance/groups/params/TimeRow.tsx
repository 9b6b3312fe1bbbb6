/*
 * Shows a clock time as a form row that opens a ClockPicker. It's for times that have to be set:
 * the picker offers no empty entry, and a null would be dropped before onSelect, whose type
 * therefore takes only a string.
 */
import { useRef } from "react";
import { PanelSelect } from "@/components/form";
import { formatAttendTime } from "@/core/utils/attendance";
import { ClockPicker, type ClockPickerRef } from "./ClockPicker";

interface Props {
  title: string;
  value?: string | null;
  onSelect: (time: string) => void;
}

/** A clock time in a form. */
export function TimeRow({ title, value, onSelect }: Props) {
  const picker = useRef<ClockPickerRef>(null);
  return (
    <ClockPicker ref={picker} value={value} onSelect={(time) => time && onSelect(time)}>
      <PanelSelect
        title={title}
        value={formatAttendTime(value)}
        onPress={() => picker.current?.show()}
      />
    </ClockPicker>
  );
}
