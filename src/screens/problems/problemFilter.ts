import type { FilterTab } from "@/components/filter";
import { chosenIn, singleTab } from "@/components/filter/filterTabs";
import { ProblemStatusMap, ProblemTypeMap } from "@/components/maps";
import { getDayTime } from "@/core/utils/dates";
import type { ProblemQuery } from "./ProblemStore";

/** What a figure of a dashboard or a card counted. */
export interface ProblemBoard {
  projectId?: string;
  /** "Today", "Week", "Month" or "All"; goes before `date`. */
  range?: string;
  /** Two days joined by a comma. */
  date?: string;
  memberId?: string;
  type?: string;
  /** One state, or several joined by a bar. */
  status?: string;
  unit?: string;
  org?: string;
  dangerTypeId?: string;
}

const days: Record<string, number> = { Today: 0, Week: -6, Month: -29 };

function dateTab({ range = "", date = "" }: ProblemBoard): FilterTab {
  const tab: FilterTab = { name: "时间", key: "date", type: "date", data: [], value: date };
  const back = days[range];
  if (back === undefined) return tab;
  const value = `${getDayTime(back)},${getDayTime(0)}`;
  return back === 0 ? { ...tab, value, name: "今日", defType: "today" } : { ...tab, value };
}

/** The filters of the list, set to what a board has counted. */
export function problemFilters(isDangerous: boolean, board: ProblemBoard = {}): FilterTab[] {
  const date = dateTab(board);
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
  const [startDate = "", endDate = ""] = chosen("date").split(",");
  return {
    startDate,
    endDate,
    status: chosen("status"),
    type: chosen("type") || (isDangerous ? "Security" : ""),
    discoverPersonId: chosen("memberId"),
    unitEngineerId: chosen("unit"),
    buildOrgId: chosen("org"),
    dangerTypeId: chosen("dangerTypeId"),
    isDangerous,
  };
}
