import { PanelDetailRow, PanelImageList } from "@/components/detail";
import type { UploadItem } from "@/components/media";
import { itemsOf } from "@/core/data/graphql";

/** The photos of a check with their tags; nothing when there are none. */
export function SitePhotos({ photos }: { photos: readonly (UploadItem | null)[] | null }) {
  const files = itemsOf(photos);
  if (files.length === 0) return null;
  return (
    <>
      <PanelDetailRow label="现场图片" />
      <PanelImageList hasLabel files={files} />
    </>
  );
}
