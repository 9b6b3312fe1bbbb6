import { PanelMultiImage, type UploadItem, withUpload } from "@/components/media";

interface Props {
  files: readonly UploadItem[];
  /** Works on what is there by then: uploads end late. */
  change: (change: (files: readonly UploadItem[]) => readonly UploadItem[]) => void;
}

/** The photos and videos of a sheet. */
export const PhotoGrid = ({ files, change }: Props) => (
  <PanelMultiImage
    hideTitle
    hideInput
    imageList={files}
    addPhotos={(all) => change(() => all)}
    deletePhoto={(index) => change((now) => now.filter((_, at) => at !== index))}
    updatePhoto={(index, url, cover, size) =>
      change((now) => {
        const file = now[index];
        return file ? now.with(index, withUpload(file, url, cover, size)) : now;
      })
    }
  />
);
