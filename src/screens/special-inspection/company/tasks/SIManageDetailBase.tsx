/*
 * Lists a task's name, type, cycle, end date and remark as plain rows. It loads nothing:
 * SIManageDetail hands over the task it has already read through the navigation params, so the
 * page shows the facts as they were when it was opened.
 */
import { ScrollView } from "react-native";
import { PanelDetailRow } from "@/components/detail";
import { CompanyInspectType } from "@/components/maps";
import type { ScreenProps } from "@/core/navigation/navigation";
import { getListLabel } from "@/core/utils/lists";
import { cycleText } from "../cycleText";

/** What a task is about. */
export default function SIManageDetailBase({
  params: { detail },
}: ScreenProps<"SIManageDetailBase">) {
  const { baseInfo, endDate } = detail;
  return (
    <ScrollView>
      <PanelDetailRow label="任务名称" value={baseInfo?.name} />
      <PanelDetailRow
        label="任务类型"
        value={getListLabel(baseInfo?.inspectType, CompanyInspectType)}
      />
      <PanelDetailRow label="检查周期" value={cycleText(detail)} />
      <PanelDetailRow label="截止日期" value={endDate} />
      <PanelDetailRow label="备注" value={baseInfo?.remark} />
    </ScrollView>
  );
}
