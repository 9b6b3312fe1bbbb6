import { pagedAnswer } from "@/components/list";
import { BaseStore } from "@/core/data/BaseStore";
import { graphql, type ItemOf, type ResultOf, type VariablesOf } from "@/core/data/graphql";

const GetProjectPersonDayLogsGql = graphql(`
  query getProjectPersonDayLogsGql(
    $projectId: String!
    $isCommit: Boolean
    $memberId: String
    $startDate: String
    $endDate: String
    $pageable: Pageable
  ) {
    getProjectPersonDayLogs(
      projectId: $projectId
      isCommit: $isCommit
      memberId: $memberId
      startDate: $startDate
      endDate: $endDate
      pageable: $pageable
    ) {
      page {
        totalElements
        pageNumber
        pageSize
      }
      items {
        id
        date
        isCommit
        member {
          id
          name
          user {
            id
            avatar
          }
        }
        createTime
      }
    }
  }
`);

const CheckDayLogsByDate = graphql(`
  query CheckDayLogsByDate($projectId: String!, $memberId: String!, $date: String!) {
    checkDayLogsByDate(projectId: $projectId, memberId: $memberId, date: $date)
  }
`);

const ProjectPersonalLogSaveGql = graphql(`
  mutation projectPersonalLogSaveGql($form: PersonalDayLogInput!) {
    projectPersonalLogSave(form: $form) {
      id
    }
  }
`);

const ProjectPersonalLogCommitGql = graphql(`
  mutation projectPersonalLogCommitGql($form: PersonalDayLogCommitInput!) {
    projectPersonalLogCommit(form: $form) {
      id
    }
  }
`);

const GetProjectPersonDayLogGql = graphql(`
  query getProjectPersonDayLogGql($id: String!) {
    getProjectPersonDayLog(id: $id) {
      id
      workContent
      workSummary
      date
      tomorrowPlan
      member {
        id
        name
        user {
          avatar
        }
      }
      commitTime
      files {
        fileType
        fileName
        uri
      }
    }
  }
`);

const DeletePersonalLogGql = graphql(`
  mutation deletePersonalLog($id: String!) {
    projectPersonalLogDelete(id: $id)
  }
`);

type Listed = NonNullable<ResultOf<typeof GetProjectPersonDayLogsGql>["getProjectPersonDayLogs"]>;
export type PersonDayLog = ItemOf<Listed["items"]>;
export type PersonalLogForm = VariablesOf<typeof ProjectPersonalLogSaveGql>["form"];
type Filter = Omit<VariablesOf<typeof GetProjectPersonDayLogsGql>, "pageable">;

/** The logs that members write of their own days. */
export class ProjectPersonalJournalStore extends BaseStore {
  async getPersonalList(filter: Filter, page = 0) {
    return pagedAnswer(
      await this.graphClient.ask(GetProjectPersonDayLogsGql, {
        ...filter,
        pageable: { page, size: 10, order: "id|desc" },
      }),
    );
  }

  /** What a member has written about a day: one log at most. */
  async findLogsOf({ projectId, memberId, date }: PersonalLogForm, isCommit?: boolean) {
    const days = { startDate: date, endDate: date };
    const filter = { projectId: projectId ?? "", memberId, isCommit, ...days };
    return (await this.getPersonalList(filter)).list;
  }

  async checkDayLogsByDate(projectId: string, memberId: string, date: string) {
    const variables = { projectId, memberId, date };
    return (await this.graphClient.ask(CheckDayLogsByDate, variables)) === true;
  }

  async projectPersonalLogSave(form: PersonalLogForm) {
    const request = { mutation: ProjectPersonalLogSaveGql, variables: { form } };
    return (await this.graphClient.mutateWrap(request)).projectPersonalLogSave;
  }

  async projectPersonalLogCommit(form: PersonalLogForm) {
    const request = { mutation: ProjectPersonalLogCommitGql, variables: { form } };
    return (await this.graphClient.mutateWrap(request)).projectPersonalLogCommit;
  }

  async getProjectPersonDayLog(id: string) {
    const request = { query: GetProjectPersonDayLogGql, variables: { id } };
    return (await this.graphClient.queryWrap(request)).getProjectPersonDayLog;
  }

  deletePersonalLog(id: string) {
    return this.graphClient.mutateWrap({ mutation: DeletePersonalLogGql, variables: { id } });
  }
}

export default new ProjectPersonalJournalStore({ loading: false });
