export const pptType = ["pptx", "ppt"];
export const excelType = ["xlsx", "xls"];
export const wordType = ["doc", "docx"];
export const pdfType = ["pdf"];
export const imageType = ["jpg", "png", "jpeg", "heic"];
export const videoType = ["mp4", "mov"];
export const audioType = ["mp3"];
export const zipType = ["zip", "rar", "7z"];

type FileType = "Ppt" | "Excel" | "Word" | "Pdf" | "Pic" | "Video" | "Audio" | "Other";

const typeLists: [string[], FileType][] = [
  [pptType, "Ppt"],
  [excelType, "Excel"],
  [wordType, "Word"],
  [pdfType, "Pdf"],
  [imageType, "Pic"],
  [videoType, "Video"],
  [audioType, "Audio"],
];

/** The kind of file behind an extension in lower case, without its dot. */
export const getFileType = (ext: string): FileType =>
  typeLists.find(([extensions]) => extensions.includes(ext))?.[1] ?? "Other";

/** Whether the back end can render the file for preview. */
export const previewForKey = (ext: string) =>
  ["Ppt", "Excel", "Word", "Pdf"].includes(getFileType(ext));

/** Whether the file opens in the online editor. */
export const canOnlineEdit = (ext: string) => ["Ppt", "Excel", "Word"].includes(getFileType(ext));

/** What follows the last dot, in lower case; a name without a dot has no extension. */
export function extensionOfName(name: string): string {
  const dot = name.lastIndexOf(".");
  return dot < 0 ? "" : name.slice(dot + 1).toLowerCase();
}

/** Addresses carry Chinese names in escaped form. */
function plainName(escaped: string) {
  try {
    return decodeURIComponent(escaped);
  } catch {
    return escaped;
  }
}

interface FileParams {
  /** The object's key in the store. */
  key: string;
  ext: string;
  type: FileType | "";
  name: string;
}

/** What the address of a stored file says of it: its key is what follows the host. */
export function getFileParams(url: string | null | undefined): FileParams {
  if (!url) return { ext: "", key: "", type: "", name: "" };
  const host = url.indexOf(".com/");
  const [key = ""] = host < 0 ? [] : url.slice(host + 5).split("?");
  const ext = extensionOfName(key);
  return { key, ext, type: getFileType(ext), name: plainName(key.split("/").at(-1) ?? "") };
}

/**
 * The object store's thumbnail of a picture, `s` points square. An address with a query of its own
 * may be signed, and then takes no further words.
 */
export function cropImage({ u, s = 200 }: { u?: string | null; s?: number } = {}) {
  if (!u) return undefined;
  return u.includes("?") ? u : `${u}?x-oss-process=image/resize,m_mfit,h_${s},w_${s}`;
}
