import { localTime } from "./localTime";

const DAY = 86_400_000;

/** This moment, as records have it: "yyyy-MM-dd hh:mm:ss". */
export const now = () => localTime(Date.now());

/** The day so many days from now, as records have it: "yyyy-MM-dd". */
export const inDays = (days: number) => localTime(Date.now() + days * DAY).slice(0, 10);
export const today = () => inDays(0);

/** The day of a moment, which some records keep with slashes. */
export const dayOf = (time: string | null | undefined) =>
  (time ?? "").replaceAll("/", "-").slice(0, 10);

interface Period {
  startDate?: string | null;
  endDate?: string | null;
}

/** Whether a moment lies in a period of days; an end that is missing is open. */
export function isWithin(time: string | null | undefined, { startDate, endDate }: Period) {
  const day = dayOf(time);
  if (!day) return !startDate && !endDate;
  return (!startDate || day >= dayOf(startDate)) && (!endDate || day <= dayOf(endDate));
}
