import { memberRights } from "../account/members";
import type { Context } from "../core/area";
import { notAllowed, Refusal } from "../core/errors";
import type { MemberRow } from "../people/records";

/** The member that the user is in a project; nobody else may write there. */
export function ownMember(projectId: string | null | undefined, { db, userId }: Context) {
  const member = db
    .of("members")
    .find((row) => row.projectId === projectId && row.userId === userId);
  if (!member) throw notAllowed();
  return member;
}

/** The project's members and its company's staff read what belongs to everybody there. */
export function mayRead(projectId: string | null | undefined, context: Context) {
  const { db, userId } = context;
  const companyId = db.of("projects").get(projectId)?.companyId;
  const isStaff = db
    .of("staffs")
    .find((row) => row.companyId === companyId && row.userId === userId && row.isActive);
  if (!isStaff) ownMember(projectId, context);
}

const TASKS = "P_0300";

/** The project's manager, and members whose post looks after its tasks. */
export const managesTasks = (member: MemberRow, context: Context) =>
  memberRights(member, context).some(
    ({ application, isManager }) => application?.code === TASKS && isManager,
  );

export function mustManage(projectId: string | null | undefined, context: Context) {
  const member = ownMember(projectId, context);
  if (!managesTasks(member, context)) throw notAllowed();
  return member;
}

export function mustFill(value: string | null | undefined, message: string) {
  if (!value?.trim()) throw new Refusal("FIELD_MISSING", message);
}

/** What a form leaves out, or sends as nothing, stays as it is. */
export const given = <T extends object>(form: T) =>
  Object.fromEntries(Object.entries(form).filter(([, value]) => value !== null)) as {
    [K in keyof T]: Exclude<T[K], null>;
  };
