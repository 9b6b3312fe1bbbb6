/*
 * Turns the board's figures into chart options, without loading or drawing anything. Small helpers
 * build the parts that charts share, such as axes, legend, bars and lines, and each exported
 * builder fills them with its own data. Most builders give null when there is nothing worth
 * drawing, so the caller can show a notice instead. Values are matched to the axis by position, so
 * the labels and every series must come from lists in the same order.
 */
import type { ChartOption } from "@/components/chart";
import { ProblemTypeMap } from "@/components/maps";
import { itemsOf } from "@/core/data/graphql";
import { getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import { shorten } from "@/core/utils/shorten";
import type { Contructs, ProblemCount, SiteActivity } from "./ProjectKanbanStore";

/** The colours of unit projects, in the lines and in the tables under them. */
export const unitColors = ["#1985FF", "#13C2C2", "#52C41A", "#FADB14", "#FA8C16"];

/**
 * With containLabel the margins are measured from the axis labels, not from the axis lines, so
 * long numbers aren't cut off at the edge.
 */
const grid = { left: "3%", right: "4%", bottom: "3%", containLabel: true };
const tooltip = { trigger: "axis", confine: true };

/**
 * The entries must equal the names of the series, as the chart links a legend entry to its series
 * by name.
 */
const legend = (data: (string | null | undefined)[]) => ({
  icon: "roundRect",
  itemWidth: 12,
  itemHeight: 12,
  top: 0,
  // Whole long names would take the legend down to the lines.
  textStyle: { width: 80, overflow: "truncate" },
  data,
});

const pointAxis = (data: (string | null | undefined)[]) => ({
  type: "category",
  splitLine: { show: false },
  axisLabel: { color: "#999999" },
  axisTick: { show: false, alignWithLabel: true },
  data,
});

/** What is counted has no halves. */
const valueAxis = (name = "", fields: object = {}) => ({
  type: "value",
  minInterval: 1,
  name,
  axisLine: { lineStyle: { color: "#C5C5C5" } },
  axisLabel: { color: "#999999" },
  splitLine: { lineStyle: { type: "dashed", width: 1 } },
  ...fields,
});

/**
 * The label's colour is set by the caller because its place varies: white text is for labels
 * inside a bar, while labels on top take the bar's own colour.
 */
const bars = (name: string, data: (number | null)[], color: string, position = "top") => ({
  type: "bar",
  barGap: 0,
  label: { show: true, formatter: "{c}", color, position },
  name,
  data,
});

/**
 * The extra fields are spread last, so a caller can override the defaults, as documentChart does
 * to show its points.
 */
const line = (name: string | null | undefined, data: (number | null)[], fields: object = {}) => ({
  type: "line",
  smooth: true,
  showSymbol: false,
  symbolSize: 0,
  name,
  data,
  ...fields,
});

/** How groups are called whose records don't name a unit project or a builder. */
export const NAMELESS = "未填写";

/**
 * Counted in characters of the name, before the dots that shorten adds.
 */
const LONGEST = 5;

interface Slice {
  id: string | null;
  name?: string | null;
  count: number | null;
}

/** A pie whose slices say what they are; an empty one isn't drawn. */
export function labelledPie(name: string, slices: readonly Slice[]): ChartOption | null {
  if (slices.length === 0) return null;
  return {
    color: ["#36CFC9", "#F99652", "#1985FF"],
    tooltip,
    grid,
    series: [
      {
        type: "pie",
        name,
        radius: 70,
        // Small and close to the edge, a shortened name and its number fit one line beside the pie.
        label: { formatter: "{b} {c}个", overflow: "breakAll", fontSize: 11, bleedMargin: 2 },
        labelLine: { length: 10, length2: 5 },
        data: slices.map((slice) => ({
          name: shorten(slice.name || NAMELESS, LONGEST),
          value: slice.count,
          id: slice.id,
        })),
      },
    ],
  };
}

/** Days without records stay between the others: a line would hide them. */
export function workChart(activity: SiteActivity): ChartOption | null {
  // One point stands for one day; its time labels the axis, and the three series below read their
  // figures from the same list.
  const points = itemsOf(activity.getWorkFaceCount);
  // A single figure other than 0 and null on any day is enough to draw the chart. Days of zeros
  // are then kept: 2, 0, 1 gives three places on the axis.
  const isBusy = points.some(
    ({ workFace, builderMan, manageMan }) => workFace || builderMan || manageMan,
  );
  if (!isBusy) return null;
  // Work faces are read on the left axis and people on the right, through yAxisIndex 1, so that a
  // few work faces aren't flattened by a large number of people. Neither axis draws split lines,
  // as two scales would give two sets of them.
  const plain = { splitLine: { show: false } };
  return {
    color: ["#36CFC9", "#FFA940", "#B37FEB"],
    tooltip,
    legend: legend(["作业面", "管理人员", "作业人员"]),
    grid,
    xAxis: pointAxis(points.map(({ time }) => time)),
    yAxis: [valueAxis("作业面", plain), valueAxis("人数", { ...plain, position: "right" })],
    series: [
      bars(
        "作业面",
        points.map(({ workFace }) => workFace),
        "#FFFFFF",
        "insideTop",
      ),
      line(
        "管理人员",
        points.map(({ manageMan }) => manageMan),
        { yAxisIndex: 1 },
      ),
      line(
        "作业人员",
        points.map(({ builderMan }) => builderMan),
        { yAxisIndex: 1 },
      ),
    ],
  };
}

export function machineChart(activity: SiteActivity): ChartOption | null {
  const points = itemsOf(activity.getMachineCount);
  // As in workChart, a list of nothing but zeros or nulls counts as empty.
  if (!points.some(({ inCount, outCount }) => inCount || outCount)) return null;
  // Series with the same stack name share one bar per day: 3 machines in and 2 out make a bar 5
  // high. The parameter types are taken from bars, so the two stay in step.
  const stacked = (...fields: Parameters<typeof bars>) => ({ ...bars(...fields), stack: "进场" });
  return {
    color: ["#35B2FF", "#FFB00C"],
    tooltip,
    legend: legend(["机械进场", "机械退场"]),
    grid,
    xAxis: pointAxis(points.map(({ time }) => time)),
    yAxis: valueAxis("(台)"),
    series: [
      stacked(
        "机械进场",
        points.map(({ inCount }) => inCount),
        "#FFFFFF",
        "inside",
      ),
      stacked(
        "机械退场",
        points.map(({ outCount }) => outCount),
        "#FFFFFF",
        "insideTop",
      ),
    ],
  };
}

/** A line for each of the first five unit projects that have problems. */
export function unitChart(count: ProblemCount | null | undefined): ChartOption | null {
  // The cut is as long as the colour list, so no two lines share a colour. It comes before the
  // filter, so a unit without days uses up one of the five places.
  const units = itemsOf(count?.unitCount)
    .slice(0, unitColors.length)
    .map(({ unitEngineer, detail }) => ({
      name: unitEngineer?.name || NAMELESS,
      detail: itemsOf(detail),
    }))
    .filter(({ detail }) => detail.length > 0);
  // The last unit left supplies the days of the axis. Counts are placed by position, so each
  // unit's detail has to list the same days in the same order.
  const last = units.at(-1);
  if (!last) return null;
  return {
    color: unitColors,
    tooltip,
    legend: legend(units.map(({ name }) => name)),
    grid,
    xAxis: pointAxis(last.detail.map(({ date }) => date)),
    yAxis: valueAxis("(个)", { splitLine: { show: false } }),
    series: units.map(({ name, detail }) =>
      line(
        name,
        detail.map((day) => day.count),
      ),
    ),
  };
}

export function documentChart(
  days: readonly { date: string | null; fileNum: number | null }[],
): ChartOption | null {
  // Only an empty list counts as nothing here; days with 0 files still give a flat line.
  if (days.length === 0) return null;
  return {
    color: unitColors,
    tooltip,
    grid,
    xAxis: pointAxis(days.map(({ date }) => date)),
    yAxis: valueAxis(),
    series: [
      line(
        "项目资料",
        days.map(({ fileNum }) => fileNum),
        { showSymbol: true, symbolSize: getPixel(9) },
      ),
    ],
  };
}

/**
 * Sets the order of the bars from left to right, and also which types count: a type that isn't
 * listed here is left out of the chart and the totals.
 */
const problemTypes = [
  "Security",
  "Quality",
  "Personnel",
  "Environmental",
  "Progress",
  "Admin",
  "Other",
];

interface ProblemBucket {
  type: string;
  resolved: number;
  unResolved: number;
}

/** The problems of all unit projects by type; only types that have any. */
export function problemBuckets(contructs: Contructs | null | undefined): ProblemBucket[] {
  // The entries of all unit projects are laid into one flat list first, since the same type can
  // occur under several of them.
  const details = itemsOf(contructs?.problemInfo).flatMap((info) => itemsOf(info.details));
  return problemTypes
    .map((type) => {
      const own = details.filter((detail) => detail.type === type);
      // A missing figure counts as 0, so 2, null and 1 add up to 3 and the total never becomes
      // NaN.
      const sum = (key: "resolved" | "unResolved") =>
        own.reduce((total, detail) => total + (detail[key] ?? 0), 0);
      return { type, resolved: sum("resolved"), unResolved: sum("unResolved") };
    })
    .filter(({ resolved, unResolved }) => resolved > 0 || unResolved > 0);
}

/**
 * Bars stand in the order of the buckets, and TrackingBlock relies on that to find the type of a
 * pressed bar by its index. An empty list would give bare axes, so the caller checks for it
 * before.
 */
export const problemChart = (buckets: readonly ProblemBucket[]): ChartOption => ({
  color: ["#35B2FF", "#FFB00C"],
  tooltip,
  grid,
  xAxis: pointAxis(buckets.map(({ type }) => getListLabel(type, ProblemTypeMap))),
  yAxis: valueAxis("个"),
  series: [
    bars(
      "已解决",
      buckets.map(({ resolved }) => resolved),
      "#35B2FF",
    ),
    bars(
      "未解决",
      buckets.map(({ unResolved }) => unResolved),
      "#FFB00C",
    ),
  ],
});
