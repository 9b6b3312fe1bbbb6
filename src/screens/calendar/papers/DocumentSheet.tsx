/*
 * Shows one form for both directions of document, with titles, types and the place of the
 * organisation field chosen by isReceive. A DocumentForm keeps the values, and the inputs change
 * it through its set method. RecordPage gets the same object as its record. The type is picked in
 * an action menu opened through a ref, and the organisation is either typed or picked on another
 * page.
 */
import { observer } from "mobx-react";
import { useRef, useState } from "react";
import { ActionMenu, type ActionSheetRef } from "@/components/chrome";
import {
  PanelDatetime,
  PanelDivider,
  PanelInput,
  PanelInputSelect,
  PanelSelect,
  PanelTextArea,
} from "@/components/form";
import { PanelMultiImage, photoList } from "@/components/media";
import { RecordPage } from "@/components/record";
import pStore, { type OrgOption } from "@/components/record/PStore";
import { textsOf } from "@/components/record/useForm";
import { useNavigation } from "@/core/navigation/context";
import { getListLabel } from "@/core/utils/lists";
import { showToast } from "@/platform/toast";
import { DocumentForm } from "./DocumentForm";
import { PostType, ReceiveType } from "./documentTypes";

const texts = {
  post: { name: "发文名称", code: "发文编号", date: "发文时间", org: "接收单位" },
  receive: { name: "文件名称", code: "收文编号", date: "收文时间", org: "发文单位" },
};

interface Props {
  isReceive: boolean;
  /** The document to change; none for a new one. */
  id?: string;
}

/** Enters a document that the project has issued or received. */
export const DocumentSheet = observer(({ isReceive, id }: Props) => {
  const navigation = useNavigation();
  // Made once per mount, so direction and id are those of the first render; later props would not
  // reach the form.
  const [document] = useState(() => new DocumentForm(isReceive, id));
  const { form, scope } = document;
  const text = textsOf(form, document.set);
  const titles = isReceive ? texts.receive : texts.post;
  // The same list gives the label of the chosen value and the options of the menu, so the two
  // agree.
  const types = isReceive ? ReceiveType : PostType;

  const typeSheet = useRef<ActionSheetRef>(null);
  const chooseOrg = async () => {
    // Without builders for the project the page isn't opened, and the name can still be typed by
    // hand.
    if (!(await pStore.hasBuilders(scope.projectId))) return;
    navigation.navigate("CommonPage", {
      title: titles.org,
      type: "selectSingleType",
      value: form.org,
      idField: "label",
      datasource: pStore.orgOptions,
      // Stores the label and not an id, because the form keeps the organisation by name. That is
      // also why idField is "label": form.org can then be matched with the options.
      onPress: ({ label }: OrgOption) => document.set({ org: label }),
    });
  };
  // Built once here because its position varies: first in the form when receiving, after the type
  // when issuing.
  const org = (
    <PanelInputSelect
      title={titles.org}
      required
      placeholder={`请输入${titles.org}`}
      value={form.org}
      selectValue={chooseOrg}
      onChangeText={(text) => document.set({ org: text })}
    />
  );

  return (
    <RecordPage
      record={document}
      isStored={id !== undefined}
      isCommitted
      mayDelete={false}
      onSent={() => showToast(id ? "编辑成功" : "新建成功")}
    >
      <PanelDivider />
      {isReceive && org}
      <PanelInput title={titles.name} required placeholder="请输入发文名称" {...text("name")} />
      <PanelInput title={titles.code} required placeholder="请输入发文编号" {...text("code")} />
      <PanelDatetime
        title={titles.date}
        required
        mode="date"
        value={form.date}
        onSelect={(date) => date && document.set({ date })}
      />
      <PanelSelect
        title="发文类型"
        required
        value={getListLabel(form.type, types)}
        onPress={() => typeSheet.current?.show()}
      />
      {!isReceive && org}
      <PanelDivider />
      <PanelTextArea
        title="发文内容"
        required
        placeholder="请输入现场发文内容"
        {...text("content")}
      />
      <PanelMultiImage
        title="图片"
        hideInput
        type="photo"
        {...photoList(form.files, (next) => document.set((now) => ({ files: next(now.files) })))}
      />
      <PanelDivider />
      <ActionMenu
        ref={typeSheet}
        title="请选择"
        actions={types.map(({ label, value }) => ({
          text: label,
          // Saves the value; the label is looked up again from it for display.
          press: () => document.set({ type: value }),
        }))}
      />
    </RecordPage>
  );
});
