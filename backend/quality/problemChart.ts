/*
 * Turns one project's quality problems, drafts left out, into chart rows. The cycle type fixes the
 * list of days, and problems found before the first of them fall away. The chart type then chooses
 * between one row for each day and one row for each distinct name, both counted from the same
 * filtered list.
 */
import type { Database } from "../core/database";
import { localTime } from "../core/localTime";
import type { ProblemRow } from "../problems/records";

const DAY = 86_400_000;
/**
 * A cycle type that is not a key here counts as 7 days.
 */
const lengths: Record<string, number> = { Week: 7, Month: 30, ThreeMonth: 90 };
const kinds: Record<string, string> = { Material: "材料", Crafts: "工艺", Model: "实体" };

interface Chart {
  projectId: string;
  chartType: string;
  cycleType: string;
  condition?: string | null;
}

/** The days up to today, the first one first. */
const lastDays = (count: number) =>
  Array.from({ length: count }, (_, at) =>
    localTime(Date.now() - (count - 1 - at) * DAY).slice(0, 10),
  );

/**
 * A row without a discovery time gives "", which sorts before every date as text, so the period
 * filter drops it.
 */
const dayOf = ({ discoveryTime }: ProblemRow) => discoveryTime?.slice(0, 10) ?? "";

/** The quality problems of a period: by day for one organisation or unit project, else in groups. */
export function problemChart(db: Database, { projectId, chartType, cycleType, condition }: Chart) {
  const days = lastDays(lengths[cycleType] ?? 7);
  const found = db
    .of("problems")
    .filter((row) => row.projectId === projectId && row.type === "Quality" && !row.isDraft)
    .filter((row) => dayOf(row) >= (days[0] ?? ""));
  // Walks the days, not the rows, so a day without problems still gets a row with count 0.
  const trend = (belongs: (row: ProblemRow) => boolean) =>
    days.map((date) => ({
      count: found.filter((row) => belongs(row) && dayOf(row) === date).length,
      date,
    }));
  const unitOf = (row: ProblemRow) => db.of("breakdown").get(row.unitEngineerId)?.name;
  const groups = (nameOf: (row: ProblemRow) => string) =>
    [...new Set(found.map(nameOf))]
      .map((name) => {
        // Never empty, since each name was taken from the found rows themselves.
        const rows = found.filter((row) => nameOf(row) === name);
        const resolved = rows.filter(({ status }) => status === "Resolved").length;
        return { name, unitEngineerId: rows[0]?.unitEngineerId, count: rows.length, resolved };
      })
      .toSorted((a, b) => b.count - a.count);
  switch (chartType) {
    case "BuildOrgTrend":
      return trend((row) => row.buildOrgId === condition);
    case "UnitEngineerTrend":
      return trend((row) => row.unitEngineerId === condition);
    case "Type":
      return groups((row) => kinds[row.qualityType ?? ""] ?? "其他");
    case "Location":
      // Whichever part is missing is left out, so a unit without a location gives the unit's name
      // alone.
      return groups((row) => [unitOf(row), row.location].filter(Boolean).join(" ") || "未填写部位");
    case "Progress":
      return groups((row) => unitOf(row) ?? "未填写单位工程");
    default:
      return [];
  }
}
