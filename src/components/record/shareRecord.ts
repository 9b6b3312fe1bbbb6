import { toSystemError } from "@/core/config/ErrorCode";
import { Alert } from "@/platform/alert";
import { type SharedPage, wechat } from "@/platform/wechat";

/** Shares a page with a chat, mostly a record's: then the back end says where it is. */
export async function shareRecord(
  card: Omit<SharedPage, "address">,
  findAddress: () => Promise<string | null | undefined>,
) {
  if (!(await wechat.isInstalled().catch(() => false))) {
    Alert.alert("请安装微信");
    return;
  }
  try {
    const address = await findAddress();
    if (address) await wechat.sharePage({ ...card, address });
    else Alert.alert("分享失败!");
  } catch (failure) {
    Alert.alert(toSystemError(failure).message || "分享失败!");
  }
}
