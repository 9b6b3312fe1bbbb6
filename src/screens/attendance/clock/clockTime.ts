import { type DateLike, formatDate, toDate } from "@/core/utils/dates";

const DAY = 86_400_000;
const MINUTE = 60_000;

/** When a clock time "HH:mm+N" of that day's shift comes, in milliseconds. */
export function momentOf(day: DateLike, clock: string): number {
  const [time = "", days] = clock.split("+");
  const base = toDate(`${formatDate(day, "yyyy-MM-dd")} ${time}:00`).getTime();
  return base + Number(days ?? 0) * DAY;
}

interface Required {
  /** The day of the shift; today when left out. */
  date?: string | null;
  startFlag?: boolean | null;
  requireTime?: string | null;
  flexMinutes?: number | null;
}

export type Lateness = "Normal" | "Late" | "Early";

/** What a punch at `now` would be; the moment itself is still in time. */
export function latenessOf(card: Required, now: number): Lateness {
  if (!card.requireTime) return "Normal";
  const required = momentOf(card.date ?? now, card.requireTime);
  if (!card.startFlag) return now < required ? "Early" : "Normal";
  return now > required + (card.flexMinutes ?? 0) * MINUTE ? "Late" : "Normal";
}
