/*
 * Collects one check item and hands it to the opener's `cb` on confirming, then goes back. Leaving
 * without confirming calls nothing, so the list stays as it was. The item isn't sorted here;
 * CheckItem does that as it takes it in.
 */
import { conformsOrNot, PanelInput, PanelRadio, PanelTextArea } from "@/components/form";
import { EditorPage } from "@/components/record";
import { textsOf, useForm } from "@/components/record/useForm";
import type { ScreenProps } from "@/core/navigation/navigation";
import { type CheckPoint, masterOrNot } from "../works/worksFields";

/** A new check item of a lot. */
export default function CreateCheckItem({ navigation, params }: ScreenProps<"CreateCheckItem">) {
  // Type and result start unset; an item confirmed without a type lands among the general ones.
  const [item, change] = useForm<CheckPoint>(navigation, { name: "" });
  const submit = () => {
    params.cb(item);
    navigation.goBack();
  };
  const text = textsOf(item, change);
  return (
    <EditorPage text="确定" onSubmit={submit}>
      <PanelInput title="检查项名称" placeholder="请输入检查项名称" {...text("name")} />
      <PanelRadio
        title="类型"
        radioOptions={masterOrNot}
        value={item.isMaster}
        change={(isMaster) => change({ isMaster })}
      />
      <PanelRadio
        title="检查结果"
        radioOptions={conformsOrNot}
        value={item.isPass}
        change={(isPass) => change({ isPass })}
      />
      <PanelTextArea title="结果描述" placeholder="请输入结果描述" {...text("desc")} />
    </EditorPage>
  );
}
