import { type UploadItem, withUpload } from "./uploadItem";

/**
 * What a photo row needs to change a form's list: `change` works out the next list from the one that
 * the form holds by then, which may be newer than the one drawn.
 */
export const photoList = (
  imageList: readonly UploadItem[],
  change: (next: (now: readonly UploadItem[]) => UploadItem[]) => void,
) => ({
  imageList,
  addPhotos: (all: readonly UploadItem[]) =>
    change((now) => [...now, ...all.filter((photo) => !imageList.includes(photo))]),
  deletePhoto: (index: number) => change((now) => now.filter((_, at) => at !== index)),
  updatePhoto: (index: number, url: string, cover: string, size?: number) =>
    change((now) =>
      now.map((photo, at) => (at === index ? withUpload(photo, url, cover, size) : photo)),
    ),
});
