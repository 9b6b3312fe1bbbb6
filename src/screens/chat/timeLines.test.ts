/*
 * Checks when a message gets a time above it, with the limit itself included.
 */
import { timeLineOf } from "./timeLines";

test("a time stands where more than three minutes lie before a message", () => {
  const now = Date.now();
  // The gaps are 180,000 and 180,001 ms; the oldest message is measured against now.
  const times = [now, now - 180_000, now - 360_001].map((time) => ({ time }));
  expect(times.map((_, at) => timeLineOf(times, at) !== null)).toEqual([false, true, true]);
  expect(timeLineOf([{ time: now - 60_000 }], 0)).toBeNull();
});
