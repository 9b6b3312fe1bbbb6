/*
 * Keeps what sets the company's figures apart in one table: title, type and the functions that
 * make their texts. CompanyWeekMonthStatistics walks categoryKeys and calls total on the company's
 * answer; WeekMonthCarditems looks up one key and calls first and second on each person's item. A
 * null or absent field counts as 0 in all of these functions.
 */
import type { ItemOf, ResultOf } from "@/core/data/graphql";
import type { CompanyStat } from "./StatisticsStore";
import type { GetCompanyAttendanceSummary } from "./statisticsGql";

type Summaries = ResultOf<typeof GetCompanyAttendanceSummary>["getCompanyAttendanceSummary"];
type StaffSummary = ItemOf<NonNullable<Summaries>["items"]>;

interface Category {
  title: string;
  /** The back end's name for it; none takes everybody in. */
  type: string;
  /** The company's figure. */
  total: (stat: Partial<NonNullable<CompanyStat>>) => string;
  /** One person's figures. */
  first: (item: StaffSummary) => string;
  second?: (item: StaffSummary) => string;
}

/** What the company's statistics of a week or month count, in their order. */
const categories = {
  avgWorkHours: {
    title: "平均工时",
    type: "",
    total: ({ avgWorkHours }) => `${avgWorkHours ?? 0}小时`,
    first: ({ workHours }) => `${workHours ?? 0}小时`,
    second: ({ actualAttendanceDays }) => `出勤${actualAttendanceDays ?? 0}天`,
  },
  late: {
    title: "迟到",
    type: "Late",
    // The same field name counts people in the company's answer and times in a person's: 3 gives
    // "3人" here and "3次" in first.
    total: ({ lateNum }) => `${lateNum ?? 0}人`,
    first: ({ lateNum }) => `${lateNum ?? 0}次`,
    second: ({ lateMinutes }) => `${lateMinutes ?? 0}分钟`,
  },
  early: {
    title: "早退",
    type: "Early",
    total: ({ earlyNum }) => `${earlyNum ?? 0}人`,
    first: ({ earlyNum }) => `${earlyNum ?? 0}次`,
    second: ({ earlyMinutes }) => `${earlyMinutes ?? 0}分钟`,
  },
  missCard: {
    title: "缺卡",
    type: "MissCard",
    total: ({ missCardNum }) => `${missCardNum ?? 0}人`,
    first: ({ missCardNum }) => `${missCardNum ?? 0}次`,
  },
  absent: {
    title: "旷工",
    type: "Absent",
    total: ({ absentNum }) => `${absentNum ?? 0}人`,
    first: ({ absentDays }) => `${absentDays ?? 0}次`,
  },
  outWork: {
    title: "外勤",
    type: "OutWork",
    total: ({ outWorkNum }) => `${outWorkNum ?? 0}人`,
    first: ({ outWorkNum }) => `${outWorkNum ?? 0}次`,
  },
} satisfies Record<string, Category>;

/**
 * satisfies keeps the literal keys, so an entry added to the table also joins this type and the
 * rows.
 */
export type CategoryKey = keyof typeof categories;
/**
 * Widens the entry to Category, which lets callers name second for any key, as optional.
 */
export const categoryOf = (key: CategoryKey): Category => categories[key];
/**
 * Object.keys is typed as string[], hence the cast. It gives these keys in the order they are
 * written, which makes the table's order that of the rows.
 */
export const categoryKeys = Object.keys(categories) as CategoryKey[];
