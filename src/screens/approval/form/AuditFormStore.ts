import { saysSame } from "@/components/customForm/answers";
import { AppError } from "@/core/config/ErrorCode";
import { BaseStore } from "@/core/data/BaseStore";
import { type ItemOf, itemsOf, type VariablesOf } from "@/core/data/graphql";
import flowSheetStore from "../sheets/FlowSheetStore";
import {
  createFlowSheetGql,
  flowSheetNodesGql,
  flowSheetReApplyGql,
  getCompanyGql,
  getFlowInputsGql,
} from "./auditFormGql";
import { LEAVE_TYPE } from "./sheetValue";

export type SheetDataInput = ItemOf<
  VariablesOf<typeof createFlowSheetGql>["flowSheet"]["sheetData"]
>;

type SheetData = readonly (Partial<SheetDataInput> | null)[] | null;

/** It is sent as an id and comes back as a name; times and reason tell leaves apart. */
const withoutLeaveType = (data: SheetData) =>
  itemsOf(data).filter(({ title }) => title !== LEAVE_TYPE);

/** Who asks, and from which department of which company. */
export interface Submitter {
  companyId: string;
  staffId: string;
  staffName: string;
  departmentId: string;
  departmentName: string;
}

/** Reads the forms of a company's applications and sends what was filled in. */
export class AuditFormStore extends BaseStore {
  async getCompany(companyId: string): Promise<Submitter> {
    const answer = await this.graphClient.ask(getCompanyGql, { companyId });
    const staff = answer?.myStaff;
    if (!staff?.id) throw new AppError("您已不在该企业中");
    return {
      companyId,
      staffId: staff.id,
      staffName: staff.name ?? "",
      departmentId: staff.department?.id ?? "",
      departmentName: staff.department?.name ?? "",
    };
  }

  /** The form of an application, and the user's latest sheet of it. */
  async getFlowInputs(flowAppId: string, { companyId, staffId }: Submitter) {
    const sheetQuery = {
      companyId,
      flowAppId,
      submitId: staffId,
      type: "Submitter",
      pageable: { page: 0, size: 1, order: "submitTime|desc" },
    };
    const answer = await this.graphClient.queryWrap({
      query: getFlowInputsGql,
      variables: { id: flowAppId, sheetQuery },
    });
    return { app: answer.getWorkFlowApp, last: itemsOf(answer.getFlowSheets?.items)[0] };
  }

  async flowSheetNodes(flowAppId: string, staffId: string, sheetData: SheetDataInput[]) {
    return itemsOf(
      await this.graphClient.tell(flowSheetNodesGql, { flowAppId, staffId, sheetData }),
    );
  }

  /** The user's sheets that say what was sent. */
  async findSent(
    flowAppId: string,
    { companyId, staffId }: Submitter,
    { sent }: { sent: SheetDataInput[] },
  ) {
    const query = { companyId, flowAppId, submitId: staffId, type: "Submitter" };
    const { list } = await flowSheetStore.getFlowSheets(query, 0);
    return list.filter(({ sheetData }) =>
      saysSame(withoutLeaveType(sheetData), withoutLeaveType(sent)),
    );
  }

  /** Whether a sheet is with its approvers again. */
  async isAppliedAgain(id: string) {
    const sheet = await flowSheetStore.getFlowSheet(id);
    return sheet?.status !== "Reject" && sheet?.status !== "Cancel";
  }

  /** Resolves with the sheet's id. */
  async submitFlowCreate(flowSheet: VariablesOf<typeof createFlowSheetGql>["flowSheet"]) {
    const variables = { flowSheet };
    const answer = await this.graphClient.tell(createFlowSheetGql, variables);
    return answer?.id ?? "";
  }

  flowSheetReApply(flowSheet: VariablesOf<typeof flowSheetReApplyGql>["flowSheet"]) {
    return this.graphClient.mutateWrap({ mutation: flowSheetReApplyGql, variables: { flowSheet } });
  }
}

export default new AuditFormStore({ loading: false });
