import type { Context } from "../core/area";
import { notAllowed } from "../core/errors";

/** Who asks, as a member of the project; refuses everybody else. */
export function mustBelong(projectId: string | null | undefined, { db, userId }: Context) {
  const member = db
    .of("members")
    .find((row) => row.projectId === projectId && row.userId === userId);
  if (!member) throw notAllowed();
  return member;
}
