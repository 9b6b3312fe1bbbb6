/*
 * Joins the queries, mutations and types of projects, contracts and payments into one area, and
 * adds the fields that are worked out for contracts, agreements and bids. Where two of the spread
 * parts share a key, the later one wins, so their names must differ.
 */
import { defineArea } from "../core/area";
import { address } from "../files";
import { departmentOf } from "../people/departmentOf";
import { regionOf } from "../people/region";
import { contractMutation, contractQuery } from "./contracts";
import { paymentMutation, paymentQuery, paymentTypes, returnsOf } from "./payments";
import { projectMutation, projectQuery, projectTypes } from "./projects";
import type { AgreementRow, BidRow, ContractRow } from "./records";
import { seedContracts } from "./seed";

export default defineArea({
  after: ["people", "account"],
  seed: seedContracts,
  behindIds: {
    chargeDepartment: "departments",
    chargeStaff: "staffs",
    contractPlan: "contractPlans",
  },
  query: { ...projectQuery, ...contractQuery, ...paymentQuery },
  mutation: { ...projectMutation, ...contractMutation, ...paymentMutation },

  types: {
    ...projectTypes,
    ...paymentTypes,
    ContractFile: { uri: address },
    ContractAttachment: { uri: address },
    AgreementFile: { uri: address },
    BidFile: { uri: address },
    CompanyContract: {
      signDept: ({ companyId, signDeptId }: ContractRow, _, { db }) =>
        departmentOf(db, companyId, signDeptId),
      returnList: ({ id }: ContractRow, _, context) => returnsOf(context, id),
      // Agreements are looked up whenever the field is asked for; the contract keeps no list that
      // would have to be updated.
      agreementList: ({ id }: ContractRow, _, { db }) =>
        db.of("contractAgreements").filter((agreement) => agreement.contractId === id),
    },
    ContractAgreement: {
      // An agreement row is tied to a company through its contract, so that is looked up first.
      signDept: ({ contractId, signDeptId }: AgreementRow, _, { db }) =>
        departmentOf(db, db.of("contracts").get(contractId)?.companyId ?? "", signDeptId),
    },
    CompanyBid: {
      projectArea: ({ regionCode }: BidRow) => regionOf(regionCode),
    },
  },
});
