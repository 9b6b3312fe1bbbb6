/*
 * Checks which turns a trigger has between its last look and a fixed present, for each cycle,
 * including a missed weekend and a short month.
 */
import type { TriggerRow } from "./records";
import { dueTimes } from "./recurring";

/**
 * Months count from zero, so this is 4 March 2024, 09:00 local time.
 */
const now = new Date(2024, 2, 4, 9).getTime(); // a Monday

test.each([
  ["Day", "2024-03-03 08:30:00", {}, ["2024-03-04 08:30:00"]],
  ["Day", "2024-03-04 08:30:00", {}, []],
  ["WorkDay", "2024-03-01 08:00:00", {}, ["2024-03-01 08:30:00", "2024-03-04 08:30:00"]],
  ["Week", "2024-02-20 10:00:00", { week: "Tuesday" }, ["2024-02-27 08:30:00"]],
  ["Month", "2024-02-01 00:00:00", { day: 31 }, ["2024-02-29 08:30:00"]],
])("a trigger of cycle %s last seen at %s with %j is due at %j", (cycleType, seenTime, on, due) => {
  const trigger = { cycleType, seenTime, triggerTime: { ...on, time: "08:30" } };
  expect(dueTimes(trigger as TriggerRow, now)).toEqual(due);
});
