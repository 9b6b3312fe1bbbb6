/*
 * Edits the time and remark of one stage, then sends them as a sign-off or as a correction,
 * whichever `isEdit` from the route asks for. The page closes only after the write has reported
 * success.
 */
import { PanelDatetime, PanelTextArea } from "@/components/form";
import { EditorPage, passes } from "@/components/record";
import { useForm } from "@/components/record/useForm";
import { useWrite } from "@/components/record/useWrite";
import type { ScreenProps } from "@/core/navigation/navigation";
import { formatDate } from "@/core/utils/dates";
import workStore from "./WorkDetailStore";

/** Signs off a stage of a dangerous work, or corrects when and how that was done. */
export default function MutateFlow({ navigation, params }: ScreenProps<"MutateFlow">) {
  const { id, processId, isEdit = false } = params;
  const write = useWrite();
  // `||` lets an empty time start at the present moment too; WorkStages passes "" for a signed-off
  // stage that has no time.
  const [form, change] = useForm(navigation, {
    checkTime: params.checkTime || formatDate(new Date(), "yyyy-MM-dd hh:mm"),
    remark: params.remark ?? "",
  });
  const submit = async () => {
    // A remark of spaces alone counts as missing, but the text is sent untrimmed.
    if (!passes([[!form.remark.trim(), "请填写备注"]])) return;
    const check = { id, processId, ...form };
    const send = () =>
      isEdit ? workStore.modifyDangerousProcess(check) : workStore.checkDangerousProcess(check);
    // Otherwise the page stays open with what was typed.
    if (!(await write(send))) return;
    navigation.goBack();
  };
  return (
    <EditorPage text="确定" onSubmit={submit}>
      <PanelDatetime
        title="完成时间"
        required
        mode="datetime"
        value={form.checkTime}
        onSelect={(time) => time && change({ checkTime: time })}
      />
      <PanelTextArea
        title="备注"
        required
        placeholder="请输入备注"
        value={form.remark}
        onChangeText={(remark) => change({ remark })}
      />
    </EditorPage>
  );
}
