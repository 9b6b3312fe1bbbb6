import type { Ref } from "react";
import { Platform, StyleSheet, TextInput, type TextInputProps, type TextStyle } from "react-native";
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
    {...(props.editable !== false && keepsPress)}
    style={[styles.input, props.multiline && fitContent, style]}
    {...props}
  />
);

// In a browser a press on a field also reaches what lies around it, which closes the keyboard or
// opens something; on phones the field alone takes it.
const keepsPress = Platform.OS === "web" && {
  onClick: (event: { stopPropagation(): void }) => event.stopPropagation(),
};

// Phones grow a field of several lines by themselves; a browser has to be told.
const fitContent = { fieldSizing: "content" } as TextStyle;

const styles = StyleSheet.create({
  // Browsers would draw a black frame around the focused field, and lay it under the room of a small
  // control above.
  input: {
    position: "relative",
    padding: 0,
    outlineStyle: "solid",
    outlineWidth: 0,
    ...(AppConfig.isAndroid && { fontFamily: "pingfang-font" }),
  },
});
