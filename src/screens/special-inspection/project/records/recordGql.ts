/*
 * Holds the GraphQL documents for a project's check records: the paged list, the detail, the
 * record as the form needs it, and the two writes. ProjectRecordFields is the shared selection for
 * details, and CheckedItem supplies the checked results to both the detail and the form. The
 * result types of callers follow from these selections, so a field dropped here also disappears
 * from the types derived from them.
 */
import { graphql } from "@/core/data/graphql";
import { CheckedItem } from "../../shared/recordFragments";

/**
 * Just the project id is required. A variable that is left out counts as an argument not given, so
 * one document serves the list with or without a task, a name or a period.
 */
export const GetOwnRecords = graphql(`
  query getProjectSpecialInspectTaskRecords(
    $projectId: String!
    $recorderId: String
    $taskId: String
    $pageable: Pageable
    $isCommit: Boolean
    $sumRecord: Boolean
    $startDate: String
    $endDate: String
    $taskName: String
  ) {
    getProjectSpecialInspectTaskRecords(
      projectId: $projectId
      recorderId: $recorderId
      taskId: $taskId
      pageable: $pageable
      isCommit: $isCommit
      sumRecord: $sumRecord
      startDate: $startDate
      endDate: $endDate
      taskName: $taskName
    ) {
      page {
        totalElements
        pageNumber
        pageSize
      }
      items {
        id
        projectName
        isSubmitted
        submitterTime
        status
        task {
          baseInfo {
            name
            inspectType
            remark
          }
          status
        }
        countInfo {
          problemsNum
          unResolveProblemsNum
        }
      }
    }
  }
`);

/** What every detail shows of a record, be it one checker's or a task's summary. */
export const ProjectRecordFields = graphql(
  `
    fragment ProjectRecordFields on ProjectSpecialInspectTaskRecord {
      id
      status
      remark
      projectName
      task {
        taskTypeId
        baseInfo {
          name
          inspectType
        }
        status
      }
      level
      score
      percentageScore
      submitterTime
      checkers {
        id
        name
      }
      countInfo {
        picsNum
        contentsNum
        actualContentsNum
        notCheckNum
        passNum
        notPassNum
        problemsNum
        unResolveProblemsNum
        unIssueProblemsNum
        shouldScore
        score
        percentageScore
      }
      pictures {
        fileType
        fileName
        ext
        uri
        size
        label
        remark
        info
      }
      problems {
        id
        type
        desc
        severity
        status
      }
      results {
        ...CheckedItem
      }
    }
  `,
  [CheckedItem],
);

/**
 * The project id is selected beside the fragment because the detail screen needs it to read the
 * user's scope; the summary of a task uses the same fragment without it.
 */
export const GetRecord = graphql(
  `
    query getProjectSpecialInspectTaskRecord($id: String) {
      getProjectSpecialInspectTaskRecord(id: $id) {
        projectId
        ...ProjectRecordFields
      }
    }
  `,
  [ProjectRecordFields],
);

/**
 * Reads the same field as GetRecord but selects for editing. Problems come with their pictures,
 * location, people and deadlines here, where the detail takes just id, type, description, severity
 * and status. Problem ids are not selected, so code working on this result cannot tell problems
 * apart by id.
 */
export const GetRecordToEdit = graphql(
  `
    query getProjectSpecialInspectTaskRecord($id: String) {
      getProjectSpecialInspectTaskRecord(id: $id) {
        id
        projectId
        projectName
        taskId
        task {
          baseInfo {
            name
            inspectType
            remark
          }
        }
        checkers {
          id
          name
        }
        remark
        pictures {
          fileType
          fileName
          ext
          uri
          size
          label
          remark
        }
        results {
          ...CheckedItem
        }
        problems {
          qualityType
          location
          desc
          type
          severity
          pics {
            fileType
            fileName
            uri
            size
          }
          unitEngineer {
            id
            name
          }
          buildOrg {
            id
            companyName
          }
          hiddenTypeName
          dangerousEngineer {
            id
            name
            dangerousEngineerType {
              name
            }
          }
          conUser
          limitTime
          discoverPerson {
            memberId
            name
          }
          discoveryTime
          dealType
          dealDesc
          status
          hiddenDangerLevelName
        }
      }
    }
  `,
  [CheckedItem],
);

/**
 * Shares its variable names with the submit mutation, which lets one variables type serve both.
 * Here the form may be null.
 */
export const projectSpecialInspectTaskRecordEdit = graphql(`
  mutation projectSpecialInspectTaskRecordEdit(
    $id: String!
    $form: ProjectInspectTaskRecordInput
  ) {
    projectSpecialInspectTaskRecordEdit(id: $id, form: $form) {
      id
    }
  }
`);

/**
 * Requires the form, unlike the edit mutation, and likewise answers with nothing but the record's
 * id.
 */
export const projectSpecialInspectTaskRecordSubmit = graphql(`
  mutation projectSpecialInspectTaskRecordSubmit(
    $id: String!
    $form: ProjectInspectTaskRecordInput!
  ) {
    projectSpecialInspectTaskRecordSubmit(id: $id, form: $form) {
      id
    }
  }
`);
