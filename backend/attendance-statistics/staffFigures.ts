/*
 * Turns one staff member's period into their personal figures, each paired with readable lines
 * that show what it is made of. Most totals come from summaryOf, as the company's do, while the
 * lines are built here from the same days and applications. Changing what counts in one place
 * therefore needs the same change in the other, or a number and its list drift apart.
 */
import type { DayCard } from "../clock/day";
import { type Application, durationOf } from "./applications";
import type { StaffDay } from "./staffDay";
import type { StaffPeriod } from "./staffPeriod";
import { round, summaryOf } from "./summaries";

/**
 * Sunday comes first because getDay gives 0 for it.
 */
const weekdays = ["周天", "周一", "周二", "周三", "周四", "周五", "周六"];

/**
 * The time is added so that the date is parsed as local time, which getDay reads too; a bare date
 * is taken as UTC and could name the day before. 2026-12-23 gives 12-23 周三.
 */
const dayText = (date: string) =>
  `${date.slice(5)} ${weekdays[new Date(`${date}T00:00:00`).getDay()]}`;

/**
 * Without a punch time the slice is empty, and the required time is shown instead.
 */
const cardText = ({ date, startFlag, punchTime, requireTime }: DayCard) =>
  `${dayText(date)} ${startFlag ? "上班" : "下班"} ${(punchTime.slice(11) || requireTime).slice(0, 5)}`;

const spanText = ({ from, to, amount, unit, isApproved }: Application) => {
  const days = from === to ? dayText(from) : `${from.slice(5)} 至 ${to.slice(5)}`;
  return `${days}${amount ? ` ${amount}${unit}` : ""}${isApproved ? "" : "（未通过）"}`;
};

/** One staff member's figures over a period, each with the lines behind it. */
export function staffFigures(period: StaffPeriod) {
  const { staff, days, applications: all } = period;
  const sum = summaryOf(period);
  const approved = (wanted: string) =>
    all.filter(({ type, isApproved }) => type === wanted && isApproved);

  const on = (test: (day: StaffDay) => boolean) =>
    days.filter(test).map(({ date }) => dayText(date));
  // Makes one line per deviating punch and not per day, which matches how lateNum and earlyNum
  // count.
  const off = (list: (day: StaffDay) => StaffDay["late"], word: string) =>
    days.flatMap(list).map(({ card, minutes }) => `${cardText(card)} ${word}${minutes}分钟`);
  const span = (type: string) => ({ details: approved(type).map(spanText) });

  const leaves = approved("Leave");
  // Taken from all applications, approved or not, so these are the only lines that can carry the
  // mark 未通过.
  const replies = all.filter(({ type }) => type === "Card");
  const present = days.filter(({ isPresent }) => isPresent);
  // Each line is rounded by itself, while the average is rounded once from exact hours, so
  // averaging the lines can give a slightly different number.
  const hours = present.map(({ date, hours: worked }) => `${dayText(date)} ${round(worked)}小时`);
  const onDaysOff = on(({ isDayOff, isPresent }) => isDayOff && isPresent);
  return {
    id: staff.id,
    staff,
    attendanceInfo: {
      attendanceDays: sum.attendanceDays,
      details: on(({ isExpected }) => isExpected),
    },
    offAttendanceInfo: { attendanceDays: onDaysOff.length, details: onDaysOff },
    actualAttendanceDays: { attendanceDays: sum.actualAttendanceDays, details: hours },
    workHoursInfo: { avgWorkHours: sum.workHours, details: hours },
    dayOffsInfo: {
      dayOffs: sum.dayOffs,
      details: on(({ isDayOff, isPresent }) => isDayOff && !isPresent),
    },
    lateInfo: { ...sum, details: off(({ late }) => late, "迟到") },
    earlyInfo: { ...sum, details: off(({ early }) => early, "早退") },
    missCardInfo: { ...sum, details: days.flatMap(({ missed }) => missed).map(cardText) },
    absentNumInfo: { absentNum: sum.absentDays, details: on(({ isAbsent }) => isAbsent) },
    outWorkInfo: {
      ...sum,
      details: days
        .flatMap(({ outWork }) => outWork)
        .map((card) => `${cardText(card)} ${card.location?.address ?? ""}`),
    },
    outWorkSheetInfo: { outWorkSheet: durationOf(approved("OutWork")), ...span("OutWork") },
    businessTripInfo: {
      businessTrip: durationOf(approved("BusinessTrip")),
      ...span("BusinessTrip"),
    },
    overtimeInfo: { overtime: durationOf(approved("OverTime")), ...span("OverTime") },
    replyCardInfo: { replyCardNum: replies.length, details: replies.map(spanText) },
    leaveDetails: [...new Set(leaves.map(({ holidayId }) => holidayId))].map((holidayId) => {
      // Never empty, since each holidayId was taken from leaves; the first leave of the kind lends
      // its name.
      const kind = leaves.filter((leave) => leave.holidayId === holidayId);
      return {
        holidayName: kind[0]?.name,
        duration: durationOf(kind),
        details: kind.map(spanText),
        holidayId,
      };
    }),
  };
}
