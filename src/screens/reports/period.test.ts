/*
 * Checks how periods are made, read out and turned into wheel positions and back, mostly around
 * the turn of a year, where a week can belong to another year than its days.
 */
import {
  periodLabel,
  periodOf,
  periodOfWheels,
  periodText,
  periodTitle,
  weeksOf,
  wheelValues,
} from "./period";

test.each([
  ["Day", "2021-06-02", "2021-06-02"],
  ["Time", "2021-06-02", "2021-06-02"],
  ["Month", "2021-06-02", "2021-06"],
  ["Week", "2021-06-02", "2021-22周,2021-05-31~2021-06-06"],
  // Before the year's first Monday: the last week of the year before.
  ["Week", "2021-01-03", "2020-52周,2020-12-28~2021-01-03"],
  ["Week", "2024-12-31", "2024-53周,2024-12-30~2025-01-05"],
])("a %s report of %s is about %s", (cycle, day, period) => {
  expect(periodOf(cycle, day)).toBe(period);
});

// 2024 begins on a Monday, so its 53rd Monday is 30 December and still counts.
test("a year has 52 or 53 weeks", () => {
  expect([2021, 2023, 2024].map((year) => weeksOf(year).length)).toEqual([52, 52, 53]);
});

// The week runs from 12.27 to 01.02, so the way back must take the year from the first wheel.
test.each([
  ["Week", "2021-52周,2021-12-27~2022-01-02"],
  ["Month", "2021-03"],
])("the wheels of a %s give back the period that they were set to", (cycle, period) => {
  expect(periodOfWheels(cycle, wheelValues(cycle, period))).toBe(period);
});

test("periods are read out", () => {
  const week = "2021-12周,2021-03-22~2021-03-28";
  expect(periodTitle("Week", week)).toBe("第12周");
  expect(periodText("Week", week)).toBe("第12周: 03-22至03-28");
  expect(periodLabel("Week", week)).toBe("2021-12周");
  expect(periodLabel("Month", "2021-03")).toBe("2021-03月");
  expect(periodLabel("Time", "2021-03-15")).toBe("2021-03-15");
});
