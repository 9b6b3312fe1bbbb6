import { BaseStore } from "@/core/data/BaseStore";
import { itemsOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import {
  getProjectSpecialInspectTaskRecordGql,
  getProjectSpecialInspectTaskTypeGql,
} from "./taskGql";

/** How far the running task of an inspection is. */
export class Store extends BaseStore {
  async getProjectSpecialInspectTaskType(id: string) {
    const answer = await this.graphClient.queryWrap({
      query: getProjectSpecialInspectTaskTypeGql,
      variables: { id },
    });
    return answer.getProjectSpecialInspectTaskType;
  }

  async getProjectSpecialInspectTaskRecords(taskId: string, projectId = appStore.projectId) {
    const answer = await this.graphClient.queryWrap({
      query: getProjectSpecialInspectTaskRecordGql,
      variables: { projectId, taskId, recorderId: "" },
    });
    return itemsOf(answer.getProjectSpecialInspectTaskRecords?.items);
  }
}

export default new Store({ loading: false });
