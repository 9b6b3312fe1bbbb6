/*
 * Holds the reads behind the task screens: an inspection type with its newest task, and three
 * selections of the same records field. Those three share one operation name but differ in what
 * they fix in the text and what they leave to variables.
 */
import { graphql } from "@/core/data/graphql";
import { ProjectRecordFields } from "../records/recordGql";

/**
 * The newest task comes with its id and dates but no checkers; the progress screen uses the id to
 * ask for their records.
 */
export const getProjectSpecialInspectTaskTypeGql = graphql(`
  query getProjectSpecialInspectTaskType($id: String) {
    getProjectSpecialInspectTaskType(id: $id) {
      baseInfo {
        name
        inspectType
      }
      nearlyTask {
        id
        startDate
        endDate
        status
      }
    }
  }
`);

/**
 * Both sumRecord and the page are written into the text, so callers choose just the project,
 * recorder and task. One answer holds 50 records at most.
 */
export const getProjectSpecialInspectTaskRecordGql = graphql(`
  query getProjectSpecialInspectTaskRecords(
    $projectId: String!
    $recorderId: String
    $taskId: String
  ) {
    getProjectSpecialInspectTaskRecords(
      projectId: $projectId
      recorderId: $recorderId
      taskId: $taskId
      sumRecord: false
      pageable: { page: 0, size: 50 }
    ) {
      items {
        id
        taskId
        submitterTime
        checkers {
          id
          name
        }
        status
      }
    }
  }
`);

/**
 * Leaves paging and sumRecord to the caller and selects the full detail fields, which is what lets
 * the result screen pass the summary to the same findings view as a single record.
 */
export const getProjectSpecialInspectTaskRecordsGql = graphql(
  `
    query getProjectSpecialInspectTaskRecords(
      $projectId: String!
      $recorderId: String
      $taskId: String
      $pageable: Pageable
      $isCommit: Boolean
      $sumRecord: Boolean
    ) {
      getProjectSpecialInspectTaskRecords(
        projectId: $projectId
        recorderId: $recorderId
        taskId: $taskId
        pageable: $pageable
        isCommit: $isCommit
        sumRecord: $sumRecord
      ) {
        page {
          totalElements
          pageNumber
          pageSize
        }
        items {
          ...ProjectRecordFields
        }
      }
    }
  `,
  [ProjectRecordFields],
);

/**
 * Selects just what a checker's row and its tap need. Here sumRecord is a variable, and the store
 * passes false to get the checkers' own records.
 */
export const getTaskRecordCheckersGql = graphql(`
  query getProjectSpecialInspectTaskRecords(
    $projectId: String!
    $recorderId: String
    $taskId: String
    $sumRecord: Boolean
  ) {
    getProjectSpecialInspectTaskRecords(
      projectId: $projectId
      recorderId: $recorderId
      taskId: $taskId
      sumRecord: $sumRecord
      pageable: { page: 0, size: 50 }
    ) {
      items {
        id
        taskId
        checkers {
          id
          name
        }
        status
      }
    }
  }
`);
