import type { FilterTab } from "@/components/filter";
import { chosenIn } from "@/components/filter/filterTabs";
import { getDayTime } from "@/core/utils/dates";

/** What a dashboard, a card or a notice has narrowed a list to. */
export interface SheetBoard {
  projectId?: string;
  /** "Today", "Week", "Month" or "All"; goes before `date`. */
  range?: string;
  /** Two days joined by a comma. */
  date?: string;
  memberId?: string;
  /** The kind of inspection. */
  examine?: string;
  /** The kind of goods. */
  kind?: string;
  status?: string;
  enterStatus?: string;
}

const days: Record<string, number> = { Today: 0, Week: -6, Month: -29 };

export function dateTab({ range = "", date = "" }: SheetBoard = {}): FilterTab {
  const tab: FilterTab = { name: "时间", key: "date", type: "date", data: [], value: date };
  const back = days[range];
  if (back === undefined) return tab;
  const value = `${getDayTime(back)},${getDayTime(0)}`;
  return { ...tab, value, ...(back === 0 && { defType: "today" as const }) };
}

/** The first and the last day; a range with one end only is none. */
export function chosenDays(tabs: readonly FilterTab[]) {
  const [start = "", end = ""] = chosenIn(tabs, "date").split(",");
  return start && end ? { start, end } : { start: "", end: "" };
}
