/*
 * Shows one work of a plan, read-only, from the object passed in the navigation params. It makes
 * no request, so it shows the work as it was when the plan was read, and a field it needs must be
 * selected by the plan's query.
 */
import { ScrollView } from "react-native";
import { WideLabelRow } from "@/components/detail";
import { PanelDivider } from "@/components/form";
import { BuildPlanStatusMap } from "@/components/maps";
import type { ScreenProps } from "@/core/navigation/navigation";
import { getListColor, getListLabel } from "@/core/utils/lists";

/** One construction work of a plan. */
export default function BuildTaskDetail({ params: { buildTask } }: ScreenProps<"BuildTaskDetail">) {
  const { name, objective, startDate, endDate, status, remark } = buildTask;
  return (
    <ScrollView>
      <WideLabelRow label="作业名称" value={name} />
      <WideLabelRow label="计划完成目标" value={objective} />
      <WideLabelRow label="开始时间" value={startDate} />
      <WideLabelRow label="结束时间" value={endDate} />
      <PanelDivider />
      <WideLabelRow
        label="完成情况"
        value={getListLabel(status, BuildPlanStatusMap)}
        stateColor={getListColor(status, BuildPlanStatusMap)}
      />
      <WideLabelRow label="备注" value={remark} />
    </ScrollView>
  );
}
