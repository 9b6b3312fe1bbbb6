/*
 * Lists the active staff of a company, counts those without a face picture, and clears the picture
 * of one. Each operation calls `mustManageAttendance` before it reads the list or changes
 * anything; the deletion looks up the staff member first, to learn which company to check.
 */
import { mustManageAttendance } from "../attendance/rights";
import { cardConfigOf } from "../clock/cardConfig";
import type { AreaPart } from "../core/area";
import { pageOf } from "../core/collection";
import type { Database } from "../core/database";
import { notFound } from "../core/errors";
import type { StaffRow } from "../people/records";

function isIn(db: Database, staff: StaffRow, deptId: string, isHaveChild: boolean) {
  // "0" takes in the whole company, but only together with its children; otherwise it is compared
  // like any other id.
  if (deptId === "0" && isHaveChild) return true;
  if (!isHaveChild) return staff.departmentId === deptId;
  let department = db.of("departments").get(staff.departmentId);
  // Climbs from the member's own department through its parents, and ends undefined when `deptId`
  // is not on the way up.
  while (department && department.id !== deptId) {
    department = db.of("departments").get(department.parentId);
  }
  return department !== undefined;
}

const staffsOf = (db: Database, companyId: string) =>
  db.of("staffs").filter((staff) => staff.companyId === companyId && staff.isActive);

export const faceQuery: AreaPart["query"] = {
  getCompanyStaffs: ({ companyId, queryValue, deptId, isHaveChild, pageable }, context) => {
    mustManageAttendance(companyId, context);
    const { db } = context;
    const staffs = staffsOf(db, companyId)
      .filter((staff) => staff.name.includes(queryValue ?? ""))
      .filter((staff) => isIn(db, staff, deptId ?? "0", isHaveChild ?? true));
    return pageOf(staffs, pageable);
  },
  getCompanyNotEnterFaceUrlNum: ({ companyId }, context) => {
    mustManageAttendance(companyId, context);
    const { db } = context;
    // A missing configuration and an empty `faceUrl` count alike, so a deleted picture is counted
    // as not entered.
    return staffsOf(db, companyId).filter(({ id }) => !db.of("staffCardConfigs").get(id)?.faceUrl)
      .length;
  },
};

export const faceMutation: AreaPart["mutation"] = {
  companyStaffFaceUrlDelete: ({ staffId }, context) => {
    const staff = context.db.of("staffs").get(staffId);
    if (!staff) throw notFound("员工");
    mustManageAttendance(staff.companyId, context);
    cardConfigOf(context.db, staffId).faceUrl = "";
    return staff;
  },
};
