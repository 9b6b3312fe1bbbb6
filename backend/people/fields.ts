/*
 * Works out the fields of users, companies, departments and projects that their rows don't hold
 * ready for the client. A resolver gets the row, the field's arguments and the request's context,
 * and looks up related rows when the field is read. Some answers depend on who asks, through the
 * context's userId, while others are the same for everybody.
 */
import { defineFields } from "../core/area";
import { store } from "../files/store";
import { applicationOf } from "./applications";
import { departmentOf } from "./departmentOf";
import { imTokenOf } from "./imToken";
import type { CompanyRow, DepartmentRow, ProjectRow, UserRow } from "./records";
import { regionOf } from "./region";
import { memberOf, mustSee, staffOf } from "./rights";
import { weatherOf } from "./weather";

export const userFields = defineFields({
  avatar: (user: UserRow, _, { origin }) => store.addressOf(user.avatar, origin),
  region: (user: UserRow) => regionOf(user.regionCode),
  imAccount: (user: UserRow) => `u${user.id}`,
  // Null on anybody else's account, so a token reaches only the user it signs in.
  imToken: (user: UserRow, _, { userId }) => (user.id === userId ? imTokenOf(user.id) : null),
  isHavePassword: (user: UserRow) => user.password !== "",
  commonApps: (user: UserRow) => user.commonApps.map(applicationOf),
  // Without a companyId all the user's active companies come back; with one, only that company,
  // and only if they actively work there.
  myCompanies: (user: UserRow, { companyId }, { db }) =>
    db
      .of("staffs")
      .filter((staff) => staff.userId === user.id && staff.isActive)
      .filter((staff) => !companyId || staff.companyId === companyId)
      .map((staff) => db.of("companies").get(staff.companyId)),
  companies: (user: UserRow, _, { db }) =>
    db
      .of("staffs")
      .filter((staff) => staff.userId === user.id && staff.isActive)
      .map((staff) => db.of("companies").get(staff.companyId)?.name),
  // The status is on the project, not on the member, so recycled projects can be dropped only
  // after the lookup.
  memberProjects: (user: UserRow, { projectId }, { db }) =>
    db
      .of("members")
      .filter((member) => member.userId === user.id && member.isActive)
      .filter((member) => !projectId || member.projectId === projectId)
      .map((member) => db.of("projects").get(member.projectId))
      .filter((project) => project?.sysStatus !== "Recycled"),
});

export const companyFields = defineFields({
  logo: (company: CompanyRow, _, { origin }) => store.addressOf(company.logo, origin),
  logoUrl: (company: CompanyRow, _, { origin }) => store.addressOf(company.logo, origin),
  // staffOf finds the record of the userId in its context; the owner's id stands in for the
  // asker's here.
  owner: (company: CompanyRow, _, { db }) =>
    staffOf(company.id, { db, userId: company.ownerUserId }),
  myStaff: (company: CompanyRow, _, context) => staffOf(company.id, context),
  // Goes by the owner's id alone: whoever isn't the owner gets "Staff".
  myPose: (company: CompanyRow, _, { userId }) =>
    company.ownerUserId === userId ? "Owner" : "Staff",
  // Departments of all levels in one flat list, not just the top ones.
  departments: (company: CompanyRow, _, { db }) =>
    db.of("departments").filter((dept) => dept.companyId === company.id),
});

export const departmentFields = defineFields({
  manager: (dept: DepartmentRow, _, { db }) => db.of("staffs").get(dept.managerStaffId),
  // Where shownIds is set it alone decides, even when empty, because ?? falls back to parentId
  // only on undefined. With ["7"] just department 7 appears, whatever its parent.
  directChildren: (dept: DepartmentRow, _, { db }) =>
    db
      .of("departments")
      .filter((child) => child.companyId === dept.companyId)
      .filter((child) => dept.shownIds?.includes(child.id) ?? child.parentId === dept.id),
  // A row with shownIds lists no staff, as it stands for a limited view.
  staffs: (dept: DepartmentRow, _, { db }) =>
    db
      .of("staffs")
      .filter((staff) => staff.companyId === dept.companyId && staff.departmentId === dept.id)
      .filter((staff) => staff.isActive && !dept.shownIds),
});

export const projectFields = defineFields({
  department: (project: ProjectRow, _, { db }) =>
    departmentOf(db, project.companyId, project.departmentId),
  managerMember: (project: ProjectRow, _, { db }) =>
    db.of("members").find((member) => member.projectId === project.id && member.manager),
  // Null for staff of the project's company who may see the project without being in it.
  myMember: (project: ProjectRow, _, context) => memberOf(project.id, context) ?? null,
  // Whoever asks to join reads the project, too, but not who is in it.
  members: (project: ProjectRow, { id, name, positionId }, context) => {
    // Throws before any member is read, unless the asker is in the project or is active staff of
    // its company. The filters after it apply only where their argument is given.
    mustSee(project.id, context);
    return context.db
      .of("members")
      .filter((member) => member.projectId === project.id)
      .filter((member) => !id || member.id === id)
      .filter((member) => !name || member.name.includes(name))
      .filter((member) => !positionId || member.positionId === positionId);
  },
  positions: (project: ProjectRow, { id }, { db }) =>
    db
      .of("positions")
      .filter((position) => position.projectId === project.id && (!id || position.id === id)),
  // Depends on the date alone, so projects share the same weather.
  weather: (_, { date }) => weatherOf(date),
});
