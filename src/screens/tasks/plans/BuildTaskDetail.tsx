import { ScrollView, StyleSheet } from "react-native";
import { PanelDetailRow } from "@/components/detail";
import { PanelDivider } from "@/components/form";
import { BuildPlanStatusMap } from "@/components/maps";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getListColor, getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";

/** One construction work of a plan. */
export default function BuildTaskDetail({ params: { buildTask } }: ScreenProps<"BuildTaskDetail">) {
  const { name, objective, startDate, endDate, status, remark } = buildTask;
  const row = (label: string, value: string | null | undefined, valueStyle?: object) => (
    <PanelDetailRow
      label={label}
      value={value}
      valueStyle={valueStyle}
      labelContainerStyle={styles.label}
    />
  );
  return (
    <ScrollView style={styles.page}>
      {row("作业名称", name)}
      {row("计划完成目标", objective)}
      {row("开始时间", startDate)}
      {row("结束时间", endDate)}
      <PanelDivider />
      {row("完成情况", getListLabel(status, BuildPlanStatusMap), {
        color: getListColor(status, BuildPlanStatusMap),
      })}
      {row("备注", remark)}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  label: { width: getPixel(100) },
});
