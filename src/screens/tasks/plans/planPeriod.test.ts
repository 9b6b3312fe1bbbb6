/*
 * Pins down how periods are cut, checked while typing and put into words. The cases show the
 * central rule: a week runs from Monday to Sunday and belongs to the month its Monday falls in, so
 * days before the first Monday count to the month before.
 */
import { daysText, isCount, listTitle, periodFields, weeksOf } from "./planPeriod";

// Each row gives the year, the month, the number of weeks, the first week's start and the last
// week's end. March 2024 has Mondays on the 4th, 11th, 18th and 25th, so 4 weeks up to the 31st.
test.each([
  ["a month beginning on a Monday", 2024, 4, 5, "2024-04-01", "2024-05-05"],
  ["a first Monday on the 4th", 2024, 3, 4, "2024-03-04", "2024-03-31"],
  ["a leap February", 2024, 2, 4, "2024-02-05", "2024-03-03"],
  ["a December beginning on a Sunday", 2024, 12, 5, "2024-12-02", "2025-01-05"],
  ["a short February beginning on a Monday", 2027, 2, 4, "2027-02-01", "2027-02-28"],
  ["a month beginning on a Tuesday", 2024, 10, 4, "2024-10-07", "2024-11-03"],
])("the weeks of %s", (_, year, month, count, start, end) => {
  const weeks = weeksOf(year, month);
  expect([weeks.length, weeks[0]?.start, weeks.at(-1)?.end]).toEqual([count, start, end]);
});

test("a plan is sent with its period", () => {
  // The first Monday of March 2024 is the 4th, so week 2 starts on the 11th.
  const period = { year: "2024", month: "3", week: 2 };
  expect(periodFields({ ...period, type: "Week" })).toEqual({
    title: "2024年3月第2周计划",
    month: "202403",
    week: 2,
    startDate: "2024-03-11",
    endDate: "2024-03-17",
  });
  // The chosen week has no part in a month's plan. toEqual treats an undefined week like a missing
  // one.
  expect(periodFields({ ...period, type: "Month" })).toEqual({
    title: "2024年3月计划",
    month: "202403",
    startDate: "2024-03-01",
    endDate: "2024-03-31",
  });
});

test("a plan without days says so", () => {
  const days = { startDate: "2024-03-11", endDate: "2024-03-17" };
  expect(daysText(days, "～")).toBe("2024-03-11～2024-03-17");
  expect(daysText({ startDate: null, endDate: null }, "～")).toBe("未填写");
});

test("a month is 1 to 12, or not there yet", () => {
  // Empty text has to pass, or the field could not be cleared.
  expect(["", "1", "12"].every((text) => isCount(text, 12))).toBe(true);
  expect(["0", "00", "013", "13", "三"].some((text) => isCount(text, 12))).toBe(false);
});

test.each([
  ["Week", "周计划-第3周"],
  ["Month", "月计划-第5月"],
  ["Quarter", "季计划-2024年第2季度"],
  ["Year", "年计划-2024年"],
])("the list tells a plan of type %s by its period", (type, title) => {
  // The month is text here while the other numbers are not.
  expect(listTitle({ type, year: 2024, quarter: 2, month: "5", week: 3 })).toBe(title);
  const unknown = { year: null, quarter: null, month: null, week: null };
  // The first three characters are the type's name, such as "周计划", which is what remains without
  // numbers.
  expect(listTitle({ type, ...unknown })).toBe(title.slice(0, 3));
});
