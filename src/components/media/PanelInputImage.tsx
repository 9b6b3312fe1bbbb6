/*
 * Shows a record's photos as tiles, with an optional title and text field, and lets the user add
 * more. The form holds the stored photos in imageList, while usePickedFiles holds those picked
 * here. A picked file is shown at once behind the form's own, and its callback hands it to the
 * form through pushPhoto. Opening, deleting and retrying all start from this joined list, so its
 * order matters.
 */
import { observer } from "mobx-react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { CustomText } from "@/components/basic";
import { RequiredMark } from "@/components/form/FormRow";
import { GrowingInput } from "@/components/form/GrowingInput";
import { rowStyles } from "@/components/form/rowStyles";
import type { PickResult } from "@/core/device/ExpoApi";
import { useNavigation } from "@/core/navigation/context";
import type { Navigation } from "@/core/navigation/navigation";
import { getPixel } from "@/core/utils/metrics";
import type { MediaKind } from "@/platform/mediaPicker";
import { AssetsPicker, type WatermarkResult, WImagePicker } from "./AssetsPicker";
import { AttachmentTile } from "./AttachmentTile";
import { openPreview } from "./openPreview";
import { addressOf, type FileInfo, type UploadItem } from "./uploadItem";
import { itemKeys, startUpload, uploadState } from "./uploads";
import { usePickedFiles } from "./usePickedFiles";

/** Records take no photo without a size. */
const SIZE_UNKNOWN = 100;

interface Props {
  title?: string;
  required?: boolean;
  hideInput?: boolean;
  placeholder?: string;
  inputValue?: string | null;
  inputChange?: (text: string) => void;
  imageList?: readonly UploadItem[];
  /** One call for each stored photo. */
  pushPhoto: (photo: FileInfo) => void;
  /**
   * The index counts within imageList; picked photos that the form doesn't hold yet are removed
   * without this call.
   */
  deletePhoto: (index: number) => void;
  /** The form has changed. */
  setModify?: () => void;
  /**
   * Counts picked photos too: with a limit of 3, two stored and one uploading hide the picker.
   * Left out or 0, there is no limit.
   */
  limit?: number;
  mediaType?: MediaKind;
  /** Photos are taken with the app's own camera. */
  hasWaterMark?: boolean;
  hideModal?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  navigation?: Navigation;
}

/** The name that the file has on this device; a browser's addresses hold none. */
const nameOf = ({ uri, fileName }: WatermarkResult) => {
  // For an address ending in "/cache/a1.jpg" this is "a1.jpg". A last part without a dot isn't
  // taken for a file name: the picker's fileName replaces it, and the bare part remains as a last
  // resort.
  const last = uri.split("/").at(-1) ?? "";
  return last.includes(".") ? last : (fileName ?? last);
};

/** A few photos with a text; each photo is handed over once it is stored. */
export const PanelInputImage = observer((props: Props) => {
  const { imageList = [], mediaType = "photo", title, required, hideInput, limit } = props;
  const { setModify, hasWaterMark, hideModal } = props;
  const around = useNavigation();
  const navigation = props.navigation ?? around;

  // The size reported by the upload comes first, then the picker's. Because of ||, a size of 0
  // counts as unknown too and falls through to SIZE_UNKNOWN.
  const { picked, add, remove } = usePickedFiles((file, item) =>
    props.pushPhoto({
      fileName: item.fileName ?? "",
      // Chosen as a photo it is shown as one, whatever its format.
      fileType: item.fileType ?? "Pic",
      size: file.size || item.size || SIZE_UNKNOWN,
      uri: file.url,
    }),
  );
  const upload = (result: PickResult | WatermarkResult) => {
    // A cancelled pick must end here, before the form is marked as changed.
    if (result.cancelled) return;
    const { uri, size, type } = result;
    // A missing type counts as a picture; "video/mp4" gives "Video".
    const fileType = type?.startsWith("video/") ? "Video" : "Pic";
    setModify?.();
    add([{ fileType, uri, fileName: nameOf(result), size }]);
  };
  const open = (item: UploadItem) => {
    // With the app's own camera, its screen also shows the preview. hideModal is called before
    // navigating there.
    if (hasWaterMark) {
      hideModal?.();
      navigation.navigate("Camera", { previewUri: addressOf(item), status: "preview" });
    } else openPreview(navigation, imageList, item);
  };
  // The form's photos must come first: take compares an index with imageList.length to tell the
  // two kinds apart.
  const all = [...imageList, ...picked];
  const keys = itemKeys(all);
  const take = (item: UploadItem, index: number) => {
    // With two photos in the form and one picked, index 2 is the picked one and goes to remove.
    // Indexes 0 and 1 mark the form as changed and go to deletePhoto.
    if (index >= imageList.length) return remove(item);
    setModify?.();
    props.deletePhoto(index);
  };

  return (
    <View style={[rowStyles.frame, styles.row, props.containerStyle]}>
      {title ? (
        <View style={styles.head}>
          {required && <RequiredMark nested />}
          <CustomText style={rowStyles.title}>{title}</CustomText>
        </View>
      ) : null}
      {!hideInput && (
        <GrowingInput
          value={props.inputValue ?? ""}
          placeholder={props.placeholder}
          onChangeText={(text) => props.inputChange?.(text)}
        />
      )}
      <View style={styles.tiles}>
        {all.map((item, index) => (
          <AttachmentTile
            key={keys[index]}
            item={item}
            state={uploadState(item)}
            onPress={() => open(item)}
            onDelete={() => take(item, index)}
            onRetry={() => startUpload(item, index)}
          />
        ))}
        {(!limit || all.length < limit) &&
          (hasWaterMark ? (
            <WImagePicker navigation={navigation} hideModal={hideModal} onSuccess={upload} />
          ) : (
            <AssetsPicker type={mediaType} success={upload} />
          ))}
      </View>
    </View>
  );
});

/**
 * Tiles wrap onto further rows and line up at their lower edges, so the picker at the end sits
 * level with the thumbnails.
 */
const styles = StyleSheet.create({
  row: { paddingVertical: getPixel(10) },
  head: { minHeight: getPixel(26), justifyContent: "center" },
  tiles: { flexDirection: "row", flexWrap: "wrap", alignItems: "flex-end", rowGap: getPixel(4) },
});
