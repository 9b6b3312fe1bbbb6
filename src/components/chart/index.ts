export { Echarts } from "./Echarts";
export type { ChartOption, EchartsRef } from "./types";
