/*
 * Defines what the approval form exchanges with the back end: loading an application with its
 * inputs and approval steps, working out the steps for given sheet data, creating a sheet or
 * applying again, and reading the company with the user's own staff record. Both sources of steps
 * spread the same FlowNode fragment, so code that draws a chain can take either. The types at the
 * end follow from the form query.
 */
import { graphql, type ItemOf, type ResultOf } from "@/core/data/graphql";

/**
 * chain.ts depends on these fields: auditRoles win over auditPersons when both are filled, and an
 * auditType of "And" means that all must agree, while any other value lets one suffice.
 */
const FlowNode = graphql(`
  fragment FlowNode on FlowNodeDef {
    name
    auditType
    nodeType
    auditPersonType
    directorType
    auditPersons {
      id
      name
      user {
        avatar
      }
    }
    auditRoles {
      id
      name
    }
    copyPersons {
      staffId
      staffName
      staffAvatar
    }
  }
`);

/**
 * The array passes FlowNode in along with the text; without it the spread would name a fragment
 * that the document lacks. sheetQuery may be left out.
 */
export const getFlowInputsGql = graphql(
  `
  query getWorkFlowAppFunc($id: String!, $sheetQuery: FlowSheetQuery) {
    getWorkFlowApp(id: $id) {
      id
      name
      appType
      inputs {
        inputType
        isBuildIn
        title
        tip
        required
        options
        maxLength
        unit
        isDateTime
        isSingleSelect
        isNeedToCalculate
        calculateFormula
        explainAddress
        projectInputType
        code
      }
      flowDefinition {
        isFree
        nodeDefs {
          ...FlowNode
        }
      }
    }
    getFlowSheets(sheetQuery: $sheetQuery) {
      items {
        copyPersons {
          staffId
          staffName
          staffAvatar
        }
        auditPersons {
          staffId
          staffName
          staffAvatar
        }
      }
    }
  }
`,
  [FlowNode],
);

export const flowSheetNodesGql = graphql(
  `
  mutation flowSheetNodes($staffId: String!, $sheetData: [SheetDataInput], $flowAppId: String!) {
    flowSheetNodes(staffId: $staffId, sheetData: $sheetData, flowAppId: $flowAppId) {
      ...FlowNode
    }
  }
`,
  [FlowNode],
);

export const createFlowSheetGql = graphql(`
  mutation createFlowSheet($flowSheet: FlowSheetInput!) {
    flowSheetCreate(flowSheet: $flowSheet) {
      id
      sheetNumber
      staffId
      staffName
    }
  }
`);

/**
 * Selects the same four fields as createFlowSheet, but takes a different input type.
 */
export const flowSheetReApplyGql = graphql(`
  mutation flowSheetReApply($flowSheet: FlowSheetEditInput!) {
    flowSheetReApply(flowSheet: $flowSheet) {
      id
      sheetNumber
      staffId
      staffName
    }
  }
`);

export const getCompanyGql = graphql(`
  query getCompanyById($companyId: String!) {
    getCompanyById(id: $companyId) {
      id
      name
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
`);

type Answer = ResultOf<typeof getFlowInputsGql>;
export type FlowApp = NonNullable<Answer["getWorkFlowApp"]>;
export type FlowInput = ItemOf<FlowApp["inputs"]>;
/**
 * A flowDefinition can be null, so it is stripped before the type of one step is taken.
 */
export type NodeDef = ItemOf<NonNullable<FlowApp["flowDefinition"]>["nodeDefs"]>;
type LastSheet = ItemOf<NonNullable<Answer["getFlowSheets"]>["items"]>;
export type FlowPerson = ItemOf<LastSheet["copyPersons"]>;
