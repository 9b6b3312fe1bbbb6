import { colors } from "@/core/utils/colors";
import type { ProblemChartRow } from "./QualityAnalysisStore";

export type Grouping = "Type" | "Location" | "Progress";

export interface Bar {
  name: string;
  /** How much of the band is filled, in per cent. */
  share: number;
  figure: string;
  color: string;
}

const palette = [
  "#FAAD14",
  "#FADB14",
  "#13C2C2",
  "#52C41A",
  colors.link,
  "#597EF7",
  "#9254DE",
  "#F759AB",
  "#FF4D4F",
  "#FF7A45",
];

/** The first ten rows have a colour each; from there on ten rows share one. */
export function barColor(index: number) {
  const at = index < palette.length ? index : Math.ceil(index / palette.length) - 1;
  return palette[at % palette.length] ?? "";
}

const percent = (part: number, whole: number) => (whole > 0 ? (part * 100) / whole : 0);

/** Groups of problems as bars: each one's share of all, or how much of it is resolved. */
export function problemBars(grouping: Grouping, rows: readonly ProblemChartRow[]): Bar[] {
  const total = rows.reduce((sum, { count }) => sum + (count ?? 0), 0);
  return rows.map(({ name, count, resolved }, index) => {
    const bar = { name: name ?? "", color: barColor(index) };
    if (grouping === "Progress") {
      const share = Math.floor(percent(resolved ?? 0, count ?? 0));
      return { ...bar, share, figure: `解决率 ${share}%` };
    }
    const share = percent(count ?? 0, total);
    return {
      ...bar,
      share: grouping === "Location" ? Math.floor(share) : share,
      figure: String(count ?? 0),
    };
  });
}
