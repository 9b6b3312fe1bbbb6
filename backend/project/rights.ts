import { staffRights } from "../account/applicationSettings";
import type { Context } from "../core/area";
import { notAllowed } from "../core/errors";

const SETTINGS = "P_0100";
const PROJECTS = "C_0300";

/** The project's manager, and members whose post looks after its settings. */
function setsUp(projectId: string, { db, userId }: Context) {
  const member = db
    .of("members")
    .find((row) => row.projectId === projectId && row.userId === userId);
  if (!member) return false;
  const rights = db.of("positions").get(member.positionId)?.appCodes ?? [];
  return (
    member.manager ||
    rights.some(({ code, roleType }) => code === SETTINGS && roleType === "Manage")
  );
}

/** The company's owner, and the staff who look after its projects. */
function runsProjects(companyId: string, { db, userId }: Context) {
  const staff = db
    .of("staffs")
    .find((row) => row.companyId === companyId && row.userId === userId && row.isActive);
  const rights = staff ? staffRights(staff, { db }) : [];
  return (
    db.of("companies").get(companyId)?.ownerUserId === userId ||
    rights.some((right) => right.application?.code === PROJECTS && right.isManager)
  );
}

/** Refuses whoever may not change how the project is set up. */
export function mayManageProject(projectId: string, context: Context) {
  const project = context.db.of("projects").get(projectId);
  if (!setsUp(projectId, context) && !runsProjects(project?.companyId ?? "", context)) {
    throw notAllowed();
  }
  return project;
}
