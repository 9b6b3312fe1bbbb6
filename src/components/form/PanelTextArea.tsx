/*
 * Puts a multi-line field under an optional title line and leaves its growing height to
 * GrowingInput. The text is owned by the parent: edits go out through `onChangeText`, and the
 * field shows whatever `value` comes back, with null and undefined as empty text. The required
 * mark does not depend on the title and is drawn without one too.
 */
import type { ReactNode } from "react";
import {
  type StyleProp,
  StyleSheet,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { CustomText } from "@/components/basic";
import { getPixel } from "@/core/utils/metrics";
import { GrowingInput } from "./GrowingInput";
import { rowStyles } from "./rowStyles";

interface Props extends Pick<TextInputProps, "placeholder" | "autoFocus" | "maxLength"> {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /**
   * Shares the title's line, so it is drawn only when there is a title.
   */
  rightNodes?: ReactNode;
  required?: boolean;
  /**
   * Applied last, so it can move or recolour the mark.
   */
  requiredStyle?: StyleProp<TextStyle>;
  value?: string | null;
  onChangeText: (text: string) => void;
  onFocus?: () => void;
  disabled?: boolean;
  /** Brings the numeric keyboard; nothing is filtered. */
  numeric?: boolean;
  inputStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A text of several lines under its title; the row grows with it. */
export function PanelTextArea({ title, value, required, disabled = false, ...props }: Props) {
  const { titleStyle, rightNodes, requiredStyle, onFocus, inputStyle, ...rest } = props;
  // `numeric` is taken out because it is translated into `keyboardType`. `input` keeps
  // `placeholder`, `autoFocus`, `maxLength` and `onChangeText` for the field.
  const { containerStyle, numeric, ...input } = rest;
  return (
    <View style={[rowStyles.frame, containerStyle]}>
      {required && (
        <CustomText style={[rowStyles.required, styles.mark, requiredStyle]}>*</CustomText>
      )}
      {title ? (
        <View style={styles.head}>
          <CustomText style={[rowStyles.title, titleStyle]}>{title}</CustomText>
          {rightNodes}
        </View>
      ) : null}
      <GrowingInput
        {...input}
        value={value ?? ""}
        editable={!disabled}
        keyboardType={numeric ? "numeric" : "default"}
        accessibilityLabel={title}
        style={inputStyle}
        onFocus={() => onFocus?.()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  mark: { top: getPixel(8) },
  head: {
    minHeight: getPixel(30),
    paddingTop: getPixel(4),
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
  },
});
