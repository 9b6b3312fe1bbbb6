/*
 * Works out how long an absence, trip or overtime takes, what leave somebody has left, and how
 * many missed clock-ins they may still make good. Durations rest on a calendar of working days and
 * two daily shifts, all in local time. Balances and limits are not stored: they are added up at
 * each call from the person's sheets that are approved or still waiting.
 */
import { isHoliday } from "../attendance/holidays";
import type { Database } from "../core/database";
import { now } from "../core/days";
import { Refusal } from "../core/errors";
import { localTime } from "../core/localTime";
import { type FlowSheetRow, textOf } from "./records";

const HOUR = 3_600_000;
const DAY = 24 * HOUR;

/** Working hours: the morning and the afternoon. */
const shifts = [
  [8.5, 12],
  [13, 17.5],
] as const;

/**
 * The days are counted in the unitType of their row, so 16 for "inLieu" means hours. A value of -1
 * stands for no limit.
 */
const holidays = [
  { id: "annual", name: "年假", unitType: "Day", days: 5 },
  { id: "inLieu", name: "调休", unitType: "Hour", days: 16 },
  { id: "private", name: "事假", unitType: "Hour", days: -1 },
  { id: "sick", name: "病假", unitType: "HalfDay", days: -1 },
  { id: "marriage", name: "婚假", unitType: "Day", days: 10 },
];

export const holidayName = (id: string) =>
  holidays.find((holiday) => holiday.id === id)?.name ?? id;

const REPLIES_A_MONTH = 3;
const REPLY_DAYS = 7;

const startOfDay = (time: number) => new Date(time).setHours(0, 0, 0, 0);

/** Of a day "yyyy-MM-dd". */
export function dateType(date: string) {
  // Asked before the weekday, so a public holiday on a Saturday is a "Holiday" and not a "Rest"
  // day.
  if (isHoliday(date)) return "Holiday";
  // The time is added because a bare date is read as UTC, which west of Greenwich would give the
  // day before.
  return [0, 6].includes(new Date(`${date}T00:00:00`).getDay()) ? "Rest" : "Work";
}

const workDays = (from: number, to: number) => {
  const days: number[] = [];
  // Goes 25 hours on and back to midnight. On a day of 25 hours, when the clocks change, 24 would
  // end on the same date and the loop would never finish.
  for (let day = startOfDay(from); day <= to; day = startOfDay(day + DAY + HOUR)) {
    if (dateType(localTime(day).slice(0, 10)) === "Work") days.push(day);
  }
  return days;
};

/**
 * Adds up where the period overlaps the shifts of each working day; a shift outside it gives 0 and
 * not a negative number. From 10:00 to 15:00 on a working day is 2 + 2 = 4 hours, without the
 * lunch break.
 */
function workHours(from: number, to: number) {
  const spans = workDays(from, to).flatMap((day) =>
    shifts.map(([start, end]) =>
      Math.max(0, Math.min(to, day + end * HOUR) - Math.max(from, day + start * HOUR)),
    ),
  );
  return spans.reduce((sum, span) => sum + span, 0) / HOUR;
}

/** "2026-05-04+1" is the afternoon; whole days and halves count, whatever the hour. */
const readMoment = (text: string) => {
  const [day = "", half] = text.split("+");
  // More than ten characters means that there is a time as well. Both forms are read as local
  // time.
  const time = new Date(day.length > 10 ? day.replace(" ", "T") : `${day}T00:00:00`).getTime();
  if (Number.isNaN(time)) throw new Refusal("BAD_TIME", "请选择时间区间");
  return { time, half: half === "1" ? 1 : 0 };
};

interface Span {
  startTime: string;
  endTime: string;
  type: string;
  busId?: string | null;
}

export function durationOf({ startTime, endTime, type, busId }: Span) {
  const [start, end] = [readMoment(startTime), readMoment(endTime)];
  // The half adds a single millisecond, which matters only when the times are equal: from the
  // afternoon to the morning of the same day is refused.
  if (start.time + start.half > end.time + end.half) {
    throw new Refusal("BAD_TIME", "开始时间不能晚于结束时间");
  }
  // An unknown or missing leave type is counted in hours.
  const unit = holidays.find(({ id }) => id === busId)?.unitType ?? "Hour";
  // Used as it is for leave in whole days. For half days, a start in the afternoon and an end in
  // the morning each take off 0.5, so from one morning to the next is 2 - 0.5 = 1.5.
  const days = workDays(start.time, end.time).length;
  let result = workHours(start.time, end.time);
  // Overtime lies mostly outside the shifts, so the plain difference counts.
  if (type === "OverTime") result = (end.time - start.time) / HOUR;
  else if (type === "BusinessTrip") {
    // Rounding absorbs the hour by which a change of clocks shifts midnight, and the 1 makes both
    // the first and the last day count.
    result = Math.round((startOfDay(end.time) - startOfDay(start.time)) / DAY) + 1;
  } else if (unit === "Day") result = days;
  else if (unit === "HalfDay") result = Math.max(0, days - start.half / 2 - (1 - end.half) / 2);
  return { canEdit: type === "OverTime", minNum: 0.5, resultNum: Math.round(result * 100) / 100 };
}

/**
 * Waiting sheets count too, so the same leave cannot be asked for twice while the first is
 * undecided. A refused sheet gives its share back.
 */
const counts = ({ status }: FlowSheetRow) => status === "Approving" || status === "Approved";

export const balancesOf = (db: Database, staffId: string) =>
  holidays.map(({ days, ...holiday }) => {
    const taken = db
      .of("flowSheets")
      .filter((sheet) => sheet.staffId === staffId && counts(sheet))
      .filter((sheet) => textOf(sheet, "请假类型") === holiday.id)
      .reduce((sum, sheet) => sum + Number(textOf(sheet, "时长")), 0);
    const { id, unitType } = holiday;
    // Two days taken of five leave 3. Leave without a limit stays at -1 whatever was taken.
    return { id: `${staffId}-${id}`, holiday, unitType, balance: days < 0 ? -1 : days - taken };
  });

export function replyRule(db: Database, staffId: string, date: string) {
  // Without a date the current month counts. The "yyyy-MM" that results is compared with the start
  // of each sheet's submitTime.
  const month = (date || now()).slice(0, 7);
  const cardApps = new Set(
    db
      .of("flowApps")
      .filter(({ appType }) => appType === "Card")
      .map(({ id }) => id),
  );
  const usedNum = db
    .of("flowSheets")
    .filter((sheet) => sheet.staffId === staffId && counts(sheet) && cardApps.has(sheet.flowAppId))
    .filter((sheet) => sheet.submitTime.startsWith(month)).length;
  const surplusNum = Math.max(0, REPLIES_A_MONTH - usedNum);
  return { usedNum, surplusNum, replyDay: REPLY_DAYS };
}

const pay = (payType: string, ratio: number) => ({
  allowOverTime: true,
  calculateType: "Approve",
  payOvertime: true,
  payType,
  ratio,
});

/** Rest days leave the choice between money and time to whoever worked. */
export const overTimeRule = {
  id: "1",
  name: "加班规则",
  isSystem: true,
  groupIds: [],
  weekdayDetail: pay("OverTimePay", 1.5),
  restDayDetail: pay("EmployeeSelection", 2),
  holidayDetail: pay("OverTimePay", 3),
};
