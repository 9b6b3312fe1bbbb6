/*
 * Lays out a check point or defect as separate controls side by side: the mark, the pressable
 * entry, the link that raises a problem, and the children. Only the entry, made of the tag, the
 * text and the arrow, reacts to onPress and dims while pressed. The other controls are its
 * siblings and not nested in it, so a tick or a switch can be used without opening the entry.
 */
import type { ReactNode } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, PressableText } from "@/components/basic";
import { rowStyles } from "@/components/form/rowStyles";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { Forward } from "@/screens/pickers/ChoiceRow";

interface Props {
  text?: string | null;
  /** A main-control item. */
  isMaster?: boolean | null;
  /**
   * Opens the entry; a press on the mark, the link or the children doesn't come here.
   */
  onPress: () => void;
  /** Makes a problem of the entry. */
  onRaise?: () => void;
  /** Shows an arrow after the text. */
  leadsOn?: boolean;
  /** Controls before the text and at the end; the text is pressed apart from them. */
  mark?: ReactNode;
  /**
   * PointList puts its switch here, and its tick in the mark.
   */
  children?: ReactNode;
}

/** A check point or a common defect in a list. */
export const QualityRow = ({ text, isMaster, onPress, onRaise, ...props }: Props) => (
  <View style={[rowStyles.frame, styles.row]}>
    {props.mark}
    <Pressable
      accessibilityRole="button"
      style={({ pressed }) => [styles.entry, pressed && styles.pressed]}
      onPress={onPress}
    >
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
      {props.leadsOn && <Forward />}
    </Pressable>
    {onRaise && (
      <PressableText room={{ right: getPixel(20) }} textStyle={styles.link} onPress={onRaise}>
        生成问题单
      </PressableText>
    )}
    {props.children}
  </View>
);

/**
 * The entry takes all the width its siblings leave and is at least 50 high, so a short text still
 * gives a broad target. The minimum widths of 0 let a long text shrink and wrap within it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: getPixel(10) },
  entry: {
    flex: 1,
    minWidth: 0,
    minHeight: getPixel(50),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(8),
    paddingVertical: getPixel(12),
  },
  pressed: { opacity: 0.6 },
  tag: {
    paddingHorizontal: getPixel(5),
    paddingVertical: getPixel(2),
    borderRadius: getPixel(2),
    backgroundColor: colors.orange,
  },
  tagText: { fontSize: getPixel(11), color: colors.white },
  text: { flex: 1, minWidth: 0, fontSize: getPixel(15), color: colors.title },
  link: { paddingVertical: getPixel(15), fontSize: getPixel(14), color: colors.accent },
});
