/*
 * Holds the query for a single patrol, found by its required id. It selects the place, weather and
 * photos, the three checks and the problems noted. Each check carries its own isNeedCheck beside
 * its findings, so a reader can tell a check that wasn't made from one that found nothing.
 */
import { graphql } from "@/core/data/graphql";

/**
 * Dangers lie within securityCheck and devices within progressCheck, whereas problems belong to
 * the patrol itself.
 */
export const GetProjectPatrolDay = graphql(`
  query getProjectPatrolDay($id: String!) {
    getProjectPatrolDay(id: $id) {
      id
      project {
        id
        name
      }
      weather {
        temperature
        wind
        desc
      }
      unitEngineer {
        id
        name
      }
      location
      job
      patrolDate
      desc
      photos {
        fileType
        fileName
        uri
        size
      }
      progressCheck {
        isNeedCheck
        manageMan
        builderMan
        devices {
          name
          quantity
        }
      }
      qualityCheck {
        isNeedCheck
        isStuffPass
        isProcedurePass
        isQualityManPass
        isSpecialManPass
      }
      securityCheck {
        isNeedCheck
        dangers {
          dangerSource {
            id
            name
          }
          items {
            checkItem {
              id
              name
            }
            isPass
            desc
          }
        }
      }
      problems {
        desc
        type
        dealType
      }
    }
  }
`);
