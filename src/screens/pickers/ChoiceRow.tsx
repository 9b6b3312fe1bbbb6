/*
 * Draws one row of a list to choose from, with an optional mark, picture, note and button to the
 * level below. The row works in two ways. Without onMark, pressing it is the choice, and the row
 * itself is announced as a checkbox once chosen is given. With onMark, the mark becomes a checkbox
 * of its own and the row a plain button that opens something. The row keeps no state: chosen comes
 * from the caller, who has to change it after a press.
 */
import type { ReactNode } from "react";
import { Image, Pressable, StyleSheet, View } from "react-native";
import {
  CustomText,
  FontIcon,
  type GlyphName,
  rowActions,
  SmallPressable,
} from "@/components/basic";
import { rowStyles } from "@/components/form/rowStyles";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

/** "tick" shows only on what is chosen; the others show an empty mark, too. */
export type Mark = "tick" | "box" | "round" | "circle";

/**
 * The chosen glyph comes first. A null means that nothing is drawn for what isn't chosen.
 */
const glyphs: Record<Exclude<Mark, "circle">, [chosen: GlyphName, other: GlyphName | null]> = {
  tick: ["duigou", null],
  box: ["gouxuan", "gouxuankuang"],
  round: ["select", "unselect"],
};

/**
 * Here the chosen picture comes second, the other way round from the glyph pairs, hence the
 * swapped indexes in MarkView.
 */
const circles = [
  require("@/assets/brl/images/radio_circle.png"),
  require("@/assets/brl/images/radio_circle_choose.png"),
];

function MarkView({ mark, chosen }: { mark: Mark; chosen: boolean }) {
  // Has to come before the lookup below, since the glyph table has no entry for "circle".
  if (mark === "circle") return <Image source={circles[chosen ? 1 : 0]} style={styles.mark} />;
  const name = glyphs[mark][chosen ? 0 : 1];
  // An empty box of the mark's size keeps the texts of chosen and other rows in line.
  if (!name) return <View style={styles.mark} />;
  return <FontIcon name={name} size={getPixel(20)} color={chosen ? colors.accent : "#DDDDDD"} />;
}

interface Props {
  text?: string | null;
  /** A line below the text. */
  note?: string;
  /**
   * Left out, the row is announced as a button; false makes it a checkbox that isn't ticked. The
   * two look alike but differ for a screen reader.
   */
  chosen?: boolean;
  /** Left out, the row has none. */
  mark?: Mark;
  /** Chooses where the row itself opens something. */
  onMark?: () => void;
  onPress: () => void;
  /** Leads one level down, from a node of a tree. */
  onBelow?: () => void;
  /**
   * How many lines the text may take before it is cut off; 1 if left out. The note stays at one
   * line regardless.
   */
  lines?: number;
  /** Stands before the text: a person's picture. */
  picture?: ReactNode;
  /** Stands at the end. */
  children?: ReactNode;
}

/** One thing to choose. */
export function ChoiceRow({ text, note, chosen, mark, onMark, onBelow, onPress, ...props }: Props) {
  // The mark needs a plain yes or no, so undefined counts as not chosen here, while isChosen below
  // keeps the difference.
  const markView = mark && <MarkView mark={mark} chosen={chosen === true} />;
  // With a mark of its own to press, or without a choice, the row opens something.
  const isChosen = onMark ? undefined : chosen;
  // Each of these two labels names both the small button and the matching action of the whole row,
  // so the two stay worded alike.
  const choose = `选择${text}`;
  const below = `${text}的下级`;
  return (
    <Pressable
      accessibilityRole={isChosen === undefined ? "button" : "checkbox"}
      aria-checked={isChosen}
      style={({ pressed }) => [
        rowStyles.frame,
        rowStyles.line,
        styles.row,
        pressed && styles.pressed,
      ]}
      onPress={onPress}
      {...rowActions({ [choose]: onMark, [below]: onBelow })}
    >
      {onMark ? (
        <SmallPressable
          accessibilityRole="checkbox"
          aria-checked={chosen}
          accessibilityLabel={choose}
          onPress={onMark}
        >
          {markView}
        </SmallPressable>
      ) : (
        markView
      )}
      {props.picture}
      <View style={styles.texts}>
        <CustomText
          numberOfLines={props.lines ?? 1}
          selectable={false}
          style={[rowStyles.text, chosen && styles.chosen]}
        >
          {text}
        </CustomText>
        {note ? (
          <CustomText numberOfLines={1} selectable={false} style={styles.note}>
            {note}
          </CustomText>
        ) : null}
      </View>
      {props.children}
      {onBelow && (
        <SmallPressable accessibilityLabel={below} style={styles.below} onPress={onBelow}>
          <FontIcon name="xiaji" size={getPixel(16)} color={colors.accent} />
          <CustomText selectable={false} style={styles.belowText}>
            下级
          </CustomText>
        </SmallPressable>
      )}
    </Pressable>
  );
}

/**
 * Only an arrow to look at; it has no press handler.
 */
export const Forward = () => <FontIcon name="right" size={getPixel(16)} color="#C3C3C3" />;

const styles = StyleSheet.create({
  row: { gap: getPixel(12), paddingVertical: getPixel(10) },
  pressed: { opacity: 0.8 },
  mark: { width: getPixel(20), height: getPixel(20) },
  texts: { flex: 1, minWidth: 0, gap: getPixel(4) },
  chosen: { color: colors.accent },
  note: { fontSize: getPixel(13), color: colors.textSecond },
  below: {
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(4),
    paddingLeft: getPixel(14),
    borderLeftWidth: 1,
    borderColor: colors.line,
  },
  belowText: { fontSize: getPixel(14), color: colors.accent },
});
