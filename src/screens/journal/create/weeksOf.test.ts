/*
 * Checks weeksOf on four- and five-week months, including February 2021, whose 28 days start on a
 * Monday.
 */
import { weeksOf } from "./weeksOf";

test.each([
  ["2024-04", 5],
  ["2024-05", 4],
  ["2024-09", 5],
  ["2025-03", 5],
  ["2021-02", 4],
])("%s has %i weeks", (month, weeks) => {
  expect(weeksOf(month)).toBe(weeks);
});
