/*
 * Draws one option as a pressable row with a mark and its text, for questions being answered and
 * for those only read. The shape and the spoken role differ between single and multiple choice,
 * but the row enforces neither; the parent decides what a press does to the others.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

interface Props {
  /** The option's letter; without one the mark is a ring. */
  letter?: string | null;
  /**
   * If null, the spoken label is the letter alone, as empty parts are filtered out.
   */
  text: string | null;
  /**
   * Fills the mark behind a letter, or puts a dot into the ring where there is none.
   */
  isChosen: boolean;
  /** One of several that may be chosen together. */
  isSquare?: boolean;
  /**
   * Without it the row is disabled, yet still shows whether it is chosen.
   */
  onPress?: () => void;
}

/** One answer to choose, or to see chosen. */
export const OptionRow = ({ letter, text, isChosen, isSquare = false, onPress }: Props) => (
  <Pressable
    accessibilityRole={isSquare ? "checkbox" : "radio"}
    aria-checked={isChosen}
    accessibilityLabel={[letter, text].filter(Boolean).join(" ")}
    disabled={!onPress}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    onPress={onPress}
  >
    <View style={[styles.mark, isSquare && styles.square, isChosen && letter && styles.filled]}>
      {letter ? (
        <CustomText selectable={false} style={[styles.letter, isChosen && styles.onFilled]}>
          {letter}
        </CustomText>
      ) : (
        isChosen && <View style={styles.dot} />
      )}
    </View>
    <CustomText selectable={false} style={styles.text}>
      {text}
    </CustomText>
  </Pressable>
);

/**
 * Border, letter, filling and dot share this colour, so a chosen letter has to turn white to stay
 * visible on its filling.
 */
const MARK = "#809EB0";

const styles = StyleSheet.create({
  row: {
    minHeight: getPixel(52),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(14),
    paddingHorizontal: getPixel(18),
    paddingVertical: getPixel(10),
  },
  pressed: { backgroundColor: colors.page },
  mark: {
    width: getPixel(28),
    height: getPixel(28),
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderColor: MARK,
    borderRadius: getPixel(14),
  },
  square: { borderRadius: getPixel(4) },
  filled: { backgroundColor: MARK },
  letter: { fontSize: getPixel(15), color: MARK },
  onFilled: { color: colors.white },
  dot: {
    width: getPixel(16),
    height: getPixel(16),
    borderRadius: getPixel(8),
    backgroundColor: MARK,
  },
  text: { flex: 1, fontSize: getPixel(16), lineHeight: getPixel(23), color: colors.text },
});
