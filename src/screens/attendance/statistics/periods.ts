/*
 * Works out the week or month that holds a day, and the ones next to it. Neighbours are found by
 * stepping one day over the edge of a period and asking periodOf again, so months of different
 * lengths need no special case.
 */
import { formatDate, toDate } from "@/core/utils/dates";

export type RangeType = "week" | "month";

/** Days as "yyyy-MM-dd", both included. */
export interface DateRange {
  startDate: string;
  endDate: string;
}

const dayText = (date: Date) => formatDate(date, "yyyy-MM-dd");

/** The week, from Sunday on, or the month that holds a day. */
export function periodOf(type: RangeType, day: Date): DateRange {
  const [year, month] = [day.getFullYear(), day.getMonth()];
  // May be zero or negative, which Date rolls back into the month before: Wednesday 2025-01-01
  // gives 1 - 3 = -2, that is 2024-12-29.
  const sunday = day.getDate() - day.getDay();
  // Day 0 of the next month is the last day of this one, so February 2024 ends on the 29th.
  const [start, end] =
    type === "month"
      ? [new Date(year, month, 1), new Date(year, month + 1, 0)]
      : [new Date(year, month, sunday), new Date(year, month, sunday + 6)];
  return { startDate: dayText(start), endDate: dayText(end) };
}

function beside(day: string, days: number) {
  const date = toDate(day);
  date.setDate(date.getDate() + days);
  return date;
}

export const periodBefore = (type: RangeType, { startDate }: DateRange) =>
  periodOf(type, beside(startDate, -1));

export const periodAfter = (type: RangeType, { endDate }: DateRange) =>
  periodOf(type, beside(endDate, 1));

export const rangeText = ({ startDate, endDate }: DateRange) =>
  [startDate, endDate].map((day) => formatDate(day, "MM-dd")).join(" - ");
