import type { Database } from "../core/database";
import { notify } from "../messaging/notify";
import { type SiteRow, siteTitle } from "./records";

function tell(db: Database, site: SiteRow, memberId: string, notice: object) {
  const userId = db.of("members").get(memberId)?.userId;
  if (userId) notify(db, userId, { msgName: "旁站", content: siteTitle(db, site), ...notice });
}

/** Tells the auditor that a record sheet waits. */
export const askAuditor = (db: Database, site: SiteRow) =>
  tell(db, site, site.auditMemberId, {
    type: "WorkSuperviseLogAudit",
    title: "您有旁站记录待审核",
    keyId: site.projectId,
  });

/** Tells who committed the record what came of it. */
export const tellVerdict = (db: Database, site: SiteRow) =>
  tell(db, site, site.commitPersonId, {
    type: "WorkSuperviseLog",
    title: site.status === "Published" ? "旁站记录已通过审核" : "旁站记录未通过审核",
    keyId: site.id,
  });
