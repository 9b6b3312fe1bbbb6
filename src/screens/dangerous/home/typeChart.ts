import type { ChartOption } from "@/components/chart";
import { itemsOf } from "@/core/data/graphql";
import { shorten } from "@/core/utils/shorten";
import type { Overview } from "../works/DangerousWorksStore";

/** What is counted of a day, in the colours of its figures. */
export const counted = {
  patrols: { name: "巡视", color: "#099AFF" },
  found: { name: "发现问题", color: "#36CFC9" },
  open: { name: "未解决问题", color: "#FCBE00" },
} as const;

const SHORT = 3;

/** From so many kinds on, a slider shows a part of them at a time. */
const MANY = 4;

/** Today's patrols and problems, kind by kind. The answer may leave out kinds without any. */
export function typeChart({ typeOverview, todayOverview }: Overview): ChartOption {
  const types = itemsOf(typeOverview);
  const today = itemsOf(todayOverview?.dangerTypeList);
  const counts = (field: "patrolNum" | "problemNum" | "unResolvedProblemNum") =>
    types.map(
      (type) => today.find((entry) => entry.dangerTypeId === type.dangerTypeId)?.[field] ?? 0,
    );
  const bar = { type: "bar", barWidth: "30%", barGap: 0 };
  return {
    color: [counted.patrols.color, counted.open.color, counted.found.color],
    tooltip: { trigger: "axis", axisPointer: { type: "cross" }, confine: true },
    grid: { left: 40, right: 40, top: 40, bottom: types.length < MANY ? 30 : 70 },
    xAxis: {
      type: "category",
      data: types.map((type) => shorten(type.dangerTypeName ?? "", SHORT)),
    },
    yAxis: [
      { type: "value", name: "问题(个)", minInterval: 1 },
      { type: "value", name: "巡视(次)", minInterval: 1 },
    ],
    dataZoom: types.length < MANY ? [] : [{ type: "slider", start: 0, end: 30, realtime: true }],
    series: [
      {
        type: "line",
        name: counted.patrols.name,
        yAxisIndex: 1,
        data: counts("patrolNum"),
      },
      { ...bar, name: counted.open.name, data: counts("unResolvedProblemNum") },
      { ...bar, name: counted.found.name, data: counts("problemNum") },
    ],
  };
}
