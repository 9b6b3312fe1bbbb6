import type { UploadItem } from "@/components/media/uploadItem";

/** The documents of a sheet go back with what their upload has said of them, too. */
export const toDocumentInfo = (files: readonly UploadItem[]) =>
  files.map(({ fileType, fileName, uri, size, ext, previewUrl }) => ({
    fileType,
    fileName,
    uri,
    size,
    ...(ext && { ext }),
    ...(previewUrl && { previewUrl }),
  }));
