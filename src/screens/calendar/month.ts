import { formatDate, toDate } from "@/core/utils/dates";

const DAYS = 7;

const dayText = (date: Date) => formatDate(date, "yyyy-MM-dd");

/** The seven days, from Sunday on, of the week that a day lies in. */
export function weekOf(day: string): string[] {
  const date = toDate(day);
  const sunday = date.getDate() - date.getDay();
  return Array.from({ length: DAYS }, (_, at) =>
    dayText(new Date(date.getFullYear(), date.getMonth(), sunday + at)),
  );
}

/** A month's days in weeks from Sunday on; "" stands for a day of another month. */
export function weeksOf(month: string): string[][] {
  const first = toDate(`${month}-01`);
  const length = new Date(first.getFullYear(), first.getMonth() + 1, 0).getDate();
  const weeks = Math.ceil((first.getDay() + length) / DAYS);
  return Array.from({ length: weeks }, (_, week) =>
    Array.from({ length: DAYS }, (__, weekday) => {
      const day = week * DAYS + weekday - first.getDay() + 1;
      return day > 0 && day <= length ? `${month}-${String(day).padStart(2, "0")}` : "";
    }),
  );
}

/** The months up to that of a day, the earliest first. */
export function monthsTo(day: string, count: number): string[] {
  const last = toDate(day);
  return Array.from({ length: count }, (_, at) =>
    formatDate(new Date(last.getFullYear(), last.getMonth() - count + 1 + at, 1), "yyyy-MM"),
  );
}
