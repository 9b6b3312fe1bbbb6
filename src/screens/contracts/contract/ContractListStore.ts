import { pagedAnswer } from "@/components/list";
import { BaseStore } from "@/core/data/BaseStore";
import type { ItemOf, ResultOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import { chosenFilters, type Narrowing } from "../useNarrowing";
import { GetCompanyContractListGql } from "./contractGql";

type Page = NonNullable<ResultOf<typeof GetCompanyContractListGql>["getCompanyContracts"]>;
export type ListedContract = ItemOf<Page["items"]>;

const SIZE = 15;

/** What the list asks for: the text may be any of four fields, and the newest come first. */
export function contractQuery(page: number, { text, tabs }: Narrowing) {
  const { chosen, startDate, endDate } = chosenFilters(tabs);
  return {
    projectName: text,
    code: text,
    supName: text,
    customerName: text,
    type: chosen("type"),
    status: chosen("status"),
    startDate,
    endDate,
    pageable: { page, size: SIZE, order: "id|desc" },
  };
}

/** The contracts of the current company. */
class ContractListStore extends BaseStore {
  async getCompanyContractList(page: number, narrowing: Narrowing) {
    const query = { ...contractQuery(page, narrowing), companyId: appStore.companyId };
    return pagedAnswer(await this.graphClient.ask(GetCompanyContractListGql, { query }));
  }
}

export default new ContractListStore({ loading: false });
