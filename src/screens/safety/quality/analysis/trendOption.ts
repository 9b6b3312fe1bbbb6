/*
 * Turns the rows of a trend into the options of a line chart. Dates become the categories and
 * counts the values, matched by position, so both must come from the same rows in the same order.
 * Nothing is sorted and no missing day is filled in: the rows are drawn as they come. A null count
 * is drawn as 0 and a null date as an empty label.
 */
import type { ChartOption } from "@/components/chart";
import type { ProblemChartRow } from "./QualityAnalysisStore";

const LINE = "#35B2FF";
/**
 * The same colour as LINE, in decimal: 35, B2 and FF are 53, 178 and 255. Change the two together,
 * or the area no longer matches its line.
 */
const shade = (opacity: number) => `rgba(53, 178, 255, ${opacity})`;

/** How many problems were found on each day, as a line over a shaded area. */
export const trendOption = (rows: readonly ProblemChartRow[]): ChartOption => ({
  animation: false,
  grid: { left: 8, right: 24, top: 16, bottom: 4, containLabel: true },
  tooltip: { trigger: "axis", axisPointer: { type: "cross" }, confine: true },
  xAxis: {
    type: "category",
    boundaryGap: false,
    data: rows.map(({ date }) => (date ?? "").replaceAll("-", "/")),
    axisLabel: {
      color: "#999",
      fontSize: 10,
      hideOverlap: true,
      // The first and the last day stay inside the chart.
      alignMinLabel: "left",
      alignMaxLabel: "right",
    },
    axisLine: { lineStyle: { color: "#E3E3E3" } },
  },
  yAxis: {
    type: "value",
    minInterval: 1,
    axisLabel: { color: "#999", fontSize: 10 },
    splitLine: { lineStyle: { type: "dashed", color: "#E9E9E9" } },
  },
  series: [
    {
      name: "质量问题",
      type: "line",
      smooth: true,
      smoothMonotone: "x",
      showSymbol: true,
      symbolSize: 5,
      data: rows.map(({ count }) => count ?? 0),
      itemStyle: { color: LINE },
      lineStyle: { color: LINE },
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
    },
  ],
});
