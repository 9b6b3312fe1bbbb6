/*
 * Checks that inOrder puts times with a wrong day offset onto the day they belong to.
 */
import { inOrder } from "./inOrder";

test("a shift at night lies on two days, with its break and its windows", () => {
  const night = {
    workStart: "22:00+0",
    workEnd: "06:00+1",
    restStartTime: "01:00+0",
    restEndTime: "02:00+0",
    startFrom: "21:30+0",
    startTo: null,
    endFrom: "05:00+0",
    endTo: "07:00+0",
  };
  const sorted = {
    ...night,
    restStartTime: "01:00+1",
    restEndTime: "02:00+1",
    endFrom: "05:00+1",
    endTo: "07:00+1",
  };
  expect(inOrder([night])).toEqual([sorted]);
  // What is sorted already comes back as it was, so a shift can be saved repeatedly.
  expect(inOrder([sorted])).toEqual([sorted]);
});

test("midnight ends a day, and what comes after it begins the next", () => {
  const periods = [
    { workStart: "18:00+0", workEnd: "00:00+0" },
    { workStart: "01:00+0", workEnd: "05:00+0" },
  ];
  // The first period ends at minute 1440, so 01:00 becomes minute 1500, written 01:00+1.
  expect(inOrder(periods)).toMatchObject([
    { workStart: "18:00+0", workEnd: "00:00+1" },
    { workStart: "01:00+1", workEnd: "05:00+1" },
  ]);
});
