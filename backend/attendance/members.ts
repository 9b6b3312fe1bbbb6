/*
 * Counts the staff of a group, a department or a whole company, and finds the group that covers a
 * department. The counts start from a company's active staff. departmentLine ties a department to
 * those above it, so an upper department takes in the staff below it.
 */
import type { Database } from "../core/database";
import { departmentLine } from "../people/departmentLine";
import type { StaffRow } from "../people/records";
import { groupOf, SOON } from "./groupOf";
import type { AttendanceGroupRow } from "./records";

const activeStaffs = (db: Database, companyId?: string) =>
  db.of("staffs").filter((staff) => staff.companyId === companyId && staff.isActive);

/**
 * Asks groupOf about each person instead of adding up staffIds and departmentIds, so somebody whom
 * both name is counted once.
 */
export const memberNum = (db: Database, { id, companyId }: AttendanceGroupRow) =>
  activeStaffs(db, companyId).filter((staff) => groupOf(db, staff.id, SOON)?.id === id).length;

/** The group that covers a department, itself or from above. */
export function groupOfDepartment(db: Database, companyId: string, departmentId: string) {
  const groups = db
    .of("attendanceGroups")
    .filter((group) => group.companyId === companyId && group.groupObject === "Company");
  // The first id in the line that a group names decides; groups further along it don't count.
  return departmentLine(db, departmentId)
    .map((id) => groups.find(({ departmentIds }) => departmentIds.includes(id)))
    .find(Boolean);
}

/** A department, or "0" for the whole company, as the line above a staff member holds it. */
export interface Affiliation {
  orgId: string;
  companyId?: string;
  staffNum?: number;
}

const staffsIn = (db: Database, { orgId, companyId }: Affiliation): StaffRow[] =>
  activeStaffs(db, companyId).filter(({ departmentId }) =>
    departmentLine(db, departmentId).includes(orgId),
  );

export const affiliationFields = {
  // A number that the affiliation brings along is taken as it is, even 0.
  staffNum: (org: Affiliation, _: unknown, { db }: { db: Database }) =>
    org.staffNum ?? staffsIn(db, org).length,
  groupStaffNum: (org: Affiliation, _: unknown, { db }: { db: Database }) =>
    staffsIn(db, org).filter(({ id }) => groupOf(db, id)).length,
};
