/*
 * Computes the safety figures: problems by day, by danger source and by unit project, and totals
 * of problems and patrols. All of them fetch problems through one function that first checks that
 * the caller belongs to the project. The rows are then counted by a key and set against a full
 * list of days, dangers or units, so that those without problems appear with zero. Nothing is
 * stored; each call counts anew.
 */
import type { Context } from "../core/area";
import { localTime } from "../core/localTime";
import { listedPatrols } from "../patrol/records";
import { mustBelong } from "../people/rights";
import type { ProblemRow } from "../problems/records";
import { findProblems } from "../problems/save";

interface Analysis {
  projectId?: string | null;
  startTime?: string | null;
  endTime?: string | null;
  type?: string | null;
}

const DAY = 86_400_000;
/** Nobody looks at the days of more than ten years at once. */
const MOST_DAYS = 3660;

function problemsIn(query: Analysis, context: Context): ProblemRow[] {
  mustBelong(query.projectId ?? "", context);
  const { projectId, startTime, endTime, type } = query;
  return findProblems(context.db, { projectId, startDate: startTime, endDate: endTime, type });
}

/** How many rows there are of each key. */
function countBy<T>(rows: readonly T[], keyOf: (row: T) => string | null | undefined) {
  const counts = new Map<string, number>();
  for (const row of rows) {
    const key = keyOf(row);
    // Rows without a key are left out, so a problem with no unit is counted under none.
    if (key) counts.set(key, (counts.get(key) ?? 0) + 1);
  }
  return counts;
}

const mostFirst = <T extends { count: number }>(rows: T[]) =>
  rows.toSorted((a, b) => b.count - a.count);

/**
 * Lists the days from first to last, both included: from the 1st to the 3rd is a difference of 2,
 * plus 1, so 3 days. Without a start it goes back 30 days and gives 31 entries. An end before the
 * start gives an empty list.
 */
function daysOf({ startTime, endTime }: Analysis) {
  // Noon, so that a change of the clocks skips no day.
  const at = (day: string) => new Date(`${day.slice(0, 10)}T12:00:00`).getTime();
  const last = endTime ? at(endTime) : Date.now();
  const first = startTime ? at(startTime) : last - 30 * DAY;
  // Rounding absorbs the hour that a change of the clocks adds or takes, and the part of a day
  // left when the end is the present moment. The cap keeps the earliest days.
  const count = Math.min(Math.round((last - first) / DAY) + 1, MOST_DAYS);
  return Array.from({ length: Math.max(0, count) }, (_, day) =>
    localTime(first + day * DAY).slice(0, 10),
  );
}

export function trend(query: Analysis, context: Context) {
  // The key is the date part of the discovery time, in the same ten-character form that daysOf
  // produces, or the lookup below would miss.
  const counts = countBy(problemsIn(query, context), (row) => row.discoveryTime?.slice(0, 10));
  return daysOf(query).map((date) => ({ date, count: counts.get(date) ?? 0 }));
}

/** By danger source; a dangerous work's problems belong to none. */
export function categories(query: Analysis, context: Context) {
  const general = problemsIn(query, context).filter((row) => row.hiddenDangerLevel === "General");
  const counts = countBy(general, (row) => row.hiddenTypeId);
  const known = context.db.of("hiddenDangers").filter((row) => row.projectId === query.projectId);
  // Joins the project's dangers with the names found on problems, so a danger without problems
  // shows zero and problems under a name no longer in the library still show.
  const names = new Set([...known.map(({ name }) => name), ...counts.keys()]);
  return mostFirst([...names].map((name) => ({ name, count: counts.get(name) ?? 0 })));
}

const unitsOf = (projectId: string | null | undefined, { db }: Context) =>
  db.of("breakdown").filter((node) => node.projectId === projectId && node.breakType === "Unit");

export function distribution(query: Analysis, context: Context) {
  // Only units in the project's breakdown get a row; a problem that names another node is counted
  // in none of them.
  const counts = countBy(problemsIn(query, context), (row) => row.unitEngineerId);
  return mostFirst(
    unitsOf(query.projectId, context).map((unitEngineer) => ({
      count: counts.get(unitEngineer.id) ?? 0,
      unitEngineer,
    })),
  );
}

/**
 * With no dates given, it covers the project's whole time. Patrols that were not submitted are
 * left out.
 */
function checksOf(projectId: string, context: Context) {
  const problems = problemsIn({ projectId, type: "Security" }, context);
  const patrols = listedPatrols(context.db, projectId, true).filter((row) => row.isCommit);
  return { problems, patrols };
}

const isOpen = (problem: ProblemRow) => problem.status === "Processing";

export function totals(projectId: string, context: Context) {
  const { problems, patrols } = checksOf(projectId, context);
  return {
    patrolCount: patrols.length,
    problemAll: problems.length,
    problemProcess: problems.filter(isOpen).length,
  };
}

export function parts(projectId: string, context: Context) {
  const { problems, patrols } = checksOf(projectId, context);
  // A patrol counts once for each unit that any of its work faces lies in. One that covers two
  // units appears in both, so the patrol counts here can add up to more than the total.
  return unitsOf(projectId, context).map((unitEngineer) => {
    const { id } = unitEngineer;
    const here = problems.filter((row) => row.unitEngineerId === id);
    return {
      unitEngineerId: id,
      patrolCount: patrols.filter((row) => row.workFace.some((face) => face.unitEngineerId === id))
        .length,
      problemAll: here.length,
      problemProcess: here.filter(isOpen).length,
      unitEngineer,
    };
  });
}
