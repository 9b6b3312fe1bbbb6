import { LoadingUtil } from "@/core/screen/LoadingUtil";
import { type FileOwner, fetchFileOf } from "@/messaging/core/localFiles";
import { openFile } from "@/platform/openFile";
import { showToast } from "@/platform/toast";

/** Opens a message's file in another app; it comes over the network only once. */
export async function openChatFile(msg: FileOwner) {
  if (!msg.file?.url) return;
  LoadingUtil.showLoading("加载中", 60_000);
  try {
    await openFile(await fetchFileOf(msg));
  } catch {
    showToast("文件打开失败，请检查网络后重试");
  }
  LoadingUtil.hideLoading();
}
