import type { FilterTab } from "@/components/filter";
import {
  type BoardPeriod,
  chosenIn,
  periodTab,
  singleTab,
  wholePeriod,
} from "@/components/filter/filterTabs";

/** What a dashboard or a card of the home page has already narrowed the list to. */
export interface PatrolBoard extends BoardPeriod {
  projectId?: string;
  memberId?: string;
  dangerTypeId?: string;
}

/** The filters of the list of all patrols, set to what a board has counted. */
export function patrolFilters(isDangerous: boolean, board?: PatrolBoard): FilterTab[] {
  const date = periodTab(board, "beforeToday");
  const member = singleTab("巡视人", "patrolManId", undefined, board?.memberId);
  const unit = singleTab("单位工程", "unitEngineerId");
  const danger = singleTab("危大类型", "dangerTypeId", undefined, board?.dangerTypeId);
  return isDangerous ? [danger, unit, member, date] : [date, member, unit];
}

/** A filter's choices as the back end is asked. */
export const patrolQuery = (tabs: readonly FilterTab[]) => ({
  patrolManId: chosenIn(tabs, "patrolManId") || undefined,
  unitEngineerId: chosenIn(tabs, "unitEngineerId") || undefined,
  dangerTypeId: chosenIn(tabs, "dangerTypeId") || undefined,
  ...wholePeriod(tabs),
});
