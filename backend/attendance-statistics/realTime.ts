/*
 * Splits the staff of one day into those who have punched and those who should have but haven't,
 * then counts both lists by category. The constructor reads one day per person and makes the
 * split; the getter and the detail methods only filter the resulting lists with the tests of the
 * two tables. Categories overlap, so their counts needn't add up to the total.
 */
import type { Database } from "../core/database";
import type { StaffRow } from "../people/records";
import { readDay, type StaffDay } from "./staffDay";

interface Entry {
  staff: StaffRow;
  day: StaffDay;
}

type Test = (day: StaffDay) => boolean;

const isFaultless: Test = ({ late, early, missed, outWork }) =>
  [late, early, missed, outWork].every((list) => list.length === 0);
const excused =
  (name: string): Test =>
  ({ excuses }) =>
    excuses.includes(name);

/** Those who have punched; they may be in several categories. */
const carded = {
  All: () => true,
  Late: ({ late }) => late.length > 0,
  Early: ({ early }) => early.length > 0,
  OutWork: ({ outWork }) => outWork.length > 0,
  // A punch on a day off counts under DayOff instead, even if nothing is wrong with it.
  Normal: (day) => !day.isDayOff && isFaultless(day),
  DayOff: ({ isDayOff }) => isDayOff,
  MissCard: ({ missed }) => missed.length > 0,
  Leave: excused("请假"),
  GoOut: excused("外出"),
  Trip: excused("出差"),
} satisfies Record<string, Test>;

/** Those who should have and haven't. */
const unCarded = {
  AllUnCard: () => true,
  Absent: ({ isAbsent }) => isAbsent,
  Leave: excused("请假"),
  GoOut: excused("外出"),
  Trip: excused("出差"),
} satisfies Record<string, Test>;

/**
 * Joins everything that applies: late punches of 5 and 12 minutes together with the excuse 外出 read
 * 迟到17分钟、外出.
 */
function statusOf(day: StaffDay) {
  const minutes = (list: StaffDay["late"]) => list.reduce((sum, one) => sum + one.minutes, 0);
  const words = [
    day.late.length > 0 && `迟到${minutes(day.late)}分钟`,
    day.early.length > 0 && `早退${minutes(day.early)}分钟`,
    day.missed.length > 0 && "缺卡",
    day.outWork.length > 0 && "外勤",
    !day.isPresent && day.isAbsent && "旷工",
    ...day.excuses,
  ].filter(Boolean);
  if (words.length > 0) return words.join("、");
  // Reached without a punch, an excuse or an absence, as when the day can't be called missed yet.
  if (!day.isPresent) return "未打卡";
  return day.isDayOff ? "休息日打卡" : "正常";
}

/**
 * A missing test gives an empty list and not the full one, so a type such as "" yields counts
 * without details.
 */
const within = (entries: Entry[], test?: Test) => entries.filter(({ day }) => test?.(day) ?? false);

const detailsOf = (entries: Entry[], test?: Test) =>
  within(entries, test).map(({ staff, day }) => ({ staff, punchStatus: statusOf(day) }));

/** How one day of these staff is going. */
export class RealTime {
  private readonly carded: Entry[];
  private readonly unCarded: Entry[];
  private readonly expected: number;

  constructor(db: Database, staffs: StaffRow[], date: string) {
    // Dates are compared as text, which follows the calendar as long as both are yyyy-MM-dd.
    // Whoever joins after the day is left out of all its figures.
    const entries = staffs
      .filter(({ entryDate }) => entryDate <= date)
      .map((staff) => ({ staff, day: readDay(db, staff.id, date) }));
    // Someone who punches without being expected is in carded but not in this number, so
    // cardStaffNum can be higher than groupStaffNum.
    this.expected = within(entries, ({ isExpected }) => isExpected).length;
    this.carded = within(entries, ({ isPresent }) => isPresent);
    this.unCarded = within(entries, ({ isExpected, isPresent }) => isExpected && !isPresent);
  }

  get figures() {
    // The empty type matches no category, so only the counts are used and no details are built.
    const { lateNum, earlyNum, missCardNum, outWorkNum, allCardNum } = this.cardedDetail("");
    return {
      cardStaffNum: allCardNum,
      groupStaffNum: this.expected,
      lateNum,
      earlyNum,
      missCardNum,
      outWorkNum,
    };
  }

  cardedDetail(type: string) {
    const num = (key: keyof typeof carded) => within(this.carded, carded[key]).length;
    return {
      allCardNum: num("All"),
      lateNum: num("Late"),
      earlyNum: num("Early"),
      outWorkNum: num("OutWork"),
      missCardNum: num("MissCard"),
      normalNum: num("Normal"),
      dayOffNum: num("DayOff"),
      leaveNum: num("Leave"),
      goOutNum: num("GoOut"),
      tripNum: num("Trip"),
      details: detailsOf(this.carded, (carded as Record<string, Test>)[type]),
    };
  }

  unCardedDetail(type: string) {
    const num = (key: keyof typeof unCarded) => within(this.unCarded, unCarded[key]).length;
    return {
      allUnCardNum: num("AllUnCard"),
      allMissCardNum: num("Absent"),
      absentNum: num("Absent"),
      leaveNum: num("Leave"),
      goOutNum: num("GoOut"),
      tripNum: num("Trip"),
      details: detailsOf(this.unCarded, (unCarded as Record<string, Test>)[type]),
    };
  }
}
