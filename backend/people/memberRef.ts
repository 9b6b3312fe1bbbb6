import type { Database } from "../core/database";

/** How most records name a project member. */
export function memberRef(db: Database, id: string | null | undefined) {
  const member = db.of("members").get(id);
  if (!member) return null;
  const position = db.of("positions").get(member.positionId)?.name ?? "";
  return { memberId: member.id, name: member.name, position };
}
