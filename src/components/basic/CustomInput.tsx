import type { Ref } from "react";
import { StyleSheet, TextInput, type TextInputProps, type TextStyle } from "react-native";
import { AppConfig } from "@/core/config/AppConfig";
import { colors } from "@/core/utils/colors";

interface Props extends TextInputProps {
  ref?: Ref<TextInput>;
}

/** Every text input of the app: in the app's font, at the design's size whatever the system's. */
export const CustomInput = ({ style, ...props }: Props) => (
  <TextInput
    allowFontScaling={false}
    placeholderTextColor="#ccc"
    selectionColor={colors.accent}
    underlineColorAndroid="transparent"
    style={[styles.input, props.multiline && fitContent, style]}
    {...props}
  />
);

// Phones grow a field of several lines by themselves; a browser has to be told.
const fitContent = { fieldSizing: "content" } as TextStyle;

const styles = StyleSheet.create({
  // Browsers would draw a black frame around the focused field.
  input: {
    padding: 0,
    outlineStyle: "solid",
    outlineWidth: 0,
    ...(AppConfig.isAndroid && { fontFamily: "pingfang-font" }),
  },
});
