import { groupOf } from "../attendance/groupOf";
import { managesAttendance } from "../attendance/rights";
import type { Context } from "../core/area";
import { notAllowed, notFound } from "../core/errors";
import type { StaffRow } from "../people/records";
import { mustWorkIn } from "../people/rights";

/** The staff whose attendance the asker looks after: everybody, or their own groups. */
export function staffsFor(companyId: string, context: Context): StaffRow[] {
  const { db } = context;
  const staff = mustWorkIn(companyId, context);
  const staffs = db.of("staffs").filter((staff) => staff.companyId === companyId && staff.isActive);
  if (managesAttendance(staff, context)) return staffs;
  const groups = db
    .of("attendanceGroups")
    .filter((group) => group.companyId === companyId && group.managerIds.includes(staff.id))
    .map((group) => group.id);
  if (groups.length === 0) throw notAllowed();
  return staffs.filter((staff) => groups.includes(groupOf(db, staff.id)?.id ?? ""));
}

/** A staff member whose figures the asker may see: themselves, or one they look after. */
export function readableStaff(staffId: string, context: Context): StaffRow {
  const staff = context.db.of("staffs").get(staffId);
  if (!staff) throw notFound("员工");
  if (staff.userId === context.userId) return staff;
  if (!staffsFor(staff.companyId, context).includes(staff)) throw notAllowed();
  return staff;
}
