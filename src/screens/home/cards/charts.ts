/*
 * Builds the ECharts options of the home charts from the cards' data. The functions keep no state:
 * each takes a card whose fields may be missing and returns a new option, into which the shared
 * axis, grid and legend settings are spread. Values meet their categories by index alone, so in
 * the charts by unit project the names and the numbers are mapped from the same list in the same
 * order.
 */
import type { ChartOption } from "@/components/chart";
import { itemsOf } from "@/core/data/graphql";
import { getPixel } from "@/core/utils/metrics";
import { shorten } from "@/core/utils/shorten";
import type { CardData } from "../homeGql";

const axisLine = { show: true, lineStyle: { color: "#C5C5C5" } };
const axis = {
  axisLine,
  axisLabel: { color: "#999999" },
  splitLine: { lineStyle: { color: "#C5C5C5", type: "dotted" } },
};
/**
 * The zero gaps add no room beyond the data at either end of the axis.
 */
const valueAxis = { ...axis, type: "value", boundaryGap: [0, 0] };
/**
 * Keeps the ticks on whole numbers: a chart that reaches 2 gets no tick at 0.5. Contract amounts
 * use `valueAxis` instead, as they may have fractions.
 */
const countAxis = { ...valueAxis, minInterval: 1 };
/**
 * With `containLabel` the margins are measured from the axis labels, so long numbers don't run out
 * of the chart.
 */
const grid = { left: "3%", right: "4%", containLabel: true };
const legend = { orient: "horizontal", top: 0, itemWidth: 12, itemHeight: 12, icon: "roundRect" };

/**
 * The radii go clockwise from the upper left corner: `[0, 5, 5, 0]` rounds the right end of a
 * lying bar, `[5, 5, 0, 0]` the top of an upright one.
 */
const bar = (name: string, data: unknown[], barWidth: number, borderRadius: number[]) => ({
  name,
  type: "bar",
  data,
  barWidth,
  itemStyle: { borderRadius },
});

/** There is room for as many characters beside the bars. */
const SHORT = 2;

/** All and resolved problems of each unit project. */
export function problemChart({ unitStats }: CardData<"ProblemAnalysis">): ChartOption {
  const units = itemsOf(unitStats);
  const right = [0, 5, 5, 0];
  // The legend finds its series by name, so its two strings must equal the names given to `bar`;
  // the colours go by the order of the series. With the categories on the y axis the bars lie
  // flat, and ECharts puts the first unit at the bottom.
  return {
    color: ["#35B2FF", "#07D8CA"],
    legend: { ...legend, data: ["总数", "已解决"] },
    grid: { ...grid, top: 40, height: 230 },
    // The last number ends with the axis: there is no room for it beyond.
    xAxis: { ...countAxis, axisLabel: { ...axis.axisLabel, alignMaxLabel: "right" } },
    yAxis: {
      ...axis,
      type: "category",
      data: units.map(({ unitEngineer }) => shorten(unitEngineer?.name || "未填写", SHORT)),
    },
    series: [
      bar(
        "总数",
        units.map(({ total }) => total),
        10,
        right,
      ),
      bar(
        "已解决",
        units.map(({ resolved }) => resolved),
        10,
        right,
      ),
    ],
  };
}

/** Today's work faces of each unit project. */
export function workFaceChart({ unitStats }: CardData<"TodayConstructWork">): ChartOption {
  const units = itemsOf(unitStats);
  // The bars stand upright here, and the names go in at full length, unlike in `problemChart`. An
  // empty name is replaced like a missing one.
  return {
    color: ["#35B2FF"],
    tooltip: {},
    grid: { ...grid, top: 40, height: 180 },
    xAxis: {
      ...axis,
      type: "category",
      data: units.map(({ unitEngineer }) => unitEngineer?.name || "未填写"),
    },
    yAxis: countAxis,
    series: [
      bar(
        "数量",
        units.map(({ total }) => total),
        20,
        [10, 10, 0, 0],
      ),
    ],
  };
}

/** What has been paid and what hasn't, inside the price of all contracts. */
export function paymentChart(card: CardData<"PaymentAnalysis">): ChartOption {
  const { totalAmt, paymentAmt, unpaidAmt } = card;
  // Centred at a quarter of the width, which leaves the right side to the legend that
  // `PaymentAnalysisCard` lays over the chart.
  const ring = (radius: string[], data: { name: string; value?: number | null }[]) => ({
    name: "回款分析",
    type: "pie",
    center: ["25%", "54%"],
    radius,
    data,
    label: { show: false },
    labelLine: { show: false },
    avoidLabelOverlap: false,
  });
  // Both pies draw on one palette in the order of their data: paid, unpaid, total. With 30 paid
  // and 70 unpaid, the inner ring splits into 30% and 70%, while the outer one has a single slice
  // and is a full circle.
  return {
    color: ["#07D8CA", "#FFB00C", "#35B2FF"],
    tooltip: { trigger: "item", formatter: "{a} <br/>{b}: {c} ({d}%)" },
    series: [
      ring(
        ["36%", "52%"],
        [
          { name: "回款金额", value: paymentAmt },
          { name: "未回款金额", value: unpaidAmt },
        ],
      ),
      ring(["64%", "80%"], [{ name: "合同总价", value: totalAmt }]),
    ],
  };
}

const months = Array.from({ length: 12 }, (_, at) => `${at + 1}月`);

/** The contracts of this year and the last: month by month, and summed up. */
export function contractChart({ items }: CardData<"ContractAnalysis">): ChartOption {
  // The items are placed by position and their `month` isn't read: the first lands on "1月", the
  // second on "2月". They have to arrive from January on, without gaps.
  const list = itemsOf(items);
  const top = [5, 5, 0, 0];
  // Running totals go on the second y axis. On a shared one they would flatten the bars: twelve
  // months of 10 add up to 120.
  const line = (name: string, data: unknown[]) => ({
    name,
    type: "line",
    yAxisIndex: 1,
    smooth: true,
    symbolSize: getPixel(9),
    lineStyle: { shadowBlur: 10, shadowColor: "rgba(7, 216, 202 ,0.3)" },
    data,
  });
  // The colours repeat so that a year's bars and its line look alike. Clearing the shared `icon`
  // lets the two lines show their own symbol in the legend, and the second axis hides its split
  // lines so that two sets don't cross.
  return {
    color: ["#07D8CA", "#35B2FF", "#07D8CA", "#35B2FF"],
    legend: {
      ...legend,
      icon: undefined,
      data: [
        { name: "今年", icon: "roundRect" },
        { name: "去年", icon: "roundRect" },
        "今年累计",
        "去年累计",
      ],
    },
    grid: { ...grid, height: 230 },
    xAxis: {
      ...axis,
      type: "category",
      axisLabel: { color: "#999999", fontSize: 8 },
      data: months,
    },
    yAxis: [valueAxis, { ...valueAxis, splitLine: { show: false } }],
    series: [
      bar(
        "今年",
        list.map(({ amount }) => amount),
        6,
        top,
      ),
      bar(
        "去年",
        list.map(({ lastAmount }) => lastAmount),
        6,
        top,
      ),
      line(
        "今年累计",
        list.map(({ totalAmount }) => totalAmount),
      ),
      line(
        "去年累计",
        list.map(({ totalLastAmount }) => totalLastAmount),
      ),
    ],
  };
}
