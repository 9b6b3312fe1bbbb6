/*
 * Fills the attendance days with made-up punches for the last 92 days. For each group and date it
 * plans the cards once and prepares thirty variants; staff without a user account get one of
 * these, while those with one first get the scripted days. Staff and groups must exist beforehand,
 * since a staff member without a group is skipped. Random draws come from one generator, so adding
 * or moving a draw changes the ones after it.
 */
import { groupOf, workDayOf } from "../attendance/groupOf";
import type { AttendanceGroupRow, AttendancePlace } from "../attendance/records";
import type { Database } from "../core/database";
import { localTime } from "../core/localTime";
import { makeRandom } from "../core/random";
import { dayId, judge, momentOf, plannedCards } from "./day";
import type { PunchCard } from "./records";
import { absencesOn } from "./sheets";

const MINUTE = 60_000;
const DAYS = 92;
/** Some hundred people share these: a day of their own for each would take long to make up. */
const WAYS = 30;

const elsewhere: AttendancePlace[] = [
  ["121.5054", "31.2397", "上海市浦东新区陆家嘴环路 1000 号"],
  ["121.4365", "31.1885", "上海市徐汇区漕溪北路 88 号"],
  ["121.9313", "30.9012", "上海市浦东新区环湖西二路 888 号"],
].map(([longitude = "", latitude = "", address = ""]) => ({ longitude, latitude, address }));

/** What happened to a card: nobody is always on time. */
type Fate = "missed" | "wrong" | "out" | "fine";

/** The last working days of those whom the demonstration signs in as. */
const told: Fate[][] = [
  ["fine", "missed"],
  ["wrong", "fine"],
  ["fine", "fine"],
  ["missed", "fine"],
  ["out", "fine"],
  ["fine", "wrong"],
];

/** Three months of punches for everybody, up to this minute. */
export function seedClock(db: Database) {
  const { pick, upTo } = makeRandom(2102);
  const now = Date.now();
  // Index 0 is today and higher ones go back in time; the loop below relies on this order.
  const dates = Array.from({ length: DAYS }, (_, back) => {
    const day = new Date(now);
    day.setDate(day.getDate() - back);
    return localTime(day.getTime()).slice(0, 10);
  });
  // Spares the absence lookup for every day of those who have no approved sheet at all.
  const absent = new Set(
    db
      .of("flowSheets")
      .filter(({ status }) => status === "Approved")
      .map(({ staffId }) => staffId),
  );

  const fateOfCard = (): Fate => {
    // The limits add up: below 3 is missed, 3 to 8 wrong, 9 to 13 out, and the rest fine.
    const chance = upTo(100);
    if (chance < 3) return "missed";
    if (chance < 9) return "wrong";
    return chance < 14 ? "out" : "fine";
  };

  function punch(date: string, card: PunchCard, fate: Fate, group: AttendanceGroupRow): PunchCard {
    const required = momentOf(date, card.requireTime);
    // A good start or a wrong end comes before the set time; a wrong start or a good end comes
    // after it.
    const early = card.startFlag !== (fate === "wrong");
    // A wrong punch must exceed the flexible minutes or judge would accept a late start: with 10
    // flexible minutes and a draw of 5, it is 17 minutes off.
    const minutes =
      fate === "wrong" ? card.flexMinutes + 2 + upTo(upTo(8) === 0 ? 150 : 25) : 1 + upTo(25);
    const time = required + (early ? -minutes : minutes) * MINUTE + upTo(60) * 1000;
    if (fate === "missed" || time > now) return card;
    const statuses = judge(date, card, time, group);
    return {
      ...card,
      punchTime: localTime(time),
      statuses: fate === "out" ? [...statuses, "Out"] : statuses,
      location: fate === "out" ? pick(elsewhere) : group.coordinates[0],
      remark: fate === "out" ? pick(["材料见证取样", "参加工程例会", "去业主单位送资料"]) : "",
    };
  }

  const plans = new Map<string, { plan: PunchCard[]; kinds: PunchCard[][] }>();
  /** A group's cards of a day, and the ways in which that day went for its people. */
  const planOf = (group: AttendanceGroupRow, date: string) => {
    // Several staff members can receive the same array from kinds, so stored cards must not be
    // changed in place; the real punch clones its row first.
    const key = `${group.id}/${date}`;
    const known = plans.get(key);
    if (known) return known;
    const workDay = workDayOf(group, date);
    const plan = workDay ? plannedCards(date, workDay) : [];
    const kinds = Array.from({ length: WAYS }, () =>
      plan.map((card) => punch(date, card, fateOfCard(), group)),
    );
    plans.set(key, { plan, kinds });
    return { plan, kinds };
  };

  for (const staff of db.of("staffs").all()) {
    const group = groupOf(db, staff.id);
    if (!group) continue;
    let worked = 0;
    for (const [back, date] of dates.entries()) {
      const { plan, kinds } = planOf(group, date);
      // Whoever signs in punches today's cards themselves.
      if (plan.length === 0 || date < staff.entryDate || (staff.userId && back === 0)) continue;
      // Counts working days backwards, so the first entry is the latest one before today: its
      // start is fine and its end missed. After six such days the fates run out and variants are
      // picked.
      const fates = staff.userId ? told[worked] : undefined;
      worked += 1;
      const isAway =
        upTo(60) === 0 || (absent.has(staff.id) && absencesOn(db, staff.id, date).length > 0);
      // No row is stored for a day away. rowOf then plans open cards, which dayOf shows as missed
      // unless an absence covers them; scripted days are stored regardless.
      if (isAway && !fates) continue;
      const cards = fates
        ? plan.map((card, at) => punch(date, card, fates[at] ?? "fine", group))
        : pick(kinds);
      const id = dayId(staff.id, date);
      db.of("attendanceDays").insert({ id, staffId: staff.id, date, isDayOff: false, cards });
    }
  }
}
