/*
 * Reads the records of a task in two forms, told apart by sumRecord: true asks for the summary,
 * false for the records of the separate checkers. Both fall back to the app's current project when
 * none is given.
 */
import { BaseStore } from "@/core/data/BaseStore";
import { itemsOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import { getProjectSpecialInspectTaskRecordsGql, getTaskRecordCheckersGql } from "./taskGql";

/** What an ended task has found. */
export class Store extends BaseStore {
  /** The task's summary; nothing when there is none. */
  async getProjectSpecialInspectTaskRecords(taskId: string, projectId = appStore.projectId) {
    // Sorting by descending id with a page size of 1 asks for just the record with the highest id.
    const answer = await this.graphClient.ask(getProjectSpecialInspectTaskRecordsGql, {
      projectId,
      sumRecord: true,
      taskId,
      pageable: { page: 0, size: 1, order: "id|desc" },
    });
    // An empty list gives undefined here, which the result screen takes as deleted.
    return itemsOf(answer?.items)[0];
  }

  async getTaskRecordCheckers(taskId: string, projectId = appStore.projectId) {
    const answer = await this.graphClient.ask(getTaskRecordCheckersGql, {
      projectId,
      sumRecord: false,
      taskId,
    });
    return itemsOf(answer?.items);
  }
}

export default new Store({ loading: false });
