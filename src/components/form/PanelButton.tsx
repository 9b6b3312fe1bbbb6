/*
 * Holds two pressable pieces: the wide button in a white band that ends a form, and a small
 * coloured label that may be pressed. The button passes its press through callOnceInInterval; the
 * label calls its handler directly. Both build their look from style lists in which later entries
 * win.
 */
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { CustomText, callOnceInInterval, SmallPressable } from "@/components/basic";
import { useWhiteFoot } from "@/core/screen/lowerEdge";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

interface ButtonProps {
  btnText: string;
  onSubmit: () => void;
  /** Outlined rather than filled. */
  isEmpty?: boolean;
  /** Screen points. */
  height?: number;
  /**
   * Takes no press and is drawn at the same 0.7 opacity as a pressed button.
   */
  disabled?: boolean;
  /**
   * Goes to the band around the button, not to the button itself.
   */
  containerStyles?: StyleProp<ViewStyle>;
}

/** The button that ends a form; a quick second press does nothing. */
export function PanelButton({ btnText, onSubmit, isEmpty = false, ...props }: ButtonProps) {
  useWhiteFoot();
  // The default height is already scaled, and a given one is used as it is. The band keeps its own
  // height of 67 design units, so a much taller button needs containerStyles to match.
  const { height = getPixel(48), disabled = false, containerStyles } = props;
  return (
    <View style={[styles.band, containerStyles]}>
      <Pressable
        accessibilityRole="button"
        disabled={disabled}
        style={({ pressed }) => [
          styles.button,
          { height },
          isEmpty && styles.empty,
          (pressed || disabled) && styles.pressed,
        ]}
        onPress={() => callOnceInInterval(onSubmit)}
      >
        <CustomText selectable={false} style={[styles.text, isEmpty && styles.emptyText]}>
          {btnText}
        </CustomText>
      </Pressable>
    </View>
  );
}

interface CellProps {
  text?: string;
  /**
   * Colours border and text, or the background when isSolid, where the text turns white.
   */
  color?: string;
  isSolid?: boolean;
  /** Design lengths. */
  width?: number;
  height?: number;
  /** Screen points. */
  isRadius?: number;
  /**
   * Without it the label is a plain View that takes no press.
   */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** A small label: a state, a kind, or a word to press. */
export function PanelButtonCell({ text, color = "#44B8FF", isSolid = false, ...props }: CellProps) {
  const { width, height = 18, isRadius, onPress, style, textStyle } = props;
  // The order decides: style may override height, border colour and width, but isSolid and
  // isRadius come after it and win. A fixed width drops the side padding, so that the text has all
  // of it.
  const look = [
    styles.cell,
    { height: getPixel(height), borderColor: color },
    width !== undefined && { width: getPixel(width), paddingHorizontal: 0 },
    style,
    isSolid && { borderWidth: 0, backgroundColor: color },
    isRadius !== undefined && { borderRadius: isRadius },
  ];
  // The colour stands after textStyle, so a colour given there has no effect.
  const label = (
    <CustomText
      numberOfLines={1}
      selectable={false}
      style={[styles.cellText, textStyle, { color: isSolid ? colors.white : color }]}
    >
      {text}
    </CustomText>
  );
  if (!onPress) return <View style={look}>{label}</View>;
  // The handler is called without the press event.
  return (
    <SmallPressable style={look} onPress={() => onPress()}>
      {label}
    </SmallPressable>
  );
}

const styles = StyleSheet.create({
  band: {
    height: getPixel(67),
    justifyContent: "center",
    paddingHorizontal: getPixel(16),
    backgroundColor: colors.white,
  },
  button: {
    width: "100%",
    alignItems: "center",
    justifyContent: "center",
    borderRadius: getPixel(4),
    backgroundColor: colors.accent,
  },
  empty: { borderWidth: 1, borderColor: colors.accent, backgroundColor: colors.white },
  pressed: { opacity: 0.7 },
  text: { fontSize: getPixel(16), color: colors.white },
  emptyText: { color: colors.accent },
  cell: {
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: getPixel(6),
    borderWidth: 1,
    borderRadius: getPixel(2),
    backgroundColor: colors.white,
  },
  cellText: { fontSize: getPixel(12), lineHeight: getPixel(16) },
});
