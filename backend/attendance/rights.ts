/*
 * Decides who may manage attendance, edit a group or keep the named shifts. The last two first
 * accept somebody who manages a group, and fall back to the attendance right in the company where
 * that doesn't hold.
 */
import type { Context } from "../core/area";
import type { StaffRow } from "../people/records";
import { manages, mustManageInCompany, mustWorkIn } from "../people/rights";
import type { AttendanceGroupRow } from "./records";

const ATTENDANCE = "C_0200";

export const managesAttendance = (staff: StaffRow, context: Context) =>
  manages(ATTENDANCE, staff, context);

export const mustManageAttendance = (companyId: string, context: Context) =>
  mustManageInCompany(ATTENDANCE, companyId, context);

export function mustEditGroup(group: AttendanceGroupRow, context: Context) {
  // managerIds holds ids of staff, hence the staff member whom mustWorkIn returns. Managing the
  // group isn't enough by itself: managerCanEdit must be set, too.
  const isManager = group.managerIds.includes(mustWorkIn(group.companyId, context).id);
  if (!(isManager && group.managerCanEdit)) mustManageAttendance(group.companyId, context);
}

/** Named shifts serve all groups, so whoever manages one may keep them. */
export function mustKeepShifts(companyId: string, context: Context) {
  const { id } = mustWorkIn(companyId, context);
  const managed = context.db
    .of("attendanceGroups")
    .find(({ managerIds }) => managerIds.includes(id));
  if (!managed) mustManageAttendance(companyId, context);
}
