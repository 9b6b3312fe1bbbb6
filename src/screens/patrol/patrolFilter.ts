import type { FilterTab } from "@/components/filter";
import { chosenIn, singleTab } from "@/components/filter/filterTabs";
import type { VariablesOf } from "@/core/data/graphql";
import { getDayTime } from "@/core/utils/dates";
import type { ProjectPatrolList } from "./patrolGql";

/** What a dashboard or a card of the home page has already narrowed the list to. */
export interface PatrolBoard {
  projectId?: string;
  range?: string;
  /** Two days joined by a comma. */
  date?: string;
  memberId?: string;
  dangerTypeId?: string;
}

const date: FilterTab = { name: "时间", key: "date", type: "date", value: "", data: [] };

/** The filters of the list of all patrols, nothing chosen yet. */
export function patrolFilters(isDangerous: boolean): FilterTab[] {
  const member = singleTab("巡视人", "patrolManId");
  const unit = singleTab("单位工程", "unitEngineerId");
  return isDangerous
    ? [singleTab("危大类型", "dangerTypeId"), unit, member, date]
    : [date, member, unit];
}

const days: Record<string, number> = { Today: 0, Week: -7, Month: -30 };

function boardDate(tab: FilterTab, board: PatrolBoard): FilterTab {
  const back = days[board.range ?? ""];
  if (back === undefined) return { ...tab, value: board.date ?? "" };
  return {
    ...tab,
    value: `${getDayTime(back)},${getDayTime(0)}`,
    ...(back === 0 && { name: "今日", defType: "today" }),
  };
}

export function presetFilters(tabs: readonly FilterTab[], board: PatrolBoard): FilterTab[] {
  const values: Record<string, string | undefined> = {
    patrolManId: board.memberId,
    dangerTypeId: board.dangerTypeId,
  };
  return tabs.map((tab) =>
    tab.type === "date" ? boardDate(tab, board) : { ...tab, value: values[tab.key] ?? tab.value },
  );
}

type PatrolQuery = NonNullable<VariablesOf<typeof ProjectPatrolList>["patrolQuery"]>;

/** A filter's choices as the back end is asked; half a period counts as none. */
export function filterQuery(tabs: readonly FilterTab[]): PatrolQuery {
  const chosen = (key: string) => chosenIn(tabs, key) || undefined;
  const [startDate, endDate] = (chosen("date") ?? "").split(",");
  return {
    patrolManId: chosen("patrolManId"),
    unitEngineerId: chosen("unitEngineerId"),
    dangerTypeId: chosen("dangerTypeId"),
    ...(startDate && endDate && { startDate, endDate }),
  };
}
