import { BaseStore } from "@/core/data/BaseStore";
import { type ItemOf, itemsOf, type ResultOf } from "@/core/data/graphql";
import { GetPickedWorksGql } from "./worksGql";

/** A dangerous work with what is to be checked of it. */
export type PickedWork = ItemOf<ResultOf<typeof GetPickedWorksGql>["getDangerousEngineers"]>;

/** The dangerous works of a project. */
class DangerousWorksStore extends BaseStore {
  /** With `isDangerousPatrol`, each work brings its latest patrol along. */
  async getPickedWorks(projectId: string, isDangerousPatrol: boolean) {
    const variables = { projectId, isDangerousPatrol };
    const answer = await this.graphClient.queryWrap({ query: GetPickedWorksGql, variables });
    return itemsOf(answer.getDangerousEngineers);
  }
}

export default new DangerousWorksStore();
