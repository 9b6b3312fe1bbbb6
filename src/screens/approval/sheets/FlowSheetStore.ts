import { pagedAnswer } from "@/components/list";
import { BaseStore } from "@/core/data/BaseStore";
import { itemsOf, type VariablesOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import {
  flowSheetApproveGql,
  flowSheetCancelGql,
  flowSheetPrintGql,
  flowSheetRejectGql,
  flowSheetTransferGql,
  getCompanyDeptsGql,
  getFlowNodeGql,
  getFlowSheetGql,
  getFlowSheetsGql,
} from "./flowSheetGql";

export type SheetQuery = NonNullable<VariablesOf<typeof getFlowSheetsGql>["sheetQuery"]>;

/** Reads submitted sheets and sends what is decided on them. */
export class FlowSheetStore extends BaseStore {
  /** The user's own staff record in a company, if any, and its departments. */
  async getCompanyDepts(companyId: string) {
    const answer = await this.graphClient.queryWrap({
      query: getCompanyDeptsGql,
      variables: { id: appStore.userId, companyId },
    });
    const [company] = itemsOf(answer.getUser?.myCompanies);
    return { staffId: company?.myStaff?.id ?? "", depts: itemsOf(company?.departments) };
  }

  async getFlowSheets(query: SheetQuery, page: number) {
    const pageable = { page, order: "submitTime|desc" };
    const answer = await this.graphClient.queryWrap({
      query: getFlowSheetsGql,
      variables: { sheetQuery: { ...query, pageable } },
    });
    return pagedAnswer(answer.getFlowSheets);
  }

  async getFlowSheet(id: string) {
    const answer = await this.graphClient.queryWrap({ query: getFlowSheetGql, variables: { id } });
    return answer.getFlowSheet;
  }

  /** True when the file to print is on its way to the user. */
  async printFlowSheet(sheetId: string) {
    const answer = await this.graphClient.queryWrap({
      query: flowSheetPrintGql,
      variables: { sheetId },
    });
    return answer.flowSheetPrint === true;
  }

  async getFlowNodes(sheetId: string) {
    const answer = await this.graphClient.queryWrap({
      query: getFlowNodeGql,
      variables: { sheetId },
    });
    return itemsOf(answer.getFlowNodes);
  }

  flowSheetApprove(variables: VariablesOf<typeof flowSheetApproveGql>) {
    return this.graphClient.mutateWrap({ mutation: flowSheetApproveGql, variables });
  }

  flowSheetReject(variables: VariablesOf<typeof flowSheetRejectGql>) {
    return this.graphClient.mutateWrap({ mutation: flowSheetRejectGql, variables });
  }

  flowSheetTransfer(variables: VariablesOf<typeof flowSheetTransferGql>) {
    return this.graphClient.mutateWrap({ mutation: flowSheetTransferGql, variables });
  }

  flowSheetCancel(id: string) {
    return this.graphClient.mutateWrap({ mutation: flowSheetCancelGql, variables: { id } });
  }
}

export default new FlowSheetStore({ loading: false });
