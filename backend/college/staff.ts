import type { Context } from "../core/area";
import { notAllowed } from "../core/errors";

/** Refuses who asks for somebody else's studies. */
export function mustBeOwn(staffId: string, { db, userId }: Context) {
  if (db.of("staffs").get(staffId)?.userId !== userId) throw notAllowed();
}

export const ownStaff = ({ db, userId }: Context, companyId: string) =>
  db.of("staffs").find((staff) => staff.companyId === companyId && staff.userId === userId);

/** Refuses who doesn't work in the company. */
export function mustWorkIn(companyId: string, context: Context) {
  if (!ownStaff(context, companyId)) throw notAllowed();
}
