import type { MediaSource } from "@/core/device/ExpoApi";
import { openCamera } from "@/core/device/openCamera";
import type { GlyphName } from "@/core/utils/glyphs";
import { type MediaKind, type PickedMedia, pickFromLibrary } from "@/platform/mediaPicker";
import { showToast } from "@/platform/toast";
import type { UploadItem } from "./uploadItem";

export type SourceKind = Exclude<MediaKind, "mixed">;

export interface Source {
  label: string;
  icon: GlyphName;
  kind: SourceKind;
  from: MediaSource;
}

const sources: Source[] = [
  { label: "拍照", icon: "xiaoxi_camera", kind: "photo", from: "camera" },
  { label: "拍摄", icon: "s_paishe", kind: "video", from: "camera" },
  { label: "图片库", icon: "xiaoxi_pic", kind: "photo", from: "library" },
  { label: "视频库", icon: "s_shipin", kind: "video", from: "library" },
];

/** Where pictures and videos come from; without a kind, all of them. */
export const sourcesOf = (kind?: MediaKind) =>
  sources.filter((source) => !kind || kind === "mixed" || source.kind === kind);

/** The file's own name, or one made of its size where the device gives none. */
function nameOf({ fileName, size, uri }: PickedMedia, kind: SourceKind) {
  const extension = /\.(\w+)$/.exec(uri)?.[1] ?? (kind === "photo" ? "jpg" : "mp4");
  return fileName || `${size}.${extension}`;
}

/** A file that was just picked or taken, to be uploaded. */
const pickedItem = (media: PickedMedia, kind: SourceKind): UploadItem => ({
  status: "ready",
  fileType: kind === "photo" ? "Pic" : "Video",
  uri: media.uri,
  processUri: "",
  fileName: nameOf(media, kind),
  size: media.size,
});

/** Lets the user pick or take files; nothing when they cancel. Works without a network too. */
export async function pickItems({ kind, from }: Source): Promise<UploadItem[]> {
  const options = { kind, quality: 0.5 };
  try {
    const media =
      from === "camera"
        ? await openCamera(options)
        : await pickFromLibrary({ ...options, multiple: kind === "photo" });
    return media.map((file) => pickedItem(file, kind));
  } catch {
    showToast("选择失败");
    return [];
  }
}
