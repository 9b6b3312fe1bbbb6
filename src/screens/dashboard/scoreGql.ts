/*
 * Holds the GraphQL documents behind the score pages: people's points, the company of a project, a
 * user's staff records, the managers of an application, a company's positions and its scoring
 * rules. They only describe what is asked for; callers supply the variables and send them.
 * `EarnedFor` is the one shared piece, spread into the score query.
 */
import { graphql } from "@/core/data/graphql";

/** What somebody earned points for. */
export const EarnedFor = graphql(`
  fragment EarnedFor on ScoreItem {
    itemCode
    itemName
    count
    totalScore
  }
`);

/**
 * The text spreads `EarnedFor` by name, so the fragment must also be handed over in the list after
 * it; without that the query would name a fragment it doesn't define. No variable is marked as
 * required here, so each filter can be left out.
 */
export const GetPersonScoresGql = graphql(
  `
  query getPersonScoreReports(
    $companyId: String
    $projectId: String
    $startDate: String
    $endDate: String
    $userId: String
    $pageable: Pageable
    $departmentIds: [String]
    $position: [String]
  ) {
    getPersonScoreReports(
      companyId: $companyId
      projectId: $projectId
      startDate: $startDate
      endDate: $endDate
      userId: $userId
      pageable: $pageable
      departmentIds: $departmentIds
      position: $position
    ) {
      data {
        page {
          totalElements
          pageNumber
          pageSize
        }
        items {
          rank
          totalScore
          userId
          userName
          position
          itemList {
            ...EarnedFor
          }
        }
      }
    }
  }
`,
  [EarnedFor],
);

export const GetProjectCompanyGql = graphql(`
  query getProject($id: String!) {
    getProject(id: $id) {
      company {
        id
        name
      }
    }
  }
`);

/**
 * Asks for two kinds of id at once: the user's own and, beneath each company found, that of the
 * staff record there.
 */
export const GetAffiliationGql = graphql(`
  query getAffiliation($userId: String, $companyId: String) {
    getUser(id: $userId) {
      id
      myCompanies(companyId: $companyId) {
        id
        myStaff {
          id
        }
      }
    }
  }
`);

export const GetCompanyApplicationGql = graphql(`
  query getCompanyApplication($companyId: String!, $appCode: String!) {
    getCompanyApplication(companyId: $companyId, appCode: $appCode) {
      manages {
        manageStaff {
          id
          name
        }
        managerScope
        depts {
          id
          name
        }
      }
    }
  }
`);

export const GetCompanyPositionsGql = graphql(`
  query getCompanyPositions($companyId: String!) {
    getCompanyPositions(companyId: $companyId)
  }
`);

export const GetScoreItemConfigGql = graphql(`
  query getScoreItemConfig($companyId: String!) {
    getScoreItemConfig(companyId: $companyId) {
      code
      name
      desc
      score
      limitType
      limit
    }
  }
`);
