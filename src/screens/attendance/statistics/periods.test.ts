/*
 * Pins down the calendar arithmetic of the periods and the store's notion of today. The table runs
 * each day through periodOf and then steps one period back and forward from the result. The last
 * test moves a fake clock under one store to show when a chosen day sticks.
 */
import { periodAfter, periodBefore, periodOf, type RangeType, rangeText } from "./periods";
import { StatisticsStore } from "./StatisticsStore";

/**
 * Months count from 1 here, unlike in Date. The 59 minutes and the late hours show that the time
 * of day doesn't matter.
 */
const days = (year: number, month: number, date: number, hour = 0) =>
  new Date(year, month - 1, date, hour, 59);

// The cases cover a week across New Year, both ends of a week, a leap February and a 31st whose
// next month is shorter.
test.each<[RangeType, Date, shown: string, before: string, after: string]>([
  [
    "week",
    days(2025, 1, 1),
    "2024-12-29/2025-01-04",
    "2024-12-22/2024-12-28",
    "2025-01-05/2025-01-11",
  ],
  [
    "week",
    days(2024, 3, 10),
    "2024-03-10/2024-03-16",
    "2024-03-03/2024-03-09",
    "2024-03-17/2024-03-23",
  ],
  [
    "week",
    days(2024, 3, 16, 23),
    "2024-03-10/2024-03-16",
    "2024-03-03/2024-03-09",
    "2024-03-17/2024-03-23",
  ],
  [
    "month",
    days(2024, 2, 15),
    "2024-02-01/2024-02-29",
    "2024-01-01/2024-01-31",
    "2024-03-01/2024-03-31",
  ],
  [
    "month",
    days(2025, 1, 31, 23),
    "2025-01-01/2025-01-31",
    "2024-12-01/2024-12-31",
    "2025-02-01/2025-02-28",
  ],
])("the %s that holds %s, and those beside it", (type, today, shown, before, after) => {
  const period = periodOf(type, today);
  const around = [period, periodBefore(type, period), periodAfter(type, period)];
  expect(around.map(({ startDate, endDate }) => `${startDate}/${endDate}`)).toEqual([
    shown,
    before,
    after,
  ]);
});

test("a period is shown without its year", () => {
  expect(rangeText(periodOf("week", days(2025, 1, 1)))).toBe("12-29 - 01-04");
});

test("the real-time statistics are today's, whenever that is, until another day is chosen", () => {
  jest.useFakeTimers({ now: days(2025, 1, 1) });
  const store = new StatisticsStore();
  jest.setSystemTime(days(2025, 1, 3));
  expect(store.realTimeDate).toBe("2025-01-03");
  // Choosing the current day keeps the store following the clock, so a day later it shows the 4th.
  store.chooseDay("2025-01-03");
  jest.setSystemTime(days(2025, 1, 4));
  expect(store.realTimeDate).toBe("2025-01-04");
  // By now the 3rd is in the past, so this choice stays put.
  store.chooseDay("2025-01-03");
  jest.setSystemTime(days(2025, 1, 5));
  expect(store.realTimeDate).toBe("2025-01-03");
  jest.useRealTimers();
});
