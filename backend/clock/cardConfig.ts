import { staffRights } from "../account/applicationSettings";
import type { Context } from "../core/area";
import type { Database } from "../core/database";
import { notAllowed, notFound } from "../core/errors";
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

/** Whether the asker looks after the attendance of this company. */
export function managesAttendance(companyId: string, context: Context) {
  const { db, userId } = context;
  const own = db.of("staffs").find((row) => row.companyId === companyId && row.userId === userId);
  const rights = own ? staffRights(own, context) : [];
  return rights.some((right) => right.application?.code === "C_0200" && right.isManager);
}

/** A staff member whose settings the asker may change: themselves, or anybody of their company. */
export function ownOrManaged(staffId: string, context: Context) {
  const staff = context.db.of("staffs").get(staffId);
  if (!staff) throw notFound("员工");
  if (staff.userId !== context.userId && !managesAttendance(staff.companyId, context)) {
    throw notAllowed();
  }
  return staff;
}
