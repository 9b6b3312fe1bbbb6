/*
 * Lets the user pick the period of a report, in the form that the template's cycle asks for. Weeks
 * and months are picked on wheels and days in a date picker. The helpers of ./period turn the
 * stored string into wheel positions and text, and the picked wheels back into a string.
 */
import { useMemo, useRef } from "react";
import { PanelDatetime, PanelSelect } from "@/components/form";
import { CustomPicker, type CustomPickerRef } from "@/components/wheel";
import { type Cycle, periodOfWheels, periodText, periodWheels, wheelValues } from "./period";

interface Props {
  cycle: Cycle;
  value: string;
  /** A report that was submitted keeps its period. */
  disabled: boolean;
  onChange: (period: string) => void;
}

/** The day, week or month that a report is about. */
export function PeriodRow({ cycle, value, disabled, onChange }: Props) {
  const wheels = useRef<CustomPickerRef>(null);
  // The wheels depend on the cycle alone, so a new value keeps the same data.
  const data = useMemo(() => periodWheels(cycle), [cycle]);
  const selected = useMemo(() => wheelValues(cycle, value), [cycle, value]);
  // A cycle that is missing or unknown is treated as a day. The hooks stand above this return
  // because React needs them in the same order on each render.
  if (cycle !== "Week" && cycle !== "Month") {
    return (
      <PanelDatetime
        title="汇报日期"
        mode="date"
        value={value}
        disabled={disabled}
        onSelect={(date) => date && onChange(date)}
      />
    );
  }
  // Only the row inside is disabled; the wheels open through its press.
  return (
    <CustomPicker
      ref={wheels}
      pickerData={data}
      selectedValue={selected}
      pickerTitleText="选择"
      onPickerConfirm={(values) => onChange(periodOfWheels(cycle, values))}
    >
      <PanelSelect
        title="汇报周期"
        value={periodText(cycle, value)}
        disabled={disabled}
        onPress={() => wheels.current?.pickerShow()}
      />
    </CustomPicker>
  );
}
