import { useEffect, useRef } from "react";
import type { LayoutChangeEvent, LayoutRectangle, ScrollView } from "react-native";
import { deviceWidth } from "@/core/utils/metrics";

/** Brings the `shown` one of a bar's tabs into sight, where the bar has no room for all. */
export function useInSight(shown: number) {
  const bar = useRef<ScrollView>(null);
  const places = useRef<LayoutRectangle[]>([]);
  const centre = (animated: boolean) => {
    const place = places.current[shown];
    if (!place) return;
    const x = Math.max(0, place.x + (place.width - deviceWidth) / 2);
    bar.current?.scrollTo({ x, animated });
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another tab moves the bar
  useEffect(() => centre(true), [shown]);
  const measure = (index: number, { nativeEvent }: LayoutChangeEvent) => {
    places.current[index] = nativeEvent.layout;
    if (index === shown) centre(false);
  };
  return { bar, measure };
}
