/*
 * Reads one plan by id and shows its period, works, files and remark, with deletion behind the
 * header button. A plan that can't be found gives DeletedView in place of the content. The plan is
 * read whole, works included, so opening a work passes the object itself to BuildTaskDetail and
 * needs no further request. Deletion goes from the header through the menu to useDeletion, which
 * is given the question to ask and the toast to show.
 */
import { useRef } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { ActionMenu, type ActionSheetRef, useHeaderAction } from "@/components/chrome";
import { PanelDetailRow, PanelDetailTiTle } from "@/components/detail";
import { PanelDivider, PanelTitle } from "@/components/form";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { BuildPlanStatusMap } from "@/components/maps";
import { PanelFileRow } from "@/components/media";
import { DeletedView } from "@/components/record/DeletedView";
import { useDeletion } from "@/components/record/useDeletion";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getListColor, getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import { EntryRow } from "../EntryRow";
import plansStore, { type BuildPlan, type BuildTask } from "./BuildPlansStore";
import { daysText, PlanType, periodText } from "./planPeriod";

/** One plan: its period, and the works in it. */
export default function BuildPlanDetail({
  navigation,
  params: { id },
}: ScreenProps<"BuildPlanDetail">) {
  const sheet = useRef<ActionSheetRef>(null);
  const { data, frame } = useLoad(() => plansStore.getProjectBuildPlan(id), id);
  // The label is null until there is a plan, so a loading or deleted plan offers no "更多".
  useHeaderAction(navigation, data ? "更多" : null, () => {
    // Membership is looked at on the press: the plan's project carries myMember for someone who
    // belongs to it, and others get the toast instead of the menu.
    if (data?.project?.myMember) sheet.current?.show();
    else showToast("您不在当前项目中，无法进行此操作");
  });
  // The store call is handed over as a function, so that making the hook's value deletes nothing
  // by itself.
  const remove = useDeletion(() => plansStore.projectBuildPlanDelete(id), {
    question: "是否确定删除此计划",
    yes: "是",
    toast: "删除成功",
  });
  return (
    <>
      <TimeLoadingForPage {...frame}>
        {data ? (
          <Plan
            plan={data}
            onOpen={(buildTask) => navigation.navigate("BuildTaskDetail", { buildTask })}
          />
        ) : (
          <DeletedView text="该计划已被删除" />
        )}
      </TimeLoadingForPage>
      <ActionMenu ref={sheet} title="请选择" actions={[{ text: "删除", press: remove }]} />
    </>
  );
}

/**
 * The works are grouped by unit project, in the order in which the plan holds them. The query
 * reads no id for a group's entry or for a work, so the position serves as key; that is enough
 * here because this view doesn't reorder or remove rows. The fallback texts for the unit's name
 * and the remark use || and not ??, so that an empty string is replaced as well as null. A work's
 * label and colour are both looked up from its status in the same map.
 */
const Plan = ({ plan, onOpen }: { plan: BuildPlan; onOpen: (task: BuildTask) => void }) => (
  <ScrollView>
    <PanelDetailRow label="施工单位" value={plan.buildOrg?.companyName} />
    <PanelDetailRow label="类型" value={getListLabel(plan.type, PlanType)} />
    <PanelDetailRow label="周期" value={periodText(plan)} />
    <PanelDetailRow label="计划时间" value={daysText(plan, "～")} />
    <PanelDivider />
    <PanelDetailTiTle title="施工内容" />
    {itemsOf(plan.unitTaskList).map(({ unitEngineer, itemList }, index) => (
      <View key={String(index)}>
        <PanelTitle text={unitEngineer?.name || "暂未选择单位工程"} />
        {itemsOf(itemList).map((task, at) => (
          <EntryRow
            key={String(at)}
            title={task.name ?? ""}
            state={{
              label: getListLabel(task.status, BuildPlanStatusMap),
              color: getListColor(task.status, BuildPlanStatusMap),
            }}
            onPress={() => onOpen(task)}
          />
        ))}
      </View>
    ))}
    <PanelDivider />
    <PanelDetailTiTle title="附件" />
    {itemsOf(plan.files).map((file) => (
      <PanelFileRow key={file.uri} file={file} />
    ))}
    <PanelDivider />
    <PanelDetailTiTle title="备注" />
    <CustomText selectable style={styles.remark}>
      {plan.remark || "无备注"}
    </CustomText>
  </ScrollView>
);

const styles = StyleSheet.create({
  remark: {
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(12),
    fontSize: getPixel(15),
    lineHeight: getPixel(22),
    color: colors.title,
    backgroundColor: colors.white,
  },
});
