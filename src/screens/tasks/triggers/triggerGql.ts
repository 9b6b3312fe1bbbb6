/*
 * The GraphQL documents behind the trigger screens: three queries and five mutations. TriggerStore
 * sends them and derives its types from them, so changing a selection or a variable here also
 * changes what the screens can read or must supply.
 */
import { graphql } from "@/core/data/graphql";

/**
 * Title and cycle type are needed beyond display: the form compares them to find a trigger that
 * was already sent.
 */
export const GetTriggerListGql = graphql(`
  query getTriggerList($projectId: String!) {
    getProjectTaskTriggerList(projectId: $projectId) {
      id
      title
      projectTaskType {
        typeDesc
        typeFlag
      }
      publisher {
        id
        name
      }
      cycleType
      startTime
      endTime
      status
    }
  }
`);

export const GetProjectTaskTypes = graphql(`
  query getProjectTaskTypes($projectId: String!, $isGeneral: Boolean) {
    getProjectTaskTypes(projectId: $projectId, isGeneral: $isGeneral) {
      typeFlag
      typeDesc
    }
  }
`);

/**
 * The form and the detail page both read this. The status decides between pausing and restoring,
 * and the ids of the people are what an edit sends back.
 */
export const GetTriggerDetailGql = graphql(`
  query getTriggerDetail($id: String!) {
    getProjectTaskTrigger(id: $id) {
      id
      title
      remark
      projectTaskType {
        typeFlag
        typeDesc
      }
      cycleType
      startTime
      endTime
      triggerTime {
        week
        day
        time
      }
      executor {
        id
        name
      }
      publisher {
        id
        name
      }
      participant {
        id
        name
      }
      isParticipantVisible
      status
    }
  }
`);

/**
 * Returns just the id, so other values have to be queried again.
 */
export const CreateTriggerGql = graphql(`
  mutation createTrigger($taskTrigger: TaskTriggerInput!) {
    projectTaskTriggerCreate(taskTrigger: $taskTrigger) {
      id
    }
  }
`);

/**
 * Has an input type of its own, in which the trigger's id travels with the changed fields.
 */
export const ModifyTriggerGql = graphql(`
  mutation modifyTrigger($taskTrigger: TaskTriggerEditInput!) {
    projectTaskTriggerEdit(taskTrigger: $taskTrigger) {
      id
    }
  }
`);

export const PauseTriggerGql = graphql(`
  mutation pauseTrigger($id: String!) {
    projectTaskTriggerPause(id: $id) {
      id
    }
  }
`);

export const RestoreTriggerGql = graphql(`
  mutation restoreTrigger($id: String!) {
    projectTaskTriggerRestore(id: $id) {
      id
    }
  }
`);

/**
 * No fields are selected, as the result is a plain value and not an object.
 */
export const DeleteTriggerGql = graphql(`
  mutation deleteTrigger($id: String!) {
    projectTaskTriggerDelete(id: $id)
  }
`);
