import type { Context } from "../core/area";
import { notAllowed } from "../core/errors";
import { departmentLine } from "../people/departmentLine";
import { managedDepartments } from "../people/managedDepartments";
import type { StaffRow } from "../people/records";
import { mustWorkIn, rightOn } from "../people/rights";

const ORGANISATION = "C_0100";

/** Refuses who doesn't look after the department, or one above it. */
export function mustManageDepartment(companyId: string, departmentId: string, context: Context) {
  const managed = managedDepartments(mustWorkIn(companyId, context), ORGANISATION, context);
  const line = departmentLine(context.db, departmentId);
  if (!line.some((id) => managed.includes(id))) throw notAllowed();
}

/** Those who want to join are for everybody who sees the application. */
export const mayReview = (staff: StaffRow, context: Pick<Context, "db">) =>
  rightOn(ORGANISATION, staff, context)?.isVisible === true;

/** Answers who asks. */
export function mustReview(companyId: string, context: Context) {
  const staff = mustWorkIn(companyId, context);
  if (!mayReview(staff, context)) throw notAllowed();
  return staff;
}
