import type { Context } from "../core/area";
import { notAllowed } from "../core/errors";
import { manages, memberOf, staffOf } from "../people/rights";

const SETTINGS = "P_0100";
const PROJECTS = "C_0300";

/** The project's manager, and members whose post looks after its settings. */
export const setsUp = (projectId: string, context: Context) =>
  manages(SETTINGS, memberOf(projectId, context), context);

/** The company's owner, and the staff who look after its projects. */
export const runsProjects = (companyId: string, context: Context) =>
  context.db.of("companies").get(companyId)?.ownerUserId === context.userId ||
  manages(PROJECTS, staffOf(companyId, context), context);

/** Refuses whoever may not change how the project is set up. */
export function mayManageProject(projectId: string, context: Context) {
  const project = context.db.of("projects").get(projectId);
  if (!setsUp(projectId, context) && !runsProjects(project?.companyId ?? "", context)) {
    throw notAllowed();
  }
  return project;
}
