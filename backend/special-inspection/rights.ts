import type { Context } from "../core/area";
import { mustManage, mustManageInCompany } from "../people/rights";

/** Refuses who doesn't look after the project's inspections. */
export const mustManageProjectChecks = (projectId: string, context: Context) =>
  mustManage("P_3000", projectId, context);

/** Refuses who doesn't look after the company's inspections. */
export const mustManageCompanyChecks = (companyId: string, context: Context) =>
  mustManageInCompany("C_2100", companyId, context);
