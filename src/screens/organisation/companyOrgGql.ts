import { graphql, type ItemOf, type ResultOf } from "@/core/data/graphql";

export const GetCompanyInfoGql = graphql(`
  query getMyInfo($userId: String, $companyId: String) {
    getUser(id: $userId) {
      id
      myCompanies(companyId: $companyId) {
        id
        myPose
        myStaff {
          id
          myCompanyApps {
            application {
              code
            }
            isVisible
          }
        }
      }
    }
  }
`);

export const GetCompanyJoinApplies = graphql(`
  query getCompanyJoinApplies(
    $companyId: String!
    $name: String
    $mobile: String
    $status: String
  ) {
    getCompanyJoinApplies(companyId: $companyId, name: $name, mobile: $mobile, status: $status) {
      page {
        totalElements
        pageNumber
        pageSize
      }
    }
  }
`);

export const GetCompanyTodoListGql = graphql(`
  query getCompanyTodoList($companyId: String!, $userId: String!) {
    getCompanyTodoList(companyId: $companyId, userId: $userId) {
      flowNum
      docNum
      joinNum
      inspectNum
    }
  }
`);

export const GetCompanyJoinAppliesGql = graphql(`
  query getCompanyJoinApplies($companyId: String, $pageable: Pageable, $status: String) {
    getCompanyJoinApplies(companyId: $companyId, pageable: $pageable, status: $status) {
      page {
        totalElements
        pageNumber
        pageSize
      }
      items {
        id
        company {
          id
          name
          logo
        }
        name
        mobile
        status
        applyTime
        reason
        auditOpinion
      }
    }
  }
`);

export const GetCompanyJoinApplyDetailGql = graphql(`
  query getCompanyJoinApply($id: String!) {
    getCompanyJoinApply(id: $id) {
      id
      company {
        id
        name
        logo
      }
      name
      mobile
      status
      applyTime
      auditTime
      reason
      rejectDesc
      auditOpinion
      position
      department {
        id
        name
      }
      auditPerson {
        id
        name
      }
    }
  }
`);

export const JoinApplyApproveGql = graphql(`
  mutation JoinApply($companyId: String!, $applyId: String!, $deptId: String, $position: String) {
    companyJoinApplyApprove(
      companyId: $companyId
      applyId: $applyId
      deptId: $deptId
      position: $position
    ) {
      id
      name
    }
  }
`);

export const JoinApplyRejectGql = graphql(`
  mutation JoinApplyReject($companyId: String!, $applyId: String!, $auditOpinion: String!) {
    companyJoinApplyReject(companyId: $companyId, applyId: $applyId, auditOpinion: $auditOpinion) {
      id
      name
    }
  }
`);

export const GetDepartmentTreeGql = graphql(`
  query getDepartmentTree($companyId: String, $isManageDept: Boolean) {
    getUser {
      myCompanies(companyId: $companyId) {
        departmentTree(isManageDept: $isManageDept)
      }
    }
  }
`);

export type CompanyInfo = ItemOf<
  NonNullable<ResultOf<typeof GetCompanyInfoGql>["getUser"]>["myCompanies"]
>;
