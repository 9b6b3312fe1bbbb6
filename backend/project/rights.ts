import type { Context } from "../core/area";
import { notAllowed } from "../core/errors";

/** Only the project's manager, and the owner of its company, may change how it is set up. */
export function mayManageProject(projectId: string, { db, userId }: Context) {
  const project = db.of("projects").get(projectId);
  const isManager = db
    .of("members")
    .find((row) => row.projectId === projectId && row.userId === userId)?.manager;
  const owner = db.of("companies").get(project?.companyId)?.ownerUserId;
  if (!isManager && owner !== userId) throw notAllowed();
  return project;
}
