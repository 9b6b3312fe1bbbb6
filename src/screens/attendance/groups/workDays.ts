import { formatAttendTime, toAttendTimeRange } from "@/core/utils/attendance";

/** The weekdays in the order in which screens list them. */
export const WorkDayEnum = {
  Monday: "周一",
  Tuesday: "周二",
  Wednesday: "周三",
  Thursday: "周四",
  Friday: "周五",
  Saturday: "周六",
  Sunday: "周天",
} as const;

export type WorkDay = keyof typeof WorkDayEnum;

/** Clock times: "HH:mm" as they are picked, "HH:mm+N" as the back end has them. */
export interface ShiftTime {
  workStart?: string | null;
  workEnd?: string | null;
  restStartTime?: string | null;
  restEndTime?: string | null;
  startFrom?: string | null;
  startTo?: string | null;
  endFrom?: string | null;
  endTo?: string | null;
}

/** The times of a day, of a weekday as well as of a named shift. */
export interface DayTimes {
  shiftTimes: readonly ShiftTime[];
  flexMinutes: number;
  /** Punches have windows. */
  isOpenSet: boolean;
}

export interface GroupWorkDay extends DayTimes {
  day: string;
}

export const onePeriod: readonly ShiftTime[] = [{ workStart: "09:00", workEnd: "18:00" }];
export const twoPeriods: readonly ShiftTime[] = [
  { workStart: "09:00", workEnd: "12:00" },
  { workStart: "13:00", workEnd: "18:00" },
];

export const newDay = (): DayTimes => ({
  shiftTimes: onePeriod,
  flexMinutes: 0,
  isOpenSet: false,
});

export const workWeek = (["Monday", "Tuesday", "Wednesday", "Thursday", "Friday"] as const).map(
  (day): GroupWorkDay => ({ ...newDay(), day }),
);

const dayLabel = (day: string | null) => WorkDayEnum[day as WorkDay] ?? "";

export const workDayText = (days: readonly { day: string }[]) =>
  `每${days.map(({ day }) => dayLabel(day)).join("、")}`;

export const hasWindows = (shiftTimes: readonly ShiftTime[]) =>
  shiftTimes.some(({ startFrom, startTo, endFrom, endTo }) =>
    Boolean(startFrom || startTo || endFrom || endTo),
  );

/** The times as the back end takes them; applying it again changes nothing. */
export function toWireTimes(shiftTimes: readonly ShiftTime[]) {
  return shiftTimes.map((time) => {
    const [workStart, workEnd] = toAttendTimeRange(time.workStart, time.workEnd);
    const [restStartTime, restEndTime] = toAttendTimeRange(time.restStartTime, time.restEndTime);
    const [startFrom, startTo] = toAttendTimeRange(time.startFrom, time.startTo);
    const [endFrom, endTo] = toAttendTimeRange(time.endFrom, time.endTo);
    return { workStart, workEnd, restStartTime, restEndTime, startFrom, startTo, endFrom, endTo };
  });
}

const rangeText = ({ workStart, workEnd }: ShiftTime, between: string) =>
  `${formatAttendTime(workStart) ?? ""}${between}${formatAttendTime(workEnd) ?? ""}`;

/** "(2次上下班 09:00 - 12:00/13:00 - 18:00)" */
export const periodsText = (shiftTimes: readonly ShiftTime[]) =>
  `(${shiftTimes.length}次上下班 ${shiftTimes.map((time) => rangeText(time, " - ")).join("/")})`;

const periodKey = (shiftTimes: readonly ShiftTime[]) =>
  JSON.stringify(
    shiftTimes.map(({ workStart, workEnd, restStartTime, restEndTime }) => [
      workStart ?? null,
      workEnd ?? null,
      restStartTime ?? null,
      restEndTime ?? null,
    ]),
  );

/** A group's working hours in one text, days with the same periods together. */
export function ruleText(days: readonly Pick<GroupWorkDay, "day" | "shiftTimes">[]) {
  const keys = new Set(days.map(({ shiftTimes }) => periodKey(shiftTimes)));
  return [...keys]
    .map((key) => {
      const same = days.filter(({ shiftTimes }) => periodKey(shiftTimes) === key);
      const labels = same.map(({ day }) => dayLabel(day)).join("、");
      const ranges = (same[0]?.shiftTimes ?? []).map((time) => rangeText(time, " ~ "));
      return `${labels}:${[...new Set(ranges)].join("、")};  `;
    })
    .join("");
}
