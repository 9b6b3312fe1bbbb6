import type { ECharts } from "echarts";
import { useEffect, useImperativeHandle, useRef } from "react";
import { View } from "react-native";
import type { ChartOption, EchartsProps } from "./types";

/** A chart. A browser needs no page of its own for it; the library comes with the first one. */
export function Echarts({ option, height = 300, onPress, onLoadEnd, ref }: EchartsProps) {
  const element = useRef<View>(null);
  const chart = useRef<ECharts>(undefined);
  const latest = useRef({ option, onPress, onLoadEnd });
  latest.current = { option, onPress, onLoadEnd };

  useEffect(() => {
    let gone = false;
    import("echarts/dist/echarts.min.js").then(({ init }) => {
      if (gone) return;
      chart.current = init(element.current as unknown as HTMLElement);
      chart.current.on("click", ({ dataIndex, seriesName, name, data }) =>
        latest.current.onPress?.(JSON.stringify({ dataIndex, seriesName, name, data })),
      );
      chart.current.setOption(latest.current.option ?? {});
      latest.current.onLoadEnd?.();
    });
    return () => {
      gone = true;
      chart.current?.dispose();
    };
  }, []);

  const drawn = JSON.stringify(option);
  useEffect(() => {
    if (drawn) chart.current?.setOption(JSON.parse(drawn), true);
  }, [drawn]);

  useImperativeHandle(ref, () => ({
    setOption: (next, notMerge = false, lazyUpdate = false) =>
      chart.current?.setOption(next, notMerge, lazyUpdate),
    getOption: (callback, properties) => {
      const all = (chart.current?.getOption() ?? {}) as ChartOption;
      callback(properties ? Object.fromEntries(properties.map((name) => [name, all[name]])) : all);
    },
    clear: () => chart.current?.clear(),
  }));
  return <View ref={element} style={{ height }} />;
}
