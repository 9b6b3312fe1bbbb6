/*
 * Lists a contract's stored files below the uploads still on their way to it. The upload queue is
 * shared by all contracts, so its entries are first narrowed to this one. When more of them are
 * done than before, the parent is asked to reload, which brings the new files in through the
 * props. Renaming and deleting go through one common write step.
 */
import { observer } from "mobx-react";
import { useEffect, useRef } from "react";
import { EmptyView } from "@/components/loading";
import { PanelFileRow } from "@/components/media";
import { UploadQueueLines } from "@/components/media/UploadQueueLines";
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

/** The files of a contract, each to look at, to name anew or to take out. */
export const FileList = observer(({ contractId, files, add, reload }: Props) => {
  const navigation = useNavigation();
  const write = useWrite({ isShown: true });
  const uploads = contractUploads.fileList.filter(({ placeId }) => placeId === contractId);
  const arrived = uploads.filter(({ status }) => status === "done").length;
  // Starts at the present count, so uploads that were done before mounting cause no reload.
  const shown = useRef(arrived);
  // Only a rise reloads: from 1 to 2 it does, from 2 to 0 it just records the new count, so that
  // the next arrival is noticed again.
  useEffect(() => {
    if (arrived > shown.current) reload();
    shown.current = arrived;
  }, [arrived, reload]);

  // The success message depends on what write resolves to; a falsy result shows none here.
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
  // The empty text waits until no upload is pending: with 3 uploads and 2 done it stays hidden,
  // even if no file is stored yet.
  return (
    <>
      <UploadQueueLines queue={contractUploads} placeId={contractId} onAdd={add} />
      {files.length === 0 && uploads.length === arrived && <EmptyView text="暂无附件" />}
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
