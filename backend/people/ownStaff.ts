import type { Context } from "../core/area";
import { notAllowed } from "../core/errors";

/** Who asks, as one of the company's staff; refuses everybody else. */
export function ownStaff(companyId: string, { db, userId }: Context) {
  const staff = db
    .of("staffs")
    .find((row) => row.companyId === companyId && row.userId === userId && row.isActive);
  if (!staff) throw notAllowed();
  return staff;
}
