/*
 * Pins down how a trigger time reads, how a change of cycle resets it and how long a month's list
 * is.
 */
import { daysOfMonth, startOf, triggerText } from "./triggerTime";

test.each([
  [{ day: 15, time: "09:30" }, "15号09:30"],
  [{ week: "Monday", day: null, time: "09:30" }, "周一09:30"],
  [{ week: "Sunday", time: "09:30" }, "周日09:30"],
  [{ time: "09:30" }, "09:30"],
])("%j reads %s", (time, text) => {
  expect(triggerText(time)).toBe(text);
});

test("another cycle forgets the day of the last one", () => {
  const weekly = startOf("Week", { time: "08:00" });
  expect(weekly).toEqual({ time: "08:00", week: "Monday" });
  expect(startOf("Month", weekly)).toEqual({ time: "08:00", day: 1 });
  expect(startOf("Day", weekly)).toEqual({ time: "08:00" });
});

// Months count from 0, so 1 is February, and 2024 is a leap year: the last day is 29.
test("a month offers the days that it has", () => {
  expect(daysOfMonth(new Date(2024, 1, 10)).at(-1)).toEqual({ value: 29, label: "29号" });
});
