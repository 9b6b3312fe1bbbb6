import type { FilterTab } from "@/components/filter";
import { optionsOf } from "@/components/filter/filterTabs";
import { pagedAnswer } from "@/components/list";
import { BaseStore } from "@/core/data/BaseStore";
import type { VariablesOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import { patrolQuery } from "@/screens/patrol/patrolFilter";
import { problemPage, problemsToday } from "../../problemLists";
import { GetProjectInfo, GetProjectInfoGql, ProjectPatrolList } from "./safetyGql";

type PatrolQuery = VariablesOf<typeof ProjectPatrolList>["patrolQuery"];

/** More than a day or a filter ever brings: these lists are read in one go. */
const ALL = 999;

/** What is done for safety in the current project. It keeps nothing between its operations. */
class SecurityStore extends BaseStore {
  async getProjectInformation(projectId: string) {
    const variables = { projectId };
    return this.graphClient.ask(GetProjectInfoGql, variables);
  }

  /** The members, unit projects and danger sources that the lists can be filtered by. */
  async getProjectInfo() {
    const variables = { id: appStore.projectId };
    const answer = await this.graphClient.queryWrap({ query: GetProjectInfo, variables });
    return {
      members: optionsOf(answer.getProject?.members),
      units: optionsOf(answer.getProject?.breakdownEngineers),
      dangers: optionsOf(answer.getHiddenDangers),
    };
  }

  getPatrolSheetsToday() {
    // The back end spells it so.
    return this.findPatrols(0, { isTody: true });
  }

  getProblemToday() {
    return problemsToday("Security");
  }

  getProjectPatrolList(page: number, tabs: readonly FilterTab[]) {
    return this.findPatrols(page, patrolQuery(tabs));
  }

  getProjectProblemSheets(page: number, tabs: readonly FilterTab[]) {
    return problemPage("Security", page, tabs);
  }

  /** Safety patrols are those of dangerous works. */
  private async findPatrols(page: number, filter: PatrolQuery) {
    const pageable = { page, size: ALL, order: "id|desc,startDate|desc" };
    const query = { projectId: appStore.projectId, isCommit: true, isDangerous: true, pageable };
    return pagedAnswer(
      await this.graphClient.ask(ProjectPatrolList, { patrolQuery: { ...query, ...filter } }),
    );
  }
}

export default new SecurityStore({ loading: false });
