/** What a project is made of: the units that take part, its contract sections, its breakdown. */

export interface ProjectOrgRow {
  id: string;
  projectId: string;
  companyName: string;
  /** "CON" builds, "INV" pays, "SUP" supervises, … */
  type: string;
  parentId: string;
  conType: string;
  /** What a builder has contracted for. */
  orgSections: { sectionId: string; conType: string }[];
}

/** A contract section, or a construction contract: one kind of record with different fields filled. */
export interface SectionRow {
  id: string;
  projectId: string;
  sectionCode?: string | null;
  sectionName?: string | null;
  status?: string | null;
  contractNo?: string | null;
  contractName?: string | null;
  conType?: string | null;
  epcOrgId?: string | null;
  branchOrgIds?: string[] | null;
  unitEngineerIds?: string[] | null;
  beginDate?: string | null;
  endDate?: string | null;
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
  /** What the nodes below it are called. */
  childType: string;
  orgId: string;
  sectionIds: string[];
}

interface ProjectConfigRow {
  /** The project's id. */
  id: string;
  siteAuditFlag?: boolean | null;
  siteSendMessageFlag?: boolean | null;
  workSuperviseLogFileUrl?: string | null;
  expireRemindDays?: number | null;
}

declare module "../core/database" {
  interface Records {
    projectOrgs: ProjectOrgRow;
    sections: SectionRow;
    breakdown: BreakdownRow;
    projectConfigs: ProjectConfigRow;
  }
}
