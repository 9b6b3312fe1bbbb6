import { observer } from "mobx-react";
import { useRef, useState } from "react";
import type { PopMenuRef } from "@/components/chrome";
import { documentRecord } from "@/core/device/documentRecord";
import type { Navigation } from "@/core/navigation/navigation";
import { pickDocument } from "@/platform/documentPicker";
import { showToast } from "@/platform/toast";
import { AttachmentLines } from "./AttachmentLines";
import { SourceSheet } from "./SourceSheet";
import { pickItems, sourcesOf } from "./sources";
import type { UploadItem } from "./uploadItem";
import { usePickedFiles } from "./usePickedFiles";

interface Props {
  /** What the form keeps for this row; left out, the row keeps its files itself. */
  fileList?: readonly UploadItem[];
  /** The whole list after every change, and what was taken out. */
  pushFile: (list: UploadItem[], removed?: UploadItem) => void;
  btnTitle?: string;
  /** What the files are, where the row is one of several. */
  caption?: string;
  required?: boolean;
  navigation?: Navigation;
}

/** The row's files; a new one enters them once it is stored. */
function useStoredFiles({ fileList, pushFile }: Props) {
  const [own, setOwn] = useState<readonly UploadItem[]>([]);
  // The form may show a picture that was attached here among its photos, and delete it there.
  const files = fileList ?? own;
  const change = (list: UploadItem[], removed?: UploadItem) => {
    setOwn(list);
    pushFile(list, removed);
  };
  const { picked, add, remove } = usePickedFiles((file, item) => {
    change([...files, documentRecord(item.fileName ?? "", file)]);
    showToast("上传成功");
  });
  const addDocument = async () => {
    const document = await pickDocument().catch(() => showToast("选择失败"));
    if (!document) return;
    const { uri, name, size } = document;
    add([{ fileType: "Other", uri, fileName: name, size }]);
  };
  const take = (item: UploadItem) => {
    if (picked.includes(item)) remove(item);
    else
      change(
        files.filter((other) => other !== item),
        item,
      );
  };
  return { all: [...files, ...picked], add, addDocument, take };
}

/** The documents of a record. */
export const PanelAnnex = observer((props: Props) => {
  const { all, addDocument, take } = useStoredFiles(props);
  return (
    <AttachmentLines
      title={props.btnTitle ?? "添加附件"}
      caption={props.caption}
      required={props.required}
      files={all}
      navigation={props.navigation}
      onAdd={addDocument}
      onDelete={take}
    />
  );
});

/** Photos, videos and documents in one list. */
export const PanelAssets = observer((props: Props) => {
  const { all, add, addDocument, take } = useStoredFiles(props);
  const sheet = useRef<PopMenuRef>(null);
  const media = sourcesOf().map((source) => ({
    ...source,
    press: async () => add(await pickItems(source)),
  }));
  const document = { label: "文件", icon: "xiaoxi_file" as const, press: addDocument };
  return (
    <>
      <AttachmentLines
        title={props.btnTitle ?? "附件"}
        files={all}
        navigation={props.navigation}
        onAdd={() => sheet.current?.show()}
        onDelete={take}
      />
      <SourceSheet ref={sheet} height={260} actions={[...media, document]} />
    </>
  );
});
