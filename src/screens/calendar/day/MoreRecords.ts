/*
 * Fetches the records of one project day, with a method for each kind, and returns them as plain
 * lists. The methods keep nothing in the store: each takes the day as an argument, so pages
 * showing different days don't disturb one another. They differ mainly in how the server wants its
 * filters, as one `query` object or as separate variables, and the record types are derived from
 * the selections in `dayGql`.
 */
import { BaseStore } from "@/core/data/BaseStore";
import { type ItemOf, itemsOf, type ResultOf } from "@/core/data/graphql";
import type { ProjectDay } from "../EngineerCalendarStore";
import {
  GetDayAcceptances,
  GetDayGoods,
  GetDayInspections,
  GetDayMachines,
  GetDayMeetings,
  GetDayProblems,
  GetProjectDocuments,
  GetProjectImportMatters,
  GetProjectPatrolDayList,
} from "./dayGql";

export type PatrolDay = ItemOf<
  NonNullable<ResultOf<typeof GetProjectPatrolDayList>["getProjectPatrolDayList"]>["items"]
>;
/**
 * This answer is itself the list, without an `items` level, unlike the types around it.
 */
export type DayMachine = ItemOf<ResultOf<typeof GetDayMachines>["getProjectBuildMachines"]>;
export type DayAcceptance = ItemOf<
  NonNullable<ResultOf<typeof GetDayAcceptances>["getProjectLotAcceptSheets"]>["items"]
>;
export type DayProblem = ItemOf<
  NonNullable<ResultOf<typeof GetDayProblems>["getProjectProblemSheets"]>["items"]
>;

/** A day has few enough records to be read at once. */
const pageable = { size: 999 };

/**
 * The range starts and ends on the same date, which makes it a single day: "2024-05-09" is sent as
 * both `startDate` and `endDate`.
 */
const within = ({ projectId, date }: ProjectDay) => ({
  projectId,
  startDate: date,
  endDate: date,
});

/** The records of a day, one kind at a time. */
export class MoreRecords extends BaseStore {
  async getProjectPatrolDayList(day: ProjectDay) {
    const answer = await this.graphClient.ask(GetProjectPatrolDayList, {
      query: { ...within(day), pageable },
    });
    return itemsOf(answer?.items);
  }

  async getProjectSiteAcceptSheets(day: ProjectDay, goodsType: string) {
    // The filters are variables of their own here, not fields of a `query` object, so they are
    // spread at the top level.
    const answer = await this.graphClient.ask(GetDayGoods, { ...within(day), goodsType, pageable });
    return itemsOf(answer?.items);
  }

  async getProjectInspectSheets(day: ProjectDay, inspectType: string) {
    const answer = await this.graphClient.ask(GetDayInspections, {
      query: { ...within(day), inspectType, isFinish: true, pageable },
    });
    return itemsOf(answer?.items);
  }

  async getProjectLotAcceptSheets({ projectId, date }: ProjectDay) {
    // This filter calls its bounds `startTime` and `endTime`, so `within` can't be used, though
    // both still hold the same date.
    const query = { projectId, startTime: date, endTime: date, isCommit: true, pageable };
    const answer = await this.graphClient.ask(GetDayAcceptances, { query });
    return itemsOf(answer?.items);
  }

  /** Without a status, all. */
  async getProjectBuildMachinesList(day: ProjectDay, status: string | null) {
    // No page size is sent, as the query returns a bare list. A null `status` is passed on as it
    // is.
    return itemsOf(
      await this.graphClient.ask(GetDayMachines, { query: { ...within(day), status } }),
    );
  }

  async getProjectProblemSheets(day: ProjectDay) {
    const answer = await this.graphClient.ask(GetDayProblems, {
      query: { ...within(day), pageable },
    });
    return itemsOf(answer?.items);
  }

  async getProjectMeetingLogList(day: ProjectDay) {
    // The variable is called `meetingQuery` in the query's text, and the key has to match it.
    const answer = await this.graphClient.ask(GetDayMeetings, {
      meetingQuery: { ...within(day), pageable },
    });
    return itemsOf(answer?.items);
  }

  async getProjectDocuments(day: ProjectDay, isReceive: boolean) {
    const answer = await this.graphClient.ask(GetProjectDocuments, {
      query: { ...within(day), isReceive, pageable },
    });
    return itemsOf(answer?.items);
  }

  async getProjectImportMatters(day: ProjectDay) {
    // Takes one date instead of a range, so the day's own `projectId` and `date` are spread as
    // they are.
    const answer = await this.graphClient.ask(GetProjectImportMatters, { ...day, pageable });
    return itemsOf(answer?.items);
  }
}

export default new MoreRecords({ loading: false });
