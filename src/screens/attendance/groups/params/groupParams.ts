import type { DayShift } from "../dayShifts";
import type { Named } from "../groupFields";
import type { DayTimes, GroupWorkDay } from "../workDays";

export type GroupListType = "staffIds" | "departments" | "excludeStaffIds";

/** Each part of a group has a page of its own, which hands back what was confirmed. */
export interface MemberParams {
  type: GroupListType;
  /** The group that is changed. */
  groupId?: string;
  members: readonly Named[];
  cb: (members: readonly Named[]) => void;
}

export interface WorkDaysParams {
  type: "workDays";
  days: readonly GroupWorkDay[];
  cb: (days: readonly GroupWorkDay[]) => void;
}

export interface DayTimesParams {
  type: "setDayShiftTime" | "cardRange";
  /** Of a weekday, or of a named shift. */
  day: DayTimes;
  cb: (day: DayTimes) => void;
}

export interface SelectShiftParams {
  type: "selectDayShift";
  cb: (shift: DayShift) => void;
}

export interface EditShiftParams {
  type: "editShift" | "createShift";
  /** None for a new one. */
  shift?: DayShift;
}

export type GroupParams =
  MemberParams | WorkDaysParams | DayTimesParams | SelectShiftParams | EditShiftParams;
