import { isAvailableAsync, shareAsync } from "expo-sharing";

/** Opens a local file in another app that can show it. */
export async function openFile(uri: string) {
  if (await isAvailableAsync()) await shareAsync(uri);
  else throw new Error("没有可以打开此文件的应用");
}
