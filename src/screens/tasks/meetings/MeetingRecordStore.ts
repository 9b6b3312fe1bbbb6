/*
 * Puts the meeting queries and mutations behind one store, whose default instance the meeting
 * screens share. Its types are derived from the GraphQL documents, so a field dropped from a query
 * shows up as a type error where it is used. Calls through ask give the value of the single root
 * field, while getProject uses queryWrap because its document has two.
 */
import { pagedAnswer } from "@/components/list/pagedList";
import { alike } from "@/components/record/alike";
import { BaseStore } from "@/core/data/BaseStore";
import { type ItemOf, itemsOf, type ResultOf, type VariablesOf } from "@/core/data/graphql";
import {
  GetProjectGql,
  GetProjectMeetingLogGql,
  GetProjectMeetingLogListGql,
  GetProjectMeetingTypesGql,
  ProjectMeetingCreateGql,
  ProjectMeetingDeleteGql,
  ProjectMeetingModifyGql,
  ShareMeetingGql,
} from "./meetingGql";

type MeetingPage = NonNullable<
  ResultOf<typeof GetProjectMeetingLogListGql>["getProjectMeetingLogList"]
>;
export type MeetingSummary = ItemOf<MeetingPage["items"]>;
export type MeetingLog = NonNullable<
  ResultOf<typeof GetProjectMeetingLogGql>["getProjectMeetingLog"]
>;
export type MeetingQuery = NonNullable<
  VariablesOf<typeof GetProjectMeetingLogListGql>["meetingQuery"]
>;
export type MeetingForm = VariablesOf<typeof ProjectMeetingCreateGql>["form"];
type MeetingEditForm = VariablesOf<typeof ProjectMeetingModifyGql>["form"];

/**
 * findSent reads a single page as well, so this also sets how many candidates it compares.
 */
const PAGE_SIZE = 15;

/** The minutes of a project's meetings. */
export class MeetingRecordStore extends BaseStore {
  async getProjectMeetingLogList(page: number, query: MeetingQuery) {
    // Newest first. Pages count from 0, which is why findSent asks for page 0.
    const pageable = { page, size: PAGE_SIZE, order: "time|desc" };
    return pagedAnswer(
      await this.graphClient.ask(GetProjectMeetingLogListGql, {
        meetingQuery: { ...query, pageable },
      }),
    );
  }

  /** The names that the project's meetings have gone by, or those that hold a text. */
  async getProjectMeetingTypes(projectId: string, name?: string) {
    const variables = { projectId, name };
    return itemsOf(await this.graphClient.ask(GetProjectMeetingTypesGql, variables));
  }

  async getProject(id: string) {
    const { getProject, getProjectBuildChiefList } = await this.graphClient.queryWrap({
      query: GetProjectGql,
      variables: { id },
    });
    // The chiefs come from a root field of their own, so they do not depend on getProject having
    // returned a project.
    return {
      members: itemsOf(getProject?.members),
      organizations: itemsOf(getProject?.organizations),
      chiefs: itemsOf(getProjectBuildChiefList),
    };
  }

  getProjectMeetingLog(id: string) {
    return this.graphClient.ask(GetProjectMeetingLogGql, { id });
  }

  /** The minutes that say the same as new ones. */
  async findSent({ projectId, logPersonId, title, time }: MeetingForm) {
    // A time begins with its day, so "2024-01-31 09:30" gives "2024-01-31" as both start and end.
    // The server narrows the list by project, recorder, title and day, and alike then compares
    // title and full time.
    const day = time?.slice(0, 10);
    const query = { projectId, logPersonId, title, startDate: day, endDate: day };
    const { list } = await this.getProjectMeetingLogList(0, query);
    return alike(list, { title, time }, ["title", "time"]);
  }

  projectMeetingCreate(form: MeetingForm) {
    return this.graphClient.mutateWrap({ mutation: ProjectMeetingCreateGql, variables: { form } });
  }
  projectMeetingModify(form: MeetingEditForm) {
    return this.graphClient.mutateWrap({ mutation: ProjectMeetingModifyGql, variables: { form } });
  }
  projectMeetingDelete(id: string) {
    return this.graphClient.mutateWrap({ mutation: ProjectMeetingDeleteGql, variables: { id } });
  }

  /** The address of the page that shows the minutes to others. */
  shareMeeting(id: string) {
    return this.graphClient.ask(ShareMeetingGql, { id });
  }
}

export default new MeetingRecordStore({ loading: false });
