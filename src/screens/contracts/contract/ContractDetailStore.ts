/*
 * Reads a contract or a tender, deletes a contract, and adds, renames and deletes a contract's
 * files. Reading goes through find, changing through mutateWrap. The methods hand on the client's
 * promise and store nothing here, so a page that shows a contract has to read it again after a
 * change.
 */
import { BaseStore } from "@/core/data/BaseStore";
import type { ItemOf, ResultOf, VariablesOf } from "@/core/data/graphql";
import {
  CompanyContractAttachDelete,
  CompanyContractAttachModifyName,
  CompanyContractAttachUpload,
  DeleteCompanyContractGql,
  GetCompanyBid,
  GetContractDetailGql,
} from "./contractGql";

export type Contract = NonNullable<ResultOf<typeof GetContractDetailGql>["getCompanyContract"]>;
export type ContractFile = ItemOf<Contract["attaches"]>;
/**
 * One file out of the list that the mutation takes.
 */
export type NewFile = VariablesOf<typeof CompanyContractAttachUpload>["attaches"][number];

/** One contract with its files and the tender that it came from. */
class ContractDetailStore extends BaseStore {
  /**
   * AgreementStore takes agreementList straight off the result, so it counts on getting a contract
   * here and not null.
   */
  getContractDetail(id: string) {
    const variables = { id };
    return this.graphClient.find("合同", GetContractDetailGql, variables);
  }

  deleteCompanyContract(id: string) {
    return this.graphClient.mutateWrap({ mutation: DeleteCompanyContractGql, variables: { id } });
  }

  companyContractAttachUpload(id: string, file: NewFile) {
    // The mutation expects a list, so the single file is wrapped in one.
    const variables = { id, attaches: [file] };
    return this.graphClient.mutateWrap({ mutation: CompanyContractAttachUpload, variables });
  }

  /**
   * The first id is the contract's; attachId picks the file within it.
   */
  companyContractAttachModifyName(id: string, attachId: string, name: string) {
    const variables = { id, attachId, name };
    return this.graphClient.mutateWrap({ mutation: CompanyContractAttachModifyName, variables });
  }

  companyContractAttachDelete(id: string, attachId: string) {
    const variables = { id, attachId };
    return this.graphClient.mutateWrap({ mutation: CompanyContractAttachDelete, variables });
  }

  getCompanyBid(id: string) {
    return this.graphClient.find("投标信息", GetCompanyBid, { id });
  }
}

export default new ContractDetailStore({ loading: false });
