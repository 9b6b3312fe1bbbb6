import type { Database } from "../core/database";

/** The staff with these ids, but those who have left. */
export const staffWith = (db: Database, ids: readonly (string | undefined)[] | null | undefined) =>
  (ids ?? []).flatMap((id) => db.of("staffs").get(id) ?? []).filter(({ isActive }) => isActive);
