/*
 * Holds the GraphQL documents for dangerous works, which DangerousWorksStore sends. The store also
 * derives its types from their results and variables, so a field added or dropped here changes
 * what the screens can read. The check items sit in a fragment of their own, which the query for
 * picking works spreads.
 */
import { graphql } from "@/core/data/graphql";

/** A kind of dangerous work with what is checked of its works. */
export const CheckedType = graphql(`
  fragment CheckedType on DangerousEngineerType {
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
`);

export const GetPickedWorksGql = graphql(
  `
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
        ...CheckedType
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
`,
  [CheckedType],
);

/**
 * Brings the figures of the whole project and those of today in one answer, today's both in total
 * and by type.
 */
export const GetOverviewGql = graphql(`
  query getDangerousEngineersOverview($projectId: String!) {
    getDangerousEngineersOverview(projectId: $projectId) {
      typeNum
      engineerNum
      typeOverview {
        dangerTypeId
        dangerTypeName
      }
      todayOverview {
        patrolNum
        problemNum
        unResolvedProblemNum
        dangerTypeList {
          dangerTypeId
          dangerTypeName
          patrolNum
          problemNum
          unResolvedProblemNum
        }
      }
    }
  }
`);

/**
 * Asks the same field as GetPickedWorksGql, but without check items and patrols, and with the
 * status and scale that the register shows. The store's findSent compares location and type from
 * this answer, so both must stay in the selection.
 */
export const GetListedWorksGql = graphql(`
  query getDangerousEngineers($projectId: String!) {
    getDangerousEngineers(projectId: $projectId) {
      id
      name
      location
      status
      isOverScale
      dangerousEngineerType {
        id
        name
      }
      unitEngineers {
        id
        name
      }
    }
  }
`);

/**
 * Serves both the details and the form: the names in unitEngineers are shown, while
 * unitEngineerIds fills the choice of units when a work is edited.
 */
export const GetWorkGql = graphql(`
  query getDangerousEngineer($id: String!) {
    getDangerousEngineer(id: $id) {
      id
      name
      dangerousEngineerType {
        id
        name
      }
      unitEngineers {
        id
        name
      }
      unitEngineerIds
      desc
      buildOrg {
        id
        companyName
      }
      status
      location
      isOverScale
      startDate
      endDate
    }
  }
`);

/** What a new work is chosen from. */
export const GetFormChoicesGql = graphql(`
  query getProject($projectId: String!) {
    getProject(id: $projectId) {
      id
      breakdownEngineers(type: "Unit") {
        id
        name
      }
    }
    getDangerousEngineerTypes(projectId: $projectId, pageable: { page: 0, size: 300 }) {
      items {
        id
        name
        generalDesc
        superScaleDesc
        accidents
        measures
      }
    }
  }
`);

/**
 * The form of a new work carries the projectId, which saveWork adds to the fields.
 */
export const CreateWorkGql = graphql(`
  mutation dangerousEngineerCreate($form: DangerousEngineerForm!) {
    dangerousEngineerCreate(form: $form) {
      id
    }
  }
`);

/**
 * Here the form carries the id of the work in place of a projectId, so an edit doesn't say which
 * project the work belongs to.
 */
export const EditWorkGql = graphql(`
  mutation dangerousEngineerEdit($form: DangerousEngineerEditForm!) {
    dangerousEngineerEdit(form: $form) {
      id
    }
  }
`);

/**
 * The answer is a plain value, so there are no fields to select.
 */
export const DeleteWorkGql = graphql(`
  mutation deleteDangerous($id: String!) {
    dangerousEngineerDelete(id: $id)
  }
`);

/**
 * The store reads just the id and gives "" when no folder comes back.
 */
export const GetCabinetGql = graphql(`
  query getDangerousEngineerBoxRootDir($projectId: String!) {
    getDangerousEngineerBoxRootDir(projectId: $projectId) {
      id
      name
    }
  }
`);
