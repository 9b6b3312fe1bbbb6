/*
 * Works out from a route's params how a file is named, shown and edited. Pictures, by declared
 * type or because several addresses came, return early; the rest go through kindOf, where the
 * first matching test wins.
 */
import {
  canOnlineEdit,
  extensionOfName,
  getFileParams,
  getFileType,
  previewForKey,
} from "@/core/utils/files";
import type { FilePreview } from "../commonPageParams";

/** How a file is shown. */
type PreviewKind = "pictures" | "made" | "page" | "player" | "archive" | "none";

export interface FileInfo {
  /** The object's key in the store; "" for a file that lies elsewhere. */
  key: string;
  ext: string;
  name: string;
  kind: PreviewKind;
  mayEdit: boolean;
}

function kindOf({ transform = true }: FilePreview, key: string, ext: string): PreviewKind {
  const type = getFileType(ext);
  if (type === "Pic") return "pictures";
  if (type === "Video" || type === "Audio") return "player";
  // The key is what a made preview is asked for with, so a .docx without one falls through to
  // "page".
  if (transform && previewForKey(ext) && key !== "") return "made";
  // With transform off everything but media becomes a page, even a .zip.
  if (!transform || previewForKey(ext) || ext === "txt") return "page";
  return ext === "zip" ? "archive" : "none";
}

export function fileInfoOf(file: FilePreview): FileInfo {
  const { uri = "", fileType, fileName, onlineEdit = false } = file;
  if (fileType === "Pic" || typeof uri !== "string") {
    const [first] = [uri].flat() as string[];
    const { key, ext, name } = getFileParams(first);
    return { key, ext, name: fileName || name, kind: "pictures", mayEdit: false };
  }
  const { key, ext: extOfKey, name } = getFileParams(uri);
  // The key's own extension comes first, then that of the given name, then that of the address
  // without its query.
  const ext = extOfKey || extensionOfName(fileName || (uri.split("?")[0] ?? ""));
  return {
    key,
    ext,
    name: fileName || name || "文件",
    kind: kindOf(file, key, ext),
    mayEdit: onlineEdit && canOnlineEdit(ext),
  };
}
