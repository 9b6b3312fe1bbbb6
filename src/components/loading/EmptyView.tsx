/*
 * Centred picture, text and optional button, shown in place of content. The picture gives way to
 * `source`, a text that is an element is drawn as it is, and any other goes into `CustomText`.
 */
import { isValidElement, type ReactNode } from "react";
import {
  Image,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { CustomText, PressableText } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

export interface EmptyViewProps {
  /** Stands in place of the picture. */
  source?: ReactNode;
  /**
   * The default stands in for undefined only: null or an empty string gives an empty line, not
   * "暂无数据".
   */
  text?: ReactNode;
  /**
   * Comes after the view's own text style and so wins over it. It has no effect on a `text` that
   * is an element.
   */
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Missing or empty, there is no button.
   */
  emptyBtnText?: string;
  /**
   * The button depends on `emptyBtnText` alone, so without this it is still drawn and a press does
   * nothing.
   */
  emptyBtnPress?: () => void;
}

/** What stands in for content that there isn't. */
export function EmptyView({ text = "暂无数据", ...props }: EmptyViewProps) {
  const { source, textStyle, containerStyle, emptyBtnText, emptyBtnPress } = props;
  return (
    <View style={[styles.view, containerStyle]}>
      {source ?? <Image source={require("@/assets/brl/images/empty.png")} style={styles.picture} />}
      {isValidElement(text) ? (
        text
      ) : (
        <CustomText style={[styles.text, textStyle]}>{text}</CustomText>
      )}
      {emptyBtnText ? (
        <PressableText textStyle={styles.link} onPress={() => emptyBtnPress?.()}>
          {emptyBtnText}
        </PressableText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  view: {
    flex: 1,
    width: "100%",
    alignItems: "center",
    justifyContent: "center",
    paddingBottom: getPixel(20),
    backgroundColor: colors.white,
  },
  picture: { width: getPixel(74), height: getPixel(93), resizeMode: "contain" },
  text: {
    marginTop: getPixel(15),
    fontSize: getPixel(15),
    textAlign: "center",
    color: colors.textHint,
  },
  link: { marginTop: getPixel(12), fontSize: getPixel(15), color: colors.accent },
});
