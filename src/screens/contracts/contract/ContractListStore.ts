/*
 * Reads the contracts of the session's company page by page. Search text and chosen filters are
 * first turned into one query object, to which the store adds the company before asking. Both the
 * list screen and the search for a contract already sent go through it.
 */
import type { FilterTab } from "@/components/filter";
import { chosenIn, chosenPeriod } from "@/components/filter/filterTabs";
import { pagedAnswer } from "@/components/list";
import { BaseStore } from "@/core/data/BaseStore";
import type { ItemOf, ResultOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import { GetCompanyContractListGql } from "./contractGql";

/**
 * The answer itself may be null, so that case is removed before the type of a row is taken from
 * it.
 */
type Page = NonNullable<ResultOf<typeof GetCompanyContractListGql>["getCompanyContracts"]>;
export type ListedContract = ItemOf<Page["items"]>;

/**
 * Also limits how many rows findSent in ContractFormStore gets to compare.
 */
const SIZE = 15;

/** What the list asks for: the text may be any of four fields, and the newest come first. */
export const contractQuery = (page: number, text: string, tabs: readonly FilterTab[]) => ({
  projectName: text,
  code: text,
  supName: text,
  customerName: text,
  type: chosenIn(tabs, "type"),
  status: chosenIn(tabs, "status"),
  ...chosenPeriod(tabs),
  pageable: { page, size: SIZE, order: "id|desc" },
});

/** The contracts of the current company. */
class ContractListStore extends BaseStore {
  /**
   * Pages count from 0, as the call in findSent shows.
   */
  async getCompanyContractList(page: number, text: string, tabs: readonly FilterTab[]) {
    const query = { ...contractQuery(page, text, tabs), companyId: appStore.companyId };
    return pagedAnswer(await this.graphClient.ask(GetCompanyContractListGql, { query }));
  }
}

export default new ContractListStore({ loading: false });
