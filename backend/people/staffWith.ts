import type { Database } from "../core/database";

/** The staff with these ids, but those who have left. */
export const staffWith = (db: Database, ids: readonly (string | undefined)[] | null | undefined) =>
  db
    .of("staffs")
    .getAll(ids)
    .filter(({ isActive }) => isActive);
