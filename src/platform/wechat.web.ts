import type { wechat as onPhone } from "./wechat";

/** A browser can't reach the app. */
export const wechat: typeof onPhone = {
  isInstalled: async () => false,
  sharePage: async () => {},
  shareImage: async () => {},
  shareText: async () => {},
};
