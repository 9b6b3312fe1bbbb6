import type { Context } from "../core/area";
import { notAllowed } from "../core/errors";

/** Who asks, as a member of the project; nobody else may change anything there. */
export function memberOf(projectId: string | null | undefined, { db, userId }: Context) {
  const member = db
    .of("members")
    .find((row) => row.projectId === projectId && row.userId === userId);
  if (!member) throw notAllowed();
  return member;
}

/** The same for what is left to those who manage the application. */
export function managerOf(projectId: string, context: Context) {
  const member = memberOf(projectId, context);
  if (!member.manager) throw notAllowed();
  return member;
}
