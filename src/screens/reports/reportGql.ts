/*
 * Holds the GraphQL documents that the report store sends; their selections also give the store
 * its types. Templates share one fragment, reports are read briefly for lists and fully for a
 * single one, and the rest change reports or deal with their documents. Removing a field here
 * therefore reaches the screens through those types.
 */
import { graphql } from "@/core/data/graphql";

/**
 * Shared by the template query and the single report, so both give a form the same inputs. A
 * document that spreads it must also list it in its second argument.
 */
const TemplateInputs = graphql(`
  fragment TemplateInputs on WorkReportApp {
    id
    name
    cycleSetting
    inputs {
      inputType
      title
      tip
      required
      options
      isDateTime
      isSingleSelect
      projectInputType
      uri
    }
  }
`);

/**
 * Asks for enabled templates only, and without their inputs, which come with a single template.
 */
export const GetWorkReportApps = graphql(`
  query getWorkReportApps($companyId: String!) {
    getWorkReportApps(companyId: $companyId, isEnabled: true, isQueryAll: false) {
      id
      name
      icon
      cycleSetting
    }
  }
`);

/** A template, and who writes from it. */
export const GetWorkReportApp = graphql(
  `
    query getWorkReportApp($id: String!, $companyId: String!) {
      getWorkReportApp(id: $id) {
        ...TemplateInputs
        reportStaffsDefaultValues {
          id: staffId
          name: staffName
        }
      }
      getCompanyById(id: $companyId) {
        id
        myStaff {
          id
          name
          department {
            id
            name
          }
        }
      }
    }
  `,
  [TemplateInputs],
);

/**
 * Selects no `sheetData`, so a list item can't stand in for the full report.
 */
export const GetWorkReports = graphql(`
  query getWorkReports($reportQuery: ReportQuery) {
    getWorkReports(reportQuery: $reportQuery) {
      page {
        totalElements
        pageNumber
        pageSize
      }
      items {
        id
        submitTime
        isCommit
        commitTime
        staffName
        staffId
        workReportApp {
          id
          name
          cycleSetting
        }
      }
    }
  }
`);

/**
 * Adds to the list's fields what was filled in, `createTime` and the template's inputs and
 * `otherSetting`.
 */
export const GetWorkReport = graphql(
  `
    query getWorkReport($id: String!) {
      getWorkReport(id: $id) {
        id
        submitTime
        isCommit
        commitTime
        createTime
        saveTime
        staffName
        staffId
        workReportApp {
          ...TemplateInputs
          otherSetting
        }
        sheetData {
          title
          value
          inputType
        }
      }
    }
  `,
  [TemplateInputs],
);

export const WorkReportCreate = graphql(`
  mutation workReportCreate($form: WorkReportInput!) {
    workReportCreate(workReport: $form) {
      id
    }
  }
`);

/**
 * Takes another input type than creating does, so the two forms are typed apart in the store.
 */
export const WorkReportEdit = graphql(`
  mutation workReportEdit($form: WorkReportEditInput!) {
    workReportEdit(workReport: $form) {
      id
    }
  }
`);

export const WorkReportCommit = graphql(`
  mutation workReportCommit($id: String!) {
    workReportCommit(id: $id) {
      id
    }
  }
`);

/**
 * The result has no fields to select, unlike that of the commit, which returns an id.
 */
export const WorkReportDelete = graphql(`
  mutation workReportDelete($id: String!) {
    workReportDelete(id: $id)
  }
`);

export const GetWorkReportShare = graphql(`
  query getWorkReportShare($id: String!) {
    getWorkReportShare(id: $id)
  }
`);

export const GetWebOfficeUrl = graphql(`
  query getWebOfficeUrl($uri: String!) {
    getWebOfficeUrl(uri: $uri)
  }
`);

export const GetPreviewUrl = graphql(`
  query getPreviewUrl($uri: String!) {
    getPreviewUrl(uri: $uri)
  }
`);

export const CreateReportDocument = graphql(`
  mutation createWorkReportDocumentOnline($uri: String!) {
    createWorkReportDocumentOnline(uri: $uri)
  }
`);
