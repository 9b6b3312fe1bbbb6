import { Children } from "react";
import {
  Platform,
  StyleSheet,
  Text,
  TextInput,
  type TextInputProps,
  type TextProps,
} from "react-native";

interface Props extends TextProps {
  /** The user may copy the text; on Android they may copy whatever is shown in full. */
  selectable?: boolean;
}

const isIos = Platform.OS === "ios";

/** Every text of the app: in the app's font, at the design's size whatever the system's font size. */
export function CustomText({ selectable = false, style, children, ...rest }: Props) {
  const isCopied = isIos && selectable && !rest.onPress;
  const parts = Children.toArray(children);
  // A field holds plain text only; one with coloured parts stays a text.
  if (isCopied && parts.every((part) => typeof part !== "object")) {
    return (
      <TextInput
        value={parts.join("")}
        editable={false}
        multiline
        scrollEnabled={false}
        allowFontScaling={false}
        style={[styles.copied, style]}
        {...(rest as TextInputProps)}
      />
    );
  }
  // Android cuts a selectable text off where it should end in "…". In a browser it is up to the view
  // around the text: what is dragged there mustn't be selected.
  const isSelectable = Platform.select({ ios: isCopied, android: !rest.numberOfLines });
  return (
    <Text
      // Phones take what is pressed for a link by themselves.
      accessibilityRole={rest.onPress && "link"}
      allowFontScaling={false}
      textBreakStrategy="simple"
      selectable={isSelectable}
      style={[styles.text, style]}
      {...rest}
    >
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: isIos ? {} : { fontFamily: "pingfang-font" },
  copied: { paddingTop: 0 },
});
