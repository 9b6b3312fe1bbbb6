/*
 * Wraps CustomInput as a multi-line field that doesn't scroll and starts from a minimum height.
 */
import { type StyleProp, StyleSheet, type TextInputProps, type TextStyle } from "react-native";
import { CustomInput } from "@/components/basic";
import { getPixel } from "@/core/utils/metrics";
import { rowStyles } from "./rowStyles";

/**
 * The caller's style comes last and can override even minHeight, while multiline and scrollEnabled
 * follow the spread props and stay fixed.
 */
interface Props extends Omit<TextInputProps, "style"> {
  /** Design length. */
  minHeight?: number;
  style?: StyleProp<TextStyle>;
}

/** A text field of several lines that is as high as its text. */
export const GrowingInput = ({ minHeight = 50, style, ...props }: Props) => (
  <CustomInput
    {...props}
    multiline
    scrollEnabled={false}
    textAlignVertical="top"
    style={[rowStyles.text, styles.field, { minHeight: getPixel(minHeight) }, style]}
  />
);

const styles = StyleSheet.create({
  field: {
    width: "100%",
    paddingVertical: getPixel(9),
    lineHeight: getPixel(21),
    textAlign: "left",
  },
});
