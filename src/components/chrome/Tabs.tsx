/*
 * Draws a row of text tabs and keeps the selected index in its own state. Up to four tabs share
 * the width equally with their full labels; more of them get shortened labels and stand in a
 * horizontal scroll view. A press tells the caller the index at once, while the marking follows a
 * little later.
 */
import { useState } from "react";
import {
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { CustomText } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { shorten } from "@/core/utils/shorten";

interface Props {
  tab: readonly string[];
  /** The tab selected at first; afterwards presses alone move the selection. */
  value?: number;
  /**
   * Runs on a press of the tab already selected, too.
   */
  onPress: (index: number) => void;
  needDivider?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  tabItemStyle?: StyleProp<ViewStyle>;
  /**
   * Has an effect only when the tabs scroll, that is from five on.
   */
  scrollStyle?: StyleProp<ViewStyle>;
}

/**
 * The most tabs that share the width: four still do, a fifth makes the row scroll.
 */
const FITTING = 4;
const LETTERS = 6;
/**
 * Milliseconds between a press and the move of the marking.
 */
const MOVE = 100;

export function Tabs({ tab, value = 0, onPress, needDivider, ...props }: Props) {
  const { style, textStyle, tabItemStyle, scrollStyle } = props;
  const [selected, setSelected] = useState(value);
  const fits = tab.length <= FITTING;
  const caption = (label: string) => (fits ? label : shorten(label, LETTERS));

  // `onPress` runs first although it stands second, since the timer's callback has to wait for the
  // present code to end.
  const press = (index: number) => {
    setTimeout(() => setSelected(index), MOVE);
    onPress(index);
  };
  // The underline is laid out under each tab and merely coloured under the selected one, so the
  // labels keep their height when the selection moves. The divider is left out after the last tab.
  const items = tab.map((label, index) => {
    const isSelected = index === selected;
    return (
      <Pressable
        // biome-ignore lint/suspicious/noArrayIndexKey: a tab is known by its place
        key={index}
        accessibilityRole="tab"
        aria-selected={isSelected}
        style={[styles.tab, fits ? styles.equal : styles.apart, tabItemStyle]}
        onPress={() => press(index)}
      >
        <CustomText
          numberOfLines={1}
          style={[styles.label, isSelected && styles.selected, textStyle]}
        >
          {caption(label)}
        </CustomText>
        <View style={[styles.underline, isSelected && styles.marked]} />
        {needDivider && index < tab.length - 1 && <View style={styles.divider} />}
      </Pressable>
    );
  });
  return (
    <View accessibilityRole="tablist" style={[styles.bar, style]}>
      {fits ? (
        items
      ) : (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={scrollStyle}
        >
          {items}
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: getPixel(46),
    flexDirection: "row",
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  tab: { height: getPixel(44), alignItems: "center", justifyContent: "flex-end" },
  equal: { flex: 1 },
  apart: { paddingHorizontal: getPixel(10) },
  label: { marginBottom: getPixel(10), fontSize: getPixel(14), color: colors.textHint },
  selected: { fontWeight: "bold", color: colors.accent },
  underline: { width: getPixel(40), height: getPixel(2) },
  marked: { backgroundColor: colors.accent },
  divider: {
    position: "absolute",
    right: 0,
    top: getPixel(10),
    bottom: getPixel(10),
    width: 1,
    backgroundColor: "#f2f2f3",
  },
});
