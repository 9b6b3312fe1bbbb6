/*
 * Loads the to-do counts of the current project for the current user and keeps them observable.
 * Project and user are read from the session at each call, so a later call follows a switch of
 * project.
 */
import { observable } from "mobx";
import { BaseStore } from "@/core/data/BaseStore";
import type { ResultOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import { GetProjectTodoList } from "./homeGql";

export type ProjectTodo = NonNullable<ResultOf<typeof GetProjectTodoList>["getProjectTodoList"]>;

/** What waits for the user in the current project. */
export class PTlistStore extends BaseStore {
  projectTodoList: Partial<ProjectTodo> = {};

  constructor() {
    super();
    this.track({ projectTodoList: observable });
  }

  getProjectTodoList() {
    const variables = { projectId: appStore.projectId, userId: appStore.userId };
    return this.load({
      subject: variables,
      fields: ["projectTodoList"],
      read: () => this.graphClient.queryWrap({ query: GetProjectTodoList, variables }),
      // A null result becomes an empty object, which leaves the single counts undefined.
      show: (data) => ({ projectTodoList: data.getProjectTodoList ?? {} }),
    });
  }
}
