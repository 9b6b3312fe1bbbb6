import { cropImage } from "@/core/utils/files";

type Text = string | null | undefined;

/**
 * "online": stored; "ready": picked and not yet known to be stored; "done": uploaded in this form;
 * "error": the upload failed. Without a status an item counts as stored.
 */
type UploadStatus = "online" | "ready" | "done" | "error";

/** One attached photo, video or file. Stored ones come as the back end sends them. */
export interface UploadItem {
  status?: UploadStatus;
  fileType?: Text;
  /** Its address: on this device while it is "ready", in the object store afterwards. */
  uri?: Text;
  url?: Text;
  fileName?: Text;
  size?: number | null;
  /** A video's cover. */
  processUri?: Text;
  /** A picture's thumbnail. */
  processedUri?: Text;
  previewUri?: Text;
  previewUrl?: Text;
  ext?: Text;
  remark?: Text;
  info?: Text;
  /** The kind of work that it shows. */
  kind?: Text;
  label?: readonly Text[] | null;
}

/** What a record keeps of a file. */
export interface FileInfo {
  fileType: string;
  fileName: string;
  uri: string;
  size: number;
}

export const isStored = ({ status }: UploadItem) => status !== "ready" && status !== "error";

/** An item once its file is stored. */
export const withUpload = <T extends UploadItem>(
  item: T,
  url: string,
  cover = "",
  size?: number,
) => ({
  ...item,
  uri: url,
  processUri: cover,
  size: size ?? item.size ?? 0,
  status: "online" as const,
});

/** The items as a record is saved with them. */
export const toFileInfo = (items: readonly UploadItem[]): FileInfo[] =>
  items.map(({ fileType, fileName, uri, size }) => ({
    fileType: fileType ?? "Other",
    fileName: fileName ?? "",
    uri: uri ?? "",
    size: size ?? 0,
  }));

/** The items for a record that gets its files back as it gave them, less the pictures made of them. */
export const toWholeInfo = (items: readonly UploadItem[]) =>
  items.map(({ status, processUri, processedUri, kind, label, ...file }) => file);

export const isMedia = ({ fileType }: UploadItem) => fileType === "Pic" || fileType === "Video";

/**
 * The files of a form that shows pictures and documents in two rows, after the document row has
 * changed: that row's pictures and videos, its documents, then the form's own pictures and videos.
 * What the row has just lost is the form's no longer.
 */
export function mergeAnnex<T extends UploadItem>(
  annex: readonly T[],
  own: readonly T[],
  removed?: UploadItem,
): T[] {
  const elsewhere = new Set([...annex, removed].map((file) => file?.uri));
  return [
    ...annex.filter(isMedia),
    ...annex.filter((file) => !isMedia(file)),
    ...own.filter((file) => isMedia(file) && !elsewhere.has(file.uri)),
  ];
}

/** The address a stored or picked item is shown from. */
export const addressOf = ({ uri, url, processedUri }: UploadItem) =>
  uri || url || processedUri || "";

/**
 * The address of a small picture of a stored item, `side` pixels wide: a video's cover, a picture's
 * thumbnail, or one that the object store makes. "" where there is none.
 */
export function thumbnailOf(item: UploadItem, side: number): string {
  if (item.fileType === "Video") return item.processUri || "";
  const { previewUri, previewUrl, processedUri } = item;
  const small = previewUri || previewUrl || processedUri;
  const address = addressOf(item);
  const isStored = /^https?:/.test(address);
  return small || (isStored && cropImage({ u: address, s: side })) || address;
}
