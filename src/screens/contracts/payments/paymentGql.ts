/*
 * Declares the GraphQL documents that the payment store sends for plans and payments. Two
 * fragments hold the fields that are read of each, and a document that uses one also lists it in
 * its second argument, so a plan or a payment has the same shape whichever request it came from.
 * The store derives its types from these documents, so a change to a selection or a variable
 * reaches them too.
 */
import { graphql } from "@/core/data/graphql";

/**
 * The nested plan gives the payment's page a name to show and an id to open, and findPayment
 * compares by that id.
 */
export const PaymentFields = graphql(`
    fragment PaymentFields on ContractReturn {
      id
      status
      code
      moneyAmount
      invoiceAmount
      returnDate
      type
      remark
      createdByName
      lastUpdatedByName
      contractPlan {
        id
        name
      }
      attaches {
        id
        fileType
        fileName
        uri
        ext
        size
        previewUri
      }
    }
`);

/**
 * The recovered and the open amount are shown as the server gives them; the screens do not work
 * out one from the other.
 */
const PlanFields = graphql(`
  fragment PlanFields on ContractPlan {
    id
    company {
      id
    }
    name
    contractAmount
    recoveryContractAmount
    noRecoveryContractAmount
    contractDate
    remark
    recoveryId
  }
`);

export const GetCompanyContractPlans = graphql(
  `
    query GetCompanyContractPlans($contractId: String!, $companyId: String!) {
      getCompanyContractPlans(contractId: $contractId, companyId: $companyId) {
        ...PlanFields
      }
    }
  `,
  [PlanFields],
);

export const GetCompanyContractPlan = graphql(
  `
    query GetCompanyContractPlan($id: String!) {
      getCompanyContractPlan(id: $id) {
        ...PlanFields
      }
    }
  `,
  [PlanFields],
);

/**
 * The plan's id serves twice here: it fetches the plan and narrows the contract's payments to
 * those made for it.
 */
export const GetCompanyContractPlanAndReturnList = graphql(
  `
    query GetCompanyContractPlanAndReturnList($id: String!, $contractId: String!) {
      getCompanyContractPlan(id: $id) {
        ...PlanFields
      }
      getContractReturnList(contractId: $contractId, contractPlanId: $id) {
        ...PaymentFields
      }
    }
  `,
  [PlanFields, PaymentFields],
);

export const CompanyContractPlanCreate = graphql(`
  mutation CompanyContractPlanCreate($form: ContractPlanInput!) {
    companyContractPlanCreate(form: $form) {
      id
    }
  }
`);

/**
 * Has an input type of its own, so the store's type for a changed plan is separate from that for a
 * new one. The form adds the stored id when it sends a change.
 */
export const CompanyContractPlanModify = graphql(`
  mutation CompanyContractPlanModify($form: ContractPlanEditInput!) {
    companyContractPlanModify(form: $form) {
      id
    }
  }
`);

export const CompanyContractPlanDelete = graphql(`
  mutation CompanyContractPlanDelete($id: String!) {
    companyContractPlanDelete(id: $id)
  }
`);

export const ContractPlanUpdateRecoveryPerson = graphql(`
  mutation ContractPlanUpdateRecoveryPerson(
    $id: String!
    $companyId: String!
    $contractId: String!
  ) {
    contractPlanUpdateRecoveryPerson(id: $id, companyId: $companyId, contractId: $contractId)
  }
`);

export const GetCompanyStaff = graphql(`
  query GetCompanyStaff($id: String!) {
    getCompanyStaff(id: $id) {
      id
      name
    }
  }
`);

/**
 * Here and in the two mutations below, $id is the contract's id, not the payment's.
 */
export const CreateContractReturnGql = graphql(`
  mutation createContractReturn($id: String!, $returnForm: ContractReturnInput!) {
    companyContractReturn(id: $id, returnForm: $returnForm) {
      id
    }
  }
`);

/**
 * Answers with a list of payments, not with the edited one alone, which is why editContractReturn
 * searches returnList by id.
 */
export const UpdateContractReturnGql = graphql(
  `
    mutation companyContractReturnModify($id: String!, $returnForm: ContractReturnEditInput!) {
      companyContractReturnModify(id: $id, returnForm: $returnForm) {
        id
        name
        returnList {
          ...PaymentFields
        }
      }
    }
  `,
  [PaymentFields],
);

/**
 * The payment to delete is named by $returnId, next to the contract it belongs to.
 */
export const DeleteCompanyContractReturnGql = graphql(`
  mutation deleteContractReturn($id: String!, $returnId: String!) {
    companyContractReturnDelete(id: $id, returnId: $returnId) {
      id
    }
  }
`);
