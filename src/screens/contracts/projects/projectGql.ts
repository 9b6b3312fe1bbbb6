/*
 * Holds the GraphQL documents behind the project screens: the list, one project, creating, editing
 * and the tags. `ProjectListStore` sends them and takes its types from them, so the fields
 * selected here decide what rows and form can read.
 */
import { graphql } from "@/core/data/graphql";

/**
 * The spelling `$currnetCompanyId` has to match the key in the store's variables. The items carry
 * just what a list needs; the full project is read by `getProject`.
 */
export const GetProjectListGql = graphql(`
  query getProjectList($userId: String, $currnetCompanyId: String, $projectQuery: ProjectQuery) {
    getUser(id: $userId) {
      id
      myCompanies(companyId: $currnetCompanyId) {
        id
        projects(projectQuery: $projectQuery) {
          page {
            totalElements
            pageNumber
            pageSize
          }
          items {
            id
            name
            funType
            status
            planStart
            planEnd
            sysStatus
            region {
              fullName
            }
            location {
              address
            }
            myMember {
              id
              name
            }
          }
        }
      }
    }
  }
`);

export const ProjectCreateGql = graphql(`
  mutation projectCreate($project: ProjectInfoForm!) {
    projectCreate(project: $project) {
      id
      name
    }
  }
`);

/**
 * Besides the fields of the form it selects `myPose` and the rights in `myCompanyApps`, from which
 * `managesProjects` decides whether the manager may be chosen.
 */
export const GetProjectInfoGql = graphql(`
  query getProject($projectId: String!) {
    getProject(id: $projectId) {
      id
      name
      code
      funType
      regionCode
      aerialView
      managerMember {
        id
        name
      }
      company {
        id
        name
        myPose
        myStaff {
          id
          myCompanyApps {
            application {
              code
              name
            }
            isVisible
            isManager
          }
        }
      }
      location {
        longitude
        latitude
        remark
        address
      }
      scale
      totalCost
      cityCreditFlag
      desc
      tabs
      planStart
      planEnd
      actualStart
      actualEnd
      status
      department {
        id
        name
      }
    }
  }
`);

/**
 * Takes another input type than the create, as an edit also sends `id` and `managerMemberId`.
 */
export const EditProjectInfoGql = graphql(`
  mutation editProjectInfo($project: ProjectInfoEditForm!) {
    projectEdit(project: $project) {
      id
      name
    }
  }
`);

/**
 * Has no selection below the field: the answer is plain values, which the tag screen uses as
 * texts.
 */
export const GetAllProjectTabs = graphql(`
  query GetAllProjectTabs($companyId: String!) {
    getAllProjectTabs(companyId: $companyId)
  }
`);
