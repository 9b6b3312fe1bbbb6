import { openFile } from "@/platform/openFile";
import { showToast } from "@/platform/toast";
import { LoadingUtil } from "./LoadingUtil";

/** Opens a file in another app: `fetchCopy` resolves with the address of its copy on the device. */
export async function openCopy(fetchCopy: () => Promise<string>) {
  LoadingUtil.showLoading("加载中", 60_000);
  try {
    openFile(await fetchCopy());
  } catch {
    showToast("文件打开失败，请检查网络后重试");
  }
  LoadingUtil.hideLoading();
}
