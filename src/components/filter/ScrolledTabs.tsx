/*
 * Draws a row of tabs that scrolls sideways and keeps the shown one near the middle. Each tab's
 * place is noted as it is laid out, and centre uses it when shown changes or when that tab is
 * measured.
 */
import { type ReactElement, useEffect, useRef } from "react";
import {
  type LayoutRectangle,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import { deviceWidth } from "@/core/utils/metrics";

interface Props {
  /** The tab that is brought into sight. */
  shown: number;
  style: StyleProp<ViewStyle>;
  children: readonly ReactElement[];
}

/** More tabs than a bar has room for. */
export function ScrolledTabs({ shown, style, children }: Props) {
  const bar = useRef<ScrollView>(null);
  // A ref, since noting a place needs no new render.
  const places = useRef<LayoutRectangle[]>([]);
  const centre = (animated: boolean) => {
    const place = places.current[shown];
    if (!place) return;
    // For a tab at 500 that is 80 wide on a screen of 400, x is 500 + (80 - 400) / 2 = 340; one at
    // 50 would give -110 and is held at 0.
    const x = Math.max(0, place.x + (place.width - deviceWidth) / 2);
    bar.current?.scrollTo({ x, animated });
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another tab moves the bar
  useEffect(() => centre(true), [shown]);
  return (
    <ScrollView
      ref={bar}
      horizontal
      contentContainerStyle={style}
      showsHorizontalScrollIndicator={false}
    >
      {children.map((tab, index) => (
        <View
          key={tab.key}
          style={styles.place}
          onLayout={({ nativeEvent }) => {
            places.current[index] = nativeEvent.layout;
            // On mount the effect may find no place yet, so the first centring happens here,
            // without animation.
            if (index === shown) centre(false);
          }}
        >
          {tab}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ place: { flexDirection: "row" } });
