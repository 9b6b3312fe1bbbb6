/** The kinds of journal that the back end writes by itself; a personal log is its member's own. */
export type JournalKind = "Day" | "Week" | "Month" | "Patrol" | "Security" | "Site";

export interface JournalRow {
  id: string;
  kind: JournalKind;
  projectId: string;
  /** "Project", "Section" or "Unit". */
  logRuleType: string;
  sectionId: string;
  unitEngineerId: string;
  buildOrgId: string;
  /** Of a day's journal. */
  date: string;
  /** Of a report, "yyyyMM". */
  month: string;
  week: number | null;
  createTime: string;
  status: string;
  /** The document's key in the object store. */
  key: string;
  fileName: string;
  acceptMemberId: string;
  acceptTime: string;
  commitMemberId: string;
  commitTime: string;
  auditMemberId: string;
  auditTime: string;
  allowOtherEdit: boolean;
  signatureUrl: string;
}

export interface PersonLogRow {
  id: string;
  projectId: string;
  memberId: string;
  date: string;
  isCommit: boolean;
  createTime: string;
  commitTime: string;
  workContent: string;
  workSummary: string;
  tomorrowPlan: string;
  files: object[];
  key: string;
  fileName: string;
}

export interface LogConfigRow {
  /** The project's id and the kind. */
  id: string;
  projectId: string;
  logType: string;
  logSwitchFlag: boolean;
  logAutoCreate: boolean;
  logFileUrl: string;
  logSignature: boolean;
  logRule: string;
  logMember: {
    memberId?: string | null;
    sectionMembers?: { sectionId: string; memberId?: string | null }[] | null;
  };
  statusList: string[];
  isAssignAuditor: boolean;
  auditorIds: string[];
  logAutoAudit: boolean;
  logAutoAuditTime: string;
  personLogAutoCommit: boolean;
  personLogAutoCommitTime: string;
}

declare module "../core/database" {
  interface Records {
    journals: JournalRow;
    personLogs: PersonLogRow;
    logConfigs: LogConfigRow;
  }
}

export const configId = (projectId: string, logType: string) => `${projectId}-${logType}`;
