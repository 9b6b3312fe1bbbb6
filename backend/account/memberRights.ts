import type { Context } from "../core/area";
import { applicationOf, projectApplications, rightsOf } from "../people/applications";
import type { MemberRow, PositionRow } from "../people/records";

/** What nobody has decided for a post, it sees if it is open to everybody. */
export const appConfigsOf = ({ appCodes = [] }: PositionRow) =>
  projectApplications.map(({ code, open }) => ({
    application: applicationOf(code),
    roleType:
      appCodes.find((right) => right.code === code)?.roleType ?? (open ? "Visible" : "None"),
  }));

/** What a member may do in the project: a manager everything, the others what their post may. */
export function memberRights({ positionId, manager }: MemberRow, { db }: Pick<Context, "db">) {
  const rights = rightsOf(projectApplications, manager);
  const post = db.of("positions").get(positionId);
  if (manager || !post) return rights;
  const configs = appConfigsOf(post);
  return rights.map((right, at) => {
    const roleType = configs[at]?.roleType;
    return { ...right, isVisible: roleType !== "None", isManager: roleType === "Manage" };
  });
}
