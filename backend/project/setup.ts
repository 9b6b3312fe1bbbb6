/*
 * Carries out the changes to a project's setup: its sections, its participating units, its state
 * and its settings. Where a row is changed by its id, the row is loaded first and the rights are
 * checked for the project stored on it, not for one that the caller names. Every refusal is thrown
 * before the first write, so a refused request leaves the data as it was.
 */
import type { AreaPart, Context } from "../core/area";
import { notFound, Refusal } from "../core/errors";
import { manages, memberOf } from "../people/rights";
import type { ProjectOrgRow, SectionRow } from "./records";
import { mayManageProject } from "./rights";

interface OrgForm {
  companyName?: string;
  type?: string;
  orgSections?: ProjectOrgRow["orgSections"];
  conType?: string | null;
}

/**
 * The fields by which records name a unit. projectOrgDelete tests records of different kinds with
 * it, so on a given row some of them may be undefined.
 */
type Employing = SectionRow & { buildOrgId: string };

function needOrg({ companyName, type, orgSections }: OrgForm) {
  if (!companyName) throw new Refusal("NAME_EMPTY", "请填写单位名称");
  if (type === "CON" && !orgSections?.length) throw new Refusal("NO_SECTION", "请选择承包范围");
}

/** They also say how early the project is reminded of certificates that run out. */
const managesQuality = (projectId: string, context: Context) =>
  manages("P_2100", memberOf(projectId, context), context);

/**
 * The row must be found before rights can be asked about, since only the row tells which project
 * it belongs to.
 */
function sectionToChange(id: string, context: Context) {
  const section = context.db.of("sections").get(id);
  if (!section) throw notFound("标段");
  mayManageProject(section.projectId, context);
  return section;
}

function orgToChange(id: string, context: Context) {
  const org = context.db.of("projectOrgs").get(id);
  if (!org) throw notFound("参建单位");
  mayManageProject(org.projectId, context);
  return org;
}

/**
 * The outer call fixes the state, the inner function is the handler for one request. It changes
 * the project row in place and answers that same row.
 */
const setSysStatus =
  (sysStatus: string) =>
  ({ projectId }: { projectId: string }, context: Context) => {
    const project = mayManageProject(projectId, context);
    return project && Object.assign(project, { sysStatus });
  };

/** Sections, contracts, participating units, and the project's own state and settings. */
export const setupMutation: AreaPart["mutation"] = {
  conContractSectionCreate: ({ conContractSection: form }, context) => {
    mayManageProject(form.projectId, context);
    return context.db.of("sections").insert(form);
  },
  // projectId is taken out and dropped, so an edit can't move a section to another project. Fields
  // missing from the form keep their values, as only keys that are present get copied.
  conContractSectionEdit: ({ conContractSection: { id, projectId: _, ...form } }, context) =>
    Object.assign(sectionToChange(id, context), form),
  conContractSectionDelete: ({ id }, context) => {
    sectionToChange(id, context);
    const isUsed = context.db.of("breakdown").find((node) => node.sectionIds.includes(id));
    if (isUsed) throw new Refusal("SECTION_IN_USE", "该标段下有单位工程，不能删除");
    return context.db.of("sections").delete(id);
  },

  projectOrgCreate: ({ projectOrg: form }, context) => {
    mayManageProject(form.projectId, context);
    needOrg(form);
    const { projectId, companyName, type, orgSections = [] } = form;
    return context.db
      .of("projectOrgs")
      .insert({ projectId, companyName, type, orgSections, parentId: "0", conType: "" });
  },
  projectOrgEdit: ({ projectOrg: form }, context) => {
    const org = orgToChange(form.id, context);
    needOrg(form);
    // Only these two fields are taken over; a type sent along is checked by needOrg but not
    // stored. Leaving out orgSections empties the list.
    return Object.assign(org, {
      companyName: form.companyName,
      orgSections: form.orgSections ?? [],
    });
  },
  projectOrgDelete: ({ orgId }, context) => {
    const { id } = orgToChange(orgId, context);
    // flat() turns the two single ids and the list into one array: "a", undefined and ["b"] become
    // ["a", undefined, "b"], so one test covers all three fields.
    const isNamed = context.db.has<Employing>(({ buildOrgId, epcOrgId, branchOrgIds }) =>
      [buildOrgId, epcOrgId, branchOrgIds].flat().includes(id),
    );
    if (isNamed) throw new Refusal("ORG_IN_USE", "该单位已有记录，不能删除");
    return context.db.of("projectOrgs").delete(id);
  },

  projectArchive: setSysStatus("Archived"),
  projectRestore: setSysStatus("Normal"),
  projectRecycle: setSysStatus("Recycled"),
  projectConfigEdit: ({ config: { projectId, ...fields } }, context) => {
    // True only if this is the one field sent besides projectId. With siteAuditFlag as well, the
    // joined keys no longer match and the full setup right is needed.
    const isReminder = Object.keys(fields).join() === "expireRemindDays";
    const project =
      isReminder && managesQuality(projectId, context)
        ? context.db.of("projects").get(projectId)
        : mayManageProject(projectId, context);
    const configs = context.db.of("projectConfigs");
    // The first save creates the row under the project's id; later ones update it.
    if (!configs.update(projectId, fields)) configs.insert({ id: projectId, ...fields });
    return project;
  },
};
