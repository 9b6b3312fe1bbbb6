import type { Navigation } from "@/core/navigation/navigation";
import { addressOf, type UploadItem } from "./uploadItem";

/**
 * Opens the preview page for one file of a list: a picture among all the list's pictures, anything
 * else by itself.
 */
export function openPreview(
  navigation: Navigation,
  files: readonly UploadItem[],
  file: UploadItem | undefined = files[0],
) {
  if (!file) return;
  const { fileName, size } = file;
  const page = { title: "文件预览", type: "preview" as const, size };
  if (file.fileType !== "Pic") {
    navigation.navigate("CommonPage", { ...page, uri: addressOf(file), fileName });
    return;
  }
  const pictures = files.filter((other) => other.fileType === "Pic");
  navigation.navigate("CommonPage", {
    ...page,
    fileType: "Pic",
    uri: pictures.map(addressOf),
    picIdx: pictures.indexOf(file),
  });
}
