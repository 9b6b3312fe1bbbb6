import { staffRights } from "../account/applicationSettings";
import type { Context } from "../core/area";
import { notAllowed } from "../core/errors";
import { mustManage } from "../people/mustManage";
import { ownStaff } from "../people/ownStaff";

/** Refuses who doesn't look after the project's inspections. */
export const mustManageProjectChecks = (projectId: string, context: Context) =>
  mustManage("P_3000", projectId, context);

/** Refuses who doesn't look after the company's inspections. */
export function mustManageCompanyChecks(companyId: string, context: Context) {
  const rights = staffRights(ownStaff(companyId, context), context);
  const right = rights.find(({ application }) => application?.code === "C_2100");
  if (!right?.isManager) throw notAllowed();
}
