/*
 * Offers a multi-line text field limited by `height`, in one of two forms. By default it is a box
 * that has this height from the start; with `hiddenBackground` it is a field that grows with its
 * text until it reaches it. Both forms get the same set of input props, and the parent keeps the
 * text.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { CustomInput, CustomText } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { RequiredMark } from "./FormRow";
import { GrowingInput } from "./GrowingInput";
import { rowStyles } from "./rowStyles";

interface Props {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  required?: boolean;
  value?: string | null;
  placeholder?: string;
  onChangeText: (text: string) => void;
  disabled?: boolean;
  /**
   * Chooses the keyboard only; the text is passed on unfiltered.
   */
  numeric?: boolean;
  /** Design length. */
  height?: number;
  /** No grey box; the field is as high as its text, up to `height`. */
  hiddenBackground?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A text of several lines in a box of fixed height. */
export function PanelTextAreaHeight({ title, height = 170, hiddenBackground, ...props }: Props) {
  // `rest` keeps only `placeholder` and `onChangeText`.
  const { titleStyle, required, value, disabled = false, numeric, containerStyle, ...rest } = props;
  // Shared by both forms, so a change here applies to either. The `as const` keeps the literal
  // types; widened to string they would not fit `keyboardType`.
  const input = {
    ...rest,
    value: value ?? "",
    editable: !disabled,
    keyboardType: numeric ? ("numeric" as const) : ("default" as const),
    accessibilityLabel: title,
  };
  return (
    <View style={[rowStyles.frame, styles.row, containerStyle]}>
      {required && <RequiredMark top={getPixel(16)} />}
      {title ? (
        <CustomText style={[rowStyles.title, styles.title, titleStyle]}>{title}</CustomText>
      ) : null}
      {hiddenBackground ? (
        <GrowingInput {...input} scrollEnabled style={{ maxHeight: getPixel(height) }} />
      ) : (
        <CustomInput
          {...input}
          multiline
          textAlignVertical="top"
          style={[rowStyles.text, styles.box, { height: getPixel(height) }]}
        />
      )}
    </View>
  );
}

/**
 * `box` leaves out the height because that depends on the prop and is added where the field is
 * drawn.
 */
const styles = StyleSheet.create({
  row: { paddingVertical: getPixel(10) },
  title: { lineHeight: getPixel(30) },
  box: {
    padding: getPixel(10),
    lineHeight: getPixel(21),
    borderRadius: getPixel(4),
    backgroundColor: colors.page,
  },
});
