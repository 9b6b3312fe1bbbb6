import type { Database } from "../core/database";
import { notify } from "../messaging/notify";
import type { CompanyDocRow, PostDocRow } from "./records";
import { postTitle } from "./titles";

/** Tells everybody who gets a company document, but not who sent it. */
export function tellReceivers(db: Database, doc: CompanyDocRow, by: string) {
  for (const { userId } of doc.receivers.filter((receiver) => receiver.userId !== by)) {
    notify(db, userId, {
      type: "CompanyDocument",
      msgName: "企业发文",
      title: "您有新的企业发文",
      content: doc.title,
      keyId: doc.id,
      companyId: doc.companyId,
    });
  }
}

function tellMember(db: Database, memberId: string, doc: PostDocRow, notice: object) {
  const userId = db.of("members").get(memberId)?.userId;
  const about = { msgName: "项目发文", content: postTitle(doc), keyId: doc.id };
  if (userId) notify(db, userId, { ...about, projectId: doc.projectId, ...notice });
}

/** Tells the auditor that a document waits for them. */
export const askAuditor = (db: Database, doc: PostDocRow) =>
  tellMember(db, doc.auditorId, doc, {
    type: "ProjectPostDocCommit",
    title: "您有新的发文待审核",
  });

/** Tells the submitter how their document was judged. */
export const tellVerdict = (db: Database, doc: PostDocRow) =>
  tellMember(db, doc.submitterId, doc, {
    type: "ProjectPostDocAudit",
    title: doc.status === "Passed" ? "您的发文已通过审核" : "您的发文未通过审核",
  });
