/*
 * Asks for the rules of an attendance group and sorts its week for display. `formatWorkDayGroup`
 * puts days with equal times into one block and names the weekdays that are left over as rest
 * days.
 */
import { graphql, type ItemOf, itemsOf, type ResultOf } from "@/core/data/graphql";
import { WorkDayType } from "./punchEnums";

export const GetCompanyAttendanceGroupInfo = graphql(`
  query getCompanyAttendanceGroup($groupId: String!) {
    getCompanyAttendanceGroup(groupId: $groupId) {
      id
      name
      flexMinutes
      coordinates {
        longitude
        latitude
        address
        remark
      }
      range
      weekDays {
        day
        flexMinutes
        shiftTimes {
          workStart
          workEnd
          restStartTime
          restEndTime
        }
      }
    }
  }
`);

type Answer = ResultOf<typeof GetCompanyAttendanceGroupInfo>["getCompanyAttendanceGroup"];
export type GroupRules = NonNullable<Answer>;
type WorkDay = ItemOf<GroupRules["weekDays"]>;

/**
 * Puts the times in a fixed order, without field names, so that equal periods give equal text when
 * they serve as a key.
 */
const timesOf = ({ shiftTimes }: WorkDay) =>
  itemsOf(shiftTimes).map(({ workStart, workEnd, restStartTime, restEndTime }) => [
    workStart,
    workEnd,
    restStartTime,
    restEndTime,
  ]);

/** The work days of a group, those with the same times together, and its rest days. */
export function formatWorkDayGroup(weekDays: GroupRules["weekDays"] | undefined) {
  const days = itemsOf(weekDays);
  // A Map keeps the order in which its keys were first set, so the blocks follow their first day:
  // Monday 09:00, Tuesday 10:00, Wednesday 09:00 give [Monday, Wednesday], [Tuesday].
  const alike = new Map<string, WorkDay[]>();
  for (const day of days) {
    // The grace minutes are part of the key: days with the same hours but 0 and 5 minutes stay
    // apart.
    const times = JSON.stringify([day.flexMinutes, timesOf(day)]);
    alike.set(times, [...(alike.get(times) ?? []), day]);
  }
  // Goes through `WorkDayType`, so rest days come in its order; without work days the whole list
  // is rest.
  const restDay = WorkDayType.filter(({ value }) => !days.some(({ day }) => day === value));
  return { workArr: [...alike.values()], restDay: restDay.map(({ label }) => label) };
}
