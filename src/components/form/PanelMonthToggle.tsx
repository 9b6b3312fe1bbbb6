/*
 * Shows a month as a pressable label and lets the user change it with a wheel of two columns,
 * years and months. The chosen month lives in this component's state as one "yyyy-MM" string,
 * which is split to preset the wheel and joined again on confirmation. A confirmed choice updates
 * the label and is reported through `onConfirm`.
 */
import { useRef, useState } from "react";
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { CustomPicker, type CustomPickerRef } from "@/components/wheel";
import { formatDate } from "@/core/utils/dates";
import { getPixel } from "@/core/utils/metrics";

interface Props {
  /** "yyyy-MM"; read once. */
  value?: string;
  onConfirm: (month: string) => void;
  color?: string;
  style?: StyleProp<ViewStyle>;
  activeOpacity?: number;
}

const FIRST_YEAR = 2000;
/**
 * The + 1 keeps the current year in the list: in 2024 the length is 25, from "2000" to "2024".
 */
const yearsSoFar = () =>
  Array.from({ length: new Date().getFullYear() - FIRST_YEAR + 1 }, (_, at) =>
    String(FIRST_YEAR + at),
  );
/**
 * Padded to two digits so that the entries match the month half of "yyyy-MM": "2024-03" splits
 * into "2024" and "03", not "3".
 */
const months = Array.from({ length: 12 }, (_, at) => String(at + 1).padStart(2, "0"));

/** The month of a list or of figures, and the wheel to change it. */
export function PanelMonthToggle({ value, onConfirm, color = "#333", style, ...props }: Props) {
  // An empty string also falls back to the current month.
  const [month, setMonth] = useState(() => value || formatDate(new Date(), "yyyy-MM"));
  const [years, setYears] = useState(yearsSoFar);
  const picker = useRef<CustomPickerRef>(null);
  const open = () => {
    // Counted again at each opening, so that a label left mounted over New Year offers the new
    // year as well.
    setYears(yearsSoFar());
    picker.current?.pickerShow();
  };
  // Relies on the order of the columns in `pickerData`, year first: ["2024", "03"] becomes
  // "2024-03".
  const confirm = (chosen: string[]) => {
    setMonth(chosen.join("-"));
    onConfirm(chosen.join("-"));
  };
  return (
    <CustomPicker
      ref={picker}
      pickerData={[years, months]}
      selectedValue={month.split("-")}
      onPickerConfirm={confirm}
    >
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`选择月份，${month}`}
        style={({ pressed }) => [
          styles.label,
          pressed && { opacity: props.activeOpacity ?? 0.8 },
          style,
        ]}
        onPress={open}
      >
        <CustomText selectable={false} style={{ fontSize: getPixel(13), color }}>
          {month}
        </CustomText>
        <FontIcon name="arrow_down" size={13} color={color} />
      </Pressable>
    </CustomPicker>
  );
}

const styles = StyleSheet.create({
  label: { flexDirection: "row", alignItems: "center", gap: getPixel(8) },
});
