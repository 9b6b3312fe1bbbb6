export { Echarts } from "./Echarts";
export type { ChartOption } from "./types";
