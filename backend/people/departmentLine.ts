import type { Database } from "../core/database";

/** A department and those above it, up to "0", the company itself. */
export function departmentLine(db: Database, departmentId: string): string[] {
  const line: string[] = [];
  for (let id = departmentId; id && id !== "0"; ) {
    line.push(id);
    id = db.of("departments").get(id)?.parentId ?? "";
  }
  return [...line, "0"];
}
