/*
 * Edits the name and description of one spot check and hands the result to the screen that opened
 * it, through `cb` to keep it or `del` to drop it. It sends nothing itself, so the change is
 * stored only when the type's form is submitted.
 */
import { useHeaderMenu, useTitle } from "@/components/chrome";
import { PanelInput, PanelTextArea } from "@/components/form";
import { FormPage, passes } from "@/components/record";
import { textsOf, useForm } from "@/components/record/useForm";
import type { ScreenProps } from "@/core/navigation/navigation";

/** One thing that is spot-checked in a kind of work. */
export default function BaseDataAddSpotCheck({
  navigation,
  params,
}: ScreenProps<"BaseDataAddSpotCheck">) {
  const { checkPoint, cb, del } = params;
  const [point, change] = useForm(navigation, checkPoint ?? { name: "", desc: "" });
  // Decided by the absence of the parameter, so a point with an empty name still counts as an
  // existing one.
  const isNew = checkPoint === undefined;
  useTitle(isNew ? "新建抽检数据项" : "编辑抽检数据项");
  const remove = () => {
    del?.();
    navigation.goBack();
  };
  useHeaderMenu(navigation, isNew ? null : { 删除: remove });
  const save = () => {
    // Only the name is required; the description may stay empty.
    if (!passes([[!point.name, "请填写抽检数据项名称"]])) return;
    cb(point);
    navigation.goBack();
  };
  const text = textsOf(point, change);
  return (
    <FormPage btnText="保存" onSubmit={save}>
      <PanelInput
        title="抽检数据名称"
        required
        placeholder="请输入抽检数据名称"
        {...text("name")}
      />
      <PanelTextArea title="描述" placeholder="请输入描述信息" {...text("desc")} />
    </FormPage>
  );
}
