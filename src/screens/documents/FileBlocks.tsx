/*
 * Splits a document's files by whether `fileType` is exactly "Pic" and shows each part in a block
 * of its own. Files without a type land among the attachments. An empty part loses its heading
 * too, so no files means nothing is drawn.
 */
import { StyleSheet } from "react-native";
import { PanelImageList } from "@/components/detail";
import { PanelTitle } from "@/components/form";
import { PanelFileList, type UploadItem } from "@/components/media";

/** What is attached to a document: its pictures, then everything else. */
export function FileBlocks({ files }: { files: readonly UploadItem[] }) {
  const pictures = files.filter(({ fileType }) => fileType === "Pic");
  const others = files.filter(({ fileType }) => fileType !== "Pic");
  return (
    <>
      {pictures.length > 0 && <PanelImageList hasTitle files={pictures} />}
      {others.length > 0 && (
        <>
          <PanelTitle text="附件" />
          <PanelFileList hideLabel jumpIcon style={styles.files} files={others} />
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({ files: { paddingTop: 0 } });
