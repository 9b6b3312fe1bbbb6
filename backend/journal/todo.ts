/*
 * Counts a member's open work in one project from three sources: journals and phase documents that
 * await this member's audit, and personal logs not yet committed. It only reads.
 */
import type { Database } from "../core/database";
import type { JournalKind } from "./records";
import { journalsOf } from "./rules";

/** What waits for a member's word in a project, and the logs that they haven't committed. */
export function journalTodo(db: Database, projectId: string, memberId: string) {
  // Going through journalsOf lets site records be counted by the same test as stored journals.
  const waiting = (kind: JournalKind) =>
    journalsOf(db, projectId, kind).filter(
      (row) => row.status === "WaitAudit" && row.auditMemberId === memberId,
    ).length;
  const logs = {
    dayLogNum: waiting("Day"),
    weekLogNum: waiting("Week"),
    monthLogNum: waiting("Month"),
    patrolLogNum: waiting("Patrol"),
    securityLogNum: waiting("Security"),
    workLogNum: waiting("Site"),
  };
  const unApprovePhaseWork = db
    .of("phaseDocs")
    .filter((doc) => doc.projectId === projectId && doc.approveMemberId === memberId)
    .filter((doc) => doc.status === "WaitAudit").length;
  const unFinishPersonLog = db
    .of("personLogs")
    .filter((log) => log.projectId === projectId && log.memberId === memberId)
    .filter((log) => !log.isCommit).length;
  // The sum covers the six journal kinds; phase documents and personal logs are returned beside it
  // and aren't part of it.
  const logNum = Object.values(logs).reduce((sum, count) => sum + count, 0);
  return { ...logs, logNum, unApprovePhaseWork, unFinishPersonLog };
}
