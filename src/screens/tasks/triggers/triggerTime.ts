/*
 * The rules for when a trigger fires within its cycle: the days on offer, the first choice and the
 * text shown.
 */
import { WeekdayMap } from "@/components/maps";
import { getListLabel } from "@/core/utils/lists";

export interface TriggerTime {
  week?: string | null;
  /** Of the month, from 1. */
  day?: number | null;
  time?: string | null;
}

export const Week = {
  Monday: "周一",
  Tuesday: "周二",
  Wednesday: "周三",
  Thursday: "周四",
  Friday: "周五",
  Saturday: "周六",
  Sunday: "周天",
} as const;

export const weekdays = Object.entries(Week).map(([value, label]) => ({ value, label }));

/**
 * Day 0 of the next month is the last day of this one, so its date is the month's length, in
 * December too.
 */
export const daysOfMonth = (date: Date) =>
  Array.from(
    { length: new Date(date.getFullYear(), date.getMonth() + 1, 0).getDate() },
    (_, at) => ({ value: at + 1, label: `${at + 1}号` }),
  );

/** A new cycle starts on its first day, until the user says otherwise. */
export function startOf(cycleType: string, { time }: TriggerTime): TriggerTime {
  if (cycleType === "Week") return { time, week: "Monday" };
  return cycleType === "Month" ? { time, day: 1 } : { time };
}

/** "15号09:30" or "周一09:30". */
export function triggerText({ day, week, time }: TriggerTime): string {
  // The day of the month goes first; null or a missing one falls through to the weekday, then to
  // the bare time.
  if (day) return `${day}号${time ?? ""}`;
  return week ? `周${getListLabel(week, WeekdayMap)}${time ?? ""}` : (time ?? "");
}
