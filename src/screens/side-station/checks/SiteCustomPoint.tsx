/*
 * Edits a check point that the user words freely, with its stage, its text and, if wanted, a
 * verdict with a remark. The verdict switch sets the content type, and each flip clears the answer
 * and the remark, so none is left over from the other kind.
 */
import { conformsOrNot, PanelRadio, PanelSwitch, PanelTextArea } from "@/components/form";
import { EditorPage, passes } from "@/components/record";
import { textsOf, useForm } from "@/components/record/useForm";
import type { ScreenProps } from "@/core/navigation/navigation";
import { type CheckContent, type Stage, stages } from "./checkContent";

/** What the user looked at beyond the type's points, and at which stage. */
export interface CustomContent extends CheckContent {
  type: Stage;
}

/** A check point in the user's own words. */
export default function SiteCustomPoint({ navigation, params }: ScreenProps<"SiteCustomPoint">) {
  // The defaults come first so that the fields of an existing item override them; a new one starts
  // as "Record", without a verdict.
  const [content, change] = useForm<Partial<CustomContent>>(navigation, {
    name: "",
    isPass: null,
    desc: "",
    contentType: "Record",
    ...params.item,
  });
  const hasVerdict = content.contentType === "Check";

  const submit = () => {
    const { type, name, isPass, contentType, desc } = content;
    const isComplete = passes([
      [!type, "请选择阶段"],
      [!name, "请输入检查内容"],
    ]);
    // `!type` is asked again because `passes` doesn't tell the compiler that a stage is set, which
    // the callback's item needs.
    if (!isComplete || !type) return;
    // Passes on these five fields alone; whatever else an edited item carried is dropped.
    params.cb({ type, name, isPass, contentType, desc });
    navigation.goBack();
  };

  const text = textsOf(content, change);
  return (
    <EditorPage text="确定" onSubmit={submit}>
      <PanelRadio
        title="阶段"
        required
        radioOptions={stages}
        value={content.type}
        change={(type) => change({ type })}
      />
      <PanelTextArea title="检查内容" required placeholder="请输入" {...text("name")} />
      <PanelSwitch
        label="结论"
        value={hasVerdict}
        onPress={(on) => change({ contentType: on ? "Check" : "Record", isPass: null, desc: "" })}
      />
      {hasVerdict && (
        <>
          <PanelRadio
            radioOptions={conformsOrNot}
            value={content.isPass}
            change={(isPass) => change({ isPass })}
          />
          <PanelTextArea title="备注" placeholder="请输入" {...text("desc")} />
        </>
      )}
    </EditorPage>
  );
}
