import type { ReactNode } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, type RowPresses, rowActions } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

interface Props {
  /** Stands at the start: a face, an icon, a letter. */
  picture: ReactNode;
  title?: string | null;
  isBold?: boolean;
  /** Stands beside the title. */
  beside?: ReactNode;
  /** Lines below the title; empty ones are left out. */
  notes?: readonly (string | null | undefined)[];
  /** The notes may take more than a line each. */
  isWhole?: boolean;
  /** Further lines. */
  children?: ReactNode;
  /** Stands at the end: what has become of it. */
  end?: ReactNode;
  onPress?: () => void;
  /** What can be pressed in it besides. */
  presses?: RowPresses;
}

/** Something in a list that is known by its picture. */
export const PictureRow = ({ picture, title, notes = [], onPress, ...props }: Props) => (
  <Pressable
    accessibilityRole={onPress && "button"}
    disabled={!onPress}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    onPress={onPress}
    {...rowActions(props.presses)}
  >
    {picture}
    <View style={styles.texts}>
      <View style={styles.line}>
        <CustomText
          numberOfLines={1}
          selectable={false}
          style={[styles.title, props.isBold && styles.bold]}
        >
          {title}
        </CustomText>
        {props.beside}
      </View>
      {notes.filter(Boolean).map((note) => (
        <CustomText
          key={note}
          numberOfLines={props.isWhole ? undefined : 1}
          selectable={false}
          style={styles.note}
        >
          {note}
        </CustomText>
      ))}
      {props.children}
    </View>
    {props.end}
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(12),
    paddingHorizontal: getPixel(16),
    paddingVertical: getPixel(14),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  pressed: { backgroundColor: colors.page },
  texts: { flex: 1, minWidth: 0, gap: getPixel(5) },
  line: { flexDirection: "row", alignItems: "center", gap: getPixel(8) },
  title: { flexShrink: 1, fontSize: getPixel(16), color: colors.title },
  bold: { fontWeight: "600" },
  note: { fontSize: getPixel(13), color: colors.textSecond },
});
