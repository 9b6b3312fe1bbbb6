/*
 * Holds the GraphQL documents for reading tasks, members and task types and for each step in a
 * task's life. The list and the detail query share one fragment, so both give a task the same
 * basic fields, and the detail adds visibility, the linked record and the logs. The mutations ask
 * back an id, a title or nothing further, so a caller that needs the changed task has to read it
 * again.
 */
import { graphql } from "@/core/data/graphql";

/**
 * A field added here is fetched for each item of a list page as well as for a single task. Both
 * queries that spread the fragment pass it in their second argument, because a spread needs its
 * definition.
 */
const TaskFields = graphql(`
  fragment TaskFields on ProjectTask {
    id
    title
    important
    taskType {
      typeFlag
      typeDesc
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
    remark
    start
    end
    urgency
    publishTime
    finishTime
    overdueDesc
    attaches {
      fileType
      fileName
      uri
      size
      processUri(process: "video/snapshot,t_1000,m_fast")
    }
    result
    status
  }
`);

/**
 * Only projectId and queryType are required. The remaining names match the keys that taskQuery
 * returns, so renaming one here means renaming it there. The spelling isImportantMastter has to
 * agree with the argument in the schema.
 */
export const GetProjectTaskListGql = graphql(
  `
  query getProjectTaskListGql(
    $projectId: String!
    $publisherId: String
    $executorId: String
    $queryType: String!
    $mineId: String
    $type: String
    $status: String
    $startTime: String
    $endTime: String
    $pageable: Pageable
    $isImportantMastter: Boolean
  ) {
    getProjectTaskList(
      projectId: $projectId
      publisherId: $publisherId
      executorId: $executorId
      queryType: $queryType
      mineId: $mineId
      type: $type
      status: $status
      startTime: $startTime
      endTime: $endTime
      pageable: $pageable
      isImportantMastter: $isImportantMastter
    ) {
      page {
        totalElements
        pageNumber
        pageSize
      }
      items {
        ...TaskFields
      }
    }
  }
`,
  [TaskFields],
);

/**
 * One request reads both the members and the task types of a project. A member's id and the id of
 * the user inside it are separate fields and must not be swapped.
 */
export const GetProjectMembersGql = graphql(`
  query getProjecMembers($projectId: String!) {
    getProject(id: $projectId) {
      id
      name
      members {
        id
        name
        mobile
        dutyFlag
        user {
          id
          name
          avatar
        }
        position {
          id
          name
        }
      }
    }
    getProjectTaskTypes(projectId: $projectId) {
      typeFlag
      typeDesc
    }
  }
`);

/**
 * recordOf relies on the fields of relation: isCommit separates a draft from a submitted record,
 * while auditMemberId and logUrl serve the audit. Dropping one changes where a record opens.
 */
export const GetProjectTaskGql = graphql(
  `
    query getProjectTaskGql($id: String) {
      getProjectTask(id: $id) {
        ...TaskFields
        isParticipantVisible
        relation {
          id
          desc
          isCommit
          auditMemberId
          logUrl
        }
        logs {
          action
          time
          operator {
            id
            name
          }
          remark
          pics {
            fileType
            fileName
            uri
            size
            processUri(process: "video/snapshot,t_1000,m_fast")
          }
        }
      }
    }
  `,
  [TaskFields],
);

/**
 * Takes ProjectTaskForm, while editing and reopening take ProjectTaskEditForm, so a new field has
 * to be known to both input types to work in all three.
 */
export const CreateProjectTaskGql = graphql(`
  mutation createProjectTask($projectTask: ProjectTaskForm!) {
    projectTaskCreate(projectTask: $projectTask) {
      id
    }
  }
`);

export const EditProjectTaskGql = graphql(`
  mutation editProjectTask($projectTask: ProjectTaskEditForm!) {
    projectTaskEdit(projectTask: $projectTask) {
      id
    }
  }
`);

/**
 * Reopening sends the whole edited task, not just its id. The answer holds a title and no id.
 */
export const ActiveTaskGql = graphql(`
  mutation activeTask($projectTask: ProjectTaskEditForm!) {
    projectTaskActive(projectTask: $projectTask) {
      title
    }
  }
`);

/**
 * The claiming member is named by the caller in collectorId.
 */
export const CollectProjectTaskGql = graphql(`
  mutation projectTaskCollect($id: String!, $collectorId: String!) {
    projectTaskCollect(id: $id, collectorId: $collectorId) {
      id
    }
  }
`);

export const TransmitProjectTaskGql = graphql(`
  mutation projectTaskTransmit($id: String!, $toId: String!) {
    projectTaskTransmit(id: $id, toId: $toId) {
      id
    }
  }
`);

/**
 * The time and the result text must be given, while files may be left out. Arguments are matched
 * by name, so their differing order has no effect.
 */
export const FinishProjectTaskGql = graphql(`
  mutation projectTaskFinish(
    $id: String!
    $finishTime: String!
    $result: String!
    $files: [FileInfoInput]
  ) {
    projectTaskFinish(id: $id, result: $result, files: $files, finishTime: $finishTime) {
      id
    }
  }
`);

/**
 * The reply travels as one input object, so this text stays the same when the input type gains a
 * field.
 */
export const ReplyProjectTaskGql = graphql(`
  mutation projectTaskReply($form: ProjectTaskReplyForm!) {
    projectTaskReply(form: $form) {
      id
    }
  }
`);

export const CancelProjectTaskGql = graphql(`
  mutation projectTaskCancel($id: String!) {
    projectTaskCancel(id: $id) {
      id
    }
  }
`);

/**
 * The result is a plain value, so it takes no field selection, unlike the other mutations here.
 */
export const DeleteTaskGql = graphql(`
  mutation deleteTask($id: String!) {
    projectTaskDelete(id: $id)
  }
`);

/**
 * Both ids are strings and required, so mixing them up passes the type check.
 */
export const MakeRelationGql = graphql(`
  mutation makeRelation($id: String!, $relationId: String!) {
    projectTaskCreateRelation(id: $id, relationId: $relationId) {
      title
    }
  }
`);

export const DeleteRelationGql = graphql(`
  mutation deleteRelation($id: String!) {
    projectTaskDeleteRelation(id: $id) {
      id
    }
  }
`);
