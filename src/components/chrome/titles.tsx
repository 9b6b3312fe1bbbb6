/*
 * Draws two kinds of section heading. One is a row whose label can be pressed to refresh and which
 * may have a link at its right; the other is a plain block with an optional note below. Neither
 * keeps state: the props alone decide what is shown and what can be pressed.
 */
import type { ReactNode } from "react";
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { CustomText, FontIcon, SmallPressable } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

interface TitleRowProps {
  label: string;
  /** Shows that a press on the label loads again. */
  refresh?: boolean;
  /**
   * Makes the label pressable, whether or not `refresh` shows the icon; without it the label is
   * disabled and has no button role.
   */
  refreshHandle?: () => void;
  /**
   * Without it the whole link is left out, so `text`, `hideArrow` and `textStyle` then have no
   * effect.
   */
  onPress?: () => void;
  text?: string;
  hideArrow?: boolean;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A section's title, with a way to more of it. */
export function TitleRow({ label, refresh = false, text = "更多", ...props }: TitleRowProps) {
  // The link's spoken label joins both texts: "更多" and a label "公告" give "更多公告", which tells the
  // links of several sections apart.
  const { refreshHandle, onPress, hideArrow, textStyle, containerStyle } = props;
  return (
    <View style={[styles.row, containerStyle]}>
      <Pressable
        accessibilityRole={refreshHandle && "button"}
        style={styles.title}
        disabled={!refreshHandle}
        onPress={() => refreshHandle?.()}
      >
        <CustomText style={styles.label}>{label}</CustomText>
        {refresh && <FontIcon name="gengxin" size={getPixel(15)} color={colors.accent} />}
      </Pressable>
      {onPress && (
        <SmallPressable
          accessibilityLabel={`${text}${label}`}
          style={styles.title}
          onPress={() => onPress()}
        >
          <CustomText style={[styles.link, textStyle]}>{text}</CustomText>
          {!hideArrow && <FontIcon name="right" size={14} color={colors.arrow} />}
        </SmallPressable>
      )}
    </View>
  );
}

/** A section's title with a note under it. */
export const TitleLine = ({ label, labelItem }: { label: string; labelItem?: ReactNode }) => (
  <View style={styles.block}>
    <CustomText style={styles.label}>{label}</CustomText>
    {labelItem ? <CustomText style={styles.note}>{labelItem}</CustomText> : null}
  </View>
);

/**
 * `title` lays out both the label with its icon and the link with its arrow, so a change to it
 * shows on both sides of the row.
 */
const styles = StyleSheet.create({
  row: {
    height: getPixel(45),
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: getPixel(16),
    borderBottomWidth: 0.8,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  title: { flexDirection: "row", alignItems: "center", gap: getPixel(8) },
  label: { fontSize: getPixel(16), fontWeight: "800", color: colors.title },
  link: { fontSize: getPixel(15), color: colors.accent },
  block: {
    paddingTop: getPixel(20),
    paddingHorizontal: getPixel(16),
    backgroundColor: colors.white,
  },
  note: { fontSize: getPixel(12), color: colors.textHint },
});
