import type { Database } from "../core/database";

/** "0" stands for the company itself, as the top of its departments. */
export function departmentOf(db: Database, companyId: string, id: string | null | undefined) {
  if (id !== "0") return db.of("departments").get(id) ?? null;
  return { id, name: db.of("companies").get(companyId)?.name ?? "" };
}
