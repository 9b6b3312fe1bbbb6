import type { ECharts } from "echarts";
import { useEffect, useImperativeHandle, useRef } from "react";
import { View } from "react-native";
import type { ChartOption, EchartsProps } from "./types";

/** A chart. A browser needs no page of its own for it; the library comes with the first one. */
export function Echarts({ option, height = 300, onPress, onLoadEnd, ref }: EchartsProps) {
  const element = useRef<View>(null);
  const chart = useRef<ECharts>(undefined);
  const drawn = JSON.stringify(option) ?? "{}";
  const latest = useRef({ drawn, onPress, onLoadEnd });
  latest.current = { drawn, onPress, onLoadEnd };

  useEffect(() => {
    const place = element.current as unknown as HTMLElement;
    // The place may have no width yet, as on a tab that isn't shown.
    const size = new ResizeObserver(() => chart.current?.resize());
    let gone = false;
    import("echarts/dist/echarts.min.js").then(
      ({ init }) => {
        if (gone) return;
        chart.current = init(place);
        chart.current.on("click", ({ dataIndex, seriesName, name, data }) =>
          latest.current.onPress?.(JSON.stringify({ dataIndex, seriesName, name, data })),
        );
        chart.current.setOption(JSON.parse(latest.current.drawn));
        size.observe(place);
        latest.current.onLoadEnd?.();
      },
      () => {
        // Without a network there is no chart; the figures beside it still show.
      },
    );
    return () => {
      gone = true;
      size.disconnect();
      chart.current?.dispose();
    };
  }, []);

  useEffect(() => {
    chart.current?.setOption(JSON.parse(drawn), true);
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
