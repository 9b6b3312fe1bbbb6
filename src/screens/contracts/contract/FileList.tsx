import { observer } from "mobx-react";
import { useEffect, useRef } from "react";
import { EmptyView } from "@/components/loading";
import { PanelFileRow, type UploadItem } from "@/components/media";
import { AttachmentLines } from "@/components/media/AttachmentLines";
import type { UploadQueueItem } from "@/components/media/UploadQueue";
import { askToDelete } from "@/components/record";
import { useWrite } from "@/components/record/useWrite";
import { useNavigation } from "@/core/navigation/context";
import { showToast } from "@/platform/toast";
import contractDetail, { type ContractFile } from "./ContractDetailStore";
import { contractUploads } from "./contractFiles";

interface Props {
  contractId: string;
  files: readonly ContractFile[];
  add: () => void;
  reload: () => void;
}

/** A file on its way, as a list of attachments shows it. */
const lineOf = ({ name, fileType, uri, status }: UploadQueueItem): UploadItem => ({
  fileName: name,
  fileType,
  uri,
  status: status === "error" ? "error" : "ready",
});

/** The files of a contract, each to look at, to name anew or to take out. */
export const FileList = observer(({ contractId, files, add, reload }: Props) => {
  const navigation = useNavigation();
  const write = useWrite({ isShown: true });
  const uploads = contractUploads.fileList.filter(({ placeId }) => placeId === contractId);
  const waiting = uploads.filter(({ status }) => status !== "done");
  const lines = waiting.map(lineOf);
  const itemOf = (line: UploadItem) => waiting[lines.indexOf(line)] as UploadQueueItem;

  const arrived = uploads.length - waiting.length;
  const shown = useRef(arrived);
  useEffect(() => {
    if (arrived > shown.current) reload();
    shown.current = arrived;
  }, [arrived, reload]);

  const change = async (send: () => Promise<unknown>) => {
    if (await write(send)) showToast("操作成功");
  };
  const askForName = ({ id, fileName }: ContractFile) =>
    navigation.navigate("CommonPage", {
      type: "inputSingleType",
      title: "重命名",
      value: fileName,
      placeholder: "请输入",
      onPress: (name) =>
        void change(() =>
          contractDetail.companyContractAttachModifyName(contractId, id ?? "", name),
        ),
    });
  const erase = ({ id }: ContractFile) =>
    askToDelete(
      () => void change(() => contractDetail.companyContractAttachDelete(contractId, id ?? "")),
    );
  return (
    <>
      {lines.length > 0 && (
        <AttachmentLines
          title="上传文件"
          files={lines}
          onAdd={add}
          onRetry={(line) => contractUploads.sendAgain(itemOf(line))}
          onDelete={(line) => contractUploads.deleUploadFile(itemOf(line))}
        />
      )}
      {files.length + lines.length === 0 && <EmptyView text="暂无附件" />}
      {files.map((file) => (
        <PanelFileRow
          key={file.id}
          file={{ ...file, date: file.createTime }}
          menu={[
            { menu: "重命名", press: () => askForName(file) },
            { menu: "删除", press: () => erase(file) },
          ]}
        />
      ))}
    </>
  );
});
