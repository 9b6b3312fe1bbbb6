/*
 * Tests the calendar's date arithmetic where months and years meet.
 */
import { monthsTo, weekOf, weeksOf } from "./month";

test("a week runs from Sunday to Saturday, across the end of a month or a year", () => {
  const week = ["2026-12-27", "2026-12-28", "2026-12-29", "2026-12-30", "2026-12-31"];
  const whole = [...week, "2027-01-01", "2027-01-02"];
  expect(weekOf("2026-12-27")).toEqual(whole);
  expect(weekOf("2027-01-02")).toEqual(whole);
});

test.each([
  ["2026-02", 4, "2026-02-01", "2026-02-28"],
  ["2024-02", 5, "", ""],
  ["2026-08", 6, "", ""],
])("%s takes %i weeks", (month, count, first, last) => {
  // Leading blanks plus days give the weeks: 0 + 28 fills 4, 4 + 29 needs 5 and 6 + 31 needs 6.
  const weeks = weeksOf(month);
  expect(weeks).toHaveLength(count);
  expect([weeks.at(0)?.at(0), weeks.at(-1)?.at(-1)]).toEqual([first, last]);
});

test("months reach back across the year", () => {
  // Starting from a 31st matters, because November has no such day to step back to.
  expect(monthsTo("2026-01-31", 3)).toEqual(["2025-11", "2025-12", "2026-01"]);
});
