import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { CustomText } from "@/components/basic";
import { RequiredMark } from "@/components/form/FormRow";
import { GrowingInput } from "@/components/form/GrowingInput";
import { rowStyles } from "@/components/form/rowStyles";
import { File, type LocalFile } from "@/core/data/upload";
import { useNavigation } from "@/core/navigation/context";
import type { Navigation } from "@/core/navigation/navigation";
import { LoadingUtil } from "@/core/screen/LoadingUtil";
import { dealSysError } from "@/core/screen/session";
import { extensionOfName, getFileType } from "@/core/utils/files";
import { getPixel } from "@/core/utils/metrics";
import type { MediaKind } from "@/platform/mediaPicker";
import { AssetsPicker, WImagePicker } from "./AssetsPicker";
import { AttachmentTile } from "./AttachmentTile";
import { openPreview } from "./openPreview";
import { addressOf, type FileInfo, type UploadItem } from "./uploadItem";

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
  deletePhoto: (index: number) => void;
  /** The form has changed. */
  setModify?: () => void;
  limit?: number;
  mediaType?: MediaKind;
  /** Photos are taken with the app's own camera. */
  hasWaterMark?: boolean;
  hideModal?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  navigation?: Navigation;
}

/** A few photos with a text; each photo is handed over once it is stored. */
export function PanelInputImage({ imageList = [], mediaType = "photo", ...props }: Props) {
  const { title, required, hideInput, limit, setModify, hasWaterMark, hideModal } = props;
  const around = useNavigation();
  const navigation = props.navigation ?? around;

  const upload = async (picked: LocalFile & { cancelled?: boolean; size?: number }) => {
    if (picked.cancelled) return;
    LoadingUtil.showLoading("操作中");
    setModify?.();
    try {
      const { key, url, size } = await File.uploadFile(picked);
      LoadingUtil.hideLoading();
      props.pushPhoto({
        fileName: picked.fileName || (picked.uri.split("/").at(-1) ?? ""),
        fileType: getFileType(extensionOfName(key)),
        size: size || picked.size || 100,
        uri: url,
      });
    } catch (failure) {
      dealSysError(failure);
    }
  };
  const open = (item: UploadItem) => {
    if (hasWaterMark) {
      hideModal?.();
      navigation.navigate("Camera", { previewUri: addressOf(item), status: "preview" });
    } else openPreview(navigation, imageList, item);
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
        {imageList.map((item, index) => (
          <AttachmentTile
            key={addressOf(item)}
            item={item}
            onPress={() => open(item)}
            onDelete={() => {
              setModify?.();
              props.deletePhoto(index);
            }}
          />
        ))}
        {(!limit || imageList.length < limit) &&
          (hasWaterMark ? (
            <WImagePicker navigation={navigation} hideModal={hideModal} onSuccess={upload} />
          ) : (
            <AssetsPicker
              type={mediaType}
              success={(result) => !result.cancelled && upload(result)}
            />
          ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: getPixel(10) },
  head: { minHeight: getPixel(26), justifyContent: "center" },
  tiles: { flexDirection: "row", flexWrap: "wrap", alignItems: "flex-end", gap: getPixel(4) },
});
