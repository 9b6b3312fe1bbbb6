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
    const answer = await this.graphClient.ask(getCompanyDeptsGql, {
      id: appStore.userId,
      companyId,
    });
    const [company] = itemsOf(answer?.myCompanies);
    return { staffId: company?.myStaff?.id ?? "", depts: itemsOf(company?.departments) };
  }

  async getFlowSheets(query: SheetQuery, page: number) {
    const pageable = { page, order: "submitTime|desc" };
    return pagedAnswer(
      await this.graphClient.ask(getFlowSheetsGql, { sheetQuery: { ...query, pageable } }),
    );
  }

  getFlowSheet(id: string) {
    return this.graphClient.ask(getFlowSheetGql, { id });
  }

  /** True when the file to print is on its way to the user. */
  async printFlowSheet(sheetId: string) {
    return (await this.graphClient.ask(flowSheetPrintGql, { sheetId })) === true;
  }

  async getFlowNodes(sheetId: string) {
    return itemsOf(await this.graphClient.ask(getFlowNodeGql, { sheetId }));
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
