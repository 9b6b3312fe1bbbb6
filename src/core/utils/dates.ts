/** Dates travel as "yyyy-MM-dd" or "yyyy-MM-dd hh:mm:ss" in local time; "/" may stand for "-". */
export type DateLike = Date | number | string;

const DATE_TEXT =
  /^(\d{4})[-/](\d{1,2})(?:[-/](\d{1,2}))?(?:[ T](\d{1,2}):(\d{1,2})(?::(\d{1,2}))?)?/;

/** The one reader of date texts; what can't be read gives an invalid date. A zone in the text counts. */
export function toDate(value: DateLike): Date {
  if (typeof value !== "string") return new Date(value);
  const zoned = /(Z|[+-]\d\d:?\d\d)$/.test(value) && value.includes("T");
  const parts = zoned ? null : DATE_TEXT.exec(value.trim());
  if (!parts) return new Date(value);
  const [year = 0, month = 1, day = 1, hour = 0, minute = 0, second = 0] = parts
    .slice(1)
    .map((part) => (part === undefined ? undefined : Number(part)));
  return new Date(year, month - 1, day, hour, minute, second);
}

export const isReadable = (date: Date) => !Number.isNaN(date.getTime());

const pad = (value: number) => String(value).padStart(2, "0");

/** Fills in the first run of y, M, d, h, m, s, q and S; a date that can't be read gives "". */
export function formatDate(value: DateLike | null | undefined, pattern: string): string {
  const date = toDate(value ?? "");
  if (!isReadable(date)) return "";
  const fields: [RegExp, number][] = [
    [/M+/, date.getMonth() + 1],
    [/d+/, date.getDate()],
    [/h+/, date.getHours()],
    [/m+/, date.getMinutes()],
    [/s+/, date.getSeconds()],
    [/q+/, Math.floor(date.getMonth() / 3) + 1],
  ];
  const year = String(date.getFullYear());
  const filled = fields.reduce(
    (text, [run, field]) => text.replace(run, (r) => (r.length === 1 ? String(field) : pad(field))),
    pattern.replace(/y+/, (run) => year.slice(-Math.min(run.length, 4))),
  );
  return filled.replace("S", String(date.getMilliseconds()));
}

/** A day by its pattern, after its year unless that is this one. */
export function formatDay(value: DateLike, pattern = "MM-dd", year = "yyyy-"): string {
  const isThisYear = toDate(value).getFullYear() === new Date().getFullYear();
  return formatDate(value, isThisYear ? pattern : `${year}${pattern}`);
}

export const timeTransform = (value: DateLike) => formatDate(value, "yyyy-MM-dd hh:mm:ss");

const DAY = 86_400_000;

/** Now and so many days on, or back. */
export const getDayTimeToRub = (days: number) => Date.now() + days * DAY;
export const getDayTime = (days: number) => formatDate(getDayTimeToRub(days), "yyyy-MM-dd");

const weekdays = ["周天", "周一", "周二", "周三", "周四", "周五", "周六"];

export function getDayWeek(value: DateLike | null | undefined): string {
  return value ? (weekdays[toDate(value).getDay()] ?? "") : "";
}

/** "yyyy-MM" of the month before. */
export function getPreMonth(value: DateLike): string {
  const date = toDate(value);
  return formatDate(new Date(date.getFullYear(), date.getMonth() - 1, 1), "yyyy-MM");
}

const dayOfMonth = (value: DateLike, months: number, day: number) => {
  const date = toDate(value);
  return formatDate(new Date(date.getFullYear(), date.getMonth() + months, day), "yyyy-MM-dd");
};

export const getCurrentMonthFirst = (date: DateLike = Date.now()) => dayOfMonth(date, 0, 1);
export const getCurrentMonthLast = (date: DateLike = Date.now()) => dayOfMonth(date, 1, 0);

export const appDate = (text: string) => text.replaceAll("/", "-");
export const serverDate = (text: string) => text.replaceAll("-", "/");

/** Milliseconds of a date text, whole seconds only. */
export const timestamp = (text: string) => Math.floor(toDate(text).getTime() / 1000) * 1000;

/** A duration as "mm:ss"; from an hour on, "". */
export function formatVideoTime(ms: number | null | undefined): string {
  const seconds = Math.floor((ms || 0) / 1000);
  return seconds < 3600 ? `${pad(Math.floor(seconds / 60))}:${pad(seconds % 60)}` : "";
}
