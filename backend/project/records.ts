/** What a project is made of: the units that take part, its contract sections, its breakdown. */

export interface ProjectOrgRow {
  id: string;
  projectId: string;
  companyName: string;
  /** "CON" builds, "INV" pays, "SUP" supervises, … */
  type: string;
  parentId: string;
  conType: string;
}

export interface SectionRow {
  id: string;
  projectId: string;
  sectionCode: string;
  sectionName: string;
  status: string;
  contractNo: string;
  contractName: string;
  conType: string;
  epcOrgId: string;
  beginDate: string;
  endDate: string;
}

export interface BreakdownRow {
  id: string;
  projectId: string;
  /** "0" for the unit projects. */
  parentId: string;
  code: string;
  name: string;
  breakType: string;
  funType: string;
  status: string;
  orgId: string;
  sectionIds: string[];
}

declare module "../core/database" {
  interface Records {
    projectOrgs: ProjectOrgRow;
    sections: SectionRow;
    breakdown: BreakdownRow;
  }
}
