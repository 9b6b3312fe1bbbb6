import { defineArea } from "../core/area";
import type { ProjectRow } from "../people/records";
import type { BreakdownRow, SectionRow } from "./records";
import { seedProjects } from "./seed";

const machines = ["塔式起重机", "施工升降机", "汽车吊", "挖掘机", "混凝土泵车", "打桩机", "压路机"];

export default defineArea({
  after: ["people"],
  seed: seedProjects,

  query: {
    getConContractSectionList: ({ ConContractSectionQuery: query }, { db }) =>
      db.of("sections").filter((section) => section.projectId === query?.projectId),
    getProjectBuildMachineTypes: ({ name }) =>
      machines
        .filter((machine) => !name || machine.includes(name))
        .map((machine) => ({ id: machine, name: machine })),
  },

  types: {
    Project: {
      organizations: (project: ProjectRow, { orgType, companyName, orgId }, { db }) =>
        db
          .of("projectOrgs")
          .filter((org) => org.projectId === project.id)
          .filter((org) => !orgType || org.type === orgType)
          .filter((org) => !companyName || org.companyName.includes(companyName))
          .filter((org) => !orgId || org.id === orgId),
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
    },
    BreakdownEngineer: {
      isHaveChild: (node: BreakdownRow, _, { db }) =>
        db.of("breakdown").find((child) => child.parentId === node.id) !== undefined,
      children: (node: BreakdownRow, _, { db }) =>
        db.of("breakdown").filter((child) => child.parentId === node.id),
      conContractSections: (node: BreakdownRow, _, { db }) =>
        node.sectionIds.map((id) => db.of("sections").get(id)),
    },
    ConContractSection: {
      epcOrg: (section: SectionRow, _, { db }) =>
        db.of("projectOrgs").get(section.epcOrgId) ?? null,
      unitEngineerList: (section: SectionRow, _, { db }) =>
        db
          .of("breakdown")
          .filter((node) => node.breakType === "Unit" && node.sectionIds.includes(section.id)),
      unitEngineerNum: (section: SectionRow, _, { db }) =>
        db
          .of("breakdown")
          .filter((node) => node.breakType === "Unit" && node.sectionIds.includes(section.id))
          .length,
    },
  },
});
