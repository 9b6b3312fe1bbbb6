import { formatDate, isReadable, toDate } from "@/core/utils/dates";

export type DatetimeMode = "date" | "time" | "datetime";

/** Year, month, day, hour and minute. */
export type Moment = [year: number, month: number, day: number, hour: number, minute: number];

const pad = (value: number) => String(value).padStart(2, "0");
const range = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, at) => pad(from + at));

const years = range(1870, 2069);
const months = range(1, 12);
const days = range(1, 31);
const hours = range(0, 23);
const minutes = range(0, 59);

/** The wheel's columns, and which parts of a moment they turn. */
export const wheels: Record<
  DatetimeMode,
  { columns: string[][]; parts: number[]; pattern: string }
> = {
  date: { columns: [years, months, days], parts: [0, 1, 2], pattern: "yyyy-MM-dd" },
  time: { columns: [hours, minutes], parts: [3, 4], pattern: "hh:mm" },
  datetime: {
    columns: [years, months, days, hours, minutes],
    parts: [0, 1, 2, 3, 4],
    pattern: "yyyy-MM-dd hh:mm",
  },
};

/** A time alone belongs to today. */
export function readMoment(text: string): Moment {
  const time = /^(\d\d):(\d\d)/.exec(text);
  const read = time ? new Date() : toDate(text);
  const date = isReadable(read) ? read : new Date();
  if (time) date.setHours(Number(time[1]), Number(time[2]));
  return [
    date.getFullYear(),
    date.getMonth() + 1,
    date.getDate(),
    date.getHours(),
    date.getMinutes(),
  ];
}

export const momentText = ([year, month, day, hour, minute]: Moment, mode: DatetimeMode) =>
  formatDate(new Date(year, month - 1, day, hour, minute), wheels[mode].pattern);

const order = (moment: Moment) => moment.reduce((sum, part) => sum * 100 + part, 0);

/** A limit that isn't a date limits nothing. An upper one without a time covers its whole day. */
function limitOf(text: string | undefined, isUpper: boolean): Moment | null {
  if (!text || !/^\d{4}/.test(text) || !isReadable(toDate(text))) return null;
  const moment = readMoment(text);
  return isUpper && text.length <= 10 ? [moment[0], moment[1], moment[2], 23, 59] : moment;
}

/** The 31st of a shorter month is its last day. */
function existing([year, month, day, hour, minute]: Moment): Moment {
  return [year, month, Math.min(day, new Date(year, month, 0).getDate()), hour, minute];
}

/** The nearest moment that exists and lies between the limits. */
export function within(wanted: Moment, lowerLimit?: string, upperLimit?: string): Moment {
  let moment = existing(wanted);
  const lower = limitOf(lowerLimit, false);
  const upper = limitOf(upperLimit, true);
  if (lower && order(moment) < order(lower)) moment = existing(moveTo(moment, lower));
  if (upper && order(moment) > order(upper)) moment = existing(moveTo(moment, upper));
  // What one limit has left of the moment may lie beyond the other when they are close.
  return lower && order(moment) < order(lower) ? lower : moment;
}

/** Takes from the limit only what has to change: the parts up to the first that may stay. */
function moveTo(moment: Moment, limit: Moment): Moment {
  const isBelow = order(moment) < order(limit);
  const result = [...moment] as Moment;
  for (const part of [0, 1, 2, 3, 4] as const) {
    const free = isBelow ? result[part] > limit[part] : result[part] < limit[part];
    if (free) break;
    result[part] = limit[part];
  }
  return result;
}
