/*
 * Holds the GraphQL documents for meetings. Passing them through graphql gives them types, from
 * which MeetingRecordStore derives its results and variables, so a screen can read a new field
 * only after it is asked for here. The list query asks for the few fields a row shows, the detail
 * query for those that the form and the detail page need.
 */
import { graphql } from "@/core/data/graphql";

export const GetProjectMeetingLogListGql = graphql(`
  query getProjectMeetingLogList($meetingQuery: MeetingQuery) {
    getProjectMeetingLogList(meetingQuery: $meetingQuery) {
      page {
        totalElements
        pageNumber
        pageSize
      }
      items {
        id
        type
        title
        time
        matterCountStr
        logPerson {
          name
        }
      }
    }
  }
`);

export const GetProjectMeetingTypesGql = graphql(`
  query getProjectMeetingTypes($projectId: String!, $name: String) {
    getProjectMeetingTypes(projectId: $projectId, name: $name)
  }
`);

/** Who may have attended: the supervisors, the units that take part, and the builders' managers. */
export const GetProjectGql = graphql(`
  query getProject($id: String!) {
    getProject(id: $id) {
      members {
        id
        name
      }
      organizations {
        value: id
        label: companyName
      }
    }
    getProjectBuildChiefList(projectId: $id) {
      id
      name
    }
  }
`);

/**
 * isDelete comes along because a deleted record can still be returned, and the screens check it.
 * processUri is an alias that asks for uri a second time as a resized image, next to the full one.
 */
export const GetProjectMeetingLogGql = graphql(`
  query GetProjectMeetingLog($id: String!) {
    getProjectMeetingLog(id: $id) {
      id
      isDelete
      project {
        id
        name
      }
      type
      title
      time
      location
      hostPerson
      logPerson {
        id
        name
      }
      joinPerson {
        orgName
        userNames
      }
      content
      matter {
        matter
        userName
        remark
        status
        attaches {
          fileType
          fileName
          uri
          size
        }
      }
      fileList {
        fileType
        fileName
        uri
        size
        processUri: uri(process: "image/resize,m_mfit,h_200,w_200")
      }
    }
  }
`);

export const ProjectMeetingCreateGql = graphql(`
  mutation projectMeetingCreate($form: MeetingForm!) {
    projectMeetingCreate(form: $form) {
      id
    }
  }
`);

/**
 * Takes a form type of its own, MeetingEditForm, which carries the id of the minutes inside the
 * form and not as a separate variable.
 */
export const ProjectMeetingModifyGql = graphql(`
  mutation projectMeetingModify($form: MeetingEditForm!) {
    projectMeetingModify(form: $form) {
      id
    }
  }
`);

export const ProjectMeetingDeleteGql = graphql(`
  mutation projectMeetingDelete($id: String!) {
    projectMeetingDelete(id: $id)
  }
`);

/**
 * The answer is a plain value and not an object, so no fields are selected.
 */
export const ShareMeetingGql = graphql(`
  query shareMeeting($id: String!) {
    shareMeeting(id: $id)
  }
`);
