import {
  isMedia,
  mergeAnnex,
  PanelAnnex,
  PanelMultiImage,
  type UploadItem,
  withUpload,
} from "@/components/media";

type Files = readonly UploadItem[];

interface Props {
  files: Files;
  /** Works out the next list from the one that the form holds by then. */
  change: (next: (files: Files) => Files) => void;
  /** Left out, the grid takes photos and videos. */
  type?: "photo";
}

/** The files of a form: pictures and videos above, other documents below. */
export function FileRows({ files, change, type }: Props) {
  const pictures = files.filter(isMedia);
  const others = files.filter((file) => !isMedia(file));
  return (
    <>
      <PanelMultiImage
        title="图片"
        hideInput
        type={type}
        imageList={pictures}
        addPhotos={(list) => change((now) => [...list, ...now.filter((file) => !isMedia(file))])}
        deletePhoto={(index) => change((now) => now.filter((file) => file !== pictures[index]))}
        updatePhoto={(index, url, cover, size) =>
          change((now) =>
            now.map((file) =>
              file === pictures[index] ? withUpload(file, url, cover, size) : file,
            ),
          )
        }
      />
      <PanelAnnex
        fileList={others}
        pushFile={(list, removed) => change((now) => mergeAnnex(list, now, removed))}
      />
    </>
  );
}
