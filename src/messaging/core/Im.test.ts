/*
 * Pins down the date texts, month limits and JSON copy that `Im` offers.
 */
import { Im } from "./Im";

// Months count from 0, so the clock stands at 5 March 2026, a Thursday; the expected texts below
// depend on it.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 2, 5, 10, 30) }));
afterEach(() => jest.useRealTimers());

test.each([
  [new Date(2026, 2, 5, 8, 5), "08:05", "08:05"],
  [new Date(2026, 2, 5), "昨天 00:00", "昨天"],
  [new Date(2026, 2, 2, 9), "星期一 09:00", "星期一"],
  [new Date(2026, 1, 12, 9), "02-12 09:00", "02-12"],
  [new Date(2026, 0, 5, 9), "2026-01-05 09:00", "05/01/26"],
])("%s reads as %s, or %s", (date, long, short) => {
  expect(Im.formatDate(date.getTime())).toBe(long);
  expect(Im.formatDate(date.getTime(), true)).toBe(short);
});

test("knows where a month ends", () => {
  expect(Im.getCurrentMonthLast(new Date(2024, 1, 10))).toBe("2024-02-29");
  expect(Im.getCurrentMonthLast(new Date(2026, 11, 31))).toBe("2026-12-31");
  expect(Im.getCurrentMonthFirst(new Date(2026, 11, 31))).toBe("2026-12-01");
});

test("copies a record that holds itself", () => {
  // `self` meets the record a second time, so the copy drops that key.
  const session = { id: "p2p-u1", self: {} };
  session.self = session;
  expect(Im.simpleClone(session)).toEqual({ id: "p2p-u1" });
});
