import type { PickerData } from "@/components/wheel";
import { type DateLike, formatDate, toDate } from "@/core/utils/dates";

/** How often a report is written; "Time" is a day as well. */
export type Cycle = string | null | undefined;

const WEEK = 7;

interface Week {
  year: number;
  number: number;
  monday: Date;
  sunday: Date;
}

const addDays = (date: Date, days: number) =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate() + days);

const mondayOf = (date: Date) => addDays(date, -((date.getDay() + 6) % WEEK));

/** A year's weeks begin with its first Monday; the days before it belong to the year before. */
export function weeksOf(year: number): Week[] {
  const weeks: Week[] = [];
  let monday = mondayOf(new Date(year, 0, WEEK));
  while (monday.getFullYear() === year) {
    weeks.push({ year, number: weeks.length + 1, monday, sunday: addDays(monday, WEEK - 1) });
    monday = addDays(monday, WEEK);
  }
  return weeks;
}

const dayText = (date: Date) => formatDate(date, "yyyy-MM-dd");

const weekPeriod = ({ year, number, monday, sunday }: Week) =>
  `${year}-${number}周,${dayText(monday)}~${dayText(sunday)}`;

/** The period that a moment lies in, as reports keep it. */
export function periodOf(cycle: Cycle, moment: DateLike): string {
  if (cycle === "Month") return formatDate(moment, "yyyy-MM");
  if (cycle !== "Week") return formatDate(moment, "yyyy-MM-dd");
  const monday = mondayOf(toDate(moment));
  const week = weeksOf(monday.getFullYear()).find(
    (other) => dayText(other.monday) === dayText(monday),
  );
  return week ? weekPeriod(week) : "";
}

const numberOfWeek = (period: string) => /-(\d+周)/.exec(period)?.[1] ?? "";

/** A period as titles say it: "第12周" for a week. */
export const periodTitle = (cycle: Cycle, period: string) =>
  cycle === "Week" ? `第${numberOfWeek(period)}` : period;

/** A period as its report says it: a week with its first and last day. */
export function periodText(cycle: Cycle, period: string): string {
  if (cycle !== "Week") return period;
  const [monday = "", sunday = ""] = (period.split(",")[1] ?? "").split("~");
  return `${periodTitle(cycle, period)}: ${monday.slice(5)}至${sunday.slice(5)}`;
}

const cycleUnits: Record<string, string> = { Day: "日", Week: "周", Month: "月" };

/** A period as lists say it: "2021-12周". */
export const periodLabel = (cycle: Cycle, period: string) =>
  `${period.split("周")[0]}${cycleUnits[cycle ?? ""] ?? ""}`;

const YEARS_AROUND = 20;

const yearsAround = () => {
  const first = new Date().getFullYear() - YEARS_AROUND;
  return Array.from({ length: YEARS_AROUND * 2 }, (_, at) => first + at);
};

const weekLabel = ({ number, monday, sunday }: Week) =>
  `第${number}周 (${formatDate(monday, "MM.dd")}-${formatDate(sunday, "MM.dd")})`;

const months = Array.from({ length: 12 }, (_, at) => `${at + 1}月`);

/** The wheels on which a week or a month is chosen. */
export const periodWheels = (cycle: Cycle): PickerData =>
  cycle === "Week"
    ? yearsAround().map((year) => ({ [`${year}年`]: weeksOf(year).map(weekLabel) }))
    : [yearsAround().map((year) => `${year}年`), months];

/** Where those wheels stand for a period. */
export function wheelValues(cycle: Cycle, period: string): string[] {
  const year = Number.parseInt(period, 10);
  if (cycle === "Month") return [`${year}年`, `${Number(period.slice(5, 7))}月`];
  const number = Number.parseInt(numberOfWeek(period), 10);
  const week = weeksOf(year).find((other) => other.number === number);
  return [`${year}年`, week ? weekLabel(week) : ""];
}

export function periodOfWheels(cycle: Cycle, [yearText = "", text = ""]: readonly string[]) {
  const year = Number.parseInt(yearText, 10);
  if (cycle === "Month") return periodOf(cycle, new Date(year, Number.parseInt(text, 10) - 1, 1));
  const week = weeksOf(year).find((other) => weekLabel(other) === text);
  return week ? weekPeriod(week) : "";
}
