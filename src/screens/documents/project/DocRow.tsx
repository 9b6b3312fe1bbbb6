/*
 * Draws one document as a pressable card: a title, a line of text with an optional coloured mark,
 * and an optional row of notes. It holds no state and leaves the press to its caller.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, StateText } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

interface Props {
  title?: string | null;
  /**
   * Cut off at one line; it takes the width that the mark leaves free.
   */
  line: string;
  /** Beside the line. */
  mark?: { label: string; color: string };
  /**
   * Each note is also its own React key, so the notes of one card have to differ. Left out, the
   * whole row is missing.
   */
  notes?: readonly string[];
  onPress: () => void;
}

/** A project's document in a list. */
export const DocRow = ({ title, line, mark, notes, onPress }: Props) => (
  <Pressable
    accessibilityRole="button"
    style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    onPress={onPress}
  >
    <CustomText numberOfLines={1} selectable={false} style={styles.title}>
      {title}
    </CustomText>
    <View style={styles.line}>
      <CustomText numberOfLines={1} selectable={false} style={styles.text}>
        {line}
      </CustomText>
      {mark && <StateText color={mark.color}>{mark.label}</StateText>}
    </View>
    {notes && (
      <View style={styles.line}>
        {notes.map((note) => (
          <CustomText key={note} selectable={false} style={styles.note}>
            {note}
          </CustomText>
        ))}
      </View>
    )}
  </Pressable>
);

/**
 * The style named line serves both rows: it spreads the notes across the width, and in the upper
 * row the flexible text pushes the mark to the right edge.
 */
const styles = StyleSheet.create({
  card: {
    gap: getPixel(8),
    marginTop: getPixel(10),
    paddingHorizontal: getPixel(16),
    paddingVertical: getPixel(12),
    backgroundColor: colors.white,
  },
  pressed: { backgroundColor: colors.field },
  title: { fontSize: getPixel(16), fontWeight: "600", color: colors.title },
  line: {
    flexDirection: "row",
    alignItems: "baseline",
    justifyContent: "space-between",
    gap: getPixel(12),
  },
  text: { flex: 1, fontSize: getPixel(14), color: colors.textSecond },
  note: { fontSize: getPixel(12), color: colors.textSecond },
});
