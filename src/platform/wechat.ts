import { shareAsync } from "expo-sharing";
import { Linking, Share } from "react-native";
import { downloadFile } from "./files";

/** Where a share ends: a chat, or the user's moments. */
export type ShareScene = 0 | 1;

export interface SharedPage {
  title: string;
  description: string;
  /** The address of the page's picture. */
  thumbnail: string;
  address: string;
}

/** Sharing over WeChat. The phone's own share sheet carries it there. */
export const wechat = {
  isInstalled: () => Linking.canOpenURL("weixin://"),

  sharePage: async (_scene: ShareScene, { title, description, address }: SharedPage) => {
    await Share.share({ title, message: `${title}\n${description}\n${address}`, url: address });
  },
  /** The picture itself; the copy it is made from is written over by the next one. */
  shareImage: async (_scene: ShareScene, address: string) => {
    await shareAsync(await downloadFile(address, "share.jpg"), { mimeType: "image/jpeg" });
  },
  shareText: async (_scene: ShareScene, message: string) => {
    await Share.share({ message });
  },
};
