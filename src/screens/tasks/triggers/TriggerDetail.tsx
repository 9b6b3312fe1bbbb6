/*
 * Shows a single trigger and the actions its state allows. The loaded record decides everything on
 * the page: with one, its facts, the header menu and perhaps a pause or restore button appear;
 * without one, a notice says that it was deleted. Deleting, pausing and restoring share one write
 * helper, while editing opens the form page with the same id.
 */
import { ScrollView, StyleSheet } from "react-native";
import { useHeaderMenu } from "@/components/chrome";
import { PanelDetailRow } from "@/components/detail";
import { PanelButton, PanelTitle } from "@/components/form";
import { TimeLoadingForPage, useFreshLoad } from "@/components/loading";
import { CycleTypeMap } from "@/components/maps";
import { DeletedView } from "@/components/record/DeletedView";
import { useWrite } from "@/components/record/useWrite";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getListLabel } from "@/core/utils/lists";
import triggerStore, { type TaskTrigger } from "./TriggerStore";
import { triggerText } from "./triggerTime";

/** One trigger, to be paused, restored, changed or deleted. */
export default function TriggerDetail({
  navigation,
  params: { id },
}: ScreenProps<"TriggerDetail">) {
  const write = useWrite({ isShown: true });
  const { data, frame } = useFreshLoad(() => triggerStore.getTriggerDetail(id), id);
  // Leaves the page only after a successful deletion; a falsy result from the write keeps the
  // trigger on screen.
  const remove = async () => {
    if (!(await write(() => triggerStore.deleteTrigger(id), "删除中"))) return;
    navigation.goBack();
  };
  const edit = () => navigation.navigate("TriggerAdd", { id });
  // Null in place of the menu while there is no record, so neither action is offered for a trigger
  // that is still loading or gone.
  useHeaderMenu(navigation, data ? { 删除: remove, 编辑: edit } : null, { icon: "more" });

  // Also false when nothing is loaded, which is why the button below tests for "Paused"
  // separately. A trigger in any other status gets no button.
  const isRunning = data?.status === "Running";
  // One button serves both directions, picked by the status of this render. The promise is dropped
  // with void, so the button's handler returns nothing to wait for.
  const turn = () =>
    void (isRunning
      ? write(() => triggerStore.pauseTrigger(id), "暂停中")
      : write(() => triggerStore.restoreTrigger(id), "恢复中"));
  return (
    <TimeLoadingForPage {...frame}>
      {data ? <Facts trigger={data} /> : <DeletedView text="触发器已删除" />}
      {(isRunning || data?.status === "Paused") && (
        <PanelButton isEmpty btnText={isRunning ? "暂停" : "恢复"} onSubmit={turn} />
      )}
    </TimeLoadingForPage>
  );
}

/**
 * A missing trigger time becomes an empty object, which triggerText reads as an empty string.
 * Participants are joined with "、", and an empty list gives an empty value.
 */
const Facts = ({ trigger }: { trigger: TaskTrigger }) => (
  <ScrollView style={styles.page}>
    <PanelDetailRow label="周期类型" value={getListLabel(trigger.cycleType, CycleTypeMap)} />
    <PanelDetailRow label="触发时间" value={triggerText(trigger.triggerTime ?? {})} />
    <PanelDetailRow label="任务名称" layout="col" value={trigger.title} />
    <PanelDetailRow label="任务描述" layout="col" value={trigger.remark} />
    <PanelTitle text="选择正确的任务类型和紧急程度，可以更灵活的完成任务" />
    <PanelDetailRow label="任务类型" value={trigger.projectTaskType?.typeDesc} />
    <PanelDetailRow label="执行人" value={trigger.executor?.name} />
    <PanelDetailRow
      label="其他参与人"
      value={itemsOf(trigger.participant)
        .map(({ name }) => name)
        .join("、")}
    />
    <PanelDetailRow
      label="可见范围"
      value={trigger.isParticipantVisible ? "仅参与人可见" : "全部可见"}
    />
  </ScrollView>
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.page } });
