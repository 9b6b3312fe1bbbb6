/*
 * Adds up a staff member's days and approved applications into one summary, from which the
 * rankings and the company's figures are made. inCategory picks and sorts summaries by one figure,
 * and companyFigures counts what it returns, so a company number equals the length of the list
 * behind it.
 */
import { hoursIn } from "./applications";
import type { StaffDay } from "./staffDay";
import type { StaffPeriod } from "./staffPeriod";

const total = (days: readonly StaffDay[], count: (day: StaffDay) => number) =>
  days.reduce((sum, day) => sum + count(day), 0);

const minutes = (list: readonly { minutes: number }[]) =>
  list.reduce((sum, one) => sum + one.minutes, 0);

/**
 * Keeps one decimal: 8.17 hours become 8.2.
 */
export const round = (hours: number) => Math.round(hours * 10) / 10;

/** One staff member's figures over a period, which all others are made from. */
export function summaryOf({ staff, days, applications }: StaffPeriod) {
  const approved = applications.filter(({ isApproved }) => isApproved);
  const leaves = approved.filter(({ type }) => type === "Leave");
  const present = total(days, ({ isPresent }) => Number(isPresent));
  // Passed on unrounded as allHours, so that the company's average doesn't gather rounding errors;
  // only workHours is rounded.
  const allHours = total(days, ({ hours }) => hours);
  return {
    id: staff.id,
    staff,
    allHours,
    actualAttendanceDays: present,
    attendanceDays: total(days, ({ isExpected }) => Number(isExpected)),
    workHours: present ? round(allHours / present) : 0,
    dayOffs: total(days, ({ isDayOff, isPresent }) => Number(isDayOff && !isPresent)),
    lateNum: total(days, ({ late }) => late.length),
    lateMinutes: total(days, ({ late }) => minutes(late)),
    earlyNum: total(days, ({ early }) => early.length),
    earlyMinutes: total(days, ({ early }) => minutes(early)),
    missCardNum: total(days, ({ missed }) => missed.length),
    outWorkNum: total(days, ({ outWork }) => outWork.length),
    absentDays: total(days, ({ isAbsent }) => Number(isAbsent)),
    overTimeHours: hoursIn(approved.filter(({ type }) => type === "OverTime")),
    leaveHours: hoursIn(leaves),
    changeHours: hoursIn(leaves.filter(({ holidayId }) => holidayId === "inLieu")),
  };
}

export type Summary = ReturnType<typeof summaryOf>;

/** What each category counts; whoever has none of it isn't in it. */
const counted: Record<string, (summary: Summary) => number> = {
  Late: ({ lateNum }) => lateNum,
  Early: ({ earlyNum }) => earlyNum,
  MissCard: ({ missCardNum }) => missCardNum,
  // Counts days, where the other categories count punches.
  Absent: ({ absentDays }) => absentDays,
  OutWork: ({ outWorkNum }) => outWorkNum,
};

/** The staff of a category, those with the most first; without one, by their working hours. */
export function inCategory(summaries: readonly Summary[], type?: string | null) {
  // A null or empty type finds no counter, so nobody is filtered out and the average hours decide
  // the order.
  const count = counted[type ?? ""];
  const rank = count ?? (({ workHours }: Summary) => workHours);
  // filter makes a new array, so sorting leaves the caller's list in its order.
  return summaries
    .filter((summary) => !count || count(summary) > 0)
    .sort((a, b) => rank(b) - rank(a));
}

export function companyFigures(summaries: readonly Summary[]) {
  // Counts people and not punches: someone who was late three times adds one.
  const numOf = (type: string) => inCategory(summaries, type).length;
  // The average goes by days worked and not by person: 80 hours in 10 days and 4 hours in 1 day
  // give 84 / 11, so 7.6, and not 6, the middle of 8 and 4.
  const days = summaries.reduce((sum, one) => sum + one.actualAttendanceDays, 0);
  const hours = summaries.reduce((sum, one) => sum + one.allHours, 0);
  return {
    attendanceNum: summaries.filter((one) => one.actualAttendanceDays > 0).length,
    avgWorkHours: days ? round(hours / days) : 0,
    lateNum: numOf("Late"),
    earlyNum: numOf("Early"),
    missCardNum: numOf("MissCard"),
    absentNum: numOf("Absent"),
    outWorkNum: numOf("OutWork"),
  };
}
