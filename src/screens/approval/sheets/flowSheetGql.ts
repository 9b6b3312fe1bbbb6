/*
 * Holds the GraphQL documents for submitted approval sheets: reading a page of them or one in
 * full, its nodes and its print result, and the mutations that approve, reject, transfer or cancel
 * one. The exported types at the end are derived from the query results, so a field added to or
 * dropped from a selection changes those types and whatever is built on them. The mutations answer
 * with the id alone, so a caller that needs the new status has to read the sheet again.
 */
import { graphql, type ItemOf, type ResultOf } from "@/core/data/graphql";

/**
 * Kept to what a row needs. `appType` and `isCustom` are selected because `previewOf` decides by
 * them which of the values in `sheetData` stand for the sheet.
 */
export const getFlowSheetsGql = graphql(`
  query getFlowSheets($sheetQuery: FlowSheetQuery) {
    getFlowSheets(sheetQuery: $sheetQuery) {
      page {
        totalElements
        pageNumber
        pageSize
      }
      items {
        id
        staffId
        staffName
        staffAvatar
        submitTime
        status
        flowApp {
          name
          appType
          isCustom
        }
        sheetData {
          inputType
          title
          value
        }
      }
    }
  }
`);

/**
 * `flowApp.inputs` comes beside the submitted `sheetData` because `entriesOf` takes the
 * explanation texts from the form and puts them among the values by their position. The argument
 * of `processUri` is fixed in the selection, so it is the same whatever an attachment's `fileType`
 * is.
 */
export const getFlowSheetGql = graphql(`
  query getFlowSheet($id: String!) {
    getFlowSheet(id: $id) {
      id
      company {
        id
        myStaff {
          id
          name
        }
      }
      isDelete
      sheetNumber
      staffId
      staffName
      staffAvatar
      departmentId
      departmentName
      submitTime
      isFinished
      status
      auditLogs {
        status
        auditTime
        auditorId
        auditorName
        auditorAvatar
        comment
        signatureUrl
        signatureMode
        attaches {
          fileType
          fileName
          processUri(process: "video/snapshot,t_1000,m_fast")
          uri
          size
        }
      }
      currentNode {
        auditType
        name
        todoPersons {
          id
          name
          user {
            avatar
          }
        }
      }
      copyPersons {
        staffId
        staffName
        staffAvatar
      }
      sheetData {
        inputType
        title
        value
      }
      flowApp {
        id
        name
        inputs {
          title
          inputType
          explainAddress
          explainSheetShow
        }
        needSignature
        allowCancel
      }
    }
  }
`);

/** The user's own place in a company, and the departments that sheets name by their ids. */
export const getCompanyDeptsGql = graphql(`
  query getUser($id: String!, $companyId: String) {
    getUser(id: $id) {
      id
      myCompanies(companyId: $companyId) {
        id
        myStaff {
          id
          name
        }
        departments {
          id
          name
        }
      }
    }
  }
`);

/**
 * The answer has no selection of its own: `flowSheetPrint` gives a bare value, not an object with
 * fields.
 */
export const flowSheetPrintGql = graphql(`
  query print($sheetId: String!) {
    flowSheetPrint(sheetId: $sheetId)
  }
`);

/**
 * The nodes are selected without an id, so a list drawn from them has to take its keys from
 * something else, such as the position.
 */
export const getFlowNodeGql = graphql(`
  query getNodes($sheetId: String!) {
    getFlowNodes(sheetId: $sheetId) {
      nodeStatus
      name
      auditType
      auditDesc
      copyPersonDesc
    }
  }
`);

/**
 * The comment, the attachments and both signature variables may be left out. The sheet's
 * `needSignature` isn't tied to them by the types, so a caller has to look at it before sending.
 */
export const flowSheetApproveGql = graphql(`
  mutation flowSheetApprove(
    $id: String!
    $auditorId: String!
    $auditorName: String!
    $comment: String
    $attaches: [FileInfoInput]
    $signatureUrl: String
    $signatureMode: String
  ) {
    flowSheetApprove(
      id: $id
      auditorId: $auditorId
      auditorName: $auditorName
      comment: $comment
      attaches: $attaches
      signatureUrl: $signatureUrl
      signatureMode: $signatureMode
    ) {
      id
    }
  }
`);

/**
 * Takes the variables of an approval without the signature pair, which isn't declared here and so
 * can't be passed along.
 */
export const flowSheetRejectGql = graphql(`
  mutation flowSheetReject(
    $id: String!
    $auditorId: String!
    $auditorName: String!
    $comment: String
    $attaches: [FileInfoInput]
  ) {
    flowSheetReject(
      id: $id
      auditorId: $auditorId
      auditorName: $auditorName
      comment: $comment
      attaches: $attaches
    ) {
      id
    }
  }
`);

/**
 * `auditorId` is the one who acts and `transferId` the one who receives. Both are plain strings,
 * so swapping them would still compile.
 */
export const flowSheetTransferGql = graphql(`
  mutation flowSheetTransfer(
    $id: String!
    $auditorId: String!
    $auditorName: String!
    $comment: String
    $attaches: [FileInfoInput]
    $transferId: String!
  ) {
    flowSheetTransfer(
      id: $id
      auditorId: $auditorId
      auditorName: $auditorName
      comment: $comment
      attaches: $attaches
      transferId: $transferId
    ) {
      id
    }
  }
`);

export const flowSheetCancelGql = graphql(`
  mutation flowSheetCancel($id: String!) {
    flowSheetCancel(id: $id) {
      id
    }
  }
`);

/**
 * Null is taken out of the type, so a null answer has to be dealt with before there is a
 * `FlowSheet` to pass on.
 */
export type FlowSheet = NonNullable<ResultOf<typeof getFlowSheetGql>["getFlowSheet"]>;
type SheetPage = NonNullable<ResultOf<typeof getFlowSheetsGql>["getFlowSheets"]>;
/**
 * Narrower than `FlowSheet`: it has no audit logs, current node or form inputs, so a row can't
 * stand in for the full sheet.
 */
export type SheetSummary = ItemOf<SheetPage["items"]>;
export type FlowNode = ItemOf<ResultOf<typeof getFlowNodeGql>["getFlowNodes"]>;
export type AuditLog = ItemOf<FlowSheet["auditLogs"]>;
