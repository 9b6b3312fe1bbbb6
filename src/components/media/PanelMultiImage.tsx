/*
 * Shows a record's photos and videos as a grid and adds new ones through a sheet of sources.
 * Unlike a list that waits for storage, the form's imageList takes picked items at once through
 * addPhotos. useUploads works on that list and reports a stored file by index, which updatePhoto
 * passes to the form. Both exported panels draw the same grid; the modal one adds a choice of
 * stored pictures on top of the sheet and keeps that choice in its own state.
 */
import { observer } from "mobx-react";
import { type ReactNode, useRef, useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { CustomText, IconButton } from "@/components/basic";
import type { PopMenuRef } from "@/components/chrome";
import { RequiredMark } from "@/components/form/FormRow";
import { GrowingInput } from "@/components/form/GrowingInput";
import { rowStyles } from "@/components/form/rowStyles";
import { ExpoApi } from "@/core/device/ExpoApi";
import { useNavigation } from "@/core/navigation/context";
import type { Navigation } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { AttachmentTile } from "./AttachmentTile";
import { openPreview } from "./openPreview";
import { QuickPictures } from "./QuickPictures";
import { SourceSheet } from "./SourceSheet";
import { pickItems, type Source, type SourceKind, sourcesOf } from "./sources";
import type { UploadItem } from "./uploadItem";
import { itemKeys, startUpload, uploadState } from "./uploads";
import { useUploads } from "./useUploads";

interface GridProps {
  title?: string;
  required?: boolean;
  hideTitle?: boolean;
  hideInput?: boolean;
  placeholder?: string;
  inputValue?: string | null;
  inputChange?: (text: string) => void;
  /** The form's own list; the grid never changes it. */
  imageList: readonly UploadItem[];
  /** All current items, then the picked ones. */
  addPhotos: (list: UploadItem[]) => void;
  /**
   * The index is the tile's place in imageList, uploads included.
   */
  deletePhoto: (index: number) => void;
  /** Read-only; stored files still open. */
  disabled?: boolean;
  /**
   * Narrows the sources that the sheet offers; it is handed to sourcesOf as it is.
   */
  type?: SourceKind;
  navigation?: Navigation;
  /**
   * Replaces the usual preview when given.
   */
  previewFile?: (item: UploadItem, index: number) => void;
  containerStyles?: StyleProp<ViewStyle>;
}

interface Props extends GridProps {
  /** A file is stored: its address, a video's cover, its size. */
  updatePhoto: (index: number, url: string, cover: string, size: number) => void;
}

interface ModalProps extends GridProps {
  /**
   * The grid passes the size as a fourth argument; a callback with three parameters simply ignores
   * it.
   */
  updatePhoto: (index: number, url: string, cover: string) => void;
  /** Stored pictures offered for use again. */
  quickPic?: readonly UploadItem[];
  quickPicPress?: (list: UploadItem[]) => void;
}

/** The photos and videos of a record; each is sent as soon as it is picked. */
export const PanelMultiImage = (props: Props) => <AttachmentGrid {...props} />;

/** The photos and videos inside a patrol's forms, which also offer those of a quick patrol. */
export function PanelMultiImageModal({ quickPic = [], quickPicPress, ...props }: ModalProps) {
  // Lives here and not in the sheet, because the choice also decides whether the sheet gets its
  // "确定" line.
  const [chosen, setChosen] = useState<UploadItem[]>([]);
  const hasQuick = quickPic.length > 0;
  // Hands the choice over before emptying it, so that the next one starts from nothing. It reaches
  // the grid just while something is chosen; otherwise onSheetEnd is undefined and the sheet keeps
  // its own last line.
  const use = () => {
    quickPicPress?.(chosen);
    setChosen([]);
  };
  // The sheet is 280 high instead of 180 when it has to hold the pictures. Without any, sheetTop
  // is false, which React renders as nothing.
  return (
    <AttachmentGrid
      {...props}
      sheetHeight={hasQuick ? 280 : 180}
      sheetTop={
        hasQuick && <QuickPictures pictures={quickPic} chosen={chosen} onChange={setChosen} />
      }
      onSheetEnd={chosen.length > 0 ? use : undefined}
    />
  );
}

interface SheetProps {
  sheetHeight?: number;
  sheetTop?: ReactNode;
  /** Makes the sheet's last line "确定". */
  onSheetEnd?: () => void;
}

const AttachmentGrid = observer((props: Props & SheetProps) => {
  const { imageList, title, required, hideTitle, hideInput, disabled = false } = props;
  const around = useNavigation();
  // Opened by the camera button, and just after mayUseMedia has given a truthy answer.
  const sheet = useRef<PopMenuRef>(null);
  // The size known from picking wins here, and the upload's replaces it when it is missing or 0.
  useUploads(imageList, (index, file, item) =>
    props.updatePhoto(index, file.url, file.cover, item.size || file.size),
  );
  // The list may change while the user is busy picking.
  const latest = useRef(props);
  // Set on every render, so code that resumes after an await finds the props of the last render
  // and not those it started with.
  latest.current = props;

  const add = async (source: Source) => {
    const picked = await pickItems(source);
    // Must be read after the await. If the form goes from two items to one during picking, the new
    // list is that one plus the picked items; a list taken earlier would bring the deleted item
    // back.
    const { imageList: list, addPhotos } = latest.current;
    // Picking nothing leaves the form untouched. Otherwise a new array is built, since the form's
    // own is read-only here.
    if (picked.length > 0) addPhotos([...list, ...picked]);
  };
  // The whole list goes to the preview together with the pressed item, not that item alone. Tiles
  // disable this press until their file is stored.
  const press = (item: UploadItem, index: number) => {
    if (props.previewFile) props.previewFile(item, index);
    else openPreview(props.navigation ?? around, imageList, item);
  };
  // One key per item in list order, read by index in the grid below.
  const keys = itemKeys(imageList);

  return (
    <View style={[rowStyles.frame, styles.row, props.containerStyles]}>
      {!hideTitle && title ? (
        <View style={styles.head}>
          {required && <RequiredMark nested />}
          <CustomText style={rowStyles.title}>{title}</CustomText>
        </View>
      ) : null}
      {!hideInput && (
        <GrowingInput
          value={props.inputValue ?? ""}
          placeholder={props.placeholder ?? "请输入"}
          editable={!disabled}
          onChangeText={(text) => props.inputChange?.(text)}
        />
      )}
      <View style={styles.tiles}>
        {imageList.map((item, index) => (
          <AttachmentTile
            key={keys[index]}
            item={item}
            state={uploadState(item)}
            onPress={() => press(item, index)}
            onDelete={disabled ? undefined : () => props.deletePhoto(index)}
            onRetry={() => startUpload(item, index)}
          />
        ))}
        {!disabled && (
          <IconButton
            name="l_camera"
            label="添加附件"
            size={getPixel(24)}
            color={colors.textHint}
            room={0}
            style={styles.add}
            onPress={async () => (await ExpoApi.mayUseMedia()) && sheet.current?.show()}
          />
        )}
      </View>
      <SourceSheet
        ref={sheet}
        height={props.sheetHeight}
        actions={sourcesOf(props.type).map((source) => ({ ...source, press: () => add(source) }))}
        lastText={props.onSheetEnd ? "确定" : undefined}
        lastPress={props.onSheetEnd}
      >
        {props.sheetTop}
      </SourceSheet>
    </View>
  );
});

/**
 * The add button measures 50, the default side of a thumbnail. Tiles are 65 high with the picture
 * at the bottom, so flex-end brings the button level with the pictures.
 */
const styles = StyleSheet.create({
  row: { paddingVertical: getPixel(10) },
  head: { minHeight: getPixel(26), justifyContent: "center" },
  tiles: { flexDirection: "row", flexWrap: "wrap", alignItems: "flex-end", rowGap: getPixel(4) },
  add: {
    width: getPixel(50),
    height: getPixel(50),
    alignItems: "center",
    justifyContent: "center",
    borderRadius: getPixel(2),
    backgroundColor: colors.field,
  },
});
