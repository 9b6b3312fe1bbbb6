/*
 * Declares the GraphQL documents with which patrol sheets are read, listed, created, deleted and
 * shared, and with which the patrol of a dangerous work is saved and committed. Nothing here sends
 * a request: other code hands these documents to a client. Shared selections are fragments, so
 * photos look the same in a sheet, its work faces and its problems. TypeScript types are derived
 * from the documents, so a changed selection or variable shows up as a type error in the code that
 * relies on it.
 */
import { RecordProblem } from "@/components/detail/recordProblem";
import { graphql, type ResultOf, type VariablesOf } from "@/core/data/graphql";

/** Photos with their tags, a small picture of each, and a video's cover. */
const PatrolPhoto = graphql(`
  fragment PatrolPhoto on NotedPhoto {
    fileType
    fileName
    processedUri: uri(process: "image/resize,m_mfit,h_100,w_100")
    processUri(process: "video/snapshot,t_1000,m_fast")
    uri
    size
    remark
    label
  }
`);

/**
 * What a work face needs to be shown and edited again: ids come with their names, so that a form
 * can show a choice without looking it up. The array after the text hands over PatrolPhoto, which
 * the text spreads for the progress, quality, certificate and safety photos. A document that
 * spreads a fragment it doesn't contain is invalid GraphQL, so a new kind of spread needs its
 * fragment in that array too.
 */
const PatrolWorkFace = graphql(
  `
    fragment PatrolWorkFace on PatrolWorkFace {
      isProgressCheck
      isSafetyCheck
      isQualityCheck
      isCertificateCheck
      manageMan
      builderMan
      operation
      location
      remark
      completion
      progressPhotos {
        ...PatrolPhoto
      }
      qualityPhotos {
        ...PatrolPhoto
      }
      certificatePhotos {
        ...PatrolPhoto
      }
      unitEngineer {
        id
        name
      }
      buildOrg {
        id
        companyName
      }
      workPerson {
        name
        count
      }
      conMaterial {
        name
        count
      }
      conManagerIds
      conManager {
        id
        name
        position
        positionStr
      }
      safetyCheckPoint {
        point {
          item
          isPass
          name
        }
        hiddenTypeId
        hiddenDangerLevelName
        hiddenTypeName
        dangerousEngineerType {
          id
          name
        }
        dangerousEngineer {
          id
          name
          location
          buildOrg {
            id
            companyName
          }
          hiddenDangerName
          unitEngineer {
            id
            name
          }
          unitEngineers {
            id
            name
          }
        }
        photos {
          ...PatrolPhoto
        }
      }
      qualityCheckPoint {
        name
        isPass
        type
      }
      cerResult {
        result
        type
        id
        certificateName
        name
      }
    }
  `,
  [PatrolPhoto],
);

/** A sheet with all that its form sends back. */
export const GetProjectPatrol = graphql(
  `
    query getProjectPatrol($id: String!) {
      getProjectPatrol(id: $id) {
        id
        deleted
        project {
          id
          name
          myMember {
            id
          }
        }
        weather {
          temperature
          wind
          desc
        }
        patrolMan {
          memberId
          name
        }
        range
        startDate
        endDate
        isSingle
        desc
        isCommit
        photos {
          ...PatrolPhoto
        }
        workFace {
          ...PatrolWorkFace
        }
        problems {
          ...RecordProblem
          hiddenPoints
          dangerousEngineer {
            unitEngineers {
              id
              name
            }
            location
          }
          unitEngineer {
            id
            name
          }
          conUser
          pics {
            ...PatrolPhoto
          }
          tracker {
            position
          }
        }
      }
    }
  `,
  [PatrolPhoto, PatrolWorkFace, RecordProblem],
);

/** A sheet as every list shows it. */
export const PatrolRow = graphql(`
  fragment PatrolRow on PatrolSheet {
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
`);

/**
 * Two lists in one request. The second needs its alias, because GraphQL doesn't let one field
 * appear twice with different arguments under the same name. With needUnCommit false the server
 * leaves unCommitPatrol out of the answer, so a reader must expect undefined. The rows of the
 * first list also bring their dangerous works; those of the second hold just PatrolRow.
 */
