/*
 * Creates, changes, deletes and finds the supplementary agreements of a contract. They belong to
 * the contract, so each mutation names it, and finding one means reading the contract and
 * searching its list. The types of the forms follow from the variables of the mutations.
 */
import { alike } from "@/components/record/alike";
import graphClient from "@/core/data/GraphqlClient";
import { type ItemOf, itemsOf, type VariablesOf } from "@/core/data/graphql";
import contractDetail, { type Contract } from "../contract/ContractDetailStore";
import {
  CompanyContractAgreement,
  CompanyContractAgreementDelete,
  CompanyContractAgreementModify,
} from "../contract/contractGql";

export type Agreement = ItemOf<Contract["agreementList"]>;
export type NewAgreement = VariablesOf<typeof CompanyContractAgreement>["agreementForm"];
type ChangedAgreement = VariablesOf<typeof CompanyContractAgreementModify>["agreementForm"];

/** What was agreed upon after a contract had been signed. The ids are the contract's. */
const agreementStore = {
  companyContractAgreement(id: string, agreementForm: NewAgreement) {
    const variables = { id, agreementForm };
    return graphClient.mutateWrap({ mutation: CompanyContractAgreement, variables });
  },

  // The agreement's own id is part of agreementForm, next to the changed fields.
  companyContractAgreementModify(id: string, agreementForm: ChangedAgreement) {
    const variables = { id, agreementForm };
    return graphClient.mutateWrap({ mutation: CompanyContractAgreementModify, variables });
  },

  // Lets a sender learn whether an agreement like the one sent is in the contract already;
  // CreateContractAgree gives it to useSendOnce for that.
  async findAgreement(id: string, sent: NewAgreement) {
    const { agreementList } = await contractDetail.getContractDetail(id);
    // The department and the files are not compared. The const assertion keeps the names as
    // literals instead of widening them to string.
    const fields = ["name", "code", "signDate", "signStaffName", "remark"] as const;
    return alike(itemsOf(agreementList), sent, fields);
  },

  companyContractAgreementDelete(id: string, agreementId: string) {
    const variables = { id, agreementId };
    return graphClient.mutateWrap({ mutation: CompanyContractAgreementDelete, variables });
  },
};

export default agreementStore;
