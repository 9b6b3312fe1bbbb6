import type { FilterTab } from "@/components/filter";
import { type PagedAnswer, pagedAnswer } from "@/components/list";
import { BaseStore } from "@/core/data/BaseStore";
import { type ItemOf, itemsOf, type ResultOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import { formatDate } from "@/core/utils/dates";
import { GetProjectCommonQualityProblemList } from "./defects/defectGql";
import { problemQuery } from "./problemQuery";
import {
  GetProjectInfo,
  GetProjectProblemSheetsGql,
  GetProjectQualityInspectionList,
  GetProjectQualityProblemCategory,
} from "./qualityGql";

export type QualityProblemSheet = ItemOf<
  NonNullable<ResultOf<typeof GetProjectProblemSheetsGql>["getProjectProblemSheets"]>["items"]
>;

/** More than anybody finds in a day. */
const DAY = 999;
/** More than a word finds in a library. */
const ALL = 9999;

/** What the quality screens share. It keeps nothing between its operations. */
export class Store extends BaseStore {
  async getProblemToday(): Promise<readonly QualityProblemSheet[]> {
    const today = formatDate(new Date(), "yyyy-MM-dd");
    const date = `${today},${today}`;
    const { list } = await this.readProblems({ date }, { page: 0, size: DAY });
    return list ?? [];
  }

  /** Narrowed by the tabs of the filter bar. */
  getProjectProblemSheets(page = 0, tabs: readonly Pick<FilterTab, "key" | "value">[] = []) {
    const chosen = Object.fromEntries(tabs.map(({ key, value }) => [key, String(value ?? "")]));
    return this.readProblems(chosen, { page, size: 10 });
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

  private async readProblems(
    chosen: Readonly<Record<string, string>>,
    page: { page: number; size: number },
  ): Promise<PagedAnswer<QualityProblemSheet>> {
    const { projectId } = appStore;
    const pageable = { ...page, order: "discoveryTime|desc" };
    return pagedAnswer(
      await this.graphClient.ask(GetProjectProblemSheetsGql, {
        query: { ...problemQuery(chosen), projectId, pageable },
      }),
    );
  }
}

export default new Store({ loading: false });
