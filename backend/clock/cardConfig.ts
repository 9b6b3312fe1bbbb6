import { mustManageAttendance } from "../attendance/rights";
import type { Context } from "../core/area";
import type { Database } from "../core/database";
import { notFound } from "../core/errors";
import type { StaffCardConfigRow } from "./records";

/** What holds for a staff member who has changed nothing yet. */
export const cardConfigOf = (db: Database, staffId: string): StaffCardConfigRow =>
  db.of("staffCardConfigs").get(staffId) ??
  db.of("staffCardConfigs").insert({
    id: staffId,
    startNotice: true,
    startMinute: 10,
    endNotice: false,
    endMinute: 0,
    faceUrl: "",
    deviceId: "",
    deviceName: "",
  });

/** The asker's own record, or that of somebody whose attendance they look after. */
export function ownOrManaged(staffId: string, context: Context) {
  const staff = context.db.of("staffs").get(staffId);
  if (!staff) throw notFound("员工");
  if (staff.userId !== context.userId) mustManageAttendance(staff.companyId, context);
  return staff;
}
