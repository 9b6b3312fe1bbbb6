/*
 * Holds the two queries and the mutation behind a company's list of inspection types and the page
 * of a single task.
 */
import { graphql } from "@/core/data/graphql";

/**
 * Both the type and its nearlyTask carry a baseInfo. The list takes the title from the type's, but
 * the cycle from the task's.
 */
export const GetTaskTypes = graphql(`
  query getSpecialInspectTaskTypes($companyId: String!, $pageable: Pageable) {
    getSpecialInspectTaskTypes(companyId: $companyId, pageable: $pageable) {
      page {
        totalElements
        pageNumber
        pageSize
      }
      items {
        id
        companyId
        templateId
        baseInfo {
          name
          inspectType
          cycleType
          departmentName
        }
        nearlyTask {
          id
          status
          baseInfo {
            name
            inspectType
            cycleType
            departmentName
          }
        }
        creator
        createTime
      }
    }
  }
`);

/**
 * One answer serves the task's page in each of its states and is passed on to the page of facts. A
 * range has two statuses, its own and submitChecker's rangeStatus, which the page uses for
 * different ends. The summary's problems come with id and status only, enough to count them.
 */
export const GetTask = graphql(`
  query getSpecialInspectTask($id: String) {
    getSpecialInspectTask(id: $id) {
      id
      baseInfo {
        name
        inspectType
        cycleType
        departmentName
        remark
      }
      taskTypeId
      cycleValue
      status
      makeUp
      createTime
      startDate
      endDate
      ranges {
        projectId
        projectName
        status
        sumRecord {
          isSubmitted
          projectName
          checkers {
            name
          }
          submitterTime
          problems {
            id
            status
          }
          score
          level
          countInfo {
            percentageScore
          }
        }
        submitChecker {
          checkerIds
          submitterTime
          rangeStatus
        }
        checkers {
          id
          name
        }
      }
      attaches {
        fileType
        fileName
        ext
        size
        uri
        previewUri
        remark
      }
    }
  }
`);

/**
 * Only the id is read back, as the page is left once the task has ended.
 */
export const EndTask = graphql(`
  mutation specialInspectTaskEndCheck($id: String!) {
    specialInspectTaskEndCheck(id: $id) {
      id
    }
  }
`);
