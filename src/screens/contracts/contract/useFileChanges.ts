/*
 * Lets a screen add, rename and delete a contract's attachments. Each write takes one path, which
 * sends it through request, shows a toast and calls the caller's reload. The two ways to add let
 * the user pick a file first, then upload it and attach the result within that same request.
 */
import { useRequest } from "@/components/record";
import { File } from "@/core/data/upload";
import { documentRecord } from "@/core/device/documentRecord";
import { ExpoApi } from "@/core/device/ExpoApi";
import { extensionOfName, getFileType } from "@/core/utils/files";
import { pickDocument } from "@/platform/documentPicker";
import { showToast } from "@/platform/toast";
import contractDetail from "./ContractDetailStore";

/** Changes the files that a contract keeps, and shows it anew. */
export function useFileChanges(contractId: string, reload: () => void) {
  const request = useRequest();
  const change = async (write: () => Promise<unknown>, text?: string) => {
    // Whatever the write resolves with is turned into true, so a falsy result can only come from
    // request itself; then neither the toast nor the reload follows.
    if (!(await request(() => write().then(() => true), text))) return;
    showToast("操作成功");
    reload();
  };
  return {
    async addDocument() {
      // A picker that rejects ends like one that returns nothing: a toast, and no upload.
      const document = await pickDocument().catch(() => null);
      if (!document) return showToast("取消选择");
      const write = async () => {
        const file = documentRecord(document.name, await File.uploadFile(document));
        return contractDetail.companyContractAttachUpload(contractId, file);
      };
      return change(write, "上传中");
    },

    async addMedia() {
      const picked = await ExpoApi.choiceImageAsync({ mediaType: "mixed" }).catch(() => null);
      if (!picked) return showToast("操作失败!");
      // A cancelled pick ends silently, while a missing result shows a failure toast.
      if (picked.cancelled) return;
      const write = async () => {
        const { key, url, size } = await File.uploadFile(picked);
        const ext = extensionOfName(key);
        // Without a name from the picker, the current time in milliseconds becomes the name.
        return contractDetail.companyContractAttachUpload(contractId, {
          fileName: picked.fileName || String(Date.now()),
          fileType: getFileType(ext),
          ext: `.${ext}`,
          size,
          uri: url,
        });
      };
      return change(write, "上传中");
    },

    rename: (fileId: string, name: string) =>
      change(() => contractDetail.companyContractAttachModifyName(contractId, fileId, name)),

    remove: (fileId: string) =>
      change(() => contractDetail.companyContractAttachDelete(contractId, fileId)),
  };
}

export type FileChanges = ReturnType<typeof useFileChanges>;
