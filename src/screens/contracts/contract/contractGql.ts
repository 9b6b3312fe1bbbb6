/*
 * Holds the queries and mutations for contracts, their files and agreements, and for a single bid.
 * The stores derive their types from these documents, so a field added or dropped here changes the
 * types of forms and rows as well. Most writes ask only for an id back, so fresh values need
 * another read.
 */
import { graphql } from "@/core/data/graphql";
import { PaymentFields } from "../payments/paymentGql";

/**
 * Paging, search text and filters all travel inside the one query variable. findSent compares
 * code, type, status, project name and signing date on these rows, so they must stay selected.
 */
export const GetCompanyContractListGql = graphql(`
  query getCompanyContracts($query: ContractQuery) {
    getCompanyContracts(query: $query) {
      page {
        totalElements
        pageNumber
        pageSize
      }
      items {
        id
        signDate
        status
        code
        type
        projectName
      }
    }
  }
`);

/**
 * PaymentFields is spread in the text and also passed in the array, and both are needed. In the
 * agreements' files uri is asked for twice with different arguments, which GraphQL allows only
 * under an alias, here processedUri. The contract's own files need their id for renaming and
 * deleting.
 */
export const GetContractDetailGql = graphql(
  `
    query getContractDetail($id: String!) {
      getCompanyContract(id: $id) {
        id
        company {
          id
          name
        }
        bidId
        customerName
        supName
        funType
        remark
        projectName
        signDept {
          id
          name
        }
        signStaffName
        projectAmount
        rate
        type
        code
        name
        signDate
        moneyAmount
        status
        startDate
        endDate
        tags
        returnList {
          ...PaymentFields
        }
        agreementList {
          id
          code
          name
          signStaffName
          signDept {
            id
            name
          }
          signDate
          remark
          attaches {
            fileType
            fileName
            uri
            previewUri
            processedUri: uri(process: "image/resize,m_mfit,h_100,w_100")
          }
        }
        attaches {
          id
          fileType
          fileName
          uri
          ext
          size
          previewUri
          creator
          createTime
        }
      }
    }
  `,
  [PaymentFields],
);

/**
 * The type NewContract is taken from this form variable.
 */
export const CompanyContractCreateGql = graphql(`
  mutation createCompanyContracts($form: ContractInput!) {
    companyContractCreate(form: $form) {
      id
    }
  }
`);

/**
 * Takes another input type than the creation; the form screen adds the contract's id to it.
 */
export const CompanyContractEditGql = graphql(`
  mutation ModifyCompanyContracts($form: ContractEditInput!) {
    companyContractModify(form: $form) {
      id
    }
  }
`);

/**
 * The answer is a plain value, so it has no selection of fields.
 */
export const DeleteCompanyContractGql = graphql(`
  mutation deleteContract($id: String!) {
    companyContractDelete(id: $id)
  }
`);

/**
 * Asks for up to 999 customers in a single page, as the suggestions have no paging. The form store
 * uses only their names.
 */
export const GetCompanyCustomers = graphql(`
  query getCompanyCustomers($companyId: String!, $name: String) {
    getCompanyCustomers(companyId: $companyId, name: $name, pageable: { size: 999 }) {
      items {
        id
        name
      }
    }
  }
`);

/**
 * Answers with plain values instead of objects, so the store can pass them on without picking a
 * field.
 */
export const GetContractProjects = graphql(`
  query getContractProjects($companyId: String!, $name: String) {
    getContractProjects(companyId: $companyId, name: $name)
  }
`);

/**
 * The id is the company's, not a contract's. The store leaves out the optional tagName and so
 * sends no tag filter.
 */
export const getContractTagsGql = graphql(`
  query getContractTags($id: String!, $tagName: String) {
    getContractTags(id: $id, tagName: $tagName)
  }
`);

/**
 * Adds files to a contract that is already there; files of a new one go along in its creation
 * form. The list is required, but its entries may be null by this type.
 */
export const CompanyContractAttachUpload = graphql(`
  mutation companyContractAttachUpload($id: String!, $attaches: [FileInfoInput]!) {
    companyContractAttachUpload(id: $id, attaches: $attaches) {
      id
    }
  }
`);

/**
 * Needs both ids: the contract's and that of the file within it.
 */
export const CompanyContractAttachModifyName = graphql(`
  mutation companyContractAttachModifyName($id: String!, $attachId: String!, $name: String!) {
    companyContractAttachModifyName(id: $id, attachId: $attachId, name: $name) {
      id
    }
  }
`);

/**
 * Takes the same pair of ids as the renaming, and removes the file's entry from the contract.
 */
export const CompanyContractAttachDelete = graphql(`
  mutation companyContractAttachDelete($id: String!, $attachId: String!) {
    companyContractAttachDelete(id: $id, attachId: $attachId) {
      id
    }
  }
`);

/**
 * The agreement's terms travel in a form of their own, beside the id.
 */
export const CompanyContractAgreement = graphql(`
  mutation companyContractAgreement($id: String!, $agreementForm: AgreementInput!) {
    companyContractAgreement(id: $id, agreementForm: $agreementForm) {
      id
    }
  }
`);

/**
 * Has its own input type, and no separate variable for the agreement, unlike the deletion below.
 */
export const CompanyContractAgreementModify = graphql(`
  mutation companyContractAgreementModify($id: String!, $agreementForm: AgreementEditInput!) {
    companyContractAgreementModify(id: $id, agreementForm: $agreementForm) {
      id
    }
  }
`);

/**
 * Here the agreement is named by agreementId, next to the id.
 */
export const CompanyContractAgreementDelete = graphql(`
  mutation companyContractAgreementDelete($id: String!, $agreementId: String!) {
    companyContractAgreementDelete(id: $id, agreementId: $agreementId) {
      id
    }
  }
`);

/**
 * Reads one bid with its files. These come without ids, unlike the files of a contract, so a list
 * of them needs another key.
 */
export const GetCompanyBid = graphql(`
  query getCompanyBid($id: String!) {
    getCompanyBid(id: $id) {
      id
      employer {
        id
        name
      }
      agency
      projectName
      projectArea {
        fullName
      }
      projectAddress
      bidType
      publicDate
      openDate
      openAddress
      winDate
      deposit
      depositStatus
      resultType
      winMoney
      chargeDepartment {
        id
        name
      }
      chargeStaff {
        id
        name
      }
      remark
      files {
        fileType
        fileName
        ext
        size
        uri
        previewUri
      }
    }
  }
`);
