import type { FilterTab } from "@/components/filter";
import {
  type BoardPeriod,
  chosenIn,
  chosenPeriod,
  optionsOf,
  periodTab,
  singleTab,
} from "@/components/filter/filterTabs";

/** What a dashboard or a card of the home page has already narrowed the list to. */
export interface SiteBoard extends BoardPeriod {
  projectId?: string;
  memberId?: string;
}

interface Named {
  id: string | null;
  name: string | null;
}

export const siteChoices = (members: readonly Named[], units: readonly Named[]) => ({
  member: optionsOf(members),
  engineer: optionsOf(units),
});

/** The filters of the list, set to what a board has counted; today's records without one. */
export const siteFilters = ({ range, date, memberId }: SiteBoard = {}): FilterTab[] => [
  periodTab(range || date ? { range, date } : { range: "Today" }, "beforeToday"),
  singleTab("旁站人", "member", undefined, memberId),
  singleTab("单位工程", "engineer"),
];

/** A filter's choices as the back end is asked. */
export const siteQuery = (tabs: readonly FilterTab[]) => ({
  supervisorId: chosenIn(tabs, "member"),
  unitEngineerId: chosenIn(tabs, "engineer"),
  ...chosenPeriod(tabs),
});
