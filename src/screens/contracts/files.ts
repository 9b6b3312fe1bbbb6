import type { UploadItem } from "@/components/media";

interface StoredFile extends UploadItem {
  id?: string | null;
}

/** Files as records take them: new ones, and those that they hold already, as they were read. */
export const filesToSend = (files: readonly StoredFile[]) =>
  files.map(({ id, fileType, fileName, ext, size, uri, previewUri, previewUrl }) => ({
    id,
    fileType,
    fileName,
    ext,
    size,
    uri,
    previewUri,
    previewUrl,
  }));
