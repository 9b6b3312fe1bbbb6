/*
 * Reads and changes triggers over GraphQL, with one shared instance for the screens. Queries go
 * through ask and mutations through mutateWrap. The current project and the member who publishes
 * come from appStore at the moment of each call, so callers don't pass them and a change of
 * project takes effect on the next call.
 */
import { BaseStore } from "@/core/data/BaseStore";
import { type ItemOf, itemsOf, type ResultOf, type VariablesOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import {
  CreateTriggerGql,
  DeleteTriggerGql,
  GetProjectTaskTypes,
  GetTriggerDetailGql,
  GetTriggerListGql,
  ModifyTriggerGql,
  PauseTriggerGql,
  RestoreTriggerGql,
} from "./triggerGql";

/**
 * Derived from the query, so a field must be selected there before a screen can use it. This one
 * has no trigger time or participants, unlike TaskTrigger.
 */
export type TriggerSummary = ItemOf<
  ResultOf<typeof GetTriggerListGql>["getProjectTaskTriggerList"]
>;
export type TaskTrigger = NonNullable<
  ResultOf<typeof GetTriggerDetailGql>["getProjectTaskTrigger"]
>;
type TriggerInput = VariablesOf<typeof CreateTriggerGql>["taskTrigger"];
type TriggerEditInput = VariablesOf<typeof ModifyTriggerGql>["taskTrigger"];

/** The standing orders for tasks that come back. */
export class TriggerStore extends BaseStore {
  async getTriggerList() {
    return itemsOf(
      await this.graphClient.ask(GetTriggerListGql, { projectId: appStore.projectId }),
    );
  }

  /**
   * Shapes the types as value and label pairs for a picker; a missing flag or description becomes
   * an empty string.
   */
  async getTypes(projectId = appStore.projectId) {
    return itemsOf(
      await this.graphClient.ask(GetProjectTaskTypes, { projectId, isGeneral: true }),
    ).map(({ typeFlag, typeDesc }) => ({
      value: typeFlag ?? "",
      label: typeDesc ?? "",
    }));
  }

  getTriggerDetail(id: string) {
    return this.graphClient.ask(GetTriggerDetailGql, { id });
  }

  /**
   * The store's ids are spread in last and so win over any of the same name in the form.
   */
  createTrigger(form: TriggerInput) {
    const { projectId, project } = appStore;
    const taskTrigger = { ...form, projectId, publisherId: project.projectMemberId };
    return this.graphClient.mutateWrap({ mutation: CreateTriggerGql, variables: { taskTrigger } });
  }
  /**
   * The form must carry the id of the trigger to change; only the publisher is added, not the
   * project.
   */
  modifyTrigger(form: TriggerEditInput) {
    const taskTrigger = { ...form, publisherId: appStore.project.projectMemberId };
    return this.graphClient.mutateWrap({ mutation: ModifyTriggerGql, variables: { taskTrigger } });
  }
  pauseTrigger(id: string) {
    return this.graphClient.mutateWrap({ mutation: PauseTriggerGql, variables: { id } });
  }
  restoreTrigger(id: string) {
    return this.graphClient.mutateWrap({ mutation: RestoreTriggerGql, variables: { id } });
  }
  deleteTrigger(id: string) {
    return this.graphClient.mutateWrap({ mutation: DeleteTriggerGql, variables: { id } });
  }
}

export default new TriggerStore({ loading: false });
