/*
 * Picks documents, photos and videos and sends them to a contract through one upload queue. Once a
 * file is uploaded, the queue's place for that contract records it there, and can also look up
 * whether the contract already holds it. The file type set on picking decides which kind of record
 * is written.
 */
import { type Place, UploadQueue } from "@/components/media/UploadQueue";
import { itemsOf } from "@/core/data/graphql";
import type { UploadResult } from "@/core/data/upload";
import { documentRecord } from "@/core/device/documentRecord";
import { ExpoApi } from "@/core/device/ExpoApi";
import { extensionOfName, getFileParams, getFileType } from "@/core/utils/files";
import { pickDocument } from "@/platform/documentPicker";
import { showToast } from "@/platform/toast";
import contractDetail, { type NewFile } from "./ContractDetailStore";

/** A photo or video; what it is shows in the key under which it is stored. */
function mediaRecord(name: string, { key, url, size }: UploadResult): NewFile {
  // The extension comes without its dot: a key ending in .jpg gives "jpg", and the record gets
  // ".jpg".
  const ext = extensionOfName(key);
  return { fileName: name, fileType: getFileType(ext), ext: `.${ext}`, size, uri: url };
}

const placeOf = (id: string): Place => ({
  take(stored, { name, fileType }) {
    // "Other" is what addDocument sets; photos and videos arrive as "Pic" or "Video".
    const recordOf = fileType === "Other" ? documentRecord : mediaRecord;
    return contractDetail.companyContractAttachUpload(id, recordOf(name, stored));
  },
  // Reads the contract anew. Its files carry a uri but no key, so the key is taken out of each uri
  // to compare.
  holds: async ({ key }) => {
    const { attaches } = await contractDetail.getContractDetail(id);
    return itemsOf(attaches).some(({ uri }) => getFileParams(uri).key === key);
  },
});

/** The files on their way into contracts. */
export const contractUploads = new UploadQueue("contracts", placeOf);

export async function addDocument(contractId: string) {
  // A failed pick is treated like a cancelled one.
  const document = await pickDocument().catch(() => null);
  if (!document) return showToast("取消选择");
  const file = { fileType: "Other", uri: document.uri, name: document.name };
  await contractUploads.send([file], contractId);
}

export async function addMedia(contractId: string) {
  const picked = await ExpoApi.choiceImageAsync({ mediaType: "mixed" }).catch(() => null);
  if (!picked) return showToast("操作失败!");
  // Cancelling ends quietly, unlike a failure of the picker.
  if (picked.cancelled) return;
  // An iPhone's camera gives no name.
  const name = picked.fileName || `${Date.now()}.${extensionOfName(picked.uri)}`;
  // Without a known type the file counts as a picture.
  const fileType = picked.type?.startsWith("video/") ? "Video" : "Pic";
  const file = { fileType, uri: picked.uri, name };
  await contractUploads.send([file], contractId);
}
