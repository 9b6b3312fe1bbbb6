import { toFileInfo, type UploadItem } from "@/components/media/uploadItem";

/** Photos as patrols and inspections keep them: with their tags and their remark. */
export const toPhotoRecords = (photos: readonly UploadItem[]) =>
  toFileInfo(photos).map((file, at) => ({
    ...file,
    label: (photos[at]?.label ?? []).filter((tag) => typeof tag === "string"),
    remark: photos[at]?.remark ?? "",
  }));

/** "问题图片" is one of the tags; a problem that grows from a check takes such photos along. */
export const isProblemPhoto = ({ label }: UploadItem) =>
  label?.some((tag) => tag?.includes("问题")) ?? false;
