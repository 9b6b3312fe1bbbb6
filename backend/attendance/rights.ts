import { staffRights } from "../account/applicationSettings";
import type { Context } from "../core/area";
import { notAllowed } from "../core/errors";
import type { AttendanceGroupRow } from "./records";

/** The asker's own record in a company; refuses who has none. */
export function ownStaff(companyId: string, { db, userId }: Context) {
  const staff = db
    .of("staffs")
    .find((row) => row.companyId === companyId && row.userId === userId && row.isActive);
  if (!staff) throw notAllowed();
  return staff;
}

export const managesAttendance = (companyId: string, context: Context) =>
  staffRights(ownStaff(companyId, context), context).some(
    (right) => right.application?.code === "C_0200" && right.isManager,
  );

export function mustManageAttendance(companyId: string, context: Context) {
  if (!managesAttendance(companyId, context)) throw notAllowed();
}

export function mustEditGroup(group: AttendanceGroupRow, context: Context) {
  const isManager = group.managerIds.includes(ownStaff(group.companyId, context).id);
  if (!(isManager && group.managerCanEdit)) mustManageAttendance(group.companyId, context);
}

/** Named shifts serve all groups, so whoever manages one may keep them. */
export function mustKeepShifts(companyId: string, context: Context) {
  const { id } = ownStaff(companyId, context);
  const managed = context.db
    .of("attendanceGroups")
    .find(({ managerIds }) => managerIds.includes(id));
  if (!managed) mustManageAttendance(companyId, context);
}
