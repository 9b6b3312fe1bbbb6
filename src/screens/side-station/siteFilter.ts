import type { FilterTab } from "@/components/filter";
import { chosenIn, optionsOf } from "@/components/filter/filterTabs";
import { getDayTime } from "@/core/utils/dates";

/** What a dashboard or a card of the home page has already narrowed the list to. */
export interface SiteBoard {
  projectId?: string;
  range?: string;
  /** Two days joined by a comma. */
  date?: string;
  memberId?: string;
}

interface Named {
  id: string | null;
  name: string | null;
}

const today = () => `${getDayTime(0)},${getDayTime(0)}`;

export const siteChoices = (members: readonly Named[], units: readonly Named[]) => ({
  member: optionsOf(members),
  engineer: optionsOf(units),
});

/** Today's records at first. */
const siteFilters = (): FilterTab[] => [
  { name: "今日", key: "date", type: "date", value: today(), defType: "today", data: [] },
  { name: "旁站人", key: "member", type: "single", value: "" },
  { name: "单位工程", key: "engineer", type: "single", value: "" },
];

const ranges = {
  Today: { days: 0, defType: "today" },
  Week: { days: -7, defType: "week" },
  Month: { days: -30, defType: "month" },
} as const;

function boardDate(tab: FilterTab, { range, date }: SiteBoard): FilterTab {
  const known = ranges[range as keyof typeof ranges];
  if (known) {
    const value = `${getDayTime(known.days)},${getDayTime(0)}`;
    return { ...tab, value, defType: known.defType };
  }
  if (range !== "All" && !date) return tab;
  return { ...tab, value: range === "All" ? "" : date, defType: "" };
}

export const presetFilters = (board: SiteBoard): FilterTab[] =>
  siteFilters().map((tab) => {
    if (tab.key === "date") return boardDate(tab, board);
    return tab.key === "member" ? { ...tab, value: board.memberId ?? tab.value } : tab;
  });

/** A filter's choices as the back end is asked. */
export function listQuery(tabs: readonly FilterTab[]) {
  const chosen = (key: string) => chosenIn(tabs, key);
  const [startDate = "", endDate = ""] = chosen("date").split(",");
  return {
    supervisorId: chosen("member"),
    unitEngineerId: chosen("engineer"),
    startDate,
    endDate,
  };
}
