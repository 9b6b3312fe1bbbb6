import { staffRights } from "../account/applicationSettings";
import { memberRights } from "../account/members";
import type { Context } from "../core/area";
import { notAllowed } from "../core/errors";
import { ownStaff } from "../people/ownStaff";

type Right = ReturnType<typeof staffRights>[number];

function mustManage(code: string, rights: Right[]) {
  const manages = rights.some((right) => right.application?.code === code && right.isManager);
  if (!manages) throw notAllowed();
}

/** Refuses who doesn't look after the project's inspections. */
export function mustManageProjectChecks(projectId: string, context: Context) {
  const { db, userId } = context;
  const member = db
    .of("members")
    .find((row) => row.projectId === projectId && row.userId === userId);
  mustManage("P_3000", member ? memberRights(member, context) : []);
}

/** Refuses who doesn't look after the company's inspections. */
export const mustManageCompanyChecks = (companyId: string, context: Context) =>
  mustManage("C_2100", staffRights(ownStaff(companyId, context), context));
