import { useRef } from "react";
import type { LayoutChangeEvent } from "react-native";

/**
 * Asks for more while the rows don't fill the list. The list itself reports its end only when its
 * length changes after it has drawn the last row, and rows that can't be scrolled may change it no
 * more.
 */
export function useFill(more: () => void) {
  const height = useRef(0);
  return {
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      height.current = nativeEvent.layout.height;
    },
    onContentSizeChange: (_: number, length: number) => {
      if (length < height.current) more();
    },
  };
}
