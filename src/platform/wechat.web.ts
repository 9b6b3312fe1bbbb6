import type { SharedPage, ShareScene } from "./wechat";

/** A browser can't reach the app. */
export const wechat = {
  isInstalled: async () => false,
  sharePage: async (_scene: ShareScene, _page: SharedPage) => {},
  shareImage: async (_scene: ShareScene, _address: string) => {},
  shareText: async (_scene: ShareScene, _message: string) => {},
};
