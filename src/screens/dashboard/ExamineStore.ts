/*
 * Reads scores, departments, posts and scoring rules through GraphQL and hands them to the
 * screens. The two paged reads take a filter in the screens' terms, rename its fields to the
 * query's variables and unwrap the answer with pagedAnswer. Reads about a single project first
 * look up the company it belongs to, while the others use the session's current company.
 */
import { pagedAnswer } from "@/components/list";
import { BaseStore } from "@/core/data/BaseStore";
import { graphql, type ItemOf, itemsOf, type ResultOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import {
  EarnedFor,
  GetAffiliationGql,
  GetCompanyApplicationGql,
  GetCompanyPositionsGql,
  GetPersonScoresGql,
  GetProjectCompanyGql,
  GetScoreItemConfigGql,
} from "./scoreGql";

/**
 * Each project's people come nested in its row with their own items, so a project's detail can be
 * shown from the row without another request.
 */
const GetCompanyScoresStatGql = graphql(
  `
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
            ...EarnedFor
          }
          personList {
            name
            totalScore
            rank
            position
            itemList {
              ...EarnedFor
            }
          }
        }
      }
    }
  }
`,
  [EarnedFor],
);

/**
 * These types are derived from the queries, so a field added to or removed from a query shows up
 * in them, and in the screens, at compile time.
 */
type Answer = NonNullable<ResultOf<typeof GetCompanyScoresStatGql>["getProjectScoreReports"]>;
type Rows = NonNullable<NonNullable<Answer["data"]>["items"]>;
export type ProjectScoreReport = NonNullable<Rows[number]>;
/**
 * Holds the person's name as `name`, where PersonScoreReport has `userName`; ScoreDetail tells the
 * two apart by that.
 */
export type MemberScoreEntry = ItemOf<ProjectScoreReport["personList"]>;
type PersonAnswer = NonNullable<ResultOf<typeof GetPersonScoresGql>["getPersonScoreReports"]>;
export type PersonScoreReport = ItemOf<NonNullable<PersonAnswer["data"]>["items"]>;
export type ScoreItem = ItemOf<PersonScoreReport["itemList"]>;
export type ScoreItemRule = ItemOf<ResultOf<typeof GetScoreItemConfigGql>["getScoreItemConfig"]>;

/**
 * Page and size may be left out, as MemberScore does when it passes a bare range of days.
 */
interface ScoresFilter {
  monthStart: string;
  monthEnd: string;
  page?: number;
  size?: number;
  deptId?: string;
}

interface PeopleFilter extends ScoresFilter {
  /** The posts that are asked for; none for all. */
  position: string[];
}

/** The points that people earn by their records. It keeps none of them. */
class ExamineStore extends BaseStore {
  /**
   * Serves both the company's list and a single project. For deptId "d1" and page 2 it sends
   * manageDeptIds ["d1"] and pageable { page: 2, size: 15 }; without a department the list is
   * empty.
   */
  private async getReports(
    fields: { companyId: string; projectId?: string },
    filter: ScoresFilter,
  ) {
    const { deptId, page = 0, size = 15, ...days } = filter;
    const variables = {
      ...fields,
      startDate: days.monthStart,
      endDate: days.monthEnd,
      pageable: { page, size },
      manageDeptIds: deptId ? [deptId] : [],
      mode: 0,
    };
    const answer = await this.graphClient.ask(GetCompanyScoresStatGql, variables);
    return pagedAnswer(answer?.data);
  }

  /** Those of the current company's projects. */
  getCompanyScoresStat(filter: ScoresFilter) {
    return this.getReports({ companyId: appStore.companyId }, filter);
  }

  /**
   * Callers hold a project id, while reports and rules are asked for by company, so this request
   * has to finish before theirs.
   */
  private async getProjectCompany(id: string) {
    const getProject = await this.graphClient.ask(GetProjectCompanyGql, { id });
    return getProject?.company?.id ?? "";
  }

  /** One project's, which its own company keeps; null where there are none. */
  async getProjectScores(projectId: string, days: ScoresFilter) {
    const companyId = await this.getProjectCompany(projectId);
    // The project id narrows the reports to one project, so the first row is the one wanted.
    return (await this.getReports({ companyId, projectId }, days)).list[0] ?? null;
  }

  /**
   * Unlike getReports, this sends the department as departmentIds and adds the posts.
   */
  async getProjectMemberScores({ deptId, position, page = 0, size = 15, ...range }: PeopleFilter) {
    const variables = {
      companyId: appStore.companyId,
      projectId: "",
      startDate: range.monthStart,
      endDate: range.monthEnd,
      pageable: { page, size },
      departmentIds: deptId ? [deptId] : [],
      position,
      userId: "",
    };
    const answer = await this.graphClient.ask(GetPersonScoresGql, variables);
    return pagedAnswer(answer?.data);
  }

  /** The departments that the user manages for an application of the current company. */
  async getManagedDepartments(appCode: string) {
    const { companyId, userId } = appStore;
    const getUser = await this.graphClient.ask(GetAffiliationGql, { userId, companyId });
    const myStaffId = getUser?.myCompanies?.[0]?.myStaff?.id;
    const getCompanyApplication = await this.graphClient.ask(GetCompanyApplicationGql, {
      companyId,
      appCode,
    });
    // The application lists its managers by staff id and not by user id, hence the earlier lookup
    // of the user's staff record. The departments come from the first entry with that staff id.
    const own = itemsOf(getCompanyApplication?.manages).find(
      ({ manageStaff }) => manageStaff?.id === myStaffId,
    );
    return itemsOf(own?.depts);
  }

  async getCompanyPositions() {
    return itemsOf(
      await this.graphClient.ask(GetCompanyPositionsGql, { companyId: appStore.companyId }),
    );
  }

  /** What each kind of work is worth in a project's company. */
  async getScoreRules(projectId: string) {
    const companyId = await this.getProjectCompany(projectId);
    return itemsOf(await this.graphClient.ask(GetScoreItemConfigGql, { companyId }));
  }
}

/**
 * Importers share this one instance.
 */
export default new ExamineStore({ loading: false });
