/*
 * Shows a chosen value, or a placeholder, in a form row that calls `onPress` when pressed. It
 * neither holds the value nor opens anything itself; the caller does both and passes the result
 * back as `value`. Custom `children` replace the value and the arrow, while the title and the
 * press behaviour stay those of the row.
 */
import type { ReactNode } from "react";
import { type ColorValue, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { getPixel } from "@/core/utils/metrics";
import { FormRow, type FormRowProps, RowArrow } from "./FormRow";
import { rowStyles } from "./rowStyles";

/**
 * `title` is replaced because FormRow gets it here as a fragment, composed of the title and the
 * nodes around it.
 */
interface Props extends Omit<FormRowProps, "title"> {
  title?: string;
  beforeTitle?: ReactNode;
  afterTitle?: ReactNode;
  value?: string | number | null;
  placeholder?: string;
  textColor?: ColorValue;
  /** Takes the place of value and arrow. */
  children?: ReactNode;
}

/** A chosen value; the screen opens the picker. */
export function PanelSelect({ title, beforeTitle, afterTitle, value, ...props }: Props) {
  const { placeholder = "请选择", textColor, children, disabled, onPress, ...row } = props;
  // Compared one by one instead of by truthiness, so that the number 0 is shown as a value.
  const isEmpty = value === undefined || value === null || value === "";
  // Later entries win, so the disabled style can override `textColor`. Both are skipped for an
  // empty value, which keeps the placeholder's look even in a disabled row.
  const look = [
    rowStyles.value,
    styles.value,
    isEmpty && rowStyles.placeholder,
    !isEmpty && textColor !== undefined && { color: textColor },
    disabled && !isEmpty && rowStyles.disabled,
  ];
  return (
    <FormRow
      {...row}
      title={
        <>
          {beforeTitle}
          {title}
          {afterTitle}
        </>
      }
      disabled={disabled}
      onPress={() => onPress?.()}
    >
      {children ? (
        <View style={styles.children}>{children}</View>
      ) : (
        <>
          <CustomText numberOfLines={1} selectable={false} style={look}>
            {isEmpty ? placeholder : value}
          </CustomText>
          {!disabled && <RowArrow />}
        </>
      )}
    </FormRow>
  );
}

const styles = StyleSheet.create({
  value: { marginLeft: getPixel(20) },
  children: { flex: 1, marginLeft: getPixel(20), alignItems: "flex-end" },
});
