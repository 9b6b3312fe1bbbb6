import type { Ref } from "react";

/** A chart as the library describes it, in plain data: formatters are texts such as "{b}: {c}". */
export type ChartOption = Record<string, unknown>;

export interface EchartsRef {
  setOption(option: ChartOption, notMerge?: boolean, lazyUpdate?: boolean): void;
  getOption(callback: (option: ChartOption) => void, properties?: readonly string[]): void;
  clear(): void;
}

export interface EchartsProps {
  option?: ChartOption;
  /** Screen points. */
  height?: number;
  /** A JSON text with the `dataIndex`, `seriesName`, `name` and `data` of what was touched. */
  onPress?: (item: string) => void;
  onLoadEnd?: () => void;
  ref?: Ref<EchartsRef>;
}
