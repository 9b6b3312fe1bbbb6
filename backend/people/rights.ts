import { staffRights } from "../account/applicationSettings";
import { memberRights } from "../account/memberRights";
import type { Context } from "../core/area";
import { notAllowed } from "../core/errors";
import type { MemberRow, StaffRow } from "./records";

type Id = string | null | undefined;
type Asker = Pick<Context, "db" | "userId">;

/** Who asks, as a member of the project, where they are one. */
export const memberOf = (projectId: Id, { db, userId }: Asker) =>
  db.of("members").find((row) => row.projectId === projectId && row.userId === userId);

/** Who asks, as one of the company's staff, where they are. */
export const staffOf = (companyId: Id, { db, userId }: Asker) =>
  db
    .of("staffs")
    .find((row) => row.companyId === companyId && row.userId === userId && row.isActive);

/** Who asks, as a member of the project; refuses everybody else. */
export function mustBelong(projectId: Id, context: Asker) {
  const member = memberOf(projectId, context);
  if (!member) throw notAllowed();
  return member;
}

/** Who asks, as one of the company's staff; refuses everybody else. */
export function mustWorkIn(companyId: Id, context: Asker) {
  const staff = staffOf(companyId, context);
  if (!staff) throw notAllowed();
  return staff;
}

/** Refuses whoever is neither in the project nor works in its company: they may read its records. */
export function mustSee(projectId: Id, context: Asker) {
  const companyId = context.db.of("projects").get(projectId)?.companyId;
  if (!staffOf(companyId, context)) mustBelong(projectId, context);
}

/** A project's record, where whoever asks may see it. */
export function seen<T extends { projectId: string }>(row: T | undefined, context: Asker) {
  if (row) mustSee(row.projectId, context);
  return row;
}

/** Holds for every read that names a project, itself or in its filter; "-" names none. */
export function refuseStrangers(args: object, context: Asker) {
  for (const { projectId } of [args, ...Object.values(args)].filter(Boolean)) {
    if (projectId && projectId !== "-") mustSee(projectId, context);
  }
}

/** What somebody may do with an application of their project or company; strangers nothing. */
export function rightOn(
  code: string,
  person: MemberRow | StaffRow | undefined,
  context: Pick<Context, "db">,
) {
  if (!person) return undefined;
  const rights = "manager" in person ? memberRights(person, context) : staffRights(person, context);
  return rights.find(({ application }) => application?.code === code);
}

/** Whether somebody looks after an application of their project or company. */
export const manages = (...asked: Parameters<typeof rightOn>) =>
  rightOn(...asked)?.isManager === true;

/** Who asks, as a member who looks after the project's application; refuses everybody else. */
export function mustManage(code: string, projectId: Id, context: Asker) {
  const member = mustBelong(projectId, context);
  if (!manages(code, member, context)) throw notAllowed();
  return member;
}

/** Who asks, as staff who look after the company's application; refuses everybody else. */
export function mustManageInCompany(code: string, companyId: Id, context: Asker) {
  const staff = mustWorkIn(companyId, context);
  if (!manages(code, staff, context)) throw notAllowed();
  return staff;
}
