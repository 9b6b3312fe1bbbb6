/*
 * Collects one spot check and hands it to the callback in the params, then goes back. Nothing is
 * sent to the server here; ProcessChecks passes a callback that appends the check to its list.
 */
import { conformsOrNot, PanelInput, PanelRadio, PanelTextArea } from "@/components/form";
import { EditorPage, passes } from "@/components/record";
import { textsOf, useForm } from "@/components/record/useForm";
import type { ScreenProps } from "@/core/navigation/navigation";
import type { ProcessCheckEntry } from "./ProcessChecks";

/** One more spot check. */
export default function NewProcessCheck({ navigation, params }: ScreenProps<"NewProcessCheck">) {
  // `isPass` starts as null, meaning not decided yet. Submitting allows that, as only the name is
  // required.
  const [check, change] = useForm<ProcessCheckEntry>(navigation, {
    name: "",
    isPass: null,
    desc: "",
  });
  const submit = () => {
    if (!passes([[!check.name, "请输入抽检数据名称"]])) return;
    params.cb?.(check);
    navigation.goBack();
  };
  const text = textsOf(check, change);
  return (
    <EditorPage text="确定" onSubmit={submit}>
      <PanelInput
        title="抽检数据名称"
        required
        placeholder="请输入抽检数据名称"
        {...text("name")}
      />
      <PanelRadio
        title="检查结果"
        radioOptions={conformsOrNot}
        value={check.isPass}
        change={(isPass) => change({ isPass })}
      />
      <PanelTextArea title="结果描述" placeholder="请输入结果描述" {...text("desc")} />
    </EditorPage>
  );
}
