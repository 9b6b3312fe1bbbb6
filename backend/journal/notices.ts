/*
 * Both senders choose a member id and the wording from the journal, then tell resolves the member
 * to a user and passes the merged notice to notify.
 */
import type { Database } from "../core/database";
import { notify } from "../messaging/notify";
import { kindNames, titleOf } from "./documents";
import type { JournalRow } from "./records";

function tell(db: Database, journal: JournalRow, memberId: string, notice: object) {
  const userId = db.of("members").get(memberId)?.userId;
  // An unknown member, or one without a user, ends the call quietly, so the caller's step still
  // goes through.
  if (!userId) return;
  const about = { msgName: kindNames[journal.kind], content: titleOf(journal) };
  // The notice is spread last, so its type and title join the shared fields.
  notify(db, userId, { ...about, keyId: journal.projectId, ...notice });
}

/** Tells the auditor that a journal waits. */
export const askAuditor = (db: Database, journal: JournalRow) =>
  tell(db, journal, journal.auditMemberId, {
    type: `${journal.kind}LogAudit`,
    title: `您有${kindNames[journal.kind]}待审核`,
  });

/** Tells who committed the journal what came of it. */
export const tellVerdict = (db: Database, journal: JournalRow) =>
  tell(db, journal, journal.commitMemberId, {
    type: `${journal.kind}Log`,
    title: `${kindNames[journal.kind]}${journal.status === "Published" ? "已通过" : "未通过"}审核`,
  });
