import type { EnumMap } from "@/components/maps";
import { formatDate } from "@/core/utils/dates";
import { getListLabel } from "@/core/utils/lists";

export const PlanType = [
  { value: "Week", label: "周计划" },
  { value: "Month", label: "月计划" },
  { value: "Quarter", label: "季计划" },
  { value: "Year", label: "年计划" },
] as const satisfies EnumMap;

export interface Week {
  num: number;
  start: string;
  end: string;
}

/** A day past the month's end counts on into the next one. */
const dayOf = (year: number, month: number, day: number) =>
  formatDate(new Date(year, month - 1, day), "yyyy-MM-dd");

const dayCount = (year: number, month: number) => new Date(year, month, 0).getDate();

/** A month's weeks run from Monday to Sunday; the first begins on its first Monday. */
export function weeksOf(year: number, month: number): Week[] {
  const weekday = new Date(year, month - 1, 1).getDay();
  const first = 1 + ((8 - weekday) % 7);
  const count = Math.ceil((dayCount(year, month) - first + 1) / 7);
  return Array.from({ length: count }, (_, at) => ({
    num: at + 1,
    start: dayOf(year, month, first + 7 * at),
    end: dayOf(year, month, first + 7 * at + 6),
  }));
}

const numerals = ["一", "二", "三", "四", "五"];
export const weekName = (num: number) => `第${numerals[num - 1]}周`;

/** What is typed of a year or month: nothing, or a whole number up to the most there is. */
export const isCount = (text: string, most: number) =>
  text === "" || (/^[1-9]\d*$/.test(text) && Number(text) <= most);

export interface Period {
  type: string;
  /** Both as typed. */
  year: string;
  month: string;
  week: number;
}

export const planTitle = ({ type, year, month, week }: Period) =>
  type === "Week" ? `${year}年${month}月第${week}周计划` : `${year}年${month}月计划`;

/** The fields that a plan's period is sent with. */
export function periodFields(period: Period) {
  const year = Number(period.year);
  const month = Number(period.month);
  const fields = {
    title: planTitle(period),
    month: formatDate(new Date(year, month - 1, 1), "yyyyMM"),
  };
  if (period.type !== "Week") {
    const endDate = dayOf(year, month, dayCount(year, month));
    return { ...fields, startDate: dayOf(year, month, 1), endDate };
  }
  const week = weeksOf(year, month).find(({ num }) => num === period.week);
  return { ...fields, week: period.week, startDate: week?.start, endDate: week?.end };
}

interface Dated {
  type: string | null;
  week: number | null;
  month: string | null;
  quarter: number | null;
  year: number | null;
}

const numbered = (number: string | number | null, unit: string) =>
  number ? `第${number}${unit}` : "";

/** Which week, month, quarter or year a stored plan is for, as far as it says so. */
export function periodText({ type, week, month, quarter, year }: Dated): string {
  switch (type) {
    case "Week":
      return numbered(week, "周");
    case "Month":
      return numbered(month, "月");
    case "Quarter":
      return numbered(quarter, "季度");
    case "Year":
      return numbered(year, "年");
    default:
      return "";
  }
}

interface Days {
  startDate: string | null;
  endDate: string | null;
}

/** From which day to which a plan goes, as far as it says so. */
export const daysText = ({ startDate, endDate }: Days, between: string) =>
  [startDate, endDate].filter(Boolean).join(between) || "未填写";

/** How the list names a plan, after its builder: "周计划-第3周". */
export function listTitle(plan: Dated): string {
  const isYear = plan.type === "Year";
  const year = plan.year && (isYear || plan.type === "Quarter") ? `${plan.year}年` : "";
  const period = `${year}${isYear ? "" : periodText(plan)}`;
  return [getListLabel(plan.type, PlanType), period].filter(Boolean).join("-");
}
