/*
 * Builds the chart option for a line of daily counts. The result is plain data without functions,
 * so it survives being turned into JSON on its way to the chart. Labels and points are read from
 * the same list in the same order, so the days have to come already sorted.
 */
import { colors } from "@/core/utils/colors";
import type { ChartOption } from "./types";

/**
 * A null date gives an empty label and a null count is drawn as 0, so labels and points stay equal
 * in number.
 */
interface Day {
  /** "yyyy-MM-dd". */
  date: string | null;
  count: number | null;
}

/**
 * Opacity runs from 0, clear, to 1, solid; the area fades from 0.12 at its top to 0.05 at its
 * foot.
 */
const shade = (opacity: number) => `rgba(53, 178, 255, ${opacity})`;

/** How many there were on each day: a smooth line over a shaded area. */
export const trendLine = (name: string, days: readonly Day[]): ChartOption => ({
  animation: false,
  grid: { left: 8, right: 24, top: 16, bottom: 4, containLabel: true },
  tooltip: { trigger: "axis", axisPointer: { type: "cross" }, confine: true },
  xAxis: {
    type: "category",
    boundaryGap: false,
    data: days.map(({ date }) => (date ?? "").replaceAll("-", "/")),
    axisLabel: {
      color: colors.textHint,
      fontSize: 10,
      hideOverlap: true,
      alignMinLabel: "left",
      alignMaxLabel: "right",
    },
    axisLine: { lineStyle: { color: colors.arrow } },
  },
  yAxis: {
    type: "value",
    minInterval: 1,
    axisLabel: { color: colors.textHint, fontSize: 10 },
    splitLine: { lineStyle: { type: "dashed", color: "#E9E9E9" } },
  },
  series: [
    {
      type: "line",
      smooth: true,
      smoothMonotone: "x",
      showSymbol: true,
      symbolSize: 5,
      data: days.map(({ count }) => count ?? 0),
      itemStyle: { color: colors.accent },
      lineStyle: { color: colors.accent },
      areaStyle: {
        color: {
          type: "linear",
          x: 0,
          y: 0,
          x2: 0,
          y2: 1,
          colorStops: [
            { offset: 0, color: shade(0.12) },
            { offset: 1, color: shade(0.05) },
          ],
        },
      },
      name,
    },
  ],
});
