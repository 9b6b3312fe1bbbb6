import { useRef } from "react";
import type { LayoutChangeEvent } from "react-native";

/**
 * Asks for more while the rows don't fill the list. The list itself reports its end only when its
 * length changes after it has drawn the last row, and rows that can't be scrolled may change it no
 * more. Either of the two measures may come first.
 */
export function useFill(more: () => void) {
  const height = useRef(0);
  const length = useRef(Number.POSITIVE_INFINITY);
  const fill = () => {
    if (length.current < height.current) more();
  };
  return {
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      height.current = nativeEvent.layout.height;
      fill();
    },
    onContentSizeChange: (_: number, measured: number) => {
      length.current = measured;
      fill();
    },
  };
}
