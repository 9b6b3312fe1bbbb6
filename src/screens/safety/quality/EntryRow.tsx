/*
 * Lays out one pressable line of a list: the caller's mark, a tag for main-control items, the
 * text, a link that raises a problem, and the caller's children at the end. The row keeps no state
 * and only passes presses on. The link is a Pressable nested in the row's own, so a press on it
 * reaches onRaise and not onPress.
 */
import type { ReactNode } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { rowStyles } from "@/components/form/rowStyles";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

interface Props {
  /**
   * Null or undefined leaves the text empty, but the row still keeps its room and can be pressed.
   */
  text?: string | null;
  /** A main-control item. */
  isMaster?: boolean | null;
  onPress: () => void;
  /** Makes a problem of the entry. */
  onRaise?: () => void;
  /** Stands before the text. */
  mark?: ReactNode;
  /** Stands at the end. */
  children?: ReactNode;
}

/** A check point or a common defect in a list. */
export const EntryRow = ({ text, isMaster, onPress, onRaise, mark, children }: Props) => (
  <Pressable
    accessibilityRole="button"
    style={({ pressed }) => [
      rowStyles.frame,
      rowStyles.line,
      styles.row,
      pressed && styles.pressed,
    ]}
    onPress={onPress}
  >
    {mark}
    {isMaster && (
      <View style={styles.tag}>
        <CustomText selectable={false} style={styles.tagText}>
          主控项
        </CustomText>
      </View>
    )}
    <CustomText numberOfLines={2} selectable={false} style={styles.text}>
      {text}
    </CustomText>
    {onRaise && (
      <Pressable accessibilityRole="button" hitSlop={getPixel(14)} onPress={onRaise}>
        <CustomText selectable={false} style={styles.link}>
          生成问题单
        </CustomText>
      </Pressable>
    )}
    {children}
  </Pressable>
);

/**
 * The text takes the width that is left and may shrink to nothing, so a long one wraps and is cut
 * after two lines instead of pushing the link and the children out.
 */
const styles = StyleSheet.create({
  row: { gap: getPixel(10), paddingVertical: getPixel(12) },
  pressed: { opacity: 0.7 },
  tag: {
    paddingHorizontal: getPixel(5),
    paddingVertical: getPixel(2),
    borderRadius: getPixel(2),
    backgroundColor: colors.orange,
  },
  tagText: { fontSize: getPixel(11), color: colors.white },
  text: { flex: 1, minWidth: 0, fontSize: getPixel(15), color: colors.title },
  link: { fontSize: getPixel(14), color: colors.accent },
});
