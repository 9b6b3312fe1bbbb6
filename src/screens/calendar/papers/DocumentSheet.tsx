import { observer } from "mobx-react";
import { useState } from "react";
import {
  PanelDatetime,
  PanelDivider,
  PanelInput,
  PanelInputSelect,
  PanelSelect,
  PanelTextArea,
} from "@/components/form";
import { RecordPage } from "@/components/record";
import pStore, { type OrgOption } from "@/components/record/PStore";
import { useNavigation } from "@/core/navigation/context";
import { dealSysError } from "@/core/screen/session";
import { type EnumEntry, getListLabel } from "@/core/utils/lists";
import { showToast } from "@/platform/toast";
import { DocumentForm } from "./DocumentForm";
import { PostType, ReceiveType } from "./documentTypes";
import { PaperPhotos } from "./PaperPhotos";

const texts = {
  post: {
    name: "发文名称",
    code: "发文编号",
    date: "发文时间",
    type: "发文类型",
    org: "接收单位",
    content: "发文内容",
  },
  receive: {
    name: "文件名称",
    code: "收文编号",
    date: "收文时间",
    type: "收文类型",
    org: "发文单位",
    content: "收文内容",
  },
};

interface Props {
  isReceive: boolean;
  /** The document to change; none for a new one. */
  id?: string;
}

/** Enters a document that the project has issued or received. */
export const DocumentSheet = observer(({ isReceive, id }: Props) => {
  const navigation = useNavigation();
  const [document] = useState(() => new DocumentForm(isReceive, id));
  const { form, scope } = document;
  const titles = isReceive ? texts.receive : texts.post;
  const types: readonly EnumEntry[] = isReceive ? ReceiveType : PostType;

  const chooseType = () =>
    navigation.navigate("CommonPage", {
      title: titles.type,
      type: "selectSingleType",
      value: form.type,
      datasource: types,
      onPress: ({ value }: { value: string }) => document.set({ type: value }),
    });
  const chooseOrg = async () => {
    await pStore.needProjectInfo(scope.projectId).catch(dealSysError);
    navigation.navigate("CommonPage", {
      title: titles.org,
      type: "selectSingleType",
      value: form.org,
      idField: "label",
      datasource: pStore.orgOptions,
      onPress: ({ label }: OrgOption) => document.set({ org: label }),
    });
  };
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
      <PanelInput
        title={titles.name}
        required
        placeholder={`请输入${titles.name}`}
        value={form.name}
        onChangeText={(name) => document.set({ name })}
      />
      <PanelInput
        title={titles.code}
        required
        placeholder={`请输入${titles.code}`}
        value={form.code}
        onChangeText={(code) => document.set({ code })}
      />
      <PanelDatetime
        title={titles.date}
        required
        mode="date"
        value={form.date}
        onSelect={(date) => date && document.set({ date })}
      />
      <PanelSelect
        title={titles.type}
        required
        value={getListLabel(form.type, types)}
        onPress={chooseType}
      />
      {!isReceive && org}
      <PanelDivider />
      <PanelTextArea
        title={titles.content}
        required
        placeholder={`请输入${titles.content}`}
        value={form.content}
        onChangeText={(content) => document.set({ content })}
      />
      <PaperPhotos
        photos={form.files}
        change={(next) => document.set({ files: next(document.form.files) })}
      />
      <PanelDivider />
    </RecordPage>
  );
});
