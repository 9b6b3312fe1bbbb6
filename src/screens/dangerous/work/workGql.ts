/*
 * Holds the GraphQL documents with which the store reads one dangerous work and changes its stages
 * and files. Detail, patrols and problems start from the same field, but the last two are asked
 * for apart, as they are paged and filtered. The store takes its types from here, so a changed
 * selection or variable shows up in the code that uses it. The mutations answer with an id alone,
 * so changed data has to be read again.
 */
import { graphql } from "@/core/data/graphql";
import { ProblemRow } from "@/screens/problems/problemGql";

/**
 * Several screens share this answer, each reading its part. `checkMember` decides whether a stage
 * counts as signed off, and WorkFiles recognises stored files by the `uri` of the attachments.
 */
export const GetWorkDetailGql = graphql(`
  query getDangerousEngineerDetail($id: String!) {
    getDangerousEngineer(id: $id) {
      id
      name
      hiddenDangerName
      unitEngineer {
        id
        name
      }
      unitEngineers {
        id
        name
      }
      location
      isOverScale
      desc
      conDate
      buildOrg {
        id
        companyName
      }
      startDate
      endDate
      status
      accidents
      measures
      attaches {
        id
        fileType
        fileName
        uri
        createTime
        creator
      }
      processes {
        id
        name
        checkMember {
          id
          name
        }
        checkTime
        remark
      }
    }
  }
`);

/**
 * The id is the project's, not the work's.
 */
export const GetMembersGql = graphql(`
  query getProject($id: String!) {
    getProject(id: $id) {
      id
      members {
        id
        name
      }
    }
  }
`);

/**
 * `$query` holds paging, order and filters in one object. The page figures are selected with the
 * items because pagedAnswer is given both as one.
 */
export const GetWorkPatrolsGql = graphql(`
  query getDangerPatrolSheets($query: DangerousPatrolQuery, $id: String!) {
    getDangerousEngineer(id: $id) {
      patrolRecords(query: $query) {
        page {
          totalElements
          pageNumber
          pageSize
        }
        items {
          id
          patrolMan {
            name
          }
          range
          startDate
          isCommit
        }
      }
    }
  }
`);

/**
 * The fragment is spread in the text and also passed in the list after it; the two belong
 * together.
 */
export const GetWorkProblemsGql = graphql(
  `
  query getDangerousEngineer($id: String!, $query: DangerousProblemQuery) {
    getDangerousEngineer(id: $id) {
      problems(query: $query) {
        page {
          totalElements
          pageNumber
          pageSize
        }
        items {
          ...ProblemRow
          hiddenTypeName
          hiddenDangerLevelName
          dangerousEngineer {
            id
            dangerousEngineerType {
              id
              name
            }
          }
          discoverPerson {
            memberId
            name
          }
        }
      }
    }
  }
`,
  [ProblemRow],
);

/**
 * None of the four may be null, which is why MutateFlow falls back to strings for the time and the
 * remark.
 */
export const CheckStageGql = graphql(`
  mutation checkDangerousDetail(
    $id: String!
    $processId: String!
    $checkTime: String!
    $remark: String!
  ) {
    dangerousEngineerProcessCheck(
      id: $id
      processId: $processId
      checkTime: $checkTime
      remark: $remark
    ) {
      id
    }
  }
`);

/**
 * Must keep the same variables as CheckStageGql, since the store types both calls by that one.
 */
export const ModifyStageGql = graphql(`
  mutation modifyDangerousDetail(
    $id: String!
    $processId: String!
    $checkTime: String!
    $remark: String!
  ) {
    dangerousEngineerProcessModify(
      id: $id
      processId: $processId
      checkTime: $checkTime
      remark: $remark
    ) {
      id
    }
  }
`);

/**
 * Takes a list, though WorkFiles sends one file per call.
 */
export const AddFilesGql = graphql(`
  mutation uploadFile($id: String!, $attaches: [FileInfoInput]!) {
    dangerousEngineerAttachUpload(id: $id, attaches: $attaches) {
      id
    }
  }
`);

/**
 * Needs the work's id as well as the file's.
 */
export const RenameFileGql = graphql(`
  mutation renameFile($id: String!, $attachId: String!, $name: String!) {
    dangerousEngineerAttachModifyName(id: $id, attachId: $attachId, name: $name) {
      id
    }
  }
`);

/**
 * Names the file in the same way as the renaming does, by work and attachment.
 */
export const DeleteFileGql = graphql(`
  mutation deleteFile($id: String!, $attachId: String!) {
    dangerousEngineerAttachDelete(id: $id, attachId: $attachId) {
      id
    }
  }
`);
