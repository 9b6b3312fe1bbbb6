import { journalTitle, type Period, type ProjectJournal } from "../kinds";

type Named = { name?: string | null } | null;

/** A journal as any of the lists answers it; each kind leaves out what it doesn't have. */
export interface ListedJournal extends Period {
  id?: string | null;
  /** The id in an auditor's list, whose rows bring their title along. */
  logId?: string | null;
  title?: string | null;
  status: string | null;
  logRuleType?: string | null;
  conContract?: { sectionName: string | null } | null;
  buildOrg?: { sectionName?: string | null; companyName?: string | null } | null;
  unitEngineer?: Named;
  acceptMember?: Named;
  commitMember?: Named;
  auditMember?: Named;
  allowOtherEdit?: boolean | null;
}

export const titleOf = (kind: ProjectJournal, journal: Pick<ListedJournal, "title"> & Period) =>
  journal.title ?? journalTitle(kind, journal);

/** What part of the project a journal covers; nothing for the whole. */
export function scopeOf(journal: ListedJournal): string {
  const { logRuleType, conContract, buildOrg, unitEngineer } = journal;
  if (logRuleType === "Section") {
    return `标段: ${conContract?.sectionName ?? buildOrg?.sectionName ?? ""}`;
  }
  return logRuleType === "Unit" ? `单位工程: ${unitEngineer?.name ?? ""}` : "";
}

/** The back end's name for nobody, among the auditors of day logs. */
const NOBODY = "Hello World";

export function peopleOf(kind: ProjectJournal, journal: ListedJournal): string[] {
  if (kind === "site") {
    const company = `施工单位: ${journal.buildOrg?.companyName ?? ""}`;
    return [company, `旁站人:${journal.commitMember?.name || "无"}`];
  }
  const auditor = journal.auditMember?.name;
  const hasAuditor = auditor && !(kind === "day" && auditor === NOBODY);
  return [
    `领取人:${journal.acceptMember?.name || "无"}`,
    ...(hasAuditor ? [`审核人:${auditor}`] : []),
  ];
}

export const isEditedByMany = ({ status, allowOtherEdit }: ListedJournal) =>
  allowOtherEdit === true && (status === "WaitCommit" || status === "Rejected");
