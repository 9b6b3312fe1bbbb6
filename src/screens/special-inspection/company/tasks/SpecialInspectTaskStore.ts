/*
 * Reads a company's inspection types and single tasks, and ends a task. The exported types follow
 * from the queries, so they change with the fields asked for.
 */
import { pagedAnswer } from "@/components/list/pagedList";
import { BaseStore } from "@/core/data/BaseStore";
import type { ItemOf, ResultOf } from "@/core/data/graphql";
import { EndTask, GetTask, GetTaskTypes } from "./taskGql";

export type CompanyType = ItemOf<
  NonNullable<ResultOf<typeof GetTaskTypes>["getSpecialInspectTaskTypes"]>["items"]
>;
export type CompanyTask = NonNullable<ResultOf<typeof GetTask>["getSpecialInspectTask"]>;
export type TaskRange = ItemOf<CompanyTask["ranges"]>;

/** What a company inspects in its projects. */
class SpecialInspectTaskStore extends BaseStore {
  /**
   * Asks for 15 entries at a time, ordered by falling id.
   */
  async getSpecialInspectTaskTypes(companyId: string, page: number) {
    return pagedAnswer(
      await this.graphClient.ask(GetTaskTypes, {
        companyId,
        pageable: { page, size: 15, order: "id|desc" },
      }),
    );
  }

  getSpecialInspectTask(id: string) {
    return this.graphClient.ask(GetTask, { id });
  }

  /**
   * Takes effect at once, without asking. SIManageDetail puts the question to the user and checks
   * the right before it calls this.
   */
  specialInspectTaskEndCheck(id: string) {
    return this.graphClient.mutateWrap({ mutation: EndTask, variables: { id } });
  }
}

export default new SpecialInspectTaskStore({ loading: false });
