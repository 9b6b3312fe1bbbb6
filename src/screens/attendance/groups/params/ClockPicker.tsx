/*
 * Wraps the wheel picker for clock times and turns its two columns into one "HH:mm" string, or
 * null. The wheel's data is built once when the module loads and shared by all pickers. A parent
 * opens the wheel by calling show() on the ref.
 */
import { type ReactNode, type Ref, useImperativeHandle, useRef } from "react";
import { CustomPicker, type CustomPickerRef } from "@/components/wheel";
import { formatAttendTime } from "@/core/utils/attendance";

const twoDigits = (count: number) =>
  Array.from({ length: count }, (_, at) => String(at).padStart(2, "0"));

const minutes = twoDigits(60);
/**
 * One object per hour, from {"00": [...]} to {"23": [...]}, each with the minutes "00" to "59". So
 * 24:00 can't be picked.
 */
const hours = twoDigits(24).map((hour) => ({ [hour]: minutes }));
const NONE = "请选择";
/**
 * The extra entry comes first and has itself as its only minute. Confirming it gives null, as does
 * a missing hour; "09" and "05" give "09:05".
 */
const hoursOrNone = [{ [NONE]: [NONE] }, ...hours];

export interface ClockPickerRef {
  show(): void;
}

interface Props {
  value?: string | null;
  /** Offers to leave the time open. */
  mayClear?: boolean;
  /** "HH:mm", or null for a time left open. */
  onSelect: (time: string | null) => void;
  children?: ReactNode;
  ref?: Ref<ClockPickerRef>;
}

/** Hour and minute of a clock time. */
export function ClockPicker({ value, mayClear = false, onSelect, children, ref }: Props) {
  const wheel = useRef<CustomPickerRef>(null);
  useImperativeHandle(ref, () => ({ show: () => wheel.current?.pickerShow() }));
  return (
    <CustomPicker
      ref={wheel}
      pickerData={mayClear ? hoursOrNone : hours}
      selectedValue={formatAttendTime(value)?.split(":")}
      onPickerConfirm={([hour = NONE, minute]) =>
        onSelect(hour === NONE ? null : `${hour}:${minute}`)
      }
    >
      {children}
    </CustomPicker>
  );
}
