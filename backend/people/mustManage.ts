import { memberRights } from "../account/members";
import type { Context } from "../core/area";
import { notAllowed } from "../core/errors";
import { mustBelong } from "./mustBelong";

/** The same as `mustBelong` for what is left to those who manage an application of the project. */
export function mustManage(code: string, projectId: string | null | undefined, context: Context) {
  const member = mustBelong(projectId, context);
  const right = memberRights(member, context).find(({ application }) => application?.code === code);
  if (!right?.isManager) throw notAllowed();
  return member;
}
