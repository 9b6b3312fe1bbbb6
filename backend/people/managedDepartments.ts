import type { Context } from "../core/area";
import type { StaffRow } from "./records";
import { manages } from "./rights";

/**
 * The departments for which a staff member acts in an application, with all below them: the whole
 * company, "0", for the owner and the application's managers, else those that they head.
 */
export function managedDepartments(staff: StaffRow, code: string, context: Context): string[] {
  if (manages(code, staff, context)) return ["0"];
  return context.db
    .of("departments")
    .filter((dept) => dept.companyId === staff.companyId && dept.managerStaffId === staff.id)
    .map((dept) => dept.id);
}
