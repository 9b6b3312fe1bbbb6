/*
 * Puts the project area together from its parts: the seeding, the queries and mutations of the
 * breakdown and the setup, and the fields that are worked out on request. Rows hold only ids of
 * one another, so the resolvers under types look up the related rows in the database whenever such
 * a field is asked for. Nothing is cached between them, and none of them writes.
 */
import { defineArea } from "../core/area";
import type { ProjectRow } from "../people/records";
import { seen } from "../people/rights";
import { breakdownMutation, breakdownQuery, childrenOf } from "./breakdown";
import type { BreakdownRow, ProjectOrgRow, SectionRow } from "./records";
import { seedProjects } from "./seed";
import { setupMutation } from "./setup";

/**
 * seedProjects loops over the project rows already stored, so it would add nothing if it ran
 * before they exist.
 */
export default defineArea({
  after: ["people"],
  seed: seedProjects,
  behindIds: { buildOrg: "projectOrgs", epcOrg: "projectOrgs", unitEngineer: "breakdown" },

  query: {
    ...breakdownQuery,
    // Without a query object the comparison is with undefined, which matches no section, since a
    // section has its projectId.
    getConContractSectionList: ({ ConContractSectionQuery: query }, { db }) =>
      db.of("sections").filter((section) => section.projectId === query?.projectId),
    getConContractSection: ({ id }, context) => seen(context.db.of("sections").get(id), context),
  },

  mutation: { ...breakdownMutation, ...setupMutation },

  types: {
    Project: {
      // An argument left out or empty skips its filter, and those given narrow the list together:
      // orgType "CON" alone leaves the two seeded builders.
      organizations: (project: ProjectRow, { orgType, companyName, orgId }, { db }) =>
        db
          .of("projectOrgs")
          .filter((org) => org.projectId === project.id)
          .filter((org) => !orgType || org.type === orgType)
          .filter((org) => !companyName || org.companyName.includes(companyName))
          .filter((org) => !orgId || org.id === orgId),
      // parentId "0" is a non-empty string and so does filter, down to the unit projects; without
      // a parentId, nodes of every depth are answered.
      breakdownEngineers: (
        project: ProjectRow,
        { type, parentId, orgId, status, sectionId },
        { db },
      ) =>
        db
          .of("breakdown")
          .filter((node) => node.projectId === project.id)
          .filter((node) => !type || node.breakType === type)
          .filter((node) => !parentId || node.parentId === parentId)
          .filter((node) => !orgId || node.orgId === orgId)
          .filter((node) => !status || node.status === status)
          .filter((node) => !sectionId || node.sectionIds.includes(sectionId)),
      projectConfig: (project: ProjectRow, _, { db }) => db.of("projectConfigs").get(project.id),
    },
    ProjectOrg: {
      orgSections: (org: ProjectOrgRow, _, { db }) =>
        org.orgSections.flatMap(({ sectionId, conType }) => {
          // Deleting a section checks the breakdown but not this list, so an entry can outlive its
          // section; the empty array makes flatMap drop it.
          const section = db.of("sections").get(sectionId);
          return section ? [{ section, conType }] : [];
        }),
    },
    BreakdownEngineer: {
      isHaveChild: (node: BreakdownRow, _, { db }) => childrenOf(db, node.id).length > 0,
      // A search answers only what it has found.
      children: (node: BreakdownRow & { found?: BreakdownRow[] }, _, { db }) =>
        node.found ?? childrenOf(db, node.id),
      conContractSections: (node: BreakdownRow, _, { db }) =>
        db.of("sections").getAll(node.sectionIds),
    },
    ContractSection: {
      branchOrgList: (section: SectionRow, _, { db }) =>
        db.of("projectOrgs").getAll(section.branchOrgIds),
      unitEngineerList: (section: SectionRow, _, { db }) =>
        db.of("breakdown").getAll(section.unitEngineerIds),
      // Counted from the unit projects' own sectionIds, not from the section's unitEngineerIds.
      // Six seeded unit projects spread over three sections give 2 for each.
      unitEngineerNum: (section: SectionRow, _, { db }) =>
        childrenOf(db, "0").filter((node) => node.sectionIds.includes(section.id)).length,
    },
  },
});
