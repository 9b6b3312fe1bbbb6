/*
 * Holds the GraphQL documents for acceptance sheets: reading one or a page of them, saving,
 * committing and deleting, and the lookups around them. The query for one sheet asks for its check
 * items, problems and files, which the list query leaves out. A sheet's embedded problems lack a
 * few fields, and a second query reads those by the problem's id.
 */
import { graphql } from "@/core/data/graphql";
import { SheetFile } from "../sheetGql";

/**
 * The field names match what toWorksFields reads from a sheet, so a change here has to be followed
 * there. SheetFile is spread twice, for the sheet's files and for each problem's pics.
 */
export const GetProjectLotAcceptSheetGql = graphql(
  `
    query getProjectLotAcceptSheet($id: String!) {
      getProjectLotAcceptSheet(id: $id) {
        id
        deleted
        project {
          id
        }
        buildOrg {
          id
          companyName
        }
        unitEngineer {
          id
          name
        }
        type
        content
        divisionEngineer
        location
        isHidden
        supervisors {
          memberId
          name
        }
        otherAcceptPerson
        checkItems {
          name
          isMaster
          isPass
          desc
        }
        problems {
          id
          isComplete
          type
          qualityType
          desc
          severity
          pics {
            ...SheetFile
          }
          tracker {
            memberId
            name
          }
          dangerousEngineer {
            id
            name
          }
          buildOrg {
            id
            companyName
          }
          discoverPerson {
            memberId
            name
          }
          discoveryTime
          limitTime
          dealType
          dealDesc
          status
          hiddenDangerLevelName
          hiddenTypeName
        }
        isCommit
        isPass
        acceptTime
        remark
        files {
          ...SheetFile
        }
      }
    }
  `,
  [SheetFile],
);

/** What only the problem itself says of it. */
export const GetWorksProblem = graphql(`
  query getProjectProblemSheetGql($id: String!) {
    getProjectProblemSheet(id: $id) {
      unitEngineer {
        id
        name
      }
      location
      conUser
      hiddenPoints
    }
  }
`);

/**
 * The variable is called commitQuery although the field's argument is query, so callers set
 * commitQuery. Type with content and divisionEngineer are both asked for, since toWorksInput files
 * a lot under its division and others under the first two.
 */
export const GetProjectLotAcceptSheets = graphql(`
  query getProjectLotAcceptSheets($commitQuery: LotQuery) {
    getProjectLotAcceptSheets(query: $commitQuery) {
      page {
        totalElements
        pageNumber
        pageSize
      }
      items {
        id
        type
        content
        unitEngineer {
          id
          name
        }
        divisionEngineer
        location
        supervisors {
          memberId
          name
        }
        isCommit
        isPass
        acceptTime
      }
    }
  }
`);

/**
 * Only the id comes back; the rest of the stored sheet has to be read again.
 */
export const ProjectLotAcceptSave = graphql(`
  mutation projectLotAcceptSave($form: LotAcceptSheetForm!) {
    projectLotAcceptSave(form: $form) {
      id
    }
  }
`);

/**
 * Takes another input type than the save, so a form that fits one needn't fit the other.
 */
export const ProjectLotAcceptCommit = graphql(`
  mutation projectLotAcceptCommit($form: LotAcceptSheetCommitForm!) {
    projectLotAcceptCommit(form: $form) {
      id
    }
  }
`);

/**
 * Without a selection the answer is a plain value, not a sheet.
 */
export const ProjectLotAcceptDelete = graphql(`
  mutation projectLotAcceptDelete($id: String!) {
    projectLotAcceptDelete(id: $id)
  }
`);

/**
 * Only the project is required; name and parentId narrow the answer when given.
 */
export const GetProjectBreakdownEngineers = graphql(`
  query getProjectBreakdownEngineers($projectId: String!, $name: String, $parentId: String) {
    getProjectBreakdownEngineers(projectId: $projectId, name: $name, parentId: $parentId) {
      id
      name
    }
  }
`);

/**
 * Two lookups in one request, each under its own key in the answer. All three variables are
 * required, so neither lookup can be asked for alone.
 */
export const GetFormInitField = graphql(`
  query getFormInitField($projectId: String!, $name: String!, $engineerId: String!) {
    getProjectQualityInspectionsByBreakdownEngineerName(projectId: $projectId, name: $name) {
      id
      name
      isMaster
    }
    getProjectBreakdownEngineerByUnit(engineerId: $engineerId, projectId: $projectId) {
      id
      name
    }
  }
`);

export const LotHisCheckPoint = graphql(`
  query lotHisCheckPoint($projectId: String!, $key: String) {
    lotHisCheckPoint(projectId: $projectId, key: $key)
  }
`);

export const ShareEngineerAccept = graphql(`
  query shareEngineerAccept($id: String!) {
    shareEngineerAccept(id: $id)
  }
`);
