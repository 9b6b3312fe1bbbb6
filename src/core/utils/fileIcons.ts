import type { ImageSourcePropType } from "react-native";
import {
  excelType,
  extensionOfName,
  imageType,
  pdfType,
  pptType,
  videoType,
  wordType,
  zipType,
} from "./files";

const icons = {
  word: require("@/assets/brl/images/storage/word.png"),
  pdf: require("@/assets/brl/images/storage/pdf.png"),
  zip: require("@/assets/brl/images/storage/zip.png"),
  excel: require("@/assets/brl/images/storage/excel.png"),
  ppt: require("@/assets/brl/images/storage/ppt.png"),
  video: require("@/assets/brl/images/storage/video.png"),
  pic: require("@/assets/brl/images/storage/pic.png"),
  music: require("@/assets/brl/images/storage/music.png"),
  text: require("@/assets/brl/images/storage/text.png"),
  other: require("@/assets/brl/images/storage/other.png"),
} satisfies Record<string, ImageSourcePropType>;

type Text = string | null | undefined;

interface NamedFile {
  fileName?: Text;
  name?: Text;
  url?: Text;
  uri?: Text;
  previewUrl?: Text;
  previewUri?: Text;
}

const byName: [string[], ImageSourcePropType][] = [
  [videoType, icons.video],
  [wordType, icons.word],
  [excelType, icons.excel],
  [pptType, icons.ppt],
  [pdfType, icons.pdf],
  [zipType, icons.zip],
];

/** The icon of a file by its name; a picture is its own. */
export function getFileImage(file: NamedFile): ImageSourcePropType {
  const ext = extensionOfName(file.fileName || file.name || "");
  const address = file.url || file.uri || file.previewUrl || file.previewUri;
  if (imageType.includes(ext) && address) return { uri: address };
  return byName.find(([extensions]) => extensions.includes(ext))?.[1] ?? icons.other;
}

const byExtension: Record<string, ImageSourcePropType> = {
  pdf: icons.pdf,
  doc: icons.word,
  docx: icons.word,
  rtf: icons.word,
  xls: icons.excel,
  xlsx: icons.excel,
  mpp: icons.excel,
  ppt: icons.ppt,
  pptx: icons.ppt,
  txt: icons.text,
};

/** The icon of an attachment by its kind and extension. */
export function returnFileImg({ fileType, ext }: { fileType?: Text; ext?: Text }) {
  if (fileType === "Pic") return icons.pic;
  if (fileType === "Video") return icons.video;
  if (fileType === "Audio") return icons.music;
  const known =
    fileType === "Other" && ext ? byExtension[ext.replace(".", "").toLowerCase()] : null;
  return known ?? icons.other;
}
