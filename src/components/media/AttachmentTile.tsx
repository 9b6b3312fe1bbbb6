import { useEffect, useState } from "react";
import { Image, PixelRatio, Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, SmallPressable } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getFileImage } from "@/core/utils/fileIcons";
import { getPixel } from "@/core/utils/metrics";
import { videoFrame } from "@/platform/videoFrame";
import { addressOf, isStored, thumbnailOf, type UploadItem } from "./uploadItem";
import { localCopy } from "./uploads";

/** A moment of a video that lies on this device, for as long as the store has no cover of it. */
function useVideoFrame(uri: string | undefined) {
  const [frame, setFrame] = useState("");
  useEffect(() => {
    if (!uri) return;
    let gone = false;
    videoFrame(uri).then((picture) => gone || setFrame(picture));
    return () => {
      gone = true;
    };
  }, [uri]);
  return frame;
}

interface ThumbnailProps {
  item: UploadItem;
  size?: number;
  /** The height of a line that lies over the lower edge; a video's mark stands above it. */
  lineHeight?: number;
}

/** An attached file as a small square; what was picked here is shown from here. */
export function FileThumbnail({ item, size = 50, lineHeight = 0 }: ThumbnailProps) {
  const { fileType } = item;
  const side = getPixel(size);
  const address = addressOf(item);
  const local = isStored(item) ? localCopy(address) : address;
  const isVideo = fileType === "Video";
  const frame = useVideoFrame(isVideo && !item.processUri ? local : undefined);
  const small = thumbnailOf(item, PixelRatio.getPixelSizeForLayoutSize(side));
  const picture = isVideo ? small || frame : local || small;
  const isMedia = isVideo || fileType === "Pic";
  const square = { width: side, height: side };
  return (
    <View style={[styles.thumbnail, isMedia && styles.media, square]}>
      {isMedia && picture !== "" && (
        <Image source={{ uri: picture }} style={square} resizeMethod="resize" />
      )}
      {!isMedia && (
        <Image
          source={getFileImage({ ...item, uri: address })}
          style={square}
          resizeMode="contain"
        />
      )}
      {isVideo && (
        <Image
          source={require("@/assets/brl/images/video.png")}
          style={[styles.videoMark, { bottom: getPixel(lineHeight + 2) }]}
        />
      )}
    </View>
  );
}

interface TileProps {
  item: UploadItem;
  state: "ready" | "error" | "done";
  onPress: () => void;
  /** Without it the tile can't be taken out. */
  onDelete?: () => void;
  onRetry?: () => void;
}

/** A tile of an attachment grid: the file, how far its upload is, and the way to take it out. */
export function AttachmentTile({ item, state, onPress, onDelete, onRetry }: TileProps) {
  const name = item.fileName || "附件";
  const failed = state === "error";
  return (
    <View style={styles.tile}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={name}
        disabled={!isStored(item)}
        onPress={onPress}
      >
        <FileThumbnail item={item} />
      </Pressable>
      {state !== "done" && (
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
        <SmallPressable
          accessibilityLabel={`删除${name}`}
          // Up to the next tile and the row above, and away from the picture: a thick finger mustn't
          // delete what it means to open.
          room={{ top: getPixel(9), right: getPixel(5) }}
          style={styles.delete}
          onPress={onDelete}
        >
          <FontIcon name="delete_close" size={getPixel(18)} color={colors.red} />
        </SmallPressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  thumbnail: { overflow: "hidden", borderRadius: getPixel(2) },
  media: { backgroundColor: colors.field },
  videoMark: {
    position: "absolute",
    right: getPixel(2),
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
