import type { Navigation } from "@/core/navigation/navigation";
import { addressOf, type UploadItem } from "./uploadItem";

/**
 * Opens the preview page for one file of a list: a picture among all the list's pictures, anything
 * else by itself.
 */
export function openPreview(
  navigation: Navigation,
  files: readonly UploadItem[],
  file: UploadItem,
) {
  const page = { title: "文件预览", type: "preview" };
  if (file.fileType !== "Pic") {
    const { fileName, size } = file;
    navigation.navigate("CommonPage", { ...page, uri: addressOf(file), fileName, size });
    return;
  }
  const pictures = files.filter((other) => other.fileType === "Pic");
  navigation.navigate("CommonPage", {
    ...page,
    fileType: "Pic",
    uri: pictures.map(addressOf),
    picIdx: pictures.indexOf(file),
    size: file.size,
  });
}
