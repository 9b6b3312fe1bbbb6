/*
 * Loads one contract by the id in params and shows it as rows of labels and values, with nothing
 * to edit. Codes for contracting type and status are turned into labels on the way, and the status
 * also gets its colour.
 */
import { ScrollView } from "react-native";
import { PanelDetailRow } from "@/components/detail";
import { PanelDivider } from "@/components/form";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { ContractSectionStatusMap } from "@/components/maps";
import type { ScreenProps } from "@/core/navigation/navigation";
import { getListColor, getListLabel } from "@/core/utils/lists";
import contractFormStore from "./ContractFormStore";
import { contractingLabel } from "./contractingTypes";

/** One construction contract, to be read. */
export default function ConContractDetail({ params }: ScreenProps<"ConContractDetail">) {
  const { data, frame } = useLoad(() => contractFormStore.getConContractSection(params.id));
  // The rows are built only once data is there, so they need no check of their own for it. The
  // lists may still be missing, which gives undefined instead of a text. Names are joined by
  // commas: units A and B read "A,B", and a null entry after A leaves "A,".
  return (
    <TimeLoadingForPage {...frame}>
      {data && (
        <ScrollView>
          <PanelDetailRow label="合同编号" value={data.contractNo} />
          <PanelDetailRow label="合同名字" value={data.contractName} />
          <PanelDetailRow label="承包类型" value={contractingLabel(data.conType)} />
          <PanelDetailRow
            label="状态"
            value={getListLabel(data.status, ContractSectionStatusMap)}
            stateColor={getListColor(data.status, ContractSectionStatusMap)}
          />
          <PanelDivider />
          <PanelDetailRow
            label="承包范围"
            value={data.unitEngineerList?.map((unit) => unit?.name).join(",")}
          />
          <PanelDetailRow label="计划开始" value={data.beginDate} />
          <PanelDetailRow label="计划结束" value={data.endDate} />
          <PanelDetailRow
            label="分包单位"
            value={data.branchOrgList?.map((org) => org?.companyName).join(",")}
          />
        </ScrollView>
      )}
    </TimeLoadingForPage>
  );
}
