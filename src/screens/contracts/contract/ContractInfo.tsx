/*
 * Shows the terms of a loaded contract as labelled rows and gives its amount as text for other
 * screens. It loads nothing itself: coded values are turned into labels through the shared maps,
 * and a link to the bid follows when the contract has one.
 */
import { PanelDetailRow } from "@/components/detail";
import { ContractMap, ContractStatusMap, ProjectTypesMap } from "@/components/maps";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getListColor, getListLabel } from "@/core/utils/lists";
import { toWan, wanText } from "../amounts";
import type { Contract } from "./ContractDetailStore";

/**
 * The amount is stored in yuan and shown in units of ten thousand: 1,234,500 yuan is 123.45. An
 * empty text is returned without the unit, so callers can put their own words in its place.
 */
export const moneyText = ({ moneyAmount }: Contract) => {
  const amount = wanText(toWan(moneyAmount));
  return amount && `${amount} (万元)`;
};

/** The terms of a contract. */
export function ContractInfo({ contract }: { contract: Contract }) {
  const navigation = useNavigation();
  const { status, bidId } = contract;
  // Unlike the contract's amount, projectAmount is already in ten thousand yuan, so it must not go
  // through toWan.
  const rows = [
    ["合同类型", getListLabel(contract.type, ContractMap)],
    ["合同编号", contract.code],
    ["客户名称", contract.customerName],
    ["项目名称", contract.projectName],
    ["项目类型", getListLabel(contract.funType, ProjectTypesMap)],
    ["标签", contract.tags?.join("，")],
    ["合同金额(万元)", moneyText(contract)],
    ["项目投资额(万元)", wanText(contract.projectAmount)],
    ["监理费率(%)", contract.rate],
    ["总监", contract.supName],
    ["开始时间", contract.startDate],
    ["结束时间", contract.endDate],
    ["签约负责人", contract.signStaffName],
    ["负责部门", contract.signDept?.name],
    ["合同状态", getListLabel(status, ContractStatusMap)],
    ["签订日期", contract.signDate],
    ["备注", contract.remark],
  ] as const;
  // Null and empty text become 未填写, while a rate of 0 still shows as "0". Labels serve as keys, so
  // they must stay unique.
  return (
    <>
      {rows.map(([label, value]) => (
        <PanelDetailRow
          key={label}
          label={label}
          value={String(value ?? "") || "未填写"}
          layout="col"
          stateColor={label === "合同状态" ? getListColor(status, ContractStatusMap) : undefined}
        />
      ))}
      {bidId ? (
        <PanelDetailRow
          label="投标信息"
          value="查看详情"
          valueStyle={{ color: colors.accent }}
          onPress={() => navigation.push("BidDetail", { id: bidId })}
        />
      ) : null}
    </>
  );
}
