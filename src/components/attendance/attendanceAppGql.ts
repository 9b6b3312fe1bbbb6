/*
 * Holds the queries of the attendance store and derives its types from them, so a field added to a
 * query or taken out of it changes the type too.
 */
import { graphql, type ItemOf, type ResultOf } from "@/core/data/graphql";

export const GetMyInfoGql = graphql(`
  query getMyInfo($userId: String, $companyId: String!) {
    getUser(id: $userId) {
      id
      name
      avatar
    }
    getCompanyById(id: $companyId) {
      myStaff {
        id
        name
      }
    }
  }
`);

export const GetCompanyInfoGql = graphql(`
  query getCompanyInfo($companyId: String!) {
    getCompanyById(id: $companyId) {
      id
      myPose
      myStaff {
        id
        name
        isGroupManager
        attendanceGroup {
          id
          name
        }
        affiliation {
          level
          orgId
          staffNum
          orgName
          groupStaffNum
        }
      }
    }
  }
`);

/**
 * `isEnabled` is fixed to true in the query itself, so callers choose with `isQueryAll` alone and
 * can't ask for disabled approvals.
 */
export const getWorkFlowAppsGql = graphql(`
  query getWorkFlowApps($companyId: String!, $isQueryAll: Boolean) {
    getWorkFlowApps(companyId: $companyId, isQueryAll: $isQueryAll, isEnabled: true) {
      id
      name
      appType
      isEnabled
      flowDefinition {
        isFree
      }
    }
  }
`);

export const CheckIsCanCardReplyGql = graphql(`
  query CheckIsCanCardReply($cardId: String!) {
    checkIsCanCardReply(cardId: $cardId) {
      type
      num
    }
  }
`);

/**
 * The company may be null in an answer; the type leaves that out, and the store puts an empty
 * object in its place.
 */
export type CompanyInfo = NonNullable<ResultOf<typeof GetCompanyInfoGql>["getCompanyById"]>;
export type WorkFlowApp = ItemOf<ResultOf<typeof getWorkFlowAppsGql>["getWorkFlowApps"]>;
