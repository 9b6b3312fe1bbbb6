import type { UploadResult } from "@/core/data/upload";
import { imageType, videoType } from "@/core/utils/files";

/** A document that is stored already, as records keep it. */
export interface UploadedDocument {
  fileName: string;
  fileType: "Pic" | "Video" | "Other";
  /** What follows the name's last dot, as written there. */
  ext: string;
  size: number;
  uri: string;
  previewUrl?: string;
}

/** The extension as the name has it; "" for a name without a dot. */
const writtenExtension = (name: string) => /\.([^.]*)$/.exec(name)?.[1] ?? "";

/** The kind of file behind an extension in lower case. */
function documentType(ext: string): UploadedDocument["fileType"] {
  if (imageType.includes(ext)) return "Pic";
  return videoType.includes(ext) ? "Video" : "Other";
}

export function documentRecord(name: string, stored: UploadResult): UploadedDocument {
  const ext = writtenExtension(name);
  return {
    fileName: name,
    fileType: documentType(ext.toLowerCase()),
    ext,
    size: stored.size,
    uri: stored.url,
    previewUrl: stored.previewUrl,
  };
}
