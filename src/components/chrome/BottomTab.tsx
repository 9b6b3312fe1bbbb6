/*
 * Draws a row of tabs and keeps the index of the selected one in its own state. A press first
 * moves the selection and then runs the tab's own `press`, if it has one, with its index and
 * value. The selected tab is told apart by colour alone.
 */
import { useContext, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, type GlyphName } from "@/components/basic";
import { LowerEdge } from "@/core/screen/lowerEdge";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

interface Tab<V> {
  label: string;
  icon: GlyphName;
  /**
   * Compared with `===` against the bar's `value`, so an object has to be the very same one to
   * match.
   */
  value: V;
  press?: (index: number, value: V) => void;
}

interface Props<V> {
  tabs: readonly Tab<V>[];
  /** The value of the tab selected at first. */
  value?: V;
}

/** The tabs at the foot of a screen; their ground goes on behind the phone's own bar. */
export function BottomTab<V>({ tabs, value }: Props<V>) {
  // Read on the first render alone, so a later change of `value` moves nothing. A value that no
  // tab has gives -1, and no tab is then drawn as selected.
  const [selected, setSelected] = useState(() =>
    value === undefined ? 0 : tabs.findIndex((tab) => tab.value === value),
  );
  // The edge is added to height and padding and taken off as negative margin. With an edge of 34
  // the bar is 34 taller, yet takes up just HEIGHT in the layout.
  const edge = useContext(LowerEdge) ?? 0;
  return (
    <View
      accessibilityRole="tablist"
      style={[styles.bar, { height: HEIGHT + edge, paddingBottom: edge, marginBottom: -edge }]}
    >
      {tabs.map((tab, index) => {
        const color = index === selected ? colors.accent : "#555";
        return (
          <Pressable
            key={tab.label}
            accessibilityRole="tab"
            aria-selected={index === selected}
            style={styles.tab}
            onPress={() => {
              setSelected(index);
              tab.press?.(index, tab.value);
            }}
          >
            <FontIcon name={tab.icon} size={getPixel(18)} color={color} />
            <CustomText style={[styles.label, { color }]}>{tab.label}</CustomText>
          </Pressable>
        );
      })}
    </View>
  );
}

const HEIGHT = getPixel(60);

const styles = StyleSheet.create({
  bar: { flexDirection: "row", backgroundColor: colors.page },
  tab: { flex: 1, alignItems: "center", justifyContent: "center", gap: getPixel(4) },
  label: { fontSize: getPixel(12) },
});
