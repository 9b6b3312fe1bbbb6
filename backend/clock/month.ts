import type { Database } from "../core/database";
import { today } from "../core/days";
import { dayOf } from "./day";

/** Field work is noted, but nothing to make good. */
const isWrong = (status: string) => status !== "Out";

/** The days of a month ("yyyy-MM") up to today(), each with how it went. */
export function monthOf(db: Database, staffId: string, month: string) {
  const days = Array.from({ length: 31 }, (_, at) => `${month}-${String(at + 1).padStart(2, "0")}`);
  const [year = 0, number = 0] = month.split("-").map(Number);
  const length = new Date(year, number, 0).getDate();
  return days.slice(0, length).flatMap((date) => {
    if (date > today()) return [];
    const { isDayOff, cards } = dayOf(db, staffId, date);
    const isAbnormal = cards.some(({ statuses }) => statuses.some(isWrong));
    return [{ date, status: isAbnormal ? "Abnormal" : isDayOff ? "DayOff" : "Normal" }];
  });
}
