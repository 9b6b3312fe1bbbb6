/*
 * Lays the given pages side by side in a paging scroll view and marks the current one with a dot.
 * The page width is not known until the first layout, and both the timer and the scroll handler
 * wait for it. Swipes and the timer meet in the `page` state, which lights the dot and starts the
 * next wait.
 */
import { type ReactNode, useEffect, useRef, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

interface Props {
  pages: ReactNode[];
  /** Screen points. */
  height: number;
  /** Turns by itself after so many milliseconds, and starts again after the last page. */
  turnsAfter?: number;
  /** The dots lie over the pages. */
  dotsInside?: boolean;
}

/** Pages side by side, with a dot for each. */
export function Pager({ pages, height, turnsAfter, dotsInside = false }: Props) {
  const [width, setWidth] = useState(0);
  const [page, setPage] = useState(0);
  const scroll = useRef<ScrollView>(null);
  const count = pages.length;

  useEffect(() => {
    // A lone page has nowhere to turn to, and a width of 0 would make each target offset 0.
    if (!turnsAfter || count < 2 || width === 0) return;
    const timer = setTimeout(() => {
      // With three pages the turns go 0, 1, 2 and back to 0. The jump to 0 is not animated, as it
      // would otherwise run backwards through all the pages.
      const next = (page + 1) % count;
      scroll.current?.scrollTo({ x: next * width, animated: next > 0 });
      setPage(next);
    }, turnsAfter);
    // A one-shot timer is set anew whenever `page` changes, so a swipe to another page also
    // restarts the full wait. The cleanup drops the old timer, which would still aim at the page
    // after the former one.
    return () => clearTimeout(timer);
  }, [turnsAfter, count, width, page]);

  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <ScrollView
        ref={scroll}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        style={{ height }}
        scrollEventThrottle={100}
        onScroll={({ nativeEvent }) => {
          // Rounding switches the dot halfway between two pages: at a width of 360, an offset of
          // 170 gives page 0 and 190 gives page 1. The check avoids dividing by zero before
          // layout.
          if (width > 0) setPage(Math.round(nativeEvent.contentOffset.x / width));
        }}
      >
        {pages.map((content, at) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a page is known by its place
          <View key={at} style={{ width, height }}>
            {content}
          </View>
        ))}
      </ScrollView>
      {count > 1 && (
        <View style={[styles.dots, dotsInside && styles.inside]}>
          {pages.map((_, at) => {
            // Dots over the pages are pale white with a solid white mark; dots below them are grey
            // with an accent mark. The mark comes last in the list so that its background wins.
            const mark = dotsInside ? styles.bright : styles.current;
            const look = [styles.dot, dotsInside && styles.pale, at === page && mark];
            // biome-ignore lint/suspicious/noArrayIndexKey: as above
            return <View key={at} style={look} />;
          })}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  dots: {
    flexDirection: "row",
    justifyContent: "center",
    gap: getPixel(6),
    paddingBottom: getPixel(10),
  },
  inside: { position: "absolute", bottom: 0, left: 0, right: 0, paddingBottom: getPixel(8) },
  dot: {
    width: getPixel(6),
    height: getPixel(6),
    borderRadius: getPixel(3),
    backgroundColor: "#D5D5D5",
  },
  pale: { backgroundColor: "rgba(255, 255, 255, 0.45)" },
  bright: { backgroundColor: colors.white },
  current: { backgroundColor: colors.accent },
});
