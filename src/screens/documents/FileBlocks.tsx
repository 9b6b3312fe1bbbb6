import { PanelImageList } from "@/components/detail";
import { PanelFileList, type UploadItem } from "@/components/media";

/** What is attached to a document: its pictures, then everything else. */
export function FileBlocks({ files }: { files: readonly UploadItem[] }) {
  const pictures = files.filter(({ fileType }) => fileType === "Pic");
  const others = files.filter(({ fileType }) => fileType !== "Pic");
  return (
    <>
      {pictures.length > 0 && <PanelImageList hasTitle files={pictures} />}
      {others.length > 0 && <PanelFileList label="附件" jumpIcon files={others} />}
    </>
  );
}
