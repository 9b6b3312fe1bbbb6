import { PanelAnnex } from "./PanelAnnex";
import { PanelMultiImage } from "./PanelMultiImage";
import { photoList } from "./photoList";
import { isMedia, mergeAnnex, type UploadItem } from "./uploadItem";

interface Props {
  files: readonly UploadItem[];
  /** Works out the next list from the one that the form holds by then. */
  change: (next: (files: readonly UploadItem[]) => UploadItem[]) => void;
  /** Where a caption stands above. */
  hideTitle?: boolean;
  /** Left out, the grid takes photos and videos. */
  type?: "photo";
}

/** All files of a record in one list: pictures and videos above, other documents below. */
export function FileRows({ files, change, hideTitle, type }: Props) {
  const isOther = (file: UploadItem) => !isMedia(file);
  return (
    <>
      <PanelMultiImage
        title="图片"
        hideTitle={hideTitle}
        hideInput
        type={type}
        {...photoList(files.filter(isMedia), (next) =>
          change((now) => [...next(now.filter(isMedia)), ...now.filter(isOther)]),
        )}
      />
      <PanelAnnex
        fileList={files.filter(isOther)}
        pushFile={(list, removed) => change((now) => mergeAnnex(list, now, removed))}
      />
    </>
  );
}
