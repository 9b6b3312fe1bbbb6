import { shareAsync } from "expo-sharing";
import { Linking, Platform, Share } from "react-native";
import { downloadFile } from "./files";

export interface SharedPage {
  title: string;
  description: string;
  /** The address of the page's picture, which the phone's share sheet has no room for. */
  thumbnail: string;
  address: string;
}

/**
 * Sharing over WeChat. The phone's own share sheet carries it there: the user chooses the chat, and
 * nobody tells the app whether it was sent.
 */
export const wechat = {
  isInstalled: () => Linking.canOpenURL("weixin://"),

  sharePage: async ({ title, description, address }: SharedPage) => {
    const text = [...new Set([title, description])].join("\n");
    // An iPhone hands the address on by itself, so that a chat shows a card; Android knows texts alone.
    if (Platform.OS === "ios") await Share.share({ message: text, url: address });
    else await Share.share({ title, message: `${text}\n${address}` });
  },
  /** The picture itself; the copy it is made from is written over by the next one. */
  shareImage: async (address: string) => {
    await shareAsync(await downloadFile(address, "share.jpg"), { mimeType: "image/jpeg" });
  },
  shareText: async (message: string) => {
    await Share.share({ message });
  },
};
