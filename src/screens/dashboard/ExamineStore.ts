import { observable, runInAction } from "mobx";
import { BaseStore } from "@/core/data/BaseStore";
import { graphql, type ResultOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";

const GetCompanyScoresStatGql = graphql(`
  query getProjectScoreReports(
    $companyId: String!
    $projectId: String
    $startDate: String
    $endDate: String
    $pageable: Pageable
    $manageDeptIds: [String]
    $mode: Int!
  ) {
    getProjectScoreReports(
      companyId: $companyId
      projectId: $projectId
      startDate: $startDate
      endDate: $endDate
      pageable: $pageable
      manageDeptIds: $manageDeptIds
      mode: $mode
    ) {
      data {
        page {
          totalElements
          pageNumber
          pageSize
        }
        items {
          rank
          projectId
          projectName
          projectStatus
          dept
          numOfPerson
          totalScore
          averageScore
          itemList {
            itemCode
            itemName
            count
            totalScore
          }
          personList {
            name
            totalScore
            rank
            position
            itemList {
              itemCode
              itemName
              count
              totalScore
            }
          }
        }
      }
    }
  }
`);

const GetProjectGql = graphql(`
  query getProject($id: String!) {
    getProject(id: $id) {
      company {
        id
      }
    }
  }
`);

type Answer = NonNullable<ResultOf<typeof GetCompanyScoresStatGql>["getProjectScoreReports"]>;
type Rows = NonNullable<NonNullable<Answer["data"]>["items"]>;
export type ProjectScoreReport = NonNullable<Rows[number]>;

interface ScoresFilter {
  monthStart: string;
  monthEnd: string;
  projectId?: string;
  page?: number;
  size?: number;
  deptId?: string;
}

/** The points that people earn by their records. */
export class ExamineStore extends BaseStore {
  scoreList: ProjectScoreReport[] = [];
  /** The company of the project asked for last: its points are kept there. */
  ProjectCompanyId = appStore.companyId;

  constructor() {
    super({ loading: false });
    this.track({ scoreList: observable, ProjectCompanyId: observable });
  }

  async getProject(id: string) {
    const data = await this.graphClient.queryWrap({ query: GetProjectGql, variables: { id } });
    runInAction(() => (this.ProjectCompanyId = data.getProject?.company?.id ?? ""));
  }

  /** With a project, `getProject` has to be asked for it first. */
  async getCompanyScoresStat({ projectId, deptId, page = 0, size = 15, ...range }: ScoresFilter) {
    const variables = {
      companyId: projectId ? this.ProjectCompanyId : appStore.companyId,
      projectId,
      startDate: range.monthStart,
      endDate: range.monthEnd,
      pageable: { page, size },
      manageDeptIds: deptId ? [deptId] : [],
      mode: 0,
    };
    const answer = await this.graphClient.queryWrap({ query: GetCompanyScoresStatGql, variables });
    const data = answer.getProjectScoreReports?.data;
    const list = (data?.items ?? []).flatMap((row) => row ?? []);
    runInAction(() => (this.scoreList = list));
    return { list, total: data?.page?.totalElements ?? 0, size: data?.page?.pageSize ?? size };
  }
}

export default new ExamineStore();
