/*
 * Pins down two conversions of working hours: into the text that people read, and into the times
 * that the back end takes.
 */
import { ruleText, toWireTimes } from "./workDays";

const day = (name: string, ...ranges: [string, string][]) => ({
  day: name,
  shiftTimes: ranges.map(([workStart, workEnd]) => ({ workStart, workEnd })),
});

test("days with the same periods are told together, in the order in which they come", () => {
  const whole: [string, string] = ["09:00+0", "18:00+0"];
  const days = [
    day("Monday", whole),
    day("Saturday", ["09:00+0", "12:00+0"]),
    day("Tuesday", whole),
    day("Sunday", ["22:00+0", "06:00+1"]),
  ];
  // Tuesday joins Monday although Saturday comes between them: a group stands where its first day
  // stood. Every group ends in a semicolon and two spaces, the last one too.
  expect(ruleText(days)).toBe(
    "周一、周二:09:00 ~ 18:00;  周六:09:00 ~ 12:00;  周天:22:00 ~ 06:00;  ",
  );
});

test("each pair of times gets its days anew", () => {
  const [time] = toWireTimes([
    { workStart: "08:00", workEnd: "18:00+1", startFrom: "07:00", endFrom: "", endTo: "19:00+0" },
  ]);
  // The +1 of 18:00 is dropped because 18:00 is later than 08:00. Empty and absent times become
  // null.
  expect(time).toEqual({
    workStart: "08:00+0",
    workEnd: "18:00+0",
    restStartTime: null,
    restEndTime: null,
    startFrom: "07:00+0",
    startTo: null,
    endFrom: null,
    endTo: "19:00+0",
  });
  // An end earlier than its start falls on the next day.
  const [night] = toWireTimes([{ workStart: "22:00", workEnd: "06:00" }]);
  expect(night).toMatchObject({ workStart: "22:00+0", workEnd: "06:00+1" });
});
