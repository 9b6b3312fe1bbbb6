import { Image, Pressable, StyleSheet, View } from "react-native";
import { CustomText, IconButton } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getFileImage } from "@/core/utils/fileIcons";
import { getPixel } from "@/core/utils/metrics";
import { addressOf, coverOf, type UploadItem } from "./uploadItem";

/** An attached file as a small square. */
export function FileThumbnail({ item, size = 50 }: { item: UploadItem; size?: number }) {
  const isVideo = item.fileType === "Video";
  const cover = coverOf(item);
  const side = { width: getPixel(size), height: getPixel(size) };
  const isPicture = item.fileType === "Pic" || (isVideo && cover !== "");
  return (
    <View style={[styles.thumbnail, side]}>
      {isVideo && cover === "" ? null : (
        <Image
          source={isPicture ? { uri: cover } : getFileImage({ ...item, uri: addressOf(item) })}
          style={side}
          resizeMode={isPicture ? "cover" : "contain"}
        />
      )}
      {isVideo && (
        <Image source={require("@/assets/brl/images/video.png")} style={styles.videoMark} />
      )}
    </View>
  );
}

interface TileProps {
  item: UploadItem;
  failed?: boolean;
  onPress: () => void;
  /** Without it the tile can't be taken out. */
  onDelete?: () => void;
  onRetry?: () => void;
}

/** A tile of an attachment grid: the file, how far its upload is, and the way to take it out. */
export function AttachmentTile({ item, failed = false, onPress, onDelete, onRetry }: TileProps) {
  const waiting = item.status === "ready" || item.status === "error";
  return (
    <View style={styles.tile}>
      <Pressable
        accessibilityRole="imagebutton"
        accessibilityLabel={item.fileName ?? "附件"}
        disabled={waiting}
        onPress={onPress}
      >
        <FileThumbnail item={item} />
      </Pressable>
      {waiting && (
        <Pressable
          accessibilityRole="button"
          style={styles.overlay}
          disabled={!failed}
          onPress={onRetry}
        >
          <CustomText selectable={false} style={styles.state}>
            {failed ? "重新上传" : "上传中"}
          </CustomText>
        </Pressable>
      )}
      {onDelete && (
        <IconButton
          name="delete_close"
          label={`删除${item.fileName ?? "附件"}`}
          size={getPixel(18)}
          color={colors.red}
          style={styles.delete}
          onPress={onDelete}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  thumbnail: { overflow: "hidden", borderRadius: getPixel(2), backgroundColor: colors.field },
  videoMark: {
    position: "absolute",
    right: getPixel(2),
    bottom: getPixel(2),
    width: getPixel(20),
    height: getPixel(20),
  },
  tile: { width: getPixel(65), height: getPixel(65), justifyContent: "flex-end" },
  overlay: {
    position: "absolute",
    left: 0,
    bottom: 0,
    width: getPixel(50),
    height: getPixel(50),
    alignItems: "center",
    justifyContent: "center",
    borderRadius: getPixel(2),
    backgroundColor: "rgba(0, 0, 0, 0.5)",
  },
  state: { fontSize: getPixel(11), color: colors.white },
  delete: { position: "absolute", top: getPixel(5), right: getPixel(5) },
});
