/*
 * Works out for one project and day who punched, who missed a punch, who worked elsewhere and who
 * was on leave or travelling. It finds the staff records behind the project's members, has dayOf
 * judge each person's day once, and then filters those results for all the figures. The groups may
 * overlap, so their counts needn't add up.
 */
import type { Database } from "../core/database";
import type { StaffRow } from "../people/records";
import { dayOf } from "./day";

/** The company's record of each of a project's members. */
function staffsOn(db: Database, projectId: string): StaffRow[] {
  const companyId = db.of("projects").get(projectId)?.companyId;
  const members = db.of("members").filter((row) => row.projectId === projectId && row.isActive);
  // Members and staff records are matched by mobile within the project's company, so a member
  // whose number differs from the one on the staff record is left out.
  const mobiles = new Set(members.map(({ mobile }) => mobile));
  return db.of("staffs").filter((row) => row.companyId === companyId && mobiles.has(row.mobile));
}

/** Who of a project's people came to work on a day ("yyyy-MM-dd"), and where the others were. */
export function arrivalsOf(db: Database, projectId: string, date: string) {
  const days = staffsOn(db, projectId).map((staff) => ({ staff, ...dayOf(db, staff.id, date) }));
  // Counts people, not cards: somebody who missed both the start and the end appears once.
  const cardsWith = (status: string) =>
    days.filter(({ cards }) => cards.some(({ statuses }) => statuses.includes(status)));
  // An excuse counts only on a day that has cards, so leave that spans a free day without any adds
  // nobody there.
  const awayFor = (excuse: string) =>
    days.filter(({ cards, excuses }) => cards.length > 0 && excuses.includes(excuse));
  const missCardMembers = cardsWith("MissCard");
  const outWorkMembers = cardsWith("Out");
  const leaveMembers = awayFor("请假");
  const tripMembers = awayFor("出差");
  return {
    cardNum: days.filter(({ cards }) => cards.some(({ isCarded }) => isCarded)).length,
    dueNum: days.filter(({ cards }) => cards.some(({ requireTime }) => requireTime)).length,
    missCardNum: missCardMembers.length,
    outWorkNum: outWorkMembers.length,
    leaveNum: leaveMembers.length,
    tripNum: tripMembers.length,
    missCardMembers,
    outWorkMembers,
    leaveMembers,
    tripMembers,
  };
}
