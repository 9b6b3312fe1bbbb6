/*
 * Shows files as a wrapping row of thumbnails and opens a viewer for the one pressed. With
 * hasLabel the viewer is a modal inside this component, driven by the shown index; otherwise the
 * press hands the whole list and the file to openPreview, which works through navigation.
 */
import { useState } from "react";
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { PanelTitle } from "@/components/form";
import { FileThumbnail, openPreview, PanelPicModal, type UploadItem } from "@/components/media";
import { useNavigation } from "@/core/navigation/context";
import type { Navigation } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

interface Props {
  files?: readonly UploadItem[] | null;
  hasTitle?: boolean;
  title?: string;
  /** Opens the viewer that shows labels and remarks. */
  hasLabel?: boolean;
  navigation?: Navigation;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The files of a record as small squares; a press shows them. */
export function PanelImageList({ files, hasTitle, title = "图片", hasLabel, ...props }: Props) {
  // The hook runs even when a navigation prop is given, because hooks may not be called
  // conditionally. The prop wins when both exist.
  const around = useNavigation();
  // Null means that the modal is closed. Zero cannot serve for that, as it is the index of the
  // first file.
  const [shown, setShown] = useState<number | null>(null);
  const all = files ?? [];
  // The modal is told a position and the preview a file, so both are passed in. For a file listed
  // twice, only the index tells the two squares apart.
  const press = (file: UploadItem, index: number) => {
    if (hasLabel) setShown(index);
    else openPreview(props.navigation ?? around, all, file);
  };
  return (
    <View style={props.containerStyle}>
      {hasTitle && <PanelTitle text={title} />}
      <View style={styles.tiles}>
        {all.map((file, index) => (
          <Pressable
            // biome-ignore lint/suspicious/noArrayIndexKey: a file may be listed twice
            key={index}
            accessibilityRole="button"
            accessibilityLabel={file.fileName || "附件"}
            onPress={() => press(file, index)}
          >
            <FileThumbnail item={file} />
          </Pressable>
        ))}
      </View>
      {hasLabel && (
        <PanelPicModal
          visible={shown !== null}
          data={all}
          curIdx={shown ?? 0}
          onClose={() => setShown(null)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  tiles: {
    flexDirection: "row",
    flexWrap: "wrap",
    gap: getPixel(13),
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(10),
    backgroundColor: colors.white,
  },
});
