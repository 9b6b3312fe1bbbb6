/*
 * Draws a search field that works in one of two ways. Without `onPress` it is a real input, whose
 * text comes from `value` or, if that is left out, from local state. With `onPress` it shows the
 * text or placeholder as plain text under a Pressable that covers the field. The clear button
 * appears when there is text, and a text button or any other element can follow the field.
 */
import { type ReactNode, useState } from "react";
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from "react-native";
import {
  CustomInput,
  CustomText,
  FontIcon,
  IconButton,
  PressableText,
  roomAfter,
} from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

interface Props extends Omit<TextInputProps, "value"> {
  /** Left out, the input keeps its text by itself. */
  value?: string | null;
  /**
   * Takes the place of `onChangeText("")` when the text is cleared; an owner that passes `value`
   * has to empty it here itself.
   */
  onClear?: () => void;
  /**
   * False hides the clear button even when there is text.
   */
  clear?: boolean;
  afterText?: string;
  afterEvent?: () => void;
  afterChild?: ReactNode;
  getInputRef?: (input: TextInput | null) => void;
  containerStyle?: StyleProp<ViewStyle>;
  /** Makes the bar a button that opens a search elsewhere. */
  onPress?: () => void;
}

/** The search bar. */
export function Search({ value, placeholder = "搜索", clear = true, ...props }: Props) {
  const { onClear, afterText, afterEvent, afterChild, getInputRef, containerStyle, ...rest } =
    props;
  // `onPress` is taken out so that it doesn't reach the input with the other props.
  const { onPress, ...input } = rest;
  const [typed, setTyped] = useState("");
  // `undefined` and `null` differ: the first falls back to the local text, the second means that
  // the owner's value is empty.
  const text = value === undefined ? typed : (value ?? "");
  // The local text follows the typing even when `value` is given, though it isn't shown then. The
  // input gets this function after the spread props, so it has to call the caller's `onChangeText`
  // itself.
  const change = (next: string) => {
    setTyped(next);
    input.onChangeText?.(next);
  };
  const empty = () => {
    setTyped("");
    if (onClear) onClear();
    else input.onChangeText?.("");
  };
  return (
    <View style={[styles.bar, containerStyle]}>
      <View style={styles.field}>
        <FontIcon name="search" size={ICON} color={colors.note} />
        {onPress ? (
          <CustomText numberOfLines={1} style={[styles.placeholder, text ? styles.value : null]}>
            {text || placeholder}
          </CustomText>
        ) : (
          <CustomInput
            ref={getInputRef}
            style={styles.input}
            placeholder={placeholder}
            placeholderTextColor={colors.note}
            returnKeyType="search"
            {...input}
            value={text}
            onChangeText={change}
          />
        )}
        {text && clear ? (
          <IconButton
            name="clear"
            label="清空"
            room={roomAfter}
            size={getPixel(15)}
            color={colors.note}
            onPress={empty}
          />
        ) : null}
        {onPress && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={placeholder}
            style={styles.whole}
            onPress={onPress}
          />
        )}
      </View>
      {afterText ? (
        <PressableText textStyle={styles.after} onPress={() => afterEvent?.()}>
          {afterText}
        </PressableText>
      ) : null}
      {afterChild}
    </View>
  );
}

/**
 * Also part of the input's padding and margin, so that a change of the icon's size moves the text
 * along.
 */
const ICON = getPixel(15);
const SIDE = getPixel(10);
/** Above and below the field, which takes the presses there, too. */
const AIR = getPixel(8);

/**
 * The input reaches under the icon to the field's left edge: its margin takes back SIDE and ICON,
 * and its padding adds them again plus AIR. In design lengths the text starts at 10 + 15 + 8 = 33.
 * The negative vertical margins stretch it over the bar's padding.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: getPixel(16),
    paddingVertical: AIR,
    backgroundColor: colors.white,
  },
  field: {
    flex: 1,
    height: getPixel(34),
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: SIDE,
    borderRadius: getPixel(4),
    backgroundColor: colors.field,
  },
  whole: { position: "absolute", inset: 0, top: -AIR, bottom: -AIR },
  input: {
    flex: 1,
    minWidth: 0,
    alignSelf: "stretch",
    padding: 0,
    paddingLeft: SIDE + ICON + AIR,
    marginVertical: -AIR,
    marginLeft: -SIDE - ICON,
    marginRight: AIR,
    fontSize: getPixel(15),
    color: colors.text,
  },
  placeholder: {
    flex: 1,
    marginHorizontal: getPixel(8),
    fontSize: getPixel(15),
    color: colors.note,
  },
  value: { color: colors.text },
  after: { marginLeft: getPixel(12), fontSize: getPixel(15), color: colors.accent },
});
