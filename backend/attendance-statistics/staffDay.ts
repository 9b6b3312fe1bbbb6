import { groupOf, workDayOf } from "../attendance/groupOf";
import { type DayCard, dayOf, momentOf } from "../clock/day";
import type { Database } from "../core/database";

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

interface Deviation {
  card: DayCard;
  minutes: number;
}

/** One staff member's day as the statistics count it. */
export interface StaffDay {
  date: string;
  isDayOff: boolean;
  /** The group works on that day. */
  isExpected: boolean;
  isPresent: boolean;
  /** A working day that has passed without a punch and without an excuse, or that began too late. */
  isAbsent: boolean;
  late: Deviation[];
  early: Deviation[];
  missed: DayCard[];
  outWork: DayCard[];
  hours: number;
  /** The approvals that excuse from it: 请假, 外出 or 出差. */
  excuses: string[];
}

const timeOf = (text: string) => new Date(text.replace(" ", "T")).getTime();

const deviations = (cards: DayCard[], statuses: string[]): Deviation[] =>
  cards
    .filter((card) => card.statuses.some((status) => statuses.includes(status)))
    .map((card) => {
      const time = timeOf(card.punchTime);
      return { card, minutes: Math.floor(Math.abs(time - (card.dueAt ?? time)) / MINUTE) };
    });

/** How long the break of a shift lies within a span, in milliseconds. */
function restWithin(db: Database, { staffId, date }: DayCard, from: number, to: number) {
  const group = groupOf(db, staffId, date);
  const shifts = (group && workDayOf(group, date)?.shiftTimes) ?? [];
  return shifts.reduce((sum, { restStartTime, restEndTime }) => {
    if (!restStartTime || !restEndTime) return sum;
    const start = Math.max(from, momentOf(date, restStartTime));
    return sum + Math.max(0, Math.min(to, momentOf(date, restEndTime)) - start);
  }, 0);
}

/** From each start to the end that follows it, without the breaks. */
function hoursOf(db: Database, cards: DayCard[]) {
  let worked = 0;
  cards.forEach((card, at) => {
    const before = cards[at - 1];
    if (card.startFlag || !before?.startFlag || !card.punchTime || !before.punchTime) return;
    const [from, to] = [timeOf(before.punchTime), timeOf(card.punchTime)];
    worked += Math.max(0, to - from - restWithin(db, card, from, to));
  });
  return worked / HOUR;
}

export function readDay(db: Database, staffId: string, date: string): StaffDay {
  const { isDayOff, cards, excuses } = dayOf(db, staffId, date);
  const isPresent = cards.some(({ isCarded }) => isCarded);
  const missed = cards.filter(({ statuses }) => statuses.includes("MissCard"));
  const hasFailed = !isPresent && cards.length > 0 && missed.length === cards.length;
  return {
    date,
    isDayOff,
    isExpected: cards.some(({ requireTime }) => requireTime !== ""),
    isPresent,
    isAbsent: hasFailed || cards.some(({ statuses }) => statuses.includes("AbsentLate")),
    late: deviations(cards, ["Late", "SeriousLate", "AbsentLate"]),
    early: deviations(cards, ["Earlier"]),
    // Who never came is absent, and hasn't forgotten a punch.
    missed: hasFailed ? [] : missed,
    outWork: cards.filter(({ statuses }) => statuses.includes("Out")),
    hours: hoursOf(db, cards),
    excuses: cards.length > 0 ? excuses : [],
  };
}
