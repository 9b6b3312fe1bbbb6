import type { FilterTab } from "@/components/filter";
import { BaseStore } from "@/core/data/BaseStore";
import { itemsOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import { problemPage, problemsToday } from "../problemLists";
import { GetProjectCommonQualityProblemList } from "./defects/defectGql";
import {
  GetProjectInfo,
  GetProjectQualityInspectionList,
  GetProjectQualityProblemCategory,
} from "./qualityGql";

/** More than a word finds in a library. */
const ALL = 9999;

/** What the quality screens share. It keeps nothing between its operations. */
export class Store extends BaseStore {
  async getProblemToday() {
    return (await problemsToday("Quality")).list;
  }

  getProjectProblemSheets(page: number, tabs: readonly FilterTab[]) {
    return problemPage("Quality", page, tabs);
  }

  getProjectInfo(id = appStore.projectId) {
    return this.graphClient.ask(GetProjectInfo, { id });
  }

  async getProjectQualityProblemCategory(variables: { projectId: string; parentId: string }) {
    return itemsOf(await this.graphClient.ask(GetProjectQualityProblemCategory, variables));
  }

  /** The check points of one kind that bear a word, and what kind of project they are for. */
  async getProjectQualityInspectionList(search: {
    projectId: string;
    name: string;
    inspectionType: string;
  }) {
    const { inspectionType: type, ...rest } = search;
    const answer = await this.graphClient.queryWrap({
      query: GetProjectQualityInspectionList,
      variables: { ...rest, type },
    });
    return {
      list: itemsOf(answer.getProjectQualityInspectionList),
      funType: answer.getProject?.funType,
    };
  }

  /** The common defects that bear a word. */
  async getProjectCommonQualityProblemList(projectId: string, name: string) {
    const answer = await this.graphClient.ask(GetProjectCommonQualityProblemList, {
      projectId,
      name,
      pageable: { page: 0, size: ALL },
    });
    return itemsOf(answer?.items);
  }
}

export default new Store({ loading: false });
