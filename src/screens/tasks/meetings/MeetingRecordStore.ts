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

const PAGE_SIZE = 15;

/** The minutes of a project's meetings. */
export class MeetingRecordStore extends BaseStore {
  async getProjectMeetingLogList(page: number, query: MeetingQuery) {
    const pageable = { page, size: PAGE_SIZE, order: "time|desc" };
    const answer = await this.graphClient.queryWrap({
      query: GetProjectMeetingLogListGql,
      variables: { meetingQuery: { ...query, pageable } },
    });
    return pagedAnswer(answer.getProjectMeetingLogList);
  }

  /** The names that the project's meetings have gone by, or those that hold a text. */
  async getProjectMeetingTypes(projectId: string, name?: string) {
    const variables = { projectId, name };
    const answer = await this.graphClient.queryWrap({
      query: GetProjectMeetingTypesGql,
      variables,
    });
    return itemsOf(answer.getProjectMeetingTypes);
  }

  async getProject(id: string) {
    const { getProject, getProjectBuildChiefList } = await this.graphClient.queryWrap({
      query: GetProjectGql,
      variables: { id },
    });
    return {
      members: itemsOf(getProject?.members),
      organizations: itemsOf(getProject?.organizations),
      chiefs: itemsOf(getProjectBuildChiefList),
    };
  }

  async getProjectMeetingLog(id: string) {
    const answer = await this.graphClient.queryWrap({
      query: GetProjectMeetingLogGql,
      variables: { id },
    });
    return answer.getProjectMeetingLog;
  }

  /** The minutes that say the same as new ones. */
  async findSent({ projectId, logPersonId, title, time }: MeetingForm) {
    const day = time?.slice(0, 10);
    const query = { projectId, logPersonId, title, startDate: day, endDate: day };
    const { list } = await this.getProjectMeetingLogList(0, query);
    return alike(itemsOf(list), { title, time }, ["title", "time"]);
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
  async shareMeeting(id: string) {
    const answer = await this.graphClient.queryWrap({ query: ShareMeetingGql, variables: { id } });
    return answer.shareMeeting;
  }
}

export default new MeetingRecordStore({ loading: false });
