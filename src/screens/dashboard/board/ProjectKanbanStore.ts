/*
 * Fetches the figures of a project board over GraphQL and hands them to the board's blocks in the
 * shape they read. Answers from ask are read as the query's one root field, while answers from
 * queryWrap are read as the whole result with its root fields by name. Methods that return lists
 * pass them through itemsOf, and the nested single parts fall back to null. Apart from the leave
 * members, failures are left to the caller. The class keeps no figures itself; every call asks
 * again.
 */
import { BaseStore } from "@/core/data/BaseStore";
import { type ItemOf, itemsOf, type ResultOf } from "@/core/data/graphql";
import {
  GetArrivalsGql,
  GetBoardDangersGql,
  GetBoardProjectGql,
  GetBriefingGql,
  GetContructsGql,
  GetDocumentCountGql,
  GetLeaveMembersGql,
  GetProblemCountGql,
  GetSiteActivityGql,
  GetWorkFaceListGql,
} from "./boardGql";

export type BoardProject = NonNullable<ResultOf<typeof GetBoardProjectGql>["getProject"]>;
export type Contructs = NonNullable<ResultOf<typeof GetContructsGql>["getProjectKanbanContructs"]>;
export type Briefing = NonNullable<
  ResultOf<typeof GetBriefingGql>["getProjectKanbanSupervises"]
>["workBriefing"];
export type SiteActivity = ResultOf<typeof GetSiteActivityGql>;
export type ProblemCount = NonNullable<ResultOf<typeof GetProblemCountGql>["getProblemCount"]>;
type WorkFaceEntry = ItemOf<ResultOf<typeof GetWorkFaceListGql>["getWorkFaceList"]>;
/**
 * One row of a work face's detail list, taken from the query's own result type, so it changes with
 * the fields that GetWorkFaceListGql selects.
 */
export type WorkFaceRecord = ItemOf<WorkFaceEntry["detail"]>;

/** A period of a board: "All", "Today", or "" for the days. */
export interface Period {
  type: string;
  startDate: string;
  endDate: string;
}

/** The figures of one project. Each part of the board reads its own, so none waits for another. */
class ProjectKanbanStore extends BaseStore {
  async getProject(id: string) {
    const variables = { id };
    return this.graphClient.ask(GetBoardProjectGql, variables);
  }

  /**
   * All three values of the period are sent whatever its type is; with type "" the two days say
   * what is wanted. An answer without a briefing gives null, not undefined.
   */
  async getBriefing(projectId: string, { type, startDate, endDate }: Period) {
    const data = await this.graphClient.ask(GetBriefingGql, {
      projectId,
      workBriefType: type,
      workBriefStartDate: startDate,
      workBriefEndDate: endDate,
    });
    return data?.workBriefing ?? null;
  }

  async getArrivals(projectId: string, date: string) {
    const variables = { projectId, date };
    const data = await this.graphClient.ask(GetArrivalsGql, variables);
    return data?.arrivalInfosBydate ?? null;
  }

  /** Not every back end names them: then nobody is told, and the other figures stay. */
  async getLeaveMembers(projectId: string, date: string) {
    const variables = { projectId, date };
    const data = await this.graphClient
      .queryWrap({ query: GetLeaveMembersGql, variables })
      .catch(() => null);
    return data?.getProjectKanbanSupervises?.arrivalInfosBydate?.leaveMembers ?? null;
  }

  /**
   * Only the days of the period count here; its type isn't sent, so the caller has to put real
   * dates in for a named period too.
   */
  async getDocumentCount(projectId: string, { startDate, endDate }: Period) {
    const data = await this.graphClient.ask(GetDocumentCountGql, {
      projectId,
      DocumentStartDate: startDate,
      DocumentEndDate: endDate,
    });
    return itemsOf(data?.projectDocumentCount);
  }

  async getContructs(projectId: string, startDate: string, endDate: string) {
    const variables = { projectId, startDate, endDate };
    return this.graphClient.ask(GetContructsGql, variables);
  }

  /**
   * The whole answer is returned because the charts each read another root field of it: workChart
   * takes getWorkFaceCount and machineChart takes getMachineCount.
   */
  getSiteActivity(projectId: string, date: string) {
    const variables = { projectId, date };
    return this.graphClient.queryWrap({ query: GetSiteActivityGql, variables });
  }

  async getProblemCount(projectId: string, type: string, startDate: string, endDate: string) {
    const variables = { projectId, type, startDate, endDate };
    return this.graphClient.ask(GetProblemCountGql, variables);
  }

  async getWorkFaceList(projectId: string, date: string) {
    const variables = { projectId, date };
    return itemsOf(await this.graphClient.ask(GetWorkFaceListGql, variables));
  }

  /**
   * Two root fields come back from one request, so both lists arrive together or fail together.
   * That is also why queryWrap is used and not ask.
   */
  async getDangers(projectId: string) {
    const variables = { projectId };
    const data = await this.graphClient.queryWrap({ query: GetBoardDangersGql, variables });
    return {
      works: itemsOf(data.getDangerousEngineers),
      units: itemsOf(data.getDangerousEngineersCount),
    };
  }
}

export default new ProjectKanbanStore({ loading: false });
