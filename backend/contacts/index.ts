/*
 * Serves the address book: a company's departments as a tree, searches by name for staff and
 * project members, and fields such as a department's head count. Staff are fetched through
 * staffsIn, which within narrows to chosen departments and what lies below them. topOf makes a
 * department row out of the company, with id "0", and getCompanyDepartments reads that id as the
 * whole company.
 */
import { type Context, defineArea } from "../core/area";
import type { Database } from "../core/database";
import { notFound } from "../core/errors";
import { departmentFields, userFields } from "../people/fields";
import type { DepartmentRow } from "../people/records";
import { mustWorkIn } from "../people/rights";

/**
 * Goes down by parentId, the department itself first. It relies on no department lying below
 * itself, or the calls wouldn't end.
 */
const within = (db: Database, companyId: string, departmentId: string): string[] => [
  departmentId,
  ...db
    .of("departments")
    .filter((row) => row.companyId === companyId && row.parentId === departmentId)
    .flatMap((row) => within(db, companyId, row.id)),
];

/** The company itself, as the top of its departments, or of those that are to be shown. */
function topOf(db: Database, companyId: string, shown: string[] = []): DepartmentRow {
  const company = db.of("companies").get(companyId);
  if (!company) throw notFound("企业");
  return {
    id: "0",
    companyId,
    parentId: "",
    name: company.name,
    managerStaffId: "",
    isIndependent: true,
    isSubsidiary: false,
    ...(shown.length > 0 && { shownIds: shown }),
  };
}

/** An empty list of departments is no limit. */
function staffsIn(db: Database, companyId: string, limit?: string[] | null) {
  // A set, since the chosen departments may overlap: with "5" below "2", a limit of both still
  // lists the staff of "5" once.
  const allowed = limit?.length ? new Set(limit.flatMap((id) => within(db, companyId, id))) : null;
  return db
    .of("staffs")
    .filter((staff) => staff.companyId === companyId && staff.isActive)
    .filter((staff) => !allowed || allowed.has(staff.departmentId));
}

const companiesOf = ({ db, userId }: Context) =>
  db
    .of("staffs")
    .filter((staff) => staff.userId === userId && staff.isActive)
    .map((staff) => staff.companyId);

const projectsOf = ({ db, userId }: Context) =>
  db
    .of("members")
    .filter((member) => member.userId === userId && member.isActive)
    .map((member) => member.projectId);

/**
 * A company's row that shows just some departments counts the staff of those; a row without
 * shownIds counts from its own id downwards.
 */
const staffNum = ({ id, companyId, shownIds }: DepartmentRow, _: unknown, { db }: Context) =>
  staffsIn(db, companyId, shownIds ?? [id]).length;

const { avatar, imAccount } = userFields;
const { manager, directChildren, staffs } = departmentFields;

export default defineArea({
  after: ["people"],

  query: {
    getCompanyDepartments: ({ companyId, manageDeptIds, deptId }, context) => {
      const { db } = context;
      mustWorkIn(companyId, context);
      // Who manages "0" has no limit, just like a user for whom no list is given.
      const limit: string[] = manageDeptIds?.includes("0") ? [] : (manageDeptIds ?? []);
      // Under a limit the row carries shownIds, so its staffNum leaves out the other departments.
      if (deptId === "0") return [topOf(db, companyId, limit)];
      if (deptId) return [db.of("departments").get(deptId)];
      if (limit.length === 0) return [topOf(db, companyId)];
      return db.of("departments").filter((row) => limit.includes(row.id));
    },
    searchCompanyStaffs: ({ companyId, name, manageDeptIds }, context) => {
      mustWorkIn(companyId, context);
      const staffs = staffsIn(context.db, companyId, manageDeptIds);
      return staffs.filter((staff) => staff.name.includes(name));
    },
    searchCompanyStaffsForContact: ({ name }, context) =>
      companiesOf(context)
        .flatMap((companyId) => staffsIn(context.db, companyId))
        .filter((staff) => staff.name.includes(name)),
    // The user's own membership must be active. A person in two of the projects comes once for
    // each membership.
    searchProjectMembersForContact: ({ name }, context) => {
      const projects = projectsOf(context);
      return context.db
        .of("members")
        .filter((member) => projects.includes(member.projectId) && member.name.includes(name));
    },
    getProjectStaffs: ({ projectId, companyId }, { db }) => {
      const mobiles = db
        .of("members")
        .filter((member) => member.projectId === projectId)
        .map((member) => member.mobile);
      // Members and staff are matched by mobile number, so a staff row needs the same number as
      // the member.
      return staffsIn(db, companyId).filter((staff) => mobiles.includes(staff.mobile));
    },
  },

  types: {
    CompanyDepartment: { manager, directChildren, staffs, staffNum },
    ChildDepartment: { manager, staffNum },
    StaffDepartment: { manager },
    StaffAccount: { avatar, imAccount },
    FoundDepartment: { manager, staffNum },
    ContactAccount: { avatar, imAccount },
  },
});
