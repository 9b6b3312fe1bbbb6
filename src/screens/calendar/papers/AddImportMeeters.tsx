/*
 * Shows the form for an important matter, for a new one or, when the route carries an id, for a
 * stored one. A MatterForm holds the values, the inputs write to it through set, and RecordPage
 * gets it as its record. As an observer, the component renders again when the form's observable
 * values change.
 */
import { observer } from "mobx-react";
import { useState } from "react";
import { PanelDatetime, PanelDivider, PanelInput, PanelTextArea } from "@/components/form";
import { PanelMultiImage, photoList } from "@/components/media";
import { RecordPage } from "@/components/record";
import { textsOf } from "@/components/record/useForm";
import type { ScreenProps } from "@/core/navigation/navigation";
import { showToast } from "@/platform/toast";
import { MatterForm } from "./MatterForm";

/** Notes down an important matter of the project. */
const AddImportMeeters = observer(({ params: { id } }: ScreenProps<"AddImportMeeters">) => {
  // The initialiser runs once per mount, so typed values survive renders, and a later change of id
  // would not make a new form.
  const [matter] = useState(() => new MatterForm(id));
  const { form } = matter;
  const text = textsOf(form, matter.set);
  return (
    <RecordPage
      record={matter}
      isStored={id !== undefined}
      isCommitted
      mayDelete={false}
      onSent={() => showToast(id ? "编辑成功" : "新建成功")}
    >
      <PanelDivider />
      <PanelInput title="事项主题" required placeholder="请输入事项主题" {...text("title")} />
      <PanelDatetime
        title="时间"
        required
        mode="date"
        value={form.date}
        onSelect={(date) => date && matter.set({ date })}
      />
      <PanelDivider />
      <PanelTextArea title="事项内容" required placeholder="请输入事项内容" {...text("content")} />
      <PanelMultiImage
        title="图片"
        hideInput
        type="photo"
        {...photoList(form.pics, (next) => matter.set((now) => ({ pics: next(now.pics) })))}
      />
      <PanelDivider />
    </RecordPage>
  );
});

export default AddImportMeeters;
