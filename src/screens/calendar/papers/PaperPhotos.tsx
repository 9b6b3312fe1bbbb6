import { PanelMultiImage, type UploadItem, withUpload } from "@/components/media";

interface Props {
  photos: readonly UploadItem[];
  /** Works on what is there by then: uploads end late. */
  change: (next: (photos: readonly UploadItem[]) => readonly UploadItem[]) => void;
}

/** The photos that go with a document or a matter. */
export const PaperPhotos = ({ photos, change }: Props) => (
  <PanelMultiImage
    title="图片"
    hideInput
    type="photo"
    imageList={photos}
    addPhotos={(list) => change(() => list)}
    deletePhoto={(index) => change((list) => list.filter((_, at) => at !== index))}
    updatePhoto={(index, url, cover, size) =>
      change((list) =>
        list.map((photo, at) => (at === index ? withUpload(photo, url, cover, size) : photo)),
      )
    }
  />
);
