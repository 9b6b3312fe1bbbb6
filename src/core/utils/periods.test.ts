/*
 * Checks that a period is backwards only when both ends are given and the start is strictly later.
 */
import { isBackwards } from "./periods";

test.each([
  ["2026-03-02", "2026-03-01", true],
  ["2026-03-01", "2026-03-01", false],
  ["2026-03-01 09:00", "2026-03-01 08:59:59", true],
  ["2026/03/01", "2026-03-02", false],
  ["2026-03-01", "", false],
  [null, "2026-03-01", false],
])("from %s to %s", (start, end, expected) => {
  expect(isBackwards(start, end)).toBe(expected);
});
