import { graphql } from "@/core/data/graphql";

export const GetPickedWorksGql = graphql(`
  query getDangerousEngineers($projectId: String!, $isDangerousPatrol: Boolean!) {
    getDangerousEngineers(projectId: $projectId) {
      id
      name
      unitEngineers {
        id
        name
      }
      location
      buildOrg {
        id
        companyName
      }
      dangerousEngineerType {
        id
        name
        checkItemNum
        checkPointNum
        checkItems {
          id
          name
          isEnsureProject
          pointNum
          checkPoints {
            id
            name
            isOnSite
          }
        }
      }
      patrolRecords(query: { pageable: { page: 0, size: 1, order: "createTime|desc" } })
        @include(if: $isDangerousPatrol) {
        items {
          id
          workFace {
            safetyCheckPoint {
              point {
                name
                isPass
                item
              }
            }
          }
        }
      }
    }
  }
`);
