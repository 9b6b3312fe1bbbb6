/*
 * Holds the GraphQL documents for acceptances of dangerous works: reads for the filter choices,
 * for a page of records, for one whole record and for the last check items, and mutations that
 * save, commit and delete. The list and detail queries spread fragments declared elsewhere, so
 * each fragment named in their text is also handed over in the array behind it. Saving and
 * committing answer with the id of the acceptance.
 */
import { RecordProblem } from "@/components/detail/recordProblem";
import { graphql } from "@/core/data/graphql";
import { CheckedType } from "../works/worksGql";

/**
 * One request fills two lists of choices, so the project id goes to both root fields. Unit
 * projects come from the breakdown, cut down to the type Unit, and at most 300 engineer types are
 * asked for.
 */
export const GetAcceptFiltersGql = graphql(`
  query getProject($id: String!) {
    getProject(id: $id) {
      id
      breakdownEngineers(type: "Unit") {
        id
        name
      }
    }
    getDangerousEngineerTypes(projectId: $id, pageable: { page: 0, size: 300 }) {
      items {
        id
        name
      }
    }
  }
`);

export const GetAcceptsGql = graphql(
  `
  query getDangerousEngineerAccepts($query: EngineerAcceptQuery!) {
    getDangerousEngineerAccepts(query: $query) {
      page {
        totalElements
        pageNumber
        pageSize
      }
      items {
        id
        dangerEngineerId
        isPass
        dangerEngineerType {
          ...CheckedType
        }
        checkItems {
          name
          isPass
        }
        unitEngineers {
          id
          name
        }
        location
        supervisors {
          memberId
          name
        }
        content
        acceptTime
      }
    }
  }
`,
  [CheckedType],
);

/**
 * The uri of a picture is read three times with different arguments. GraphQL refuses that under
 * one response name, so the aliases processedUri (a resized image) and processUri (a video
 * snapshot) keep the answers apart.
 */
export const GetAcceptGql = graphql(
  `
  query getDangerousEngineerAccept($id: String!) {
    getDangerousEngineerAccept(id: $id) {
      id
      projectId
      dangerEngineerId
      dangerEngineerType {
        ...CheckedType
      }
      unitEngineers {
        id
        name
      }
      location
      buildOrg {
        id
        companyName
      }
      content
      checkItems {
        name
        isPass
        isMaster
        desc
      }
      problems {
        ...RecordProblem
        hiddenPoints
        unitEngineer {
          id
          name
        }
        conUser
        pics {
          fileType
          fileName
          uri
          size
          processedUri: uri(process: "image/resize,m_mfit,h_100,w_100")
          processUri(process: "video/snapshot,t_1000,m_fast")
          remark
          label
        }
        tracker {
          position
        }
      }
      files {
        uri
        fileType
        fileName
        size
      }
      isPass
      remark
      supervisors {
        memberId
        name
      }
      otherAcceptPerson
      acceptTime
      isCommit
    }
  }
`,
  [CheckedType, RecordProblem],
);

/**
 * A page of size 1 in descending order of acceptTime leaves just the latest committed acceptance,
 * so items holds one entry at most and none before the first commit. The type may be left out, the
 * project may not.
 */
export const GetLastCheckItemsGql = graphql(`
  query getAcceptDangerCheckItems($projectId: String!, $dangerTypeId: String) {
    getDangerousEngineerAccepts(
      query: {
        projectId: $projectId
        isCommit: true
        dangerTypeId: $dangerTypeId
        pageable: { size: 1, page: 0, order: "acceptTime|desc" }
      }
    ) {
      items {
        checkItems {
          name
          isPass
        }
      }
    }
  }
`);

export const SaveAcceptGql = graphql(`
  mutation dangerousEngineerAcceptSave($form: DangerousEngineerAcceptSaveForm!) {
    dangerousEngineerAcceptSave(form: $form) {
      id
    }
  }
`);

/**
 * Takes another form type than saving does, so the two forms can't be swapped without a type
 * error.
 */
export const CommitAcceptGql = graphql(`
  mutation dangerousEngineerAcceptCommit($form: DangerousEngineerAcceptForm!) {
    dangerousEngineerAcceptCommit(form: $form) {
      id
    }
  }
`);

/**
 * Nothing is selected below the field, so the answer is a bare value and not an object with an id.
 */
export const DeleteAcceptGql = graphql(`
  mutation dangerousEngineerAcceptDelete($id: String!) {
    dangerousEngineerAcceptDelete(id: $id)
  }
`);
