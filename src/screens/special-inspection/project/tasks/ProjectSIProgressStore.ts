/*
 * Reads an inspection type with its newest task, and the checkers' records of a task. Callers
 * fetch the type first, because its task id is what the second read needs.
 */
import { BaseStore } from "@/core/data/BaseStore";
import { itemsOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import {
  getProjectSpecialInspectTaskRecordGql,
  getProjectSpecialInspectTaskTypeGql,
} from "./taskGql";

/** How far the running task of an inspection is. */
export class Store extends BaseStore {
  getProjectSpecialInspectTaskType(id: string) {
    return this.graphClient.ask(getProjectSpecialInspectTaskTypeGql, { id });
  }

  /**
   * The default is read at each call, so leaving out the project means the app's current one at
   * that moment.
   */
  async getProjectSpecialInspectTaskRecords(taskId: string, projectId = appStore.projectId) {
    const answer = await this.graphClient.ask(getProjectSpecialInspectTaskRecordGql, {
      projectId,
      taskId,
      recorderId: "",
    });
    return itemsOf(answer?.items);
  }
}

export default new Store({ loading: false });
