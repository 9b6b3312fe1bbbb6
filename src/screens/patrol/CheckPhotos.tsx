import { useState } from "react";
import {
  PanelMultiImageModal,
  PanelPicModal,
  photoList,
  type UploadItem,
} from "@/components/media";
import { useNavigation } from "@/core/navigation/context";

type Photos = readonly UploadItem[];

interface Props {
  photos: Photos;
  /** Works on the photos that are there by then: uploads end late. */
  onChange: (change: (photos: Photos) => Photos) => void;
  /** Photos of a quick patrol, offered for use again. */
  quickPic?: Photos;
  required?: boolean;
}

/** The photos of a check; each can be given tags and a remark. */
export function CheckPhotos({ photos, onChange, quickPic, required = true }: Props) {
  const navigation = useNavigation();
  const [shown, setShown] = useState<number | null>(null);
  const replace = (index: number, photo: UploadItem) => onChange((list) => list.with(index, photo));
  return (
    <>
      <PanelMultiImageModal
        title="现场图片"
        required={required}
        hideInput
        {...photoList(photos, onChange)}
        previewFile={(_, index) => setShown(index)}
        quickPic={quickPic}
        quickPicPress={(chosen) => onChange((list) => [...list, ...chosen])}
      />
      <PanelPicModal
        visible={shown !== null}
        data={photos}
        curIdx={shown ?? 0}
        actionsOf={() => ["edit"]}
        onClose={() => setShown(null)}
        onPress={(item, index) =>
          navigation.push("EditPhotos", { item, cb: (photo) => replace(index, photo) })
        }
      />
    </>
  );
}
