import { BaseStore } from "@/core/data/BaseStore";
import type { IMError } from "@/platform/messaging/types";
import { getNetwork } from "@/platform/network";
import IMNimStore from "./IMNimStore";

/** What every class that talks to the messaging service does with its failures. */
export class BaseIMAction extends BaseStore {
  /** Resolves with the error when the user was told of it and the caller may act on it too. */
  onerror = async ({ message, code, event }: IMError): Promise<IMError | undefined> => {
    try {
      if ((await getNetwork()) === "none") {
        this.showToast("网络不可用");
        return undefined;
      }
    } catch {
      return { message: "网络出错", code: "NetworkError", event: {} };
    }
    // The tab says that the connection is being made; nothing more to tell.
    if (IMNimStore.connecting || code === undefined) return undefined;
    this.showToast("请求失败 请稍后重试");
    return { message, code, event };
  };
}