export const ProjectPatrolList = graphql(
  `
  query getProjectPatrolList(
    $patrolQuery: PatrolQuery
    $unCommitQuery: PatrolQuery
    $needUnCommit: Boolean!
  ) {
    getProjectPatrolList(patrolQuery: $patrolQuery) {
      page {
        totalElements
        pageNumber
        pageSize
      }
      items {
        ...PatrolRow
        workFace {
          safetyCheckPoint {
            hiddenTypeId
            dangerousEngineer {
              location
              unitEngineers {
                name
              }
            }
            dangerousEngineerType {
              id
              name
            }
          }
        }
      }
    }
    unCommitPatrol: getProjectPatrolList(patrolQuery: $unCommitQuery) @include(if: $needUnCommit) {
      page {
        totalElements
        pageNumber
        pageSize
      }
      items {
        ...PatrolRow
      }
    }
  }
`,
  [PatrolRow],
);

/**
 * Feeds recentFaces, whose input type is taken from this result. That function tells faces apart
 * by unitEngineer id, location and operation, so these fields have to stay selected. The operation
 * has the same name as the one in ProjectPatrolList but other fields, so the two results can't
 * stand in for each other.
 */
export const ProjectPatrolListSelect = graphql(`
  query getProjectPatrolList($patrolQuery: PatrolQuery) {
    getProjectPatrolList(patrolQuery: $patrolQuery) {
      page {
        totalElements
        pageNumber
        pageSize
      }
      items {
        workFace {
          operation
          location
          remark
          completion
          unitEngineer {
            id
            name
          }
          buildOrg {
            id
            companyName
          }
        }
      }
    }
  }
`);

/**
 * The form can go with or without an id, and QuickAddStore uses both ways. The answer is just the
 * id: whoever needs the rest of the sheet reads it with GetProjectPatrol.
 */
export const ProjectPatrolCreate = graphql(`
  mutation projectPatrolCreate($form: PatrolSheetForm!) {
    projectPatrolCreate(form: $form) {
      id
    }
  }
`);

/**
 * The answer is a plain value without fields, so it tells a list nothing about what remains; the
 * list has to be read again.
 */
export const ProjectPatrolDelete = graphql(`
  mutation projectPatrolDelete($id: String!) {
    projectPatrolDelete(id: $id)
  }
`);

/**
 * Declared as a query, not a mutation, and its answer is a single value without fields to select.
 */
export const SharePatrolGql = graphql(`
  query sharePatrol($id: String!) {
    sharePatrol(id: $id)
  }
`);

/**
 * Saving and committing are separate mutations, each with an input type of its own, so a field
 * added to one form isn't thereby known to the other.
 */
export const DangerousEngineerPatrolSaveGql = graphql(`
  mutation dangerousEngineerPatrolSave($form: DangerousEngineerPatrolForm!) {
    dangerousEngineerPatrolSave(form: $form) {
      id
    }
  }
`);

export const DangerousEngineerPatrolCommitGql = graphql(`
  mutation dangerousEngineerPatrolCommit($form: DangerousEngineerPatrolCommitForm!) {
    dangerousEngineerPatrolCommit(form: $form) {
      id
    }
  }
`);

/**
 * Reads one unitEngineer and no unitEngineers list, unlike the dangerous works inside a sheet.
 * Code that takes the unit from the list, as placeOf in problems.ts does, would find none in this
 * result.
 */
export const GetDangerousEngineerDetailGql = graphql(`
  query getDangerousEngineerDetail($id: String!) {
    getDangerousEngineer(id: $id) {
      id
      name
      location
      unitEngineer {
        id
        name
      }
    }
  }
`);

/**
 * The query may answer null for an id, and NonNullable takes that case away. Callers therefore
 * have to check for null before they treat an answer as a PatrolRecord.
 */
export type PatrolRecord = NonNullable<ResultOf<typeof GetProjectPatrol>["getProjectPatrol"]>;
/**
 * Taken from the mutation's variables, so the form follows the schema. The type of a sent problem
 * in problems.ts is in turn the item type of its problems field.
 */
export type PatrolSheetForm = VariablesOf<typeof ProjectPatrolCreate>["form"];
