/*
 * Turns what the media and document pickers give back into the PickedFile shape that the upload
 * takes.
 */
import { pickItems, type Source } from "@/components/media/sources";
import type { PickedFile } from "@/components/media/UploadQueue";
import { extensionOfName, getFileType } from "@/core/utils/files";
import { pickDocument } from "@/platform/documentPicker";
import { showToast } from "@/platform/toast";

/**
 * Looked up by source and kind, whatever the file's name says: a photo from the camera gets "png",
 * one from the library "jpg".
 */
const extensions = {
  camera: { photo: "png", video: "mp4" },
  library: { photo: "jpg", video: "mp4" },
};

export async function pickMedia(source: Source): Promise<PickedFile[]> {
  const files = await pickItems(source);
  return files.map(({ fileType, uri, fileName }) => ({
    fileType: fileType ?? "Other",
    uri: uri ?? "",
    name: fileName ?? "",
    ext: extensions[source.from][source.kind],
  }));
}

/**
 * No choice and a failure both come back as an empty list, so the caller needs no catch; only the
 * failure shows a toast. A kind other than "Pic" or "Video" becomes "Other".
 */
export async function pickAnyFile(): Promise<PickedFile[]> {
  try {
    const document = await pickDocument();
    if (!document) return [];
    const kind = getFileType(extensionOfName(document.name));
    const fileType = kind === "Pic" || kind === "Video" ? kind : "Other";
    return [{ fileType, uri: document.uri, name: document.name }];
  } catch {
    showToast("上传失败!");
    return [];
  }
}
