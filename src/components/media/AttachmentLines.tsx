/*
 * Draws attached files as lines, each with a thumbnail, its name, an upload state and a close
 * button, plus one pressable title that adds a file. The caller owns the list: adding and deleting
 * just report through callbacks, and nothing is stored here. Each line asks uploadState how far
 * its file is, and that answer decides both the text beside the name and what a press does. Being
 * an observer, the component redraws when observable state read during its render changes.
 */
import { observer } from "mobx-react";
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, IconButton, roomAfter } from "@/components/basic";
import { RequiredMark } from "@/components/form/FormRow";
import { rowStyles } from "@/components/form/rowStyles";
import { useNavigation } from "@/core/navigation/context";
import type { Navigation } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { FileThumbnail } from "./AttachmentTile";
import { openPreview } from "./openPreview";
import type { UploadItem } from "./uploadItem";
import { itemKeys, startUpload, uploadState } from "./uploads";

interface Props {
  /** Adds a file when it is pressed. */
  title: string;
  /** Says above the files what they are; the title then follows them. */
  caption?: string;
  required?: boolean;
  files: readonly UploadItem[];
  navigation?: Navigation;
  onAdd: () => void;
  onDelete: (item: UploadItem) => void;
  /**
   * Called for a failed file; left out, the file is sent again from here.
   */
  onRetry?: (item: UploadItem) => void;
}

/**
 * The grids give startUpload the tile's index as second argument; here it is 0 whichever line was
 * pressed.
 */
const sendAgain = (item: UploadItem) => startUpload(item, 0);

/** Attached files as lines under the title that adds one. */
export const AttachmentLines = observer(({ title, files, onAdd, onDelete, ...props }: Props) => {
  const { caption, onRetry = sendAgain } = props;
  const around = useNavigation();
  // Built from the same list in the same order, so keys[index] belongs to files[index] below.
  const keys = itemKeys(files);
  // A failed file is sent again and a stored one opens alone in the preview. In the remaining
  // state, while the upload runs, a press does nothing.
  const press = (file: UploadItem, state: string) => {
    if (state === "error") onRetry(file);
    else if (state === "done") openPreview(props.navigation ?? around, [file]);
  };
  // Placed once: above the files without a caption, below them with one. The required mark moves
  // along to the caption, so it isn't drawn twice.
  const add = (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={caption && `${title}${caption}`}
      style={styles.head}
      onPress={onAdd}
    >
      <FontIcon name="annex" size={getPixel(16)} color={colors.accent} />
      {props.required && !caption && <RequiredMark nested />}
      <CustomText selectable={false} style={rowStyles.link}>
        {title}
      </CustomText>
    </Pressable>
  );
  return (
    <View style={[rowStyles.frame, styles.row]}>
      {caption ? (
        <View style={styles.head}>
          {props.required && <RequiredMark nested />}
          <CustomText style={rowStyles.title}>{caption}</CustomText>
        </View>
      ) : (
        add
      )}
      {files.map((file, index) => {
        const state = uploadState(file);
        return (
          <View key={keys[index]} style={styles.line}>
            <Pressable
              accessibilityRole="button"
              style={styles.file}
              onPress={() => press(file, state)}
            >
              <FileThumbnail item={file} size={28} />
              <CustomText
                numberOfLines={1}
                selectable={false}
                style={[rowStyles.text, styles.name]}
              >
                {file.fileName}
              </CustomText>
              {state !== "done" && (
                <CustomText selectable={false} style={styles.state}>
                  {state === "error" ? "重新上传" : "上传中"}
                </CustomText>
              )}
            </Pressable>
            <IconButton
              name="close"
              label={`删除${file.fileName || "附件"}`}
              room={roomAfter}
              size={getPixel(16)}
              color={colors.note}
              onPress={() => onDelete(file)}
            />
          </View>
        );
      })}
      {caption ? add : null}
    </View>
  );
});

/**
 * The file part and the name take the width left over, so a long name is cut to one line while the
 * state text and the close button keep their place.
 */
const styles = StyleSheet.create({
  row: { paddingVertical: getPixel(4) },
  head: { height: getPixel(42), flexDirection: "row", alignItems: "center", gap: getPixel(6) },
  line: { height: getPixel(44), flexDirection: "row", alignItems: "center" },
  file: { flex: 1, minWidth: 0, flexDirection: "row", alignItems: "center" },
  name: { flex: 1, marginHorizontal: getPixel(10) },
  state: { marginRight: getPixel(14), fontSize: getPixel(13), color: colors.red },
});
