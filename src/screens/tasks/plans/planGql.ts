/*
 * Holds the GraphQL documents for build plans, from which the store derives its types, so a change
 * to a selection also changes what the screens may read. The list query selects enough for a row,
 * while the single plan brings its works, files and project membership. That query reads a file's
 * uri twice, and the alias processedUri keeps the resized picture apart from the plain address.
 */
import { graphql } from "@/core/data/graphql";

/**
 * The organization type is fixed in the query itself. orgId is optional, and the store leaves it
 * out.
 */
export const GetProjectOrganizationsForPlansGql = graphql(`
  query getProjecOrganizations($projectId: String!, $orgId: String) {
    getProject(id: $projectId) {
      organizations(companyName: "", orgType: "CON", orgId: $orgId) {
        id
        companyName
        type
      }
    }
  }
`);

/**
 * The period fields and both dates are there for the row's title and days; the works are left to
 * the query for one plan.
 */
export const GetProjectBuildPlans = graphql(`
  query getProjectBuildPlans($query: BuildPlanQuery) {
    getProjectBuildPlans(query: $query) {
      page {
        totalElements
        pageNumber
        pageSize
      }
      items {
        id
        month
        type
        week
        quarter
        year
        startDate
        endDate
        status
        buildOrg {
          id
          companyName
        }
      }
    }
  }
`);

/** Both to read a plan and to change it. */
export const GetProjectBuildPlan = graphql(`
  query getProjectBuildPlan($id: String!) {
    getProjectBuildPlan(id: $id) {
      id
      project {
        id
        name
        myMember {
          id
        }
      }
      buildPerson {
        memberId
        name
        position
      }
      month
      type
      week
      quarter
      year
      startDate
      endDate
      buildOrg {
        id
        companyName
      }
      unitTaskList {
        unitEngineer {
          id
          name
        }
        itemList {
          name
          startDate
          endDate
          ratio
          personQuantity
          status
          objective
          remark
        }
      }
      remark
      files {
        fileType
        fileName
        uri
        processedUri: uri(process: "image/resize,m_mfit,h_100,w_100")
        size
      }
      createTime
    }
  }
`);

/**
 * Takes the project in its form, which PlanInput in the store is derived from.
 */
export const ProjectBuildPlanCreate = graphql(`
  mutation projectBuildPlanCreate($form: BuildPlanInput!) {
    projectBuildPlanCreate(form: $form) {
      id
    }
  }
`);

/**
 * Has an input type of its own, so a field added to the create form must be added to this one
 * separately.
 */
export const ProjectBuildPlanModify = graphql(`
  mutation projectBuildPlanModify($form: BuildPlanEditInput!) {
    projectBuildPlanModify(form: $form) {
      id
    }
  }
`);

/**
 * Answers with a plain value, hence no selection of fields.
 */
export const ProjectBuildPlanDelete = graphql(`
  mutation projectBuildPlanDelete($id: String!) {
    projectBuildPlanDelete(id: $id)
  }
`);
