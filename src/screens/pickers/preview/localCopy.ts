import { extensionOfName } from "@/core/utils/files";
import { foldersOf, pathStep } from "@/core/utils/pathStep";
import { keptFiles } from "@/platform/keptFiles";
import type { FilePreview } from "../commonPageParams";
import filePreviewStore from "./FilePreviewStore";
import type { FileInfo } from "./fileInfo";

/** Fetches a file's copy to the device, into a folder of its own for each object of the store. */
export async function localCopy({ key, ext, name }: FileInfo, { uri, isPublic }: FilePreview) {
  const address = [uri].flat()[0] ?? "";
  const [place = ""] = address.split("?");
  const url = isPublic ? place : await filePreviewStore.getDownloadUrl(key || address);
  // Whoever renames a file may leave out by what other apps know it.
  const fullName = extensionOfName(name) === ext ? name : `${name}.${ext}`;
  const folders = foldersOf(key || address);
  return keptFiles.download(url, ["store", ...folders, pathStep(fullName) || "file"]);
}
