import { graphql } from "@/core/data/graphql";

/** What every detail shows of a record, be it one checker's or a project's summary. */
const CompanyRecordFields = graphql(`
  fragment CompanyRecordFields on SpecialInspectTaskRecord {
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
      fileType
      fileName
      ext
      uri
      processUri(process: "video/snapshot,t_1000,m_fast")
      size
      label
      remark
    }
    results {
      id
      name
      score
      originScore
      parentId
      isLeaf
      contents {
        content
        points
        resultType
        desc
        pictures {
          fileType
          fileName
          ext
          uri
          processUri(process: "video/snapshot,t_1000,m_fast")
          size
          label
          remark
        }
      }
    }
    problems {
      id
      issue
      qualityType
      location
      desc
      type
      severity
      pics {
        fileType
        fileName
        uri
        processUri(process: "video/snapshot,t_1000,m_fast")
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
        dangerousEngineerType {
          name
        }
      }
      finalStatus
      conUser
      discoveryTime
      dealType
      dealDesc
      status
      hiddenTypeName
      hiddenDangerLevel
      hiddenTypeId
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
`);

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

/** A record as it is filled in; a summary is settled with the same fields, so that none is lost. */
const CompanyEditFields = graphql(`
  fragment CompanyEditFields on SpecialInspectTaskRecord {
    id
    projectId
    projectName
    taskId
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
    }
    task {
      baseInfo {
        name
        inspectType
        cycleType
        departmentId
        departmentName
        remark
      }
      cycleValue
    }
    pictures {
      fileType
      fileName
      ext
      uri
      processUri(process: "video/snapshot,t_1000,m_fast")
      size
      label
      remark
    }
    results {
      id
      name
      score
      originScore
      parentId
      isLeaf
      contents {
        content
        originPoints
        points
        resultType
        desc
        pictures {
          fileType
          fileName
          ext
          uri
          processUri(process: "video/snapshot,t_1000,m_fast")
          size
          label
          remark
        }
      }
    }
    problems {
      qualityType
      location
      desc
      type
      severity
      checkItem
      pics {
        fileType
        fileName
        uri
        processUri(process: "video/snapshot,t_1000,m_fast")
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
      hiddenTypeName
      dangerousEngineer {
        id
        name
        dangerousEngineerType {
          name
        }
      }
      conUser
      discoveryTime
      dealType
      dealDesc
      status
      hiddenDangerLevel
      hiddenTypeId
    }
  }
`);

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

export const SaveRecord = graphql(`
  mutation specialInspectTaskRecordEdit($id: String!, $form: InspectTaskRecordInput) {
    specialInspectTaskRecordEdit(id: $id, form: $form) {
      id
    }
  }
`);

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
