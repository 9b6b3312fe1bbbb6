/*
 * Asks the back end for a company's application groups and for the number of sheets waiting for
 * the user. The class keeps no result of its own, so whoever calls holds on to the answer. Company
 * and staff id come from the app store at the moment of the call, though the groups can be asked
 * for another company.
 */
import { BaseStore } from "@/core/data/BaseStore";
import { graphql, type ItemOf, itemsOf, type ResultOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";

const getFlowGroupsGql = graphql(`
  query getFlow($companyId: String!) {
    getFlowGroups(companyId: $companyId) {
      id
      name
      flowApps(isQueryAll: false) {
        id
        name
        icon
        isEnabled
        flowDefinition {
          isFree
        }
      }
    }
  }
`);

const getFlowSheetsGql = graphql(`
  query getFlowSheets($sheetQuery: FlowSheetQuery) {
    getFlowSheets(sheetQuery: $sheetQuery) {
      items {
        id
      }
    }
  }
`);

export type FlowGroup = ItemOf<ResultOf<typeof getFlowGroupsGql>["getFlowGroups"]>;
export type FlowApp = ItemOf<FlowGroup["flowApps"]>;

/** What the people of a company can ask for, and how much waits for the user's own decision. */
export class FlowGroupStore extends BaseStore {
  async getFlowGroups(companyId = appStore.companyId) {
    return itemsOf(await this.graphClient.ask(getFlowGroupsGql, { companyId }));
  }

  /** How many sheets wait for the user; at most 999. */
  async getPendingCount() {
    const sheetQuery = {
      companyId: appStore.companyId,
      type: "Auditor",
      auditor: { auditorId: appStore.staffId, queryType: "Pending" },
      pageable: { page: 0, size: 999, order: "submitTime|desc" },
    };
    const answer = await this.graphClient.ask(getFlowSheetsGql, { sheetQuery });
    // The count is the length of the single page asked for, so 1200 waiting sheets still give 999.
    // The query therefore asks for nothing but ids.
    return itemsOf(answer?.items).length;
  }
}

export default new FlowGroupStore({ loading: false });
