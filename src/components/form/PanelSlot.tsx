/*
 * Combines a titled row, whose right end is free for the caller's nodes, with an optional display
 * of the value below it. Two callbacks choose that display: `inputOnPress` draws a pressable line
 * and `onChangeText` a text field. They are tested separately, so giving both draws both, and
 * giving neither leaves `value` unseen. The value belongs to the parent, and edited text passes
 * through `numericText` before it is reported.
 */
import type { ReactNode } from "react";
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { CustomInput, CustomText } from "@/components/basic";
import { getPixel } from "@/core/utils/metrics";
import { FormRow } from "./FormRow";
import { type Numeric, numericText } from "./numericText";
import { rowStyles } from "./rowStyles";

/**
 * These two props concern the text field and have no effect without `onChangeText`.
 */
interface Props extends Pick<TextInputProps, "onSubmitEditing" | "multiline"> {
  title?: string;
  required?: boolean;
  /** What stands at the right end of the title's line. */
  children?: ReactNode;
  /**
   * Belongs to the title's row; the value line below has its own `inputOnPress`.
   */
  onPress?: () => void;
  /**
   * Reaches the title's row only. The text field is locked by `disable` instead, and the pressable
   * value line heeds neither.
   */
  disabled?: boolean;
  titleWrapStyle?: StyleProp<ViewStyle>;
  titleText?: StyleProp<TextStyle>;
  value?: string | null;
  /** Shows the value as a line that can be pressed. */
  inputOnPress?: () => void;
  inputPlaceholder?: string;
  /** Shows the value in a text field. */
  onChangeText?: (text: string) => void;
  /**
   * Handed to `numericText` with each edit, so the parent receives that function's result and not
   * the raw text.
   */
  numeric?: Numeric;
  /** Makes the text field read-only. */
  disable?: boolean;
  onFocus?: () => void;
  onBlur?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A titled row with a free place at its right, and the value on lines of its own below. */
export function PanelSlot({ title, required, children, value, numeric, ...props }: Props) {
  const { onPress, disabled, titleWrapStyle, titleText, inputOnPress, onChangeText } = props;
  // The placeholder serves both displays: the pressable line shows it in place of an empty value,
  // the text field as its native placeholder.
  const { inputPlaceholder = "请输入", disable = false, onFocus, onBlur, multiline } = props;
  return (
    <View style={[rowStyles.frame, styles.block, props.containerStyle]}>
      <FormRow
        title={<CustomText style={titleText}>{title}</CustomText>}
        required={required}
        disabled={disabled}
        onPress={onPress}
        containerStyle={[styles.line, titleWrapStyle]}
      >
        <View style={styles.slot}>{children}</View>
      </FormRow>
      {inputOnPress && (
        <Pressable accessibilityRole="button" style={styles.value} onPress={() => inputOnPress()}>
          <CustomText selectable={false} style={[rowStyles.text, !value && rowStyles.placeholder]}>
            {value || inputPlaceholder}
          </CustomText>
        </Pressable>
      )}
      {onChangeText && (
        <CustomInput
          value={value ?? ""}
          placeholder={inputPlaceholder}
          editable={!disable}
          multiline={multiline}
          accessibilityLabel={title}
          style={[rowStyles.text, styles.input, disable && styles.disabled]}
          onChangeText={(text) => onChangeText(numericText(text, numeric))}
          onSubmitEditing={props.onSubmitEditing}
          onFocus={() => onFocus?.()}
          onBlur={() => onBlur?.()}
        />
      )}
    </View>
  );
}

/**
 * `block` drops the frame's side padding, and the value line and the text field bring their own 20
 * instead. `line` takes away the row's bottom border, so that none runs between the title and its
 * value.
 */
const styles = StyleSheet.create({
  block: { paddingHorizontal: 0 },
  line: { borderBottomWidth: 0 },
  slot: { flex: 1, flexDirection: "row", justifyContent: "flex-end", marginLeft: getPixel(15) },
  value: { paddingHorizontal: getPixel(20), paddingBottom: getPixel(14) },
  input: { minHeight: getPixel(40), paddingHorizontal: getPixel(20), paddingBottom: getPixel(8) },
  disabled: { color: "#ddd" },
});
