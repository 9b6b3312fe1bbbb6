import { PanelMultiImage, photoList, type UploadItem } from "@/components/media";

interface Props {
  photos: readonly UploadItem[];
  /** Works on what is there by then: uploads end late. */
  change: (next: (photos: readonly UploadItem[]) => readonly UploadItem[]) => void;
}

/** The photos that go with a document or a matter. */
export const PaperPhotos = ({ photos, change }: Props) => (
  <PanelMultiImage title="图片" hideInput type="photo" {...photoList(photos, change)} />
);
