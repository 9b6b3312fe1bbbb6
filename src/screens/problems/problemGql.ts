/*
 * Holds the GraphQL documents by which problems are listed, read, written, traced, shared and
 * counted. The fragments build on one another: the short row is spread into the fuller set of
 * fields, and both the single problem and the paged list spread that set, so a field added to
 * either fragment is asked for in both queries. A document that spreads a fragment is also handed
 * it in the array after its text.
 */
import { graphql } from "@/core/data/graphql";

/** A problem as every list shows it. */
export const ProblemRow = graphql(`
  fragment ProblemRow on ProblemSheet {
    id
    type
    desc
    discoveryTime
    status
    pics {
      fileType
      fileName
      size
      uri
      processedUri: uri(process: "image/resize,m_mfit,h_100,w_100")
      processUri(process: "video/snapshot,t_1000,m_fast")
    }
    unitEngineer {
      id
      name
    }
  }
`);

/** What a problem is about, for those who read one and for those who edit it. */
const ProblemFields = graphql(
  `
  fragment ProblemFields on ProblemSheet {
    ...ProblemRow
    qualityType
    hiddenDangerLevelName
    hiddenTypeName
    dangerousEngineer {
      id
      name
      unitEngineers {
        id
        name
      }
      dangerousEngineerType {
        id
        name
      }
      location
    }
    hiddenPoints
    severity
    discoverPerson {
      memberId
      name
    }
    location
    buildOrg {
      id
      companyName
    }
    tracker {
      memberId
      name
    }
    limitTime
    dealType
    dealDesc
    conUser
    sourceType
    project {
      id
      name
    }
  }
`,
  [ProblemRow],
);

/**
 * Adds the traces to the shared fields; the paged list goes without them.
 */
export const GetProblem = graphql(
  `
    query getProjectProblemSheetGql($id: String!) {
      getProjectProblemSheet(id: $id) {
        ...ProblemFields
        traces {
          time
          checkStatus
          checkUser {
            id
            name
          }
          desc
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
  `,
  [ProblemFields],
);

/**
 * Shares its operation name with GetProblem but asks for the id and location alone, so the two can
 * be told apart by their constants and not by that name.
 */
export const GetProblemPlace = graphql(`
  query getProjectProblemSheetGql($id: String!) {
    getProjectProblemSheet(id: $id) {
      id
      location
    }
  }
`);

/**
 * Each item carries the full ProblemFields, so a list can show what ProblemRow lacks, such as the
 * location.
 */
export const GetProblems = graphql(
  `
    query getProjectProblemSheetsGql($query: ProblemSheetQuery!) {
      getProjectProblemSheets(query: $query) {
        page {
          totalElements
          pageNumber
          pageSize
        }
        items {
          ...ProblemFields
        }
      }
    }
  `,
  [ProblemFields],
);

/**
 * Creating, modifying and saving a draft each take an input type of their own, so a field that one
 * form accepts isn't thereby accepted by the others. All three answer with the id alone.
 */
export const CreateProblem = graphql(`
  mutation projectProblemCreateGql($form: ProblemSheetForm!) {
    projectProblemCreate(form: $form) {
      id
    }
  }
`);

export const ModifyProblem = graphql(`
  mutation projectProblemModifyGql($form: ProblemSheetEditForm!) {
    projectProblemModify(form: $form) {
      id
    }
  }
`);

export const SaveProblemDraft = graphql(`
  mutation projectProblemDraftSave($form: ProblemSheetDraftForm!) {
    projectProblemDraftSave(form: $form) {
      id
    }
  }
`);

/**
 * The answer is a plain value, so there is no selection of fields.
 */
export const DeleteProblem = graphql(`
  mutation projectProblemDelete($id: String!) {
    projectProblemDelete(id: $id)
  }
`);

/**
 * Only the id is required; a call without a trace still fits the declared variables.
 */
export const TraceProblem = graphql(`
  mutation projectProblemTraceGql($id: String!, $trace: ProblemTraceInput) {
    projectProblemTrace(id: $id, trace: $trace) {
      id
    }
  }
`);

export const ShareProblem = graphql(`
  query shareProblem($id: String!) {
    shareProblem(id: $id)
  }
`);

export const GetPostDocumentTypes = graphql(`
  query getProjectPostDocumentTypeList($projectId: String!) {
    getProjectPostDocumentTypeList(projectId: $projectId) {
      id
      name
      docAutoCode
      extPropList {
        id
        name
        defaultValue
      }
    }
  }
`);

/**
 * One request brings members, units, organizations and danger types together. The danger types are
 * paged, and only page 0 with a size of 300 is asked for, so a longer list would need further
 * requests.
 */
export const GetFilterChoices = graphql(`
  query getProblemFilterChoices($projectId: String!) {
    getProject(id: $projectId) {
      id
      members {
        id
        name
      }
      breakdownEngineers(type: "Unit") {
        id
        name
      }
      organizations(orgType: "CON") {
        id
        companyName
      }
    }
    getDangerousEngineerTypes(projectId: $projectId, pageable: { page: 0, size: 300 }) {
      items {
        id
        name
      }
    }
  }
`);

/**
 * The draft type is fixed here, so the count covers one person's problem drafts in one project.
 */
export const CountProblemDrafts = graphql(`
  query getDraftDocumentCount($projectId: String!, $personId: String!) {
    getDraftDocumentCount(projectId: $projectId, personId: $personId, draftType: "Problem")
  }
`);
