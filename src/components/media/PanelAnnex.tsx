import { useRef, useState } from "react";
import type { PopMenuRef } from "@/components/chrome";
import { ExpoApi, type UploadedDocument } from "@/core/device/ExpoApi";
import type { Navigation } from "@/core/navigation/navigation";
import { LoadingUtil } from "@/core/screen/LoadingUtil";
import { dealSysError } from "@/core/screen/session";
import { deepClone } from "@/core/utils/deepClone";
import { pickDocument } from "@/platform/documentPicker";
import { showToast } from "@/platform/toast";
import { AttachmentLines } from "./AttachmentLines";
import { SourceSheet } from "./SourceSheet";
import { type MediaSource, sourcesOf } from "./sources";
import type { UploadItem } from "./uploadItem";

interface Props {
  /** The files to start with; read once. */
  fileList?: readonly UploadItem[];
  /** The whole list after every change, and what was taken out. */
  pushFile: (list: UploadItem[], removed?: UploadItem) => void;
  btnTitle?: string;
  navigation?: Navigation;
}

type Picked = { uri: string; name: string };

/** The row's own list; a file enters it once it is stored. */
function useStoredFiles({ fileList = [], pushFile }: Props) {
  const [files, setFiles] = useState<UploadItem[]>(() => deepClone([...fileList]));
  const latest = useRef(files);
  const change = (list: UploadItem[], removed?: UploadItem) => {
    latest.current = list;
    setFiles(list);
    pushFile(list, removed);
  };
  const store = async (file: Picked): Promise<UploadedDocument | null> => {
    LoadingUtil.showLoading("操作中");
    try {
      const stored = await ExpoApi.storeDocument(file);
      LoadingUtil.hideLoading();
      change([...latest.current, stored]);
      return stored;
    } catch (failure) {
      dealSysError(failure);
      return null;
    }
  };
  const remove = (index: number) =>
    change(
      latest.current.filter((_, at) => at !== index),
      latest.current[index],
    );
  return { files, store, remove };
}

const addDocument = async (store: (file: Picked) => Promise<unknown>) => {
  const document = await pickDocument();
  if (document && (await store(document))) showToast("上传成功");
};

/** The documents of a record. */
export function PanelAnnex(props: Props) {
  const { files, store, remove } = useStoredFiles(props);
  return (
    <AttachmentLines
      title={props.btnTitle ?? "添加附件"}
      files={files}
      navigation={props.navigation}
      onAdd={() => addDocument(store)}
      onDelete={remove}
    />
  );
}

/** Photos, videos and documents in one list. */
export function PanelAssets(props: Props) {
  const { files, store, remove } = useStoredFiles(props);
  const sheet = useRef<PopMenuRef>(null);
  const add = async ({ pick }: MediaSource) => {
    for (const { uri, fileName } of await pick()) {
      await store({ uri: uri ?? "", name: fileName ?? "" });
    }
  };
  const media = sourcesOf().map((source) => ({ ...source, press: () => add(source) }));
  const document = {
    label: "文件",
    icon: "xiaoxi_file" as const,
    press: () => void addDocument(store),
  };
  return (
    <>
      <AttachmentLines
        title={props.btnTitle ?? "附件"}
        files={files}
        navigation={props.navigation}
        onAdd={() => sheet.current?.show()}
        onDelete={remove}
      />
      <SourceSheet ref={sheet} height={270} actions={[...media, document]} />
    </>
  );
}
