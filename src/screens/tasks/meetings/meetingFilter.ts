import type { FilterTab } from "@/components/filter";
import { chosenIn, chosenPeriod, presetRange } from "@/components/filter/filterTabs";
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
export const meetingQuery = (tabs: readonly FilterTab[]): MeetingQuery => ({
  ...chosenPeriod(tabs),
  meetingType: chosenIn(tabs, "meetingType") || undefined,
});
