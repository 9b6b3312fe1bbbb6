/*
 * Holds the GraphQL documents that ProjectSpecialInspectStore sends. The store derives its result
 * and form types from them, so the fields selected here decide what the screens can read. Several
 * constants are named differently from the operation they hold, so search for both names.
 */
import { graphql } from "@/core/data/graphql";

export const GetMember = graphql(`
  query getMember($id: String!) {
    getProject(id: $id) {
      id
      name
      myMember {
        id
        name
      }
      members {
        id
        name
      }
    }
  }
`);

/**
 * `$taskName`, `$inspectType` and `$pageable` are nullable and may be left out;
 * getSpecialInspectTaskTypes sends just the project and the page. `nearlyTask` brings the checkers
 * along, so the list needs no second request for them.
 */
export const getProjectSpecialInspectTaskTypesGql = graphql(`
  query getProjectSpecialInspectTaskTypes(
    $projectId: String!
    $taskName: String
    $inspectType: String
    $pageable: Pageable
  ) {
    getProjectSpecialInspectTaskTypes(
      projectId: $projectId
      taskName: $taskName
      inspectType: $inspectType
      pageable: $pageable
    ) {
      page {
        totalElements
        pageNumber
        pageSize
      }
      items {
        id
        projectId
        templateId
        baseInfo {
          name
          inspectType
          remark
        }
        nearlyTask {
          id
          status
          startDate
          baseInfo {
            checkers {
              id
              name
            }
          }
        }
        creator
        createTime
      }
    }
  }
`);

/**
 * toTypeFields reads `template`, `levels` and `baseInfo` from this answer to prefill the form, so
 * removing one of those fields breaks it.
 */
export const getProjectSpecialInspectTaskTypeGql = graphql(`
  query getProjectSpecialInspectTaskType($id: String) {
    getProjectSpecialInspectTaskType(id: $id) {
      template {
        id
        name
      }
      levels {
        name
        min
        max
      }
      baseInfo {
        name
        inspectType
        remark
        checkers {
          id
          name
        }
      }
      nearlyTask {
        id
        baseInfo {
          name
          checkerIds
          checkers {
            id
            name
          }
        }
        startDate
        endDate
        status
      }
    }
  }
`);

/**
 * `results: items` is an alias: the answer arrives under `results`, the name that the template
 * preview reads. The items come as a flat list linked by `parentId`, which toTree turns into a
 * tree. `isPublished` must stay selected, as the store filters by it.
 */
export const getProjectInspectTemplatesGql = graphql(`
  query getProjectSpecialInspectTemplates($name: String, $projectId: String!) {
    getProjectSpecialInspectTemplates(name: $name, projectId: $projectId) {
      id
      name
      isPublished
      results: items {
        id
        name
        score
        parentId
        isLeaf
        contents {
          content
          points
        }
      }
    }
  }
`);

/**
 * Creates an inspection type, not a task; a task is begun by projectSpecialInspectTaskstartGql.
 */
export const specialInspectTaskCreate = graphql(`
  mutation projectSpecialInspectTaskTypeCreate($form: ProjectInspectTaskTypeInput!) {
    projectSpecialInspectTaskTypeCreate(form: $form) {
      id
    }
  }
`);

export const projectSpecialInspectTaskTypeEdit = graphql(`
  mutation projectSpecialInspectTaskTypeEdit($form: ProjectInspectTaskTypeEdit!) {
    projectSpecialInspectTaskTypeEdit(form: $form) {
      id
    }
  }
`);

/**
 * Has no selection of fields, unlike the other mutations here, because the operation returns a
 * plain value and GraphQL allows none on that.
 */
export const projectSpecialInspectTaskTypeDeleteGql = graphql(`
  mutation projectSpecialInspectTaskTypeDelete($id: String!) {
    projectSpecialInspectTaskTypeDelete(id: $id)
  }
`);

export const specialInspectTaskEndCheck = graphql(`
  mutation projectSpecialInspectTaskEndCheck($id: String!) {
    projectSpecialInspectTaskEndCheck(id: $id) {
      id
    }
  }
`);

export const projectSpecialInspectTaskstartGql = graphql(`
  mutation projectSpecialInspectTaskStart($form: ProjectInspectTaskInput!) {
    projectSpecialInspectTaskStart(form: $form) {
      id
    }
  }
`);

/**
 * Takes the same input type as the start of a task, with the task's id as a variable of its own.
 */
export const projectSpecialInspectTaskEditGql = graphql(`
  mutation projectSpecialInspectTaskEdit($id: String!, $form: ProjectInspectTaskInput!) {
    projectSpecialInspectTaskEdit(id: $id, form: $form) {
      id
    }
  }
`);
