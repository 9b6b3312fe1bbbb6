/*
 * Reads and changes a project's tasks through one instance that the screens share. Lists, choices
 * and lookups are returned to the caller, while a single task goes through `load`, which keeps it
 * in `taskDetail` together with the `scope` of its project. Claiming and replying take the member
 * id from that scope, so the task has to be loaded before either. The mutations don't touch
 * `taskDetail` themselves; a change shows only after another read.
 */
import { observableRef } from "mobx";
import { pagedAnswer } from "@/components/list/pagedList";
import { BaseStore } from "@/core/data/BaseStore";
import { type ItemOf, itemsOf, type ResultOf, type VariablesOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import { projectScope, readProjectScope } from "@/core/session/scope";
import { type TaskView, taskQuery } from "./taskFilter";
import {
  ActiveTaskGql,
  CancelProjectTaskGql,
  CollectProjectTaskGql,
  CreateProjectTaskGql,
  DeleteRelationGql,
  DeleteTaskGql,
  EditProjectTaskGql,
  FinishProjectTaskGql,
  GetProjectMembersGql,
  GetProjectTaskGql,
  GetProjectTaskListGql,
  MakeRelationGql,
  ReplyProjectTaskGql,
  TransmitProjectTaskGql,
} from "./taskGql";

/**
 * These types are read off the GraphQL documents, so a field that is dropped from a query stops
 * compiling wherever it is used.
 */
type TaskPage = NonNullable<ResultOf<typeof GetProjectTaskListGql>["getProjectTaskList"]>;
export type TaskSummary = ItemOf<TaskPage["items"]>;
export type ProjectTask = NonNullable<ResultOf<typeof GetProjectTaskGql>["getProjectTask"]>;
export type ProjectTaskLog = ItemOf<ProjectTask["logs"]>;
export type ProjectTaskForm = VariablesOf<typeof CreateProjectTaskGql>["projectTask"];
export type ProjectTaskEditForm = VariablesOf<typeof EditProjectTaskGql>["projectTask"];
type TaskEnd = VariablesOf<typeof FinishProjectTaskGql>;
type TaskReply = VariablesOf<typeof ReplyProjectTaskGql>["form"];

const PAGE_SIZE = 10;

/** The application whose managers publish tasks. */
export const TASKS = "P_0300";

/** A project's tasks, and the one that is open. */
export class TaskDetailStore extends BaseStore {
  taskDetail: ProjectTask | null = null;
  /** Where the open task lives, whichever project the user works in now. */
  scope = projectScope();

  constructor() {
    super();
    // Both are tracked by reference: observers notice a new object, but not a changed field inside
    // the present one.
    this.track({ taskDetail: observableRef, scope: observableRef });
  }

  async getProjectTaskList(page: number, view: TaskView) {
    const me = appStore.project.projectMemberId ?? "";
    // Somebody who isn't in the project has no tasks there; "" would ask for everybody's.
    if (!me && (view.isTodo || view.own !== undefined)) return { list: [] };
    // The view's part is spread first, so the project and the paging set here win over keys of the
    // same name.
    const variables = {
      ...taskQuery(view, me),
      projectId: appStore.projectId,
      pageable: { page, size: PAGE_SIZE, order: "id|desc" },
    };
    return pagedAnswer(await this.graphClient.ask(GetProjectTaskListGql, variables));
  }

  /** Who may have published a task, and what it may be about. */
  async getProjectMembers(projectId: string) {
    // One request brings both sets of choices, so a filter panel is filled in a single step.
    const { getProject, getProjectTaskTypes } = await this.graphClient.queryWrap({
      query: GetProjectMembersGql,
      variables: { projectId },
    });
    // Missing ids and names turn into empty strings, which gives each choice a string for its
    // value and its label.
    return {
      tracker: itemsOf(getProject?.members).map(({ id, name }) => ({
        value: id ?? "",
        label: name ?? "",
      })),
      taskTypes: itemsOf(getProjectTaskTypes).map(({ typeFlag, typeDesc }) => ({
        value: typeFlag ?? "",
        label: typeDesc ?? "",
      })),
    };
  }

  /** A task doesn't say itself in which project it is: without one it is the current one. */
  getProjectTask(id: string, projectId?: string) {
    // The id named as subject is what the screens later ask `isLoaded` and `frame` about.
    return this.load({
      subject: id,
      fields: ["taskDetail", "scope"],
      read: async () => {
        // The scope is read first, and a failure here means that the task isn't asked for at all.
        // Both are returned together, so that the task is judged by the member id and rights of
        // its own project.
        const scope = await readProjectScope(projectId);
        const request = { query: GetProjectTaskGql, variables: { id } };
        const { getProjectTask } = await this.graphClient.queryWrap(request);
        return { taskDetail: getProjectTask, scope };
      },
      show: (task) => task,
    });
  }

  /** The tasks that a new one may have become whose answer was lost. */
  async findSent({ projectId, publisherId, title }: ProjectTaskForm) {
    // Only one page of 10 is searched, highest ids first, which is where a task sent a moment ago
    // should stand.
    const pageable = { page: 0, size: PAGE_SIZE, order: "id|desc" };
    const variables = { projectId: projectId ?? "", publisherId, queryType: "All", pageable };
    const answer = await this.graphClient.ask(GetProjectTaskListGql, variables);
    // The title has to match exactly, and it is the whole test beyond project and publisher: two
    // tasks of the same title both come back.
    return itemsOf(answer?.items).filter((task) => task.title === title);
  }

  createProjectTask(projectTask: ProjectTaskForm) {
    const variables = { projectTask };
    return this.graphClient.mutateWrap({ mutation: CreateProjectTaskGql, variables });
  }
  editProjectTask(projectTask: ProjectTaskEditForm) {
    const variables = { projectTask };
    return this.graphClient.mutateWrap({ mutation: EditProjectTaskGql, variables });
  }
  activeProjectTask(projectTask: ProjectTaskEditForm) {
    return this.graphClient.mutateWrap({ mutation: ActiveTaskGql, variables: { projectTask } });
  }

  collectProjectTask(id: string) {
    // The claimer is the viewer as a member of the task's project, which needn't be the project
    // that the user works in now.
    const variables = { id, collectorId: this.scope.memberId };
    return this.graphClient.mutateWrap({ mutation: CollectProjectTaskGql, variables });
  }
  transmitProjectTask(id: string, toId: string) {
    const variables = { id, toId };
    return this.graphClient.mutateWrap({ mutation: TransmitProjectTaskGql, variables });
  }
  finishProjectTask(variables: TaskEnd) {
    return this.graphClient.mutateWrap({ mutation: FinishProjectTaskGql, variables });
  }
  projectTaskReply(reply: TaskReply) {
    // The operator comes after the spread, so it replaces one that the reply might carry.
    const variables = { form: { ...reply, operatorId: this.scope.memberId } };
    return this.graphClient.mutateWrap({ mutation: ReplyProjectTaskGql, variables });
  }
  cancelProjectTask(id: string) {
    return this.graphClient.mutateWrap({ mutation: CancelProjectTaskGql, variables: { id } });
  }
  deleteTask(id: string) {
    return this.graphClient.mutateWrap({ mutation: DeleteTaskGql, variables: { id } });
  }

  /**
   * `id` is the task and `relationId` the record made for it. Removing the tie again takes the
   * task's id alone.
   */
  makeRelation(id: string, relationId: string) {
    const variables = { id, relationId };
    return this.graphClient.mutateWrap({ mutation: MakeRelationGql, variables });
  }
  deleteRelation(id: string) {
    return this.graphClient.mutateWrap({ mutation: DeleteRelationGql, variables: { id } });
  }
}

/**
 * With one instance for all screens, opening a second task displaces the first, which is why a
 * screen has to ask `isLoaded` for its own id.
 */
export default new TaskDetailStore();
