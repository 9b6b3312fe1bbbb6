/*
 * Draws one markable row whose look follows from its props: `type` picks the pair of pictures and
 * the accessibility role, `checked` the picture within the pair and the title's colour. It holds
 * no state, so a press only calls `onPress`, and the mark changes once the parent passes a new
 * `checked`.
 */
import type { ReactNode } from "react";
import {
  Image,
  type ImageStyle,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from "react-native";
import { CustomText, type RowPresses, rowActions } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

interface Props {
  /** "circle" for one of several; square marks may be checked together. */
  type?: "circle" | "square";
  checked?: boolean;
  title?: string;
  onPress?: () => void;
  /**
   * Colours the title of a checked row; the mark is a picture and isn't tinted by it.
   */
  themeColor?: string;
  after?: ReactNode;
  /** What can be pressed in `after`. */
  presses?: RowPresses;
  containerStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ImageStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/**
 * Index 0 is the unmarked picture and 1 the marked one, so the order in each pair matters. The
 * paths are literals because the bundler resolves `require` at build time.
 */
const marks = {
  circle: [
    require("@/assets/brl/images/radio_circle.png"),
    require("@/assets/brl/images/radio_circle_choose.png"),
  ],
  square: [
    require("@/assets/brl/images/radio_square.png"),
    require("@/assets/brl/images/radio_square_choose.png"),
  ],
};

/** A row to mark, as the filter panels have them. */
export function CheckRadio({ type = "square", checked = false, title, onPress, ...props }: Props) {
  // Stands last in the title's styles, so a colour in `textStyle` has no effect.
  const color = checked ? (props.themeColor ?? colors.accent) : colors.title;
  return (
    <Pressable
      accessibilityRole={type === "circle" ? "radio" : "checkbox"}
      aria-checked={checked}
      style={[styles.row, props.containerStyle]}
      onPress={() => onPress?.()}
      {...rowActions(props.presses)}
    >
      <Image source={marks[type][checked ? 1 : 0]} style={[styles.mark, props.iconStyle]} />
      {title !== undefined && (
        <CustomText selectable={false} style={[styles.title, props.textStyle, { color }]}>
          {title}
        </CustomText>
      )}
      {props.after}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    height: getPixel(45),
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: getPixel(20),
  },
  mark: { width: getPixel(22), height: getPixel(22) },
  title: { marginLeft: getPixel(12), fontSize: getPixel(14) },
});
