import type { Context } from "../core/area";
import { notAllowed } from "../core/errors";

/** Refuses who isn't a member of the project. */
export function mustBelong(projectId: string, { db, userId }: Context) {
  const isMember = db
    .of("members")
    .find((member) => member.projectId === projectId && member.userId === userId);
  if (!isMember) throw notAllowed();
}
