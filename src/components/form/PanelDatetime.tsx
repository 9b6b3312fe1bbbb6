/*
 * Shows a chosen date or time as a form row and opens a DatetimeWheel when pressed. The wheel is
 * reached through a ref, and its choice goes straight to onSelect; the row keeps no copy. A second
 * component wraps the row for callers that want a Date instead of text.
 */
import { useRef } from "react";
import {
  type ColorValue,
  Pressable,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from "react-native";
import { CustomText, IconButton, rowActions } from "@/components/basic";
import { type DatetimeMode, DatetimeWheel, type DatetimeWheelRef } from "@/components/wheel";
import { colors } from "@/core/utils/colors";
import { toDate } from "@/core/utils/dates";
import { getPixel } from "@/core/utils/metrics";
import { RequiredMark, RowArrow } from "./FormRow";
import { rowStyles } from "./rowStyles";

interface Props {
  title?: string;
  /**
   * Without a time part it is shown whole; "2024-03-01 08:30:00" is cut to 16 characters and reads
   * "2024-03-01 08:30".
   */
  value?: string | null;
  /** Shown in place of the value. */
  text?: string;
  mode?: DatetimeMode;
  /** The chosen text, or null from the clear glyph. */
  onSelect: (text: string | null) => void;
  placeholder?: string;
  required?: boolean;
  lowerLimit?: string;
  upperLimit?: string;
  allowClear?: boolean;
  disabled?: boolean;
  textColor?: ColorValue;
  activeOpacity?: number;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A date or time, chosen on the wheel. */
export function PanelDatetime({ title, value, text, mode, onSelect, ...props }: Props) {
  const { required, lowerLimit, upperLimit, allowClear, disabled = false, textColor } = props;
  // A disabled row without a value stays blank by default instead of asking for a choice.
  const { placeholder = disabled ? "" : "请选择", activeOpacity = 0.8, containerStyle } = props;
  const wheel = useRef<DatetimeWheelRef>(null);
  // Shared by the glyph and the row's "清除" action, so both report null.
  const clear = () => onSelect(null);
  // textColor counts only while there is a value; an empty row takes the placeholder's look. The
  // disabled style comes last and wins over both.
  const look = [
    rowStyles.value,
    value ? textColor !== undefined && { color: textColor } : rowStyles.placeholder,
    disabled && rowStyles.disabled,
  ];
  // The wheel is a sibling of the row rather than a child, so it lies outside the row's Pressable.
  return (
    <>
      <Pressable
        accessibilityRole="button"
        disabled={disabled}
        style={({ pressed }) => [
          rowStyles.frame,
          rowStyles.line,
          pressed && { opacity: activeOpacity },
          containerStyle,
        ]}
        onPress={() => wheel.current?.show()}
        {...rowActions({ 清除: allowClear && clear })}
      >
        {required && <RequiredMark />}
        {title ? <CustomText style={rowStyles.title}>{title}</CustomText> : null}
        <CustomText numberOfLines={1} selectable={false} style={look}>
          {value ? text || value.slice(0, 16) : placeholder}
        </CustomText>
        {allowClear && (
          <IconButton
            name="clear"
            label="清除"
            size={getPixel(15)}
            color={colors.note}
            style={styles.clear}
            onPress={clear}
          />
        )}
        {!disabled && <RowArrow />}
      </Pressable>
      <DatetimeWheel
        ref={wheel}
        mode={mode}
        title={title}
        value={value}
        lowerLimit={lowerLimit}
        upperLimit={upperLimit}
        onSelect={onSelect}
      />
    </>
  );
}

/**
 * Leaves out allowClear because a Date callback has no way to report an emptied row.
 */
interface DatepickerProps extends Omit<Props, "onSelect" | "text" | "allowClear" | "mode"> {
  mode?: "date" | "datetime";
  /**
   * Not called for null or "": the wrapper turns only non-empty text into a Date.
   */
  onSelect: (date: Date) => void;
}

/** A date or time row for screens that want the moment itself rather than its text. */
export const PanelDatepicker = ({ mode = "date", onSelect, ...props }: DatepickerProps) => (
  <PanelDatetime {...props} mode={mode} onSelect={(text) => text && onSelect(toDate(text))} />
);

const styles = StyleSheet.create({ clear: { marginLeft: getPixel(6) } });
