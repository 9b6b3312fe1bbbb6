/*
 * Holds the GraphQL documents for inspections of samples: reading one or many, suggesting
 * agencies, sharing, and the mutations. The types of the store and of the form are derived from
 * them, so a selection here decides what the rest of the code can read.
 */
import { graphql } from "@/core/data/graphql";
import { SheetFile } from "../sheetGql";

/**
 * Selects all that the form holds, along with the deleted flag and the project, which withScope
 * needs to refuse a deleted sheet and find the user's scope. The fragment is handed over as well,
 * because the text only names it.
 */
export const GetInspectSheet = graphql(
  `
    query getProjectInspectSheetGql($id: String!) {
      getProjectInspectSheet(id: $id) {
        id
        deleted
        project {
          id
        }
        buildOrg {
          id
          companyName
        }
        inspectType
        targetType
        inspectObject {
          name
          brandName
          unit
          unitEngineer {
            id
            name
          }
          location
          models {
            name
            quantity
            unit
          }
        }
        witnessItem
        witnessUser {
          memberId
          name
        }
        otherWitness
        sampleTime
        submissionTime
        finishTime
        sampleInfo
        remark
        hasSource
        sourceId
        sourceName
        testNo
        testAgency
        testFiles {
          ...SheetFile
        }
        fileList {
          ...SheetFile
        }
        isPass
        isCommit
        status
      }
    }
  `,
  [SheetFile],
);

/**
 * Leaves out files, remark and test number, but has the whole subject of a sheet, so a copy can be
 * made from a row without reading the sheet first.
 */
export const GetInspectSheets = graphql(`
  query getProjectInspectSheetsGql($query: InspectSheetQuery) {
    getProjectInspectSheets(query: $query) {
      page {
        pageSize
        pageNumber
        totalElements
      }
      items {
        id
        buildOrg {
          id
          companyName
        }
        inspectType
        targetType
        inspectObject {
          name
          brandName
          unit
          unitEngineer {
            id
            name
          }
          location
          models {
            name
            quantity
            unit
          }
        }
        witnessItem
        witnessUser {
          memberId
          name
        }
        otherWitness
        sampleTime
        sampleInfo
        testAgency
        isCommit
        status
      }
    }
  }
`);

/**
 * The agencies come as plain values, so there is no selection of fields.
 */
export const GetTestAgencies = graphql(`
  query getProjectInspectSheetTestAgencies($projectId: String!, $testAgency: String) {
    getProjectInspectSheetTestAgencies(projectId: $projectId, testAgency: $testAgency)
  }
`);

export const ShareInspectSheet = graphql(`
  query shareInspectSheet($id: String!) {
    shareInspectSheet(id: $id)
  }
`);

/**
 * Without an id in the form there is no sheet to refer to yet; the id in the answer tells the
 * caller which one was saved.
 */
export const SaveInspectSheet = graphql(`
  mutation projectInspectSave($form: InspectSheetSaveInput!) {
    projectInspectSave(form: $form) {
      id
    }
  }
`);

/**
 * Takes the same input type as saving, so one conversion of the form serves both.
 */
export const CommitInspectSheet = graphql(`
  mutation projectInspectCommit($form: InspectSheetSaveInput!) {
    projectInspectCommit(form: $form) {
      id
    }
  }
`);

export const ChangeInspectStatus = graphql(`
  mutation projectInspectStatusChange($form: InspectSheetStatusInput!) {
    projectInspectStatusChange(form: $form) {
      id
    }
  }
`);

/**
 * Answers with a plain value, so nothing can be selected from the deleted sheet.
 */
export const DeleteInspectSheet = graphql(`
  mutation projectInspectSheetDeleteGql($id: String!) {
    projectInspectSheetDelete(id: $id)
  }
`);
