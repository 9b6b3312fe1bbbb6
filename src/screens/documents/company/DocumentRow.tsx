/*
 * Draws one document as a pressable card: the title with an optional mark beside it, a line of
 * details, and a preview of the content where there is some. The row keeps no state; what a press
 * does is up to the list that uses it.
 */
import type { ReactNode } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, type RowPresses, rowActions } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import type { DocumentSummary } from "./OfficailStore";

interface Props {
  /**
   * Missing details are dropped before joining, so no separator is left dangling. The publishing
   * time is cut to 16 characters, which for a text shaped like YYYY-MM-DD HH:mm:ss leaves off the
   * seconds.
   */
  item: DocumentSummary;
  /** Stands beside the title. */
  mark?: ReactNode;
  onPress: () => void;
  /** What can be pressed in the mark. */
  presses?: RowPresses;
}

/** A company document in a list. */
export const DocumentRow = ({ item, mark, onPress, presses }: Props) => (
  <Pressable
    accessibilityRole="button"
    style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    onPress={onPress}
    {...rowActions(presses)}
  >
    <View style={styles.line}>
      <CustomText numberOfLines={1} selectable={false} style={styles.title}>
        {item.title}
      </CustomText>
      {mark}
    </View>
    <CustomText numberOfLines={1} selectable={false} style={styles.note}>
      {[item.publishTime?.slice(0, 16), item.author, item.code].filter(Boolean).join("  |  ")}
    </CustomText>
    {item.content ? (
      <CustomText numberOfLines={2} selectable={false} style={styles.content}>
        {item.content}
      </CustomText>
    ) : null}
  </Pressable>
);

/**
 * `title` takes the free width of its line, which pushes the mark to the right edge.
 */
const styles = StyleSheet.create({
  card: {
    gap: getPixel(6),
    marginTop: getPixel(10),
    paddingHorizontal: getPixel(16),
    paddingVertical: getPixel(12),
    backgroundColor: colors.white,
  },
  pressed: { backgroundColor: colors.field },
  line: { flexDirection: "row", alignItems: "center", gap: getPixel(12) },
  title: { flex: 1, fontSize: getPixel(16), fontWeight: "600", color: colors.title },
  note: { fontSize: getPixel(12), color: colors.textSecond },
  content: { fontSize: getPixel(14), lineHeight: getPixel(20), color: colors.textSecond },
});
