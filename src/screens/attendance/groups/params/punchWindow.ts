import { timeToNum } from "@/core/utils/attendance";
import type { ShiftTime } from "../workDays";

export type WindowField = "startFrom" | "startTo" | "endFrom" | "endTo";

/** Bounds that aren't set, or are at midnight, bind nothing. */
const notBefore = (time: number, bound: unknown) => !timeToNum(bound) || time >= timeToNum(bound);
const notAfter = (time: number, bound: unknown) => !timeToNum(bound) || time <= timeToNum(bound);

/**
 * Whether a punch may be allowed from or until this time: each window lies around its own work time
 * and doesn't run into the next one's.
 */
export function fitsWindow(
  periods: readonly ShiftTime[],
  at: number,
  field: WindowField,
  picked: string,
): boolean {
  const period = periods[at];
  if (!period) return false;
  const time = timeToNum(picked);
  switch (field) {
    case "startFrom":
      return time < timeToNum(period.workStart) && notBefore(time, periods[at - 1]?.endTo);
    case "startTo":
      return time > timeToNum(period.workStart) && notAfter(time, period.endFrom);
    case "endFrom":
      return time < timeToNum(period.workEnd) && notBefore(time, period.startTo);
    case "endTo":
      return time > timeToNum(period.workEnd) && notAfter(time, periods[at + 1]?.startFrom);
  }
}
