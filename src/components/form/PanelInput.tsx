import { type ReactNode, useEffect, useRef, useState } from "react";
import {
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextInput,
  type TextInputProps,
  type View,
  type ViewStyle,
} from "react-native";
import { CustomInput, CustomText } from "@/components/basic";
import { getPixel } from "@/core/utils/metrics";
import { FormRow } from "./FormRow";
import { type Numeric, numericText } from "./numericText";
import { rowStyles } from "./rowStyles";

interface Props extends Omit<TextInputProps, "value" | "onFocus" | "onBlur" | "style"> {
  title?: string;
  /** A number 0 counts as empty. */
  value?: string | number | null;
  required?: boolean;
  numeric?: Numeric;
  onChangeText: (text: string) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  /** Read-only and greyed. */
  disable?: boolean;
  /** A unit or a small button after the field. */
  afterEle?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Whole numbers are typed without a point: it would be dropped, and 12.7 become 127. */
const keyboardOf = (numeric?: Numeric) =>
  numeric === "int" ? "number-pad" : numeric ? "numeric" : "default";

/** A one-line text row, edited in place. */
export function PanelInput({ title, value, placeholder, required, numeric, ...props }: Props) {
  const { onChangeText, onFocus, onBlur, editable = true, disable = false, ...rest } = props;
  const { afterEle, containerStyle, ...input } = rest;
  const [editing, setEditing] = useState(false);
  const field = useRef<TextInput>(null);
  const display = useRef<View>(null);
  useEffect(() => {
    if (editing) field.current?.focus();
  }, [editing]);

  const text = value ? String(value) : "";
  const look = [rowStyles.value, text === "" && rowStyles.placeholder, disable && styles.disabled];
  return (
    <FormRow title={title} required={required} containerStyle={containerStyle}>
      {editing ? (
        <CustomInput
          {...input}
          ref={field}
          style={[rowStyles.value, styles.field, disable && styles.disabled]}
          value={text}
          placeholder={placeholder}
          keyboardType={keyboardOf(numeric)}
          editable={!disable}
          accessibilityLabel={title}
          onChangeText={(typed) => onChangeText(numericText(typed, numeric))}
          onFocus={() => onFocus?.()}
          onBlur={() => {
            setEditing(false);
            onBlur?.();
            if (Platform.OS === "web") setTimeout(() => stepOver(display.current));
          }}
        />
      ) : (
        <Pressable
          ref={display}
          style={styles.display}
          accessibilityLabel={title}
          accessibilityValue={{ text: text || placeholder }}
          accessibilityHint="编辑"
          {...(Platform.OS === "web" && asField(() => setEditing(true)))}
          disabled={!editable}
          onPress={() => setEditing(true)}
        >
          <CustomText numberOfLines={1} selectable={false} style={look}>
            {text || placeholder}
          </CustomText>
        </Pressable>
      )}
      {afterEle}
    </FormRow>
  );
}

/** After Enter the tab key leads to the next row: this one, drawn anew, would be the next otherwise. */
function stepOver(display: unknown) {
  const text = display instanceof HTMLElement && display.firstElementChild;
  if (!(text instanceof HTMLElement) || document.activeElement !== document.body) return;
  text.tabIndex = -1;
  text.focus({ preventScroll: true });
  text.blur();
  text.removeAttribute("tabindex");
}

/** To a browser's user it is a field: its text is read, and whoever comes by the tab key types. */
const asField = (edit: () => void): object => ({
  role: "textbox",
  onFocus: ({ target }: { target: Element }) => {
    if (target.matches(":focus-visible")) edit();
  },
});

const styles = StyleSheet.create({
  display: {
    flex: 1,
    minWidth: 0,
    height: getPixel(49),
    flexDirection: "row",
    alignItems: "center",
  },
  field: { height: getPixel(49) },
  disabled: { color: "#ddd" },
});
