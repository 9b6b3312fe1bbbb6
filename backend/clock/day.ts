import { groupOf, workDayOf } from "../attendance/groupOf";
import type { AttendanceGroupRow, GroupWorkDay } from "../attendance/records";
import type { Database } from "../core/database";
import { today } from "../core/days";
import { localTime } from "../core/localTime";
import type { AttendanceDayRow, PunchCard } from "./records";
import { type Absence, absencesOn, repliesOf } from "./sheets";

const MINUTE = 60_000;

export const dayId = (staffId: string, date: string) => `${staffId}-${date}`;

/** When a clock time "HH:mm+N" of that day's shift comes, in milliseconds. */
export function momentOf(date: string, clock: string): number {
  const [time, days] = clock.split("+");
  const moment = new Date(`${date}T${time}:00`);
  moment.setDate(moment.getDate() + Number(days ?? 0));
  return moment.getTime();
}

/** The open cards of a shift: a start and an end for each period. */
export function plannedCards(date: string, { shiftTimes, flexMinutes }: GroupWorkDay): PunchCard[] {
  return shiftTimes.flatMap((period, at) => {
    const start = period.workStart ?? "";
    const end = period.workEnd ?? "";
    const next = shiftTimes[at + 1]?.workStart;
    const open = { flexMinutes, punchTime: "", statuses: [] };
    const endOfDay = new Date(momentOf(date, end)).setHours(24, 0, 0, 0);
    return [
      {
        startFlag: true,
        requireTime: start,
        opensAt: period.startFrom ? momentOf(date, period.startFrom) : 0,
        closesAt: momentOf(date, period.startTo ?? end),
        ...open,
      },
      {
        startFlag: false,
        requireTime: end,
        opensAt: period.endFrom ? momentOf(date, period.endFrom) : 0,
        closesAt: period.endTo || next ? momentOf(date, period.endTo ?? next ?? end) : endOfDay,
        ...open,
      },
    ];
  });
}

const beginnings = new WeakMap<Database, string>();

/** The day of the first punch there is: nobody missed one before it. */
function beginningOf(db: Database): string {
  const known = beginnings.get(db);
  if (known) return known;
  const dates = db
    .of("attendanceDays")
    .all()
    .map(({ date }) => date);
  const [first] = dates.sort();
  if (first) beginnings.set(db, first);
  return first ?? today();
}

/** The stored day, or what the group's rules make of it. */
export function rowOf(db: Database, staffId: string, date: string): AttendanceDayRow {
  const id = dayId(staffId, date);
  const stored = db.of("attendanceDays").get(id);
  if (stored) return stored;
  const group = groupOf(db, staffId, date);
  const workDay = group && workDayOf(group, date);
  const joined = db.of("staffs").get(staffId)?.entryDate ?? "";
  const isBefore = date < joined || date < beginningOf(db);
  const cards = workDay && !isBefore ? plannedCards(date, workDay) : [];
  return { isDayOff: group !== undefined && !workDay, id, staffId, date, cards };
}

const HOUR = 60 * MINUTE;
const AFTER_A_NIGHT = 4 * HOUR;

/** The day whose punches are asked for: a night that began yesterday goes on until well after its end. */
export function shiftDayOf(db: Database, staffId: string, date: string): string {
  if (date !== today()) return date;
  const before = localTime(momentOf(date, "12:00") - 24 * HOUR).slice(0, 10);
  const end = rowOf(db, staffId, before).cards.at(-1)?.requireTime ?? "";
  const isOn = end.endsWith("+1") && Date.now() < momentOf(before, end) + AFTER_A_NIGHT;
  return isOn ? before : date;
}

/** How late or early a punch is; one that isn't due at a fixed time is neither. */
export function judge(
  date: string,
  card: PunchCard,
  time: number,
  group?: AttendanceGroupRow,
  required = momentOf(date, card.requireTime),
) {
  if (!card.requireTime) return [];
  if (!card.startFlag) return time < required ? ["Earlier"] : [];
  const minutes = (time - required) / MINUTE;
  if (minutes <= card.flexMinutes) return [];
  if (group?.enableAbsentLate && minutes >= group.absentLateMinutes) return ["AbsentLate"];
  if (group?.enableSeriousLate && minutes >= group.seriousLateMinutes) return ["SeriousLate"];
  return ["Late"];
}

/** Whoever is away when a shift begins is due when they are back, and may go when they leave. */
function excused(
  db: Database,
  { staffId, date }: AttendanceDayRow,
  card: PunchCard,
  { from, to }: Absence,
) {
  const others = card.statuses.filter((status) => status === "Out");
  if (!card.punchTime) return others;
  const time = new Date(card.punchTime.replace(" ", "T")).getTime();
  const due = card.startFlag ? to : from;
  return [...judge(date, card, time, groupOf(db, staffId, date), due), ...others];
}

/**
 * A staff member's day as everybody sees it: cards that nobody punched in time are missed, unless
 * the staff member was excused just then, and those made up for count as punched.
 */
export function dayOf(db: Database, staffId: string, date: string, now = Date.now()) {
  const row = rowOf(db, staffId, date);
  const absences = absencesOn(db, staffId, date);
  const replies = repliesOf(db, staffId);
  const cards = row.cards.map((card, at) => {
    const cardId = `${row.id}-${at}`;
    const reply = replies.get(cardId);
    const isMadeUp = reply?.status === "Approved";
    const due = card.requireTime ? momentOf(date, card.requireTime) : undefined;
    const absence = due && absences.find(({ from, to }) => from <= due && due <= to);
    const isMissed = !card.punchTime && now >= card.closesAt;
    const open = isMissed ? ["MissCard"] : card.statuses;
    const statuses = absence ? excused(db, row, card, absence) : open;
    const dueWhenAway = absence && (card.startFlag ? absence.to : absence.from);
    return {
      ...card,
      id: cardId,
      staffId,
      date,
      /** In milliseconds; nothing where no time is set. */
      dueAt: dueWhenAway || due,
      isCarded: isMadeUp || card.punchTime !== "",
      punchTime: card.punchTime || (isMadeUp && due ? localTime(due) : ""),
      statuses: isMadeUp ? [] : statuses,
      sheetNames: [...(isMadeUp ? ["补卡"] : []), ...(absence ? [absence.name] : [])],
      reply,
    };
  });
  const excuses = [...new Set(absences.map(({ name }) => name))];
  return { date, staffId, isDayOff: row.isDayOff, cards, excuses };
}

export type DayCard = ReturnType<typeof dayOf>["cards"][number];

/** A card by its id, with the day that it is part of. */
export function cardOf(db: Database, cardId: string) {
  const [, staffId = "", date = "", at] = /^(.+)-(\d{4}-\d\d-\d\d)-(\d+)$/.exec(cardId) ?? [];
  return db.of("staffs").get(staffId) && dayOf(db, staffId, date).cards[Number(at)];
}
