/*
 * Saves gallery entries to the phone's album and shares a picture through WeChat, asking about the
 * watermark first where there is a picture. Saving fetches an address for each entry from the
 * store, hands it to ExpoApi, and sums up the results in one message.
 */
import { ExpoApi } from "@/core/device/ExpoApi";
import { dealSysError } from "@/core/screen/session";
import { Alert } from "@/platform/alert";
import { showToast } from "@/platform/toast";
import { wechat } from "@/platform/wechat";
import galleryStore, { type GalleryEntry } from "./GalleryStore";

const isVideo = ({ file }: GalleryEntry) => file?.fileType === "Video";

const askForWatermark = (next: (watermark: boolean) => void) =>
  Alert.alert("是否需要水印", undefined, [
    { text: "否", onPress: () => next(false) },
    { text: "是", onPress: () => next(true) },
  ]);

/** Resolves with whether the file really is in the album. */
async function saveEntry(entry: GalleryEntry, watermark: boolean) {
  const id = entry.id ?? "";
  // A video is requested without a watermark even when it is saved along with pictures and the
  // answer was yes.
  const address = await galleryStore.getDownloadUri(id, watermark && !isVideo(entry));
  if (!address) return false;
  // The file's own extension wins; without one a video is named like gallery-7.mp4 and a picture
  // like gallery-7.jpg, for the id 7.
  const extension = entry.file?.ext || (isVideo(entry) ? "mp4" : "jpg");
  return ExpoApi.saveOnlineFile(address, `gallery-${id}.${extension}`);
}

async function saveAll(entries: readonly GalleryEntry[], watermark: boolean) {
  showToast("图片正在下载,请稍后查看手机相册");
  // One rejected download doesn't stop the others from being awaited and counted.
  const results = await Promise.allSettled(entries.map((entry) => saveEntry(entry, watermark)));
  const failed = results.filter((result) => result.status === "rejected");
  if (failed.length === 0) {
    // An entry that resolved to false isn't counted as failed, but it holds back the success
    // message.
    if (results.every((result) => result.status === "fulfilled" && result.value)) {
      showToast("保存成功");
    }
  } else if (entries.length === 1) dealSysError(failed[0]?.reason);
  else showToast(`${failed.length}个文件下载失败`);
}

/** Copies entries to the phone's album; pictures may carry the project's watermark. */
export function saveEntries(entries: readonly GalleryEntry[]) {
  if (entries.every(isVideo)) saveAll(entries, false);
  else askForWatermark((watermark) => saveAll(entries, watermark));
}

/** Shares a picture with a chat. */
export async function shareEntry({ id }: GalleryEntry) {
  // A check that fails counts as not installed.
  if (!(await wechat.isInstalled().catch(() => false))) {
    Alert.alert("请先安装微信");
    return;
  }
  askForWatermark(async (watermark) => {
    try {
      const address = await galleryStore.getDownloadUri(id ?? "", watermark);
      if (address) await wechat.shareImage(address);
      else showToast("分享失败");
    } catch {
      showToast("分享失败");
    }
  });
}
