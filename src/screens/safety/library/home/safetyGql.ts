import { graphql } from "@/core/data/graphql";

export const GetProjectInfoGql = graphql(`
  query getProject($projectId: String!) {
    getProject(id: $projectId) {
      funType
    }
  }
`);

/** What the lists can be filtered by. */
export const GetProjectInfo = graphql(`
  query getProject($id: String!) {
    getProject(id: $id) {
      id
      breakdownEngineers(type: "Unit") {
        id
        name
      }
      members {
        id
        name
      }
    }
    getHiddenDangers(projectId: $id) {
      id
      name
    }
  }
`);

export const ProjectPatrolList = graphql(`
  query getProjectPatrolList($patrolQuery: PatrolQuery) {
    getProjectPatrolList(patrolQuery: $patrolQuery) {
      page {
        totalElements
        pageNumber
        pageSize
      }
      items {
        id
        range
        patrolMan {
          name
        }
        startDate
        isCommit
        problems {
          status
        }
      }
    }
  }
`);

export const GetProjectProblemSheetsGql = graphql(`
  query getProjectProblemSheetsGql($query: ProblemSheetQuery!) {
    getProjectProblemSheets(query: $query) {
      page {
        totalElements
        pageNumber
        pageSize
      }
      items {
        id
        type
        hiddenTypeName
        dangerousEngineer {
          id
          name
          dangerousEngineerType {
            name
          }
        }
        hiddenDangerLevelName
        desc
        discoveryTime
        discoverPerson {
          memberId
          name
        }
        status
        pics {
          fileType
          fileName
          size
          uri
          processedUri: uri(process: "image/resize,m_mfit,h_100,w_100")
          processUri(process: "video/snapshot,t_1000,m_fast")
        }
        unitEngineer {
          id
          name
        }
      }
    }
  }
`);
