/*
 * Draws what is inside a message bubble for text, pictures, videos and files. Each component gets
 * the message and a long-press handler from its parent and keeps no state of its own. Pictures and
 * videos take their size from the same box calculation, so both fit the conversation in the same
 * way. Videos and files open themselves through a shared helper, while a picture leaves its press
 * to the parent.
 */
import { Image, Pressable, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { openCopy } from "@/core/screen/openCopy";
import { colors } from "@/core/utils/colors";
import { formatVideoTime } from "@/core/utils/dates";
import { getFileImage } from "@/core/utils/fileIcons";
import { getPixel } from "@/core/utils/metrics";
import { formatFileSize } from "@/core/utils/numbers";
import { fetchFileOf } from "@/messaging/core/localFiles";
import type { IMFile, IMMessage } from "@/platform/messaging/types";
import { piecesOf } from "../chatEmojiTable";

const SIDE = 140;

/** A picture's place in the conversation: its longer side has a fixed length. */
function boxOf({ w = SIDE, h = SIDE }: Pick<IMFile, "w" | "h"> = {}) {
  // The shorter side keeps the proportions: 1000 by 500 becomes 140 by 70, and 300 by 600 becomes
  // 70 by 140. Without a file or its sizes both defaults apply and the box is a square of 140.
  const [width, height] = h > w ? [(SIDE * w) / h, SIDE] : [SIDE, (SIDE * h) / w];
  return { width: getPixel(width), height: getPixel(height) };
}

interface ContentProps {
  msg: IMMessage;
  onLongPress: () => void;
}

/** Text with its emoji. */
export const TextContent = ({ msg, onLongPress }: ContentProps) => (
  <Pressable style={styles.text} onLongPress={onLongPress}>
    <CustomText selectable={false} style={styles.words}>
      {piecesOf(msg.text ?? "").map(({ piece, img }, at) =>
        // biome-ignore lint/suspicious/noArrayIndexKey: pieces never change places
        img ? <Image key={at} source={img} style={styles.emoji} /> : piece,
      )}
    </CustomText>
  </Pressable>
);

/**
 * A picture needs a press handler from outside, unlike a video or a file, which call open
 * themselves.
 */
interface ImageProps extends ContentProps {
  onPress: () => void;
}

/**
 * fakeUrl wins over url whenever it is there, so a message that has no url yet can still show its
 * picture.
 */
export const ImageContent = ({ msg, onPress, onLongPress }: ImageProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel="图片"
    onPress={onPress}
    onLongPress={onLongPress}
  >
    <Image
      source={{ uri: msg.file?.fakeUrl ?? msg.file?.url }}
      style={[boxOf(msg.file), styles.picture]}
      resizeMethod="resize"
    />
  </Pressable>
);

/** One that is still on its way can't be opened. */
const open = (msg: IMMessage) => msg.file?.url && openCopy(() => fetchFileOf(msg));

/** A moment of a video, once it is stored. */
const frameOf = (url = "") =>
  /^https?:/.test(url) ? `${url}${url.includes("?") ? "&" : "?"}vframe` : undefined;

/**
 * The still frame is asked for with a query flag: "&vframe" when the address already has a "?",
 * otherwise "?vframe". An address that isn't http or https gives no frame, and the dark background
 * shows behind the play sign. The box has its size from the message, so it doesn't change when the
 * frame arrives.
 */
export const VideoContent = ({ msg, onLongPress }: ContentProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel="视频"
    style={[boxOf(msg.file), styles.video]}
    onPress={() => open(msg)}
    onLongPress={onLongPress}
  >
    <Image source={{ uri: frameOf(msg.file?.url) }} style={StyleSheet.absoluteFill} />
    <Image source={require("@/assets/images/video_play.png")} style={styles.play} />
    <CustomText style={styles.duration}>{formatVideoTime(msg.file?.duration)}</CustomText>
  </Pressable>
);

/**
 * The icon comes first in the markup and so stands on the left; for a message that the user sent
 * the row is reversed and it stands on the right.
 */
export const FileContent = ({ msg, onLongPress }: ContentProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={msg.file?.name}
    style={[styles.file, msg.flow === "out" && styles.mirrored]}
    onPress={() => open(msg)}
    onLongPress={onLongPress}
  >
    <Image source={getFileImage({ fileName: msg.file?.name })} style={styles.fileIcon} />
    <View style={styles.fileTexts}>
      <CustomText style={styles.fileName} numberOfLines={2}>
        {msg.file?.name}
      </CustomText>
      <CustomText style={styles.fileSize}>{formatFileSize(msg.file?.size)}</CustomText>
    </View>
  </Pressable>
);

/**
 * The video needs overflow "hidden" because its frame fills the whole box and would otherwise
 * cover the rounded corners. The play sign is centred by the box, while the duration is taken out
 * of the flow so that it doesn't push the sign aside.
 */
const styles = StyleSheet.create({
  text: { paddingHorizontal: getPixel(12), paddingVertical: getPixel(10) },
  words: { fontSize: getPixel(16), lineHeight: getPixel(23), color: "#171717" },
  emoji: { width: getPixel(20), height: getPixel(20) },
  picture: { borderRadius: getPixel(6), backgroundColor: colors.field },
  video: {
    alignItems: "center",
    justifyContent: "center",
    borderRadius: getPixel(6),
    overflow: "hidden",
    backgroundColor: "#333",
  },
  play: { width: getPixel(36), height: getPixel(36) },
  duration: {
    position: "absolute",
    right: getPixel(6),
    bottom: getPixel(4),
    fontSize: getPixel(11),
    color: colors.white,
  },
  file: {
    width: getPixel(235),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(10),
    padding: getPixel(12),
    borderRadius: getPixel(6),
    backgroundColor: colors.white,
  },
  mirrored: { flexDirection: "row-reverse" },
  fileIcon: { width: getPixel(38), height: getPixel(38), resizeMode: "contain" },
  fileTexts: { flex: 1, gap: getPixel(4) },
  fileName: { fontSize: getPixel(14), color: colors.title },
  fileSize: { fontSize: getPixel(12), color: colors.textSecond },
});
