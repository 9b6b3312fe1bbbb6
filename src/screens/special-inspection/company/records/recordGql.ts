/*
 * Holds the GraphQL documents for a company's check records, from reading and listing to saving,
 * submitting and settling a summary. Two fragments carry the common part, CheckRecord for the
 * record itself and FoundProblem for its problems, and the viewing and editing fragments each
 * build on both. A document that spreads fragments names them in the array after its text. The
 * stores derive their types from these documents, so a field dropped here also vanishes from the
 * types the screens work with.
 */
import { graphql } from "@/core/data/graphql";
import { CheckedItem, CheckPicture } from "../../shared/recordFragments";

/**
 * The part of a problem that viewing and editing share. The builder's companyName is aliased to
 * name, so that it is read the same way as the name of unitEngineer.
 */
const FoundProblem = graphql(`
  fragment FoundProblem on SpecialInspectProblem {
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
    unitEngineerId
    unitEngineer {
      name
    }
    buildOrgId
    buildOrg {
      name: companyName
    }
    dangerousEngineer {
      id
      name
      dangerousEngineerType {
        name
      }
    }
    hiddenTypeName
    hiddenDangerLevel
    hiddenTypeId
    conUser
    discoveryTime
    dealType
    dealDesc
    status
  }
`);

/** What is read of a record, be it one checker's or a project's summary. */
const CheckRecord = graphql(
  `
    fragment CheckRecord on SpecialInspectTaskRecord {
      id
      projectId
      projectName
      taskId
      status
      checkers {
        id
        name
      }
      isSubmitted
      remark
      submitterTime
      score
      level
      countInfo {
        contentsNum
        problemsNum
        unResolveProblemsNum
        unIssueProblemsNum
        passNum
        notPassNum
        percentageScore
      }
      task {
        status
        cycleValue
        baseInfo {
          name
          inspectType
          cycleType
          departmentId
          departmentName
          remark
        }
      }
      pictures {
        ...CheckPicture
      }
      results {
        ...CheckedItem
      }
    }
  `,
  [CheckPicture, CheckedItem],
);

/** A record to look at: its problems with what the project has done about them. */
const CompanyRecordFields = graphql(
  `
    fragment CompanyRecordFields on SpecialInspectTaskRecord {
      ...CheckRecord
      problems {
        id
        issue
        ...FoundProblem
        finalStatus
        problem {
          id
          traces {
            time
            checkStatus
            checkUser {
              id
              name
            }
            desc
            dealType
            pics {
              fileType
              fileName
              size
              uri
              processUri(process: "video/snapshot,t_1000,m_fast")
            }
          }
        }
      }
    }
  `,
  [CheckRecord, FoundProblem],
);

/**
 * Fetches one record by its id with the fields for viewing. GetRecordToEdit uses the same
 * operation name and root field but selects other problem fields, so the two answers aren't
 * interchangeable.
 */
export const GetRecord = graphql(
  `
    query getSpecialInspectTaskRecord($id: String) {
      getSpecialInspectTaskRecord(id: $id) {
        ...CompanyRecordFields
      }
    }
  `,
  [CompanyRecordFields],
);

/**
 * Only companyId is required, the other variables narrow the search. No paging is asked for, as
 * the store takes just the first item. Each item carries the full viewing fields, so the record
 * found can be shown without a second request by id.
 */
export const FindRecords = graphql(
  `
    query getSpecialInspectTaskRecords(
      $companyId: String!
      $recorderId: String
      $taskId: String
      $projectId: String
      $sumRecord: Boolean
    ) {
      getSpecialInspectTaskRecords(
        companyId: $companyId
        recorderId: $recorderId
        taskId: $taskId
        projectId: $projectId
        sumRecord: $sumRecord
      ) {
        items {
          ...CompanyRecordFields
        }
      }
    }
  `,
  [CompanyRecordFields],
);

/**
 * Here recorderId is required, unlike in FindRecords, and the result comes in pages. The items
 * hold only what a list needs, with counts in place of the problems themselves, so a full record
 * has to be fetched by its id.
 */
export const GetOwnRecords = graphql(`
  query getSpecialInspectTaskRecords(
    $companyId: String!
    $projectId: String
    $recorderId: String!
    $pageable: Pageable
    $isCommit: Boolean
    $sumRecord: Boolean
    $startDate: String
    $endDate: String
    $taskName: String
  ) {
    getSpecialInspectTaskRecords(
      companyId: $companyId
      projectId: $projectId
      recorderId: $recorderId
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
            cycleType
            remark
          }
          cycleValue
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

/** A record to fill in; a summary is settled with the same fields, so that none is lost. */
const CompanyEditFields = graphql(
  `
    fragment CompanyEditFields on SpecialInspectTaskRecord {
      ...CheckRecord
      problems {
        checkItem
        ...FoundProblem
      }
    }
  `,
  [CheckRecord, FoundProblem],
);

/**
 * Selects checkItem for each problem but not the id, issue, finalStatus and traces that GetRecord
 * reads for viewing.
 */
export const GetRecordToEdit = graphql(
  `
    query getSpecialInspectTaskRecord($id: String) {
      getSpecialInspectTaskRecord(id: $id) {
        ...CompanyEditFields
      }
    }
  `,
  [CompanyEditFields],
);

/**
 * Keeps what has been filled in so far. The form may be null here, while SubmitRecord insists on
 * one, and only the id comes back.
 */
export const SaveRecord = graphql(`
  mutation specialInspectTaskRecordEdit($id: String!, $form: InspectTaskRecordInput) {
    specialInspectTaskRecordEdit(id: $id, form: $form) {
      id
    }
  }
`);

/**
 * The answer can open a second step: needConfirm says whether the summary has to be settled, and
 * sumTaskRecord brings that summary in the same fields as a record to edit, its id included. The
 * form can therefore show it without another query.
 */
export const SubmitRecord = graphql(
  `
    mutation specialInspectTaskRecordSubmit($id: String!, $form: InspectTaskRecordInput!) {
      specialInspectTaskRecordSubmit(id: $id, form: $form) {
        needConfirm
        recordId
        sumTaskRecord {
          ...CompanyEditFields
        }
      }
    }
  `,
  [CompanyEditFields],
);

/**
 * Needs two different ids, the one of the checker's record and the one of the summary, together
 * with the form. It follows a submission, whose answer supplies recordId and the summary.
 */
export const ConfirmSummary = graphql(`
  mutation specialInspectTaskSumRecordConfirm(
    $recordId: String!
    $sumRecordId: String!
    $form: InspectTaskRecordInput!
  ) {
    specialInspectTaskSumRecordConfirm(
      recordId: $recordId
      sumRecordId: $sumRecordId
      form: $form
    ) {
      id
    }
  }
`);
