/*
 * Asks and changes a project's inspection types and their tasks through the GraphQL client.
 * Queries unwrap their answers into pages or plain lists, while mutations just wrap their
 * arguments as variables and return what mutateWrap gives. The form types are derived from the
 * documents in typeGql, so a changed document shows up as a type error in the screens that fill
 * the forms.
 */
import { pagedAnswer } from "@/components/list/pagedList";
import { BaseStore } from "@/core/data/BaseStore";
import { type ItemOf, itemsOf, type ResultOf, type VariablesOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import {
  GetMember,
  getProjectInspectTemplatesGql,
  getProjectSpecialInspectTaskTypeGql,
  getProjectSpecialInspectTaskTypesGql,
  projectSpecialInspectTaskEditGql,
  projectSpecialInspectTaskstartGql,
  projectSpecialInspectTaskTypeDeleteGql,
  projectSpecialInspectTaskTypeEdit,
  specialInspectTaskCreate,
  specialInspectTaskEndCheck,
} from "./typeGql";

type TypesAnswer = ResultOf<
  typeof getProjectSpecialInspectTaskTypesGql
>["getProjectSpecialInspectTaskTypes"];
/** An inspection type in the list, with its newest task. */
export type InspectTypeSummary = ItemOf<NonNullable<TypesAnswer>["items"]>;
export type InspectType = NonNullable<
  ResultOf<typeof getProjectSpecialInspectTaskTypeGql>["getProjectSpecialInspectTaskType"]
>;
/**
 * The element type before getProjectInspectTemplates filters, so `isPublished` is still part of
 * it. `results` is the document's alias for the template's items.
 */
export type InspectTemplate = ItemOf<
  ResultOf<typeof getProjectInspectTemplatesGql>["getProjectSpecialInspectTemplates"]
>;
/**
 * `projectId` is taken out because specialInspectTaskCreate adds it and the edit does not send it.
 */
export type InspectTypeForm = Omit<
  VariablesOf<typeof specialInspectTaskCreate>["form"],
  "projectId"
>;
export type InspectTaskForm = VariablesOf<typeof projectSpecialInspectTaskstartGql>["form"];

/** What a project inspects, and the tasks that it is run in. */
export class Store extends BaseStore {
  /**
   * The default is read from appStore at each call, so a switch of project takes effect on the
   * next request. Pages hold 15 types, highest id first.
   */
  async getSpecialInspectTaskTypes(page: number, projectId = appStore.projectId) {
    return pagedAnswer(
      await this.graphClient.ask(getProjectSpecialInspectTaskTypesGql, {
        projectId,
        pageable: { page, size: 15, order: "id|desc" },
      }),
    );
  }

  getSpecialInspectTaskType(id: string) {
    return this.graphClient.ask(getProjectSpecialInspectTaskTypeGql, { id });
  }

  /** Those who may check. */
  async getMember(projectId = appStore.projectId) {
    const getProject = await this.graphClient.ask(GetMember, { id: projectId });
    // The optional chaining covers an answer without a project, and itemsOf then gets undefined
    // for the list.
    return itemsOf(getProject?.members);
  }

  async getProjectInspectTemplates(name?: string, projectId = appStore.projectId) {
    const answer = await this.graphClient.ask(getProjectInspectTemplatesGql, { name, projectId });
    const templates = itemsOf(answer);
    // The query has no variable for the published state, so it is sorted out here. The strict
    // comparison drops templates whose `isPublished` is null as well as false.
    return templates.filter(({ isPublished }) => isPublished === true);
  }

  specialInspectTaskCreate(form: InspectTypeForm, projectId = appStore.projectId) {
    return this.graphClient.mutateWrap({
      mutation: specialInspectTaskCreate,
      variables: { form: { projectId, ...form } },
    });
  }

  /**
   * The type's id travels inside the form, unlike projectSpecialInspectTaskEdit, which sends the
   * id beside it.
   */
  projectSpecialInspectTaskTypeEdit(form: InspectTypeForm & { id: string }) {
    return this.graphClient.mutateWrap({
      mutation: projectSpecialInspectTaskTypeEdit,
      variables: { form },
    });
  }

  specialInspectTaskTypeDelete(id: string) {
    return this.graphClient.mutateWrap({
      mutation: projectSpecialInspectTaskTypeDeleteGql,
      variables: { id },
    });
  }

  /**
   * Takes the id of a task, not of its type; the document merely calls the variable `id`.
   */
  specialInspectTaskEndCheck(taskId: string) {
    return this.graphClient.mutateWrap({
      mutation: specialInspectTaskEndCheck,
      variables: { id: taskId },
    });
  }

  /**
   * Starting a task and editing one share the same form type, so a change to InspectTaskForm
   * touches both.
   */
  projectSpecialInspectTaskstart(form: InspectTaskForm) {
    return this.graphClient.mutateWrap({
      mutation: projectSpecialInspectTaskstartGql,
      variables: { form },
    });
  }

  projectSpecialInspectTaskEdit(id: string, form: InspectTaskForm) {
    return this.graphClient.mutateWrap({
      mutation: projectSpecialInspectTaskEditGql,
      variables: { id, form },
    });
  }
}

/**
 * The one instance that importers share, since a module is evaluated once.
 */
export default new Store({ loading: false });
