/*
 * Loads and shares the list of what waits for the user in one project. It first gets the user's
 * member id there from `journalListStore`, then asks for the rows with it, and `show` hands them
 * to the observable field that the screens read.
 */
import { observableRef } from "mobx";
import { BaseStore } from "@/core/data/BaseStore";
import { graphql, type ItemOf, itemsOf, type ResultOf } from "@/core/data/graphql";
import journalListStore from "../lists/JournalListStore";

const WaitAuditLogsGql = graphql(`
  query getProjectWaitAuditLogsGql($projectId: String!, $auditMemberId: String!) {
    getProjectWaitAuditLogs(projectId: $projectId, auditMemberId: $auditMemberId) {
      logId
      title
      commitMember {
        id
        name
      }
      type
    }
  }
`);

export type WaitAuditLog = ItemOf<ResultOf<typeof WaitAuditLogsGql>["getProjectWaitAuditLogs"]>;

/** What waits for the user's word in a project: the hub counts it, the review list shows it. */
export class ProjectWaitAuditLogsStore extends BaseStore {
  waitAuditLogList: WaitAuditLog[] = [];

  constructor() {
    super();
    // Tracked by reference: observers react to a new array, not to changes within the old one.
    this.track({ waitAuditLogList: observableRef });
  }

  /** Somebody who isn't in the project approves nothing there. */
  getProjectWaitAuditLogsList(projectId: string) {
    return this.load({
      subject: projectId,
      fields: ["waitAuditLogList"],
      // The second request needs the first one's answer; without a member id it isn't sent.
      read: async () => {
        const project = await journalListStore.getProjectInfo(projectId);
        const auditMemberId = project?.myMember?.id;
        if (!auditMemberId) return [];
        return itemsOf(await this.graphClient.ask(WaitAuditLogsGql, { projectId, auditMemberId }));
      },
      show: (waitAuditLogList) => ({ waitAuditLogList }),
    });
  }
}

export default new ProjectWaitAuditLogsStore();
