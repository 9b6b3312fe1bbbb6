/*
 * Checks that both ends of an exam's period still belong to it, to the second, and that missing
 * times set no limit.
 */
import { closedReason } from "./examState";

test.each([
  ["2026-03-01 07:59:59", "考试未开始"],
  ["2026-03-01 08:00:00", null],
  ["2026-03-02 18:00:00", null],
  ["2026-03-02 18:00:01", "考试已结束"],
])("at %s: %s", (now, reason) => {
  expect(closedReason("2026-03-01 08:00:00", "2026-03-02 18:00:00", now)).toBe(reason);
});

test("a time that is missing keeps nobody out", () => {
  expect(closedReason(null, "", "2026-03-01 08:00:00")).toBeNull();
});
