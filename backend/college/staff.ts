import type { Context } from "../core/area";
import { notAllowed } from "../core/errors";

/** Refuses who asks for somebody else's studies. */
export function mustBeOwn(staffId: string, { db, userId }: Context) {
  if (db.of("staffs").get(staffId)?.userId !== userId) throw notAllowed();
}
