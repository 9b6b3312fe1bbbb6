/*
 * Edits one work of a plan in a form of its own and hands the result to the caller through onOk.
 * Nothing is sent to the server from here: the work becomes part of the plan's form and is stored
 * when that form is submitted.
 */
import { PanelDatetime, PanelInput } from "@/components/form";
import { EditorPage } from "@/components/record";
import { useForm } from "@/components/record/useForm";
import type { ScreenProps } from "@/core/navigation/navigation";
import { isBackwards } from "@/core/utils/periods";
import { showToast } from "@/platform/toast";
import type { PlanTask } from "./planFields";

/**
 * The start for each new work, shared between visits, so it must not be changed in place. Ratio
 * and head count are absent, which means not entered.
 */
const newTask: PlanTask = { name: "", startDate: "", endDate: "" };

/**
 * Number("") is 0, so an emptied field would otherwise count as a zero that was typed: "" gives
 * null and "80" gives 80. The limit on the ratio below relies on that same 0 to let the field be
 * emptied, while "101" is refused and the former value stays.
 */
const numberOf = (text: string) => (text === "" ? null : Number(text));

/** One construction work of a plan. */
export default function BuildPlanOtherContent({
  navigation,
  params: { item, onOk },
}: ScreenProps<"BuildPlanOtherContent">) {
  const [task, change] = useForm(navigation, item ?? newTask);
  const submit = () => {
    // Stops before onOk, so the caller doesn't get a work whose end lies before its start.
    if (isBackwards(task.startDate, task.endDate)) return showToast("开始时间不能大于结束时间");
    onOk(task);
    navigation.goBack();
  };
  return (
    <EditorPage text="提交" onSubmit={submit}>
      <PanelInput
        title="作业名称"
        placeholder="请输入"
        value={task.name}
        onChangeText={(name) => change({ name })}
      />
      <PanelDatetime
        title="计划开始时间"
        mode="date"
        value={task.startDate}
        onSelect={(startDate) => startDate && change({ startDate })}
      />
      <PanelDatetime
        title="计划结束时间"
        mode="date"
        value={task.endDate}
        onSelect={(endDate) => endDate && change({ endDate })}
      />
      <PanelInput
        title="计划完成率(%)"
        numeric="int"
        placeholder="请输入计划完成百分比"
        value={task.ratio}
        onChangeText={(text) => Number(text) <= 100 && change({ ratio: numberOf(text) })}
      />
      <PanelInput
        title="计划投入人数"
        numeric="int"
        placeholder="请输入计划投入人数"
        value={task.personQuantity}
        onChangeText={(text) => change({ personQuantity: numberOf(text) })}
      />
    </EditorPage>
  );
}
