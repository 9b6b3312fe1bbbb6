import type { Database } from "../core/database";
import { today } from "../core/days";
import type { StaffRow } from "../people/records";
import { type Application, applicationsOf } from "./applications";
import { readDay, type StaffDay } from "./staffDay";

/** What the records say of a staff member's week or month. */
export interface StaffPeriod {
  staff: StaffRow;
  /** Up to today, from the one on which they joined. */
  days: StaffDay[];
  applications: Application[];
}

const tomorrow = (date: string) => {
  const day = new Date(`${date}T12:00:00Z`);
  day.setUTCDate(day.getUTCDate() + 1);
  return day.toISOString().slice(0, 10);
};

export function readPeriod(
  db: Database,
  staff: StaffRow,
  startDate: string,
  endDate: string,
): StaffPeriod {
  const days: StaffDay[] = [];
  const last = endDate < today() ? endDate : today();
  const first = startDate > staff.entryDate ? startDate : staff.entryDate;
  for (let date = first; date <= last; date = tomorrow(date)) {
    days.push(readDay(db, staff.id, date));
  }
  return { staff, days, applications: applicationsOf(db, staff.id, startDate, endDate) };
}
