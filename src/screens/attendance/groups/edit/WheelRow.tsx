import { useRef } from "react";
import { PanelSelect } from "@/components/form";
import { CustomPicker, type CustomPickerRef } from "@/components/wheel";

interface Props {
  title: string;
  value: string;
  /** What the wheel offers. */
  entries: readonly string[];
  /** The entry on which it opens. */
  entry: string;
  onChoose: (entry: string) => void;
}

/** A row whose value is chosen on a wheel. */
export function WheelRow({ title, value, entries, entry, onChoose }: Props) {
  const wheel = useRef<CustomPickerRef>(null);
  return (
    <CustomPicker
      ref={wheel}
      pickerTitleText={title}
      pickerData={entries}
      selectedValue={[entry]}
      onPickerConfirm={([chosen = ""]) => onChoose(chosen)}
    >
      <PanelSelect title={title} value={value} onPress={() => wheel.current?.pickerShow()} />
    </CustomPicker>
  );
}
