/*
 * Pins the edge of the window: "OneDay" still allows a change exactly 24 hours after creation, but
 * not one second later.
 */
import { mayChangeReport } from "./mayChangeReport";

const created = "2021-03-05 09:00:00";
const at = (time: string) => new Date(`2021-03-${time}`).getTime();

test.each([
  ["OneDay", "06T09:00:00", true],
  ["OneDay", "06T09:00:01", false],
  ["SevenDay", "12T08:00:00", true],
  ["NotDay", "31T08:00:00", true],
  ["", "05T09:00:00", false],
])("%s at %s: %s", (setting, time, may) => {
  expect(mayChangeReport(setting, created, at(time))).toBe(may);
});
