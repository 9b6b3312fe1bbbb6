/*
 * Shows a group of files as a drawn pile with the first file on top and the group's name below. A
 * press sets the one piece of state, visible, which opens PanelPicModal on the whole group from
 * its first file; closing the modal resets it. An empty group still draws the pile, but can't be
 * pressed.
 */
import { useState } from "react";
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { CustomText } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { FileThumbnail } from "./AttachmentTile";
import { PanelPicModal } from "./PanelPicModal";
import type { UploadItem } from "./uploadItem";

interface Props {
  files: { fileInfo?: readonly UploadItem[] | null; workFace?: string | null };
  containerStyle?: StyleProp<ViewStyle>;
}

/** A group of stored files as a pile, opened by a press. */
export function ImageListGroup({ files, containerStyle }: Props) {
  const [visible, setVisible] = useState(false);
  // Null and missing lists both become an empty one, so the length check, group[0] and the modal's
  // data need no further guard.
  const group = files.fileInfo ?? [];
  return (
    <View style={[styles.group, containerStyle]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={files.workFace ?? "图片"}
        disabled={group.length === 0}
        onPress={() => setVisible(true)}
      >
        {[90, 100, 110].map((width) => (
          <View key={width} style={[styles.sheet, { width: getPixel(width) }]} />
        ))}
        <View style={styles.front}>{group[0] && <FileThumbnail item={group[0]} size={92} />}</View>
      </Pressable>
      <CustomText numberOfLines={1} style={styles.name}>
        {files.workFace}
      </CustomText>
      <PanelPicModal visible={visible} data={group} curIdx={0} onClose={() => setVisible(false)} />
    </View>
  );
}

/**
 * The sheets stand above the front, each wider than the one before: 90, 100, 110, then 120 for the
 * front. They have no bottom border, because the top edge of the next one closes them.
 */
const styles = StyleSheet.create({
  group: { alignItems: "center" },
  sheet: {
    height: getPixel(4),
    alignSelf: "center",
    borderWidth: 1,
    borderBottomWidth: 0,
    borderStyle: "dashed",
    borderColor: "#ccc",
    backgroundColor: colors.white,
  },
  front: {
    width: getPixel(120),
    height: getPixel(100),
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderStyle: "dashed",
    borderColor: "#ccc",
    backgroundColor: colors.white,
  },
  name: {
    width: getPixel(110),
    marginTop: getPixel(6),
    fontSize: getPixel(13),
    textAlign: "center",
  },
});
