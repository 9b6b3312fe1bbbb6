import { ExpoApi } from "@/core/device/ExpoApi";
import { saveAssets } from "@/core/device/saveAssets";
import type { GlyphName } from "@/core/utils/glyphs";
import { type MediaKind, pickFromLibrary, takeWithCamera } from "@/platform/mediaPicker";
import type { UploadItem } from "./uploadItem";

export type SourceKind = Exclude<MediaKind, "mixed">;

export interface MediaSource {
  label: string;
  icon: GlyphName;
  kind: SourceKind;
  /** Nothing chosen gives an empty list. */
  pick: () => Promise<UploadItem[]>;
}

type Pick = ReturnType<typeof pickFromLibrary>;

const itemsOf = async (kind: SourceKind, pick: Pick): Promise<UploadItem[]> =>
  (await pick.catch(() => [])).map(({ uri, fileName, size }) => ({
    status: "ready",
    fileType: kind === "photo" ? "Pic" : "Video",
    uri,
    processUri: "",
    fileName: fileName || `${size}${kind === "photo" ? ".jpg" : ".mp4"}`,
    size,
  }));

async function take(kind: SourceKind) {
  const items = await itemsOf(kind, takeWithCamera({ kind, quality: 0.5 }));
  for (const { uri } of items) saveAssets(uri);
  return items;
}

const library = (kind: SourceKind) =>
  itemsOf(kind, pickFromLibrary({ kind, quality: 0.5, multiple: kind === "photo" }));

const sources: MediaSource[] = [
  { label: "拍照", icon: "xiaoxi_camera", kind: "photo", pick: () => take("photo") },
  { label: "拍摄", icon: "s_paishe", kind: "video", pick: () => take("video") },
  { label: "图片库", icon: "xiaoxi_pic", kind: "photo", pick: () => library("photo") },
  { label: "视频库", icon: "s_shipin", kind: "video", pick: () => library("video") },
];

/** Where pictures and videos come from; without a kind, all of them. */
export const sourcesOf = (kind?: MediaKind) =>
  sources.filter((source) => !kind || kind === "mixed" || source.kind === kind);

export const mayUseMedia = () => ExpoApi.mayUseMedia();
