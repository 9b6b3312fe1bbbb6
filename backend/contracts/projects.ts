/*
 * Lists, creates and edits a company's projects in the in-memory records, and works out a few
 * fields for the types that show them. A listing passes `mustWorkIn`, is narrowed by `projectsOf`
 * and is cut into a page by `pageOf`. Creating and editing settle rights, form and department
 * before the first write, so a refusal there leaves the records as they were. Rows are the stored
 * objects themselves: assigning to one is what saves it.
 */
import type { AreaPart, Context } from "../core/area";
import { pageOf } from "../core/collection";
import { today } from "../core/days";
import { notAllowed, notFound, Refusal } from "../core/errors";
import { store } from "../files/store";
import { departmentLine } from "../people/departmentLine";
import { projectFields } from "../people/fields";
import type { CompanyRow, ProjectRow } from "../people/records";
import { regionOf } from "../people/region";
import { mustWorkIn } from "../people/rights";
import { runsProjects, setsUp } from "../project/rights";
import { checkDepartment } from "./rights";

/** The posts that every project begins with; the first is its manager's. */
const posts = ["总监理工程师", "总监代表", "专业监理工程师", "监理员", "资料员"];

/**
 * For edits, a missing `managerMemberId` keeps the manager, while null or "" removes them.
 */
interface ProjectForm extends Partial<ProjectRow> {
  managerMemberId?: string | null;
}

/** Codes end in pairs of zeros where they name a province or a city as a whole. */
const isInRegion = (code: string, region: string) => code.startsWith(region.replace(/(00)+$/, ""));

interface Query {
  name?: string | null;
  deptId?: string | null;
  status?: string | null;
  code?: string | null;
  startDate?: string | null;
  endDate?: string | null;
  regionCode?: string | null;
}

function projectsOf(company: CompanyRow, query: Query, context: Context) {
  const { db } = context;
  mustWorkIn(company.id, context);
  const { name, deptId, status, code, startDate, endDate, regionCode } = query;
  // Blank filters let everything through. Days compare as text, which is right for "yyyy-MM-dd"; a
  // project without `planStart` drops out as soon as either bound is given. A `regionCode` of
  // "310000" is cut to "31" and matches "310115", while "310100" is cut to "3101" and doesn't.
  return db
    .of("projects")
    .filter((row) => row.companyId === company.id && row.sysStatus !== "Recycled")
    .filter((row) => !name || row.name.includes(name))
    .filter((row) => !code || row.code.includes(code))
    .filter((row) => !status || row.status === status)
    .filter((row) => !deptId || departmentLine(db, row.departmentId).includes(deptId))
    .filter((row) => !regionCode || isInRegion(row.regionCode, regionCode))
    .filter((row) => !startDate || (row.planStart ?? "") >= startDate)
    .filter((row) => !endDate || (Boolean(row.planStart) && row.planStart <= endDate));
}

/**
 * Undefined means that the field wasn't sent and passes; null or an empty value is refused. An
 * edit can therefore send just what changes.
 */
function checkForm({ name, departmentId, funType, location }: ProjectForm) {
  const missing = "请填写完整的项目信息";
  if (name !== undefined && !name?.trim()) throw new Refusal("NO_NAME", "请先填写项目名称");
  if (departmentId !== undefined && !departmentId) throw new Refusal("NO_DEPARTMENT", missing);
  if (funType !== undefined && !funType) throw new Refusal("NO_TYPE", missing);
  if (location !== undefined && !location?.latitude) throw new Refusal("NO_PLACE", missing);
}

/** Makes a member the project's manager in place of whoever is; "" leaves it without one. */
function setManager(projectId: string, memberId: string, { db }: Context) {
  const members = db.of("members").filter((member) => member.projectId === projectId);
  if (memberId && !members.some((member) => member.id === memberId)) throw notFound("成员");
  // One pass sets and clears, so at most one member stays manager. "" equals no id and clears them
  // all; an unknown id was refused above, before any flag changed.
  for (const member of members) member.manager = member.id === memberId;
}

export const projectQuery: AreaPart["query"] = {
  getAllProjectTabs: ({ companyId }, context) => {
    mustWorkIn(companyId, context);
    const projects = context.db.of("projects").filter((row) => row.companyId === companyId);
    // Tabs keep the order in which they first appear. Recycled projects count here, unlike in the
    // listing.
    return [...new Set(projects.flatMap((project) => project.tabs ?? []))];
  },
};

export const projectMutation: AreaPart["mutation"] = {
  projectCreate: ({ project: form }, context) => {
    const { db, userId } = context;
    // The null defaults make `checkForm` refuse what a new project lacks; left undefined, a
    // missing name would pass as unchanged.
    const { companyId, name = null, departmentId = null, funType = null, location = null } = form;
    const staff = mustWorkIn(companyId, context);
    checkForm({ ...form, name, departmentId, funType, location });
    checkDepartment(departmentId, companyId, context);
    // The form is spread last, so whatever it sends replaces these defaults, null included.
    const project = db.of("projects").insert({
      shortName: name,
      code: "",
      regionCode: "",
      status: "ready",
      planStart: today(),
      planEnd: "",
      ...form,
    });
    // All the posts are inserted, but only the first is kept, for the creator's membership below.
    const [first] = posts.map((post) =>
      db.of("positions").insert({ projectId: project.id, name: post, isSystem: true }),
    );
    // Without a member of its own nobody could set the project up.
    db.of("members").insert({
      projectId: project.id,
      userId,
      name: staff.name,
      mobile: staff.mobile,
      positionId: first?.id ?? "",
      manager: true,
      isActive: true,
      isShowMobile: true,
      dutyFlag: true,
    });
    return project;
  },

  // `id` and `managerMemberId` are taken out so that the final assignment can't write them onto
  // the project.
  projectEdit: ({ project: { id, managerMemberId, ...form } }, context) => {
    const project = context.db.of("projects").get(id);
    if (!project) throw notFound("项目");
    const isCompanys = runsProjects(project.companyId, context);
    if (!isCompanys && !setsUp(id, context)) throw notAllowed();
    checkForm(form);
    checkDepartment(form.departmentId, project.companyId, context);
    const manager = context.db.of("members").find((row) => row.projectId === id && row.manager);
    const memberId = managerMemberId ?? "";
    // Sending the present manager again is no change and needs no company right. With manager "7",
    // someone who only sets the project up may send "7", but not "8" or "".
    if (managerMemberId !== undefined && memberId !== (manager?.id ?? "")) {
      // Only the company decides who runs its projects.
      if (!isCompanys) throw notAllowed();
      // Comes before the form is written, because an unknown member is refused here.
      setManager(id, memberId, context);
    }
    return Object.assign(project, form);
  },
};

const region = ({ regionCode }: ProjectRow) => regionOf(regionCode);

export const projectTypes: AreaPart["types"] = {
  Company: {
    projects: (company: CompanyRow, { projectQuery: query }, context) =>
      pageOf(projectsOf(company, query ?? {}, context), query?.pageable),
  },
  ListedProject: { region, myMember: projectFields.myMember },
  CreatedProject: { region },
  Project: {
    aerialView: ({ aerialView }: ProjectRow, _, { origin }) =>
      aerialView ? store.addressOf(aerialView, origin) : "",
  },
};
