/*
 * Sends new and changed contracts to the server and supplies the form's suggestions for customers,
 * projects and tags. The company is read from the session at the time of each call, not kept here.
 * To find a contract already sent, it searches the list first and then reads the details of the
 * rows that match, since the list lacks some of the fields to compare.
 */
import { alike } from "@/components/record/alike";
import { BaseStore } from "@/core/data/BaseStore";
import { itemsOf, type VariablesOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import contractDetail from "./ContractDetailStore";
import contractList from "./ContractListStore";
import {
  CompanyContractCreateGql,
  CompanyContractEditGql,
  GetCompanyCustomers,
  GetContractProjects,
  getContractTagsGql,
} from "./contractGql";

export type NewContract = VariablesOf<typeof CompanyContractCreateGql>["form"];
type ChangedContract = VariablesOf<typeof CompanyContractEditGql>["form"];

/** Writes contracts, and finds what their forms offer. */
class ContractFormStore extends BaseStore {
  /**
   * The company id is set after the spread, so it wins over one already in the contract.
   */
  createContract(contract: NewContract) {
    const form = { ...contract, companyId: appStore.companyId };
    return this.graphClient.mutateWrap({ mutation: CompanyContractCreateGql, variables: { form } });
  }

  async findSent(sent: NewContract) {
    // The first of these that is filled in becomes the search text, the code before the names.
    const text = sent.code || sent.projectName || sent.customerName || "";
    // Asks for the first page without filters, so at most the 15 newest matches are looked at.
    const { list } = await contractList.getCompanyContractList(0, text, []);
    // These five fields are all selected by the list query, so no detail has to be read for rows
    // that differ here.
    const rows = alike(list, sent, ["code", "type", "status", "projectName", "signDate"]);
    // One failed read rejects the whole search.
    const contracts = await Promise.all(
      rows.map(({ id }) => contractDetail.getContractDetail(id ?? "")),
    );
    // The list query doesn't select these five, hence the second comparison on the details.
    return alike(contracts, sent, ["customerName", "supName", "startDate", "endDate", "remark"]);
  }

  editContract(form: ChangedContract) {
    return this.graphClient.mutateWrap({ mutation: CompanyContractEditGql, variables: { form } });
  }

  /** Names of projects for which there may be a contract. */
  async getContractProjects(name: string) {
    const variables = { companyId: appStore.companyId, name };
    return itemsOf(await this.graphClient.ask(GetContractProjects, variables));
  }

  async getCompanyCustomers(name: string) {
    const variables = { companyId: appStore.companyId, name };
    const answer = await this.graphClient.ask(GetCompanyCustomers, variables);
    return itemsOf(answer?.items).map((customer) => customer.name ?? "");
  }

  async getContractTags() {
    const variables = { id: appStore.companyId };
    return itemsOf(await this.graphClient.ask(getContractTagsGql, variables));
  }
}

export default new ContractFormStore({ loading: false });
