import { PanelMultiImage, photoList, type UploadItem } from "@/components/media";

interface Props {
  files: readonly UploadItem[];
  /** Works on what is there by then: uploads end late. */
  change: (change: (files: readonly UploadItem[]) => readonly UploadItem[]) => void;
}

/** The photos and videos of a sheet. */
export const PhotoGrid = ({ files, change }: Props) => (
  <PanelMultiImage hideTitle hideInput {...photoList(files, change)} />
);
