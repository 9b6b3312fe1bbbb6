import type { FilterTab } from "@/components/filter";
import { chosenIn } from "@/components/filter/filterTabs";
import type { VariablesOf } from "@/core/data/graphql";
import type { GetProjectProblemSheetsGql, ProjectPatrolList } from "./safetyGql";

type PatrolQuery = NonNullable<VariablesOf<typeof ProjectPatrolList>["patrolQuery"]>;
type ProblemQuery = VariablesOf<typeof GetProjectProblemSheetsGql>["query"];

/** What the statistics have already narrowed the list of problems to. */
export interface ProblemPreset {
  /** "Processing": still open; "danger": of the danger source `name`; "unit": of the unit project `id`. */
  type?: "all" | "Processing" | "danger" | "unit";
  id?: string;
  name?: string;
}

const daysOf = (tabs: readonly FilterTab[]) => {
  const [startDate = "", endDate = ""] = chosenIn(tabs, "date").split(",");
  return { startDate, endDate };
};

export const date: FilterTab = { name: "时间", key: "date", type: "date", value: "", data: [] };

/** What the tabs narrow the patrols to; a tab without a choice says nothing. */
export function patrolQuery(tabs: readonly FilterTab[]): PatrolQuery {
  const { startDate, endDate } = daysOf(tabs);
  const patrolManId = chosenIn(tabs, "patrolManId");
  const unitEngineerId = chosenIn(tabs, "unitEngineerId");
  return {
    ...(patrolManId && { patrolManId }),
    ...(startDate && endDate && { startDate, endDate }),
    ...(unitEngineerId && { unitEngineerId }),
  };
}

/** The same for problems, where "" stands for no choice. */
export const problemQuery = (tabs: readonly FilterTab[]): ProblemQuery => ({
  ...daysOf(tabs),
  discoverPersonId: chosenIn(tabs, "discoverPerson"),
  status: chosenIn(tabs, "status"),
  unitEngineerId: chosenIn(tabs, "unit"),
  hiddenTypeName: chosenIn(tabs, "hiddenTypeName"),
});
