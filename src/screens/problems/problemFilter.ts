import type { FilterTab } from "@/components/filter";
import {
  type BoardPeriod,
  chosenIn,
  chosenPeriod,
  periodTab,
  singleTab,
} from "@/components/filter/filterTabs";
import { ProblemStatusMap, ProblemTypeMap } from "@/components/maps";
import type { ProblemQuery } from "./ProblemStore";

/** What a figure of a dashboard or a card counted. */
export interface ProblemBoard extends BoardPeriod {
  projectId?: string;
  memberId?: string;
  type?: string;
  /** One state, or several joined by a bar. */
  status?: string;
  unit?: string;
  org?: string;
  dangerTypeId?: string;
}

/** The filters of the list, set to what a board has counted. */
export function problemFilters(isDangerous: boolean, board: ProblemBoard = {}): FilterTab[] {
  const date = periodTab(board);
  const status = singleTab("状态", "status", ProblemStatusMap);
  const unit = singleTab("单位工程", "unit");
  const types = ProblemTypeMap.filter(({ value }) => value !== "Program");
  const tabs = isDangerous
    ? [
        // A state that a board counted is counted over all time.
        ...(board.status ? [] : [date]),
        singleTab("危大类型", "dangerTypeId"),
        unit,
        status,
      ]
    : [
        date,
        singleTab("类型", "type", types),
        singleTab("发现人", "memberId"),
        status,
        unit,
        singleTab("施工单位", "org"),
      ];
  return tabs.map((tab) =>
    tab === date ? tab : { ...tab, value: board[tab.key as keyof ProblemBoard] ?? "" },
  );
}

/** A filter's choices as the back end is asked. */
export function problemQuery(tabs: readonly FilterTab[], isDangerous: boolean): ProblemQuery {
  const chosen = (key: string) => chosenIn(tabs, key);
  return {
    ...chosenPeriod(tabs),
    status: chosen("status"),
    type: chosen("type") || (isDangerous ? "Security" : ""),
    discoverPersonId: chosen("memberId"),
    unitEngineerId: chosen("unit"),
    buildOrgId: chosen("org"),
    dangerTypeId: chosen("dangerTypeId"),
    isDangerous,
  };
}
