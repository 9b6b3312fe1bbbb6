import type { Database } from "../core/database";
import { today } from "../core/days";
import { departmentLine } from "../people/departmentLine";
import type { StaffRow } from "../people/records";
import { isHoliday } from "./holidays";
import type { AttendanceGroupRow, GroupWorkDay } from "./records";

const weekdays = ["Sunday", "Monday", "Tuesday", "Wednesday", "Thursday", "Friday", "Saturday"];

const worksOn = (db: Database, projectId: string, staff: StaffRow) =>
  db
    .of("members")
    .all()
    .some(
      (member) =>
        member.projectId === projectId &&
        member.isActive &&
        (staff.userId ? member.userId === staff.userId : member.mobile === staff.mobile),
    );

/** The less, the stronger: chosen by name, then by project, then by the nearest department. */
function claimOn(db: Database, group: AttendanceGroupRow, staff: StaffRow) {
  if (group.excludeStaffIds.includes(staff.id)) return null;
  if (group.groupObject === "Project") return worksOn(db, group.projectId, staff) ? 1 : null;
  if (group.staffIds.includes(staff.id)) return 0;
  const distance = departmentLine(db, staff.departmentId).findIndex((id) =>
    group.departmentIds.includes(id),
  );
  return distance < 0 ? null : 2 + distance;
}

const stateOn = (group: AttendanceGroupRow, day: string): AttendanceGroupRow =>
  group.earlier && day <= group.earlier.lastDay ? { ...group, ...group.earlier.state } : group;

/** Later than any change that still waits. */
export const SOON = "9999-12-31";

/** The group of a staff member as it is on a day ("yyyy-MM-dd"). */
export function groupOf(
  db: Database,
  staffId: string,
  day = today(),
): AttendanceGroupRow | undefined {
  const staff = db.of("staffs").get(staffId);
  if (!staff) return undefined;
  let best: { group: AttendanceGroupRow; claim: number } | undefined;
  for (const row of db.of("attendanceGroups").all()) {
    if (row.companyId !== staff.companyId) continue;
    const group = stateOn(row, day);
    const claim = claimOn(db, group, staff);
    if (claim !== null && (!best || claim < best.claim)) best = { group, claim };
  }
  return best?.group;
}

/** What a group works on a day ("yyyy-MM-dd"); nothing on a rest day. */
export function workDayOf(group: AttendanceGroupRow, day: string): GroupWorkDay | undefined {
  const { restOnHoliday, weekDays, flexMinutes } = stateOn(group, day);
  if (restOnHoliday && isHoliday(day)) return undefined;
  const weekday = weekdays[new Date(`${day}T00:00:00`).getDay()];
  const workDay = weekDays.find((one) => one.day === weekday);
  return workDay && { ...workDay, flexMinutes: flexMinutes || workDay.flexMinutes };
}
