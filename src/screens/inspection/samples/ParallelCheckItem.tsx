/*
 * Edits one check item of a parallel inspection on a page of its own and gives it back through the
 * callback in the route's params. The item lives in this page's form until it is submitted, so the
 * caller sees no change before all four fields are filled in.
 */
import { PanelInput, PanelInputSelect, PanelOption } from "@/components/form";
import { EditorPage, passes } from "@/components/record";
import { textsOf, useForm } from "@/components/record/useForm";
import type { ScreenProps } from "@/core/navigation/navigation";
import { useHandOver } from "@/core/navigation/useHandOver";
import { TestMethod } from "./inspectEnums";

/** One thing that is measured or checked beside the builder. */
export interface ParallelItem {
  name: string;
  testMethod: string;
  allowValue: string;
  measuredValue: string;
}

/**
 * Spread beneath the item that was passed in, so a new item, for which params.item is undefined,
 * still starts with four empty strings and the checks can rely on text.
 */
const blank: ParallelItem = { name: "", testMethod: "", allowValue: "", measuredValue: "" };

/** A check item of a parallel inspection. */
export default function ParallelCheckItem({
  navigation,
  params,
}: ScreenProps<"ParallelCheckItem">) {
  const [item, change] = useForm(navigation, { ...blank, ...params.item });
  const handOver = useHandOver(navigation);
  const submit = () => {
    const isComplete = passes([
      [!item.name, "请输入名称"],
      [!item.testMethod, "请选择检查方法"],
      [!item.allowValue, "请输入允许值"],
      [!item.measuredValue, "请输入实测值"],
    ]);
    if (isComplete) handOver(() => params.cb(item));
  };
  const choosePoint = () =>
    navigation.push("ParallelInspectPoint", {
      // A point without a name empties the field, and submit then stops at the first check.
      cb: ({ name }) => change({ name: name ?? "" }),
    });
  const text = textsOf(item, change);
  return (
    <EditorPage text="确定" onSubmit={submit}>
      <PanelInputSelect
        title="名称"
        required
        placeholder="请输入"
        {...text("name")}
        selectValue={choosePoint}
      />
      <PanelOption
        title="检验方法"
        required
        options={TestMethod}
        value={item.testMethod}
        onChoose={(testMethod) => change({ testMethod })}
      />
      <PanelInput title="允许值" required placeholder="请输入" {...text("allowValue")} />
      <PanelInput title="实测值" required placeholder="请输入" {...text("measuredValue")} />
    </EditorPage>
  );
}
