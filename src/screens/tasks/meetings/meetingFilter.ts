import type { FilterTab } from "@/components/filter";
import { chosenIn, presetRange } from "@/components/filter/filterTabs";
import type { MeetingQuery } from "./MeetingRecordStore";

/** What a dashboard or a notice opens the list with. */
export interface MeetingBoard {
  projectId?: string;
  memberId?: string;
  /** "Today", "Week", "Month" or "All". */
  range?: string;
  /** Start and end, joined by a comma. */
  date?: string;
  meetingType?: string;
}

const presets = { Today: "today", Week: "week", Month: "month" } as const;

export function meetingFilters(board: MeetingBoard = {}): FilterTab[] {
  const { range, date = "", meetingType = "" } = board;
  const defType = presets[range as keyof typeof presets];
  const value = defType ? presetRange(defType) : date;
  return [
    { name: "时间", key: "date", type: "date", value: range === "All" ? "" : value, defType },
    { name: "会议类型", key: "meetingType", type: "single", value: meetingType },
  ];
}

/** The filters as the back end is asked. */
export function meetingQuery(tabs: readonly FilterTab[]): MeetingQuery {
  const chosen = (key: string) => chosenIn(tabs, key);
  const [startDate = "", endDate = ""] = chosen("date").split(",");
  return { startDate, endDate, meetingType: chosen("meetingType") || undefined };
}
