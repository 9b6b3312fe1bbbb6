/*
 * Shows a folder page how far its upload queue is, as a count and a thin progress line, and leads
 * to the list when tapped. It observes the queue, so it redraws as files change their status.
 */
import { observer } from "mobx-react";
import { useLayoutEffect } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import type { FolderQueue } from "./uploadStores";

interface Props {
  queue: FolderQueue;
  /** The company or project whose files are shown. */
  owner: string;
  onPress: () => void;
}

/** How far the picked files are; nothing once all are in their folders. */
export const UploadBar = observer(function UploadBar({ queue, owner, onPress }: Props) {
  // Ties the queue to the owner before the screen is painted, and again whenever either changes.
  // What belongTo returns goes to React as the effect's cleanup.
  useLayoutEffect(() => queue.belongTo(owner), [queue, owner]);
  const total = queue.fileList.length;
  const done = queue.fileList.filter(({ status }) => status === "done").length;
  // Also true for an empty queue, so the division below never has a zero total.
  if (done === total) return null;
  // Failed files turn the bar red only once no other is under way: two done and one failed give
  // red, 2/3 and a line filled to about 67%.
  const isRunning = queue.fileList.some(({ status }) => status !== "done" && status !== "error");
  const color = isRunning ? colors.accent : colors.red;
  return (
    <Pressable accessibilityRole="button" style={styles.bar} onPress={onPress}>
      <View style={styles.line}>
        <FontIcon name="beizhu" size={getPixel(15)} color={color} />
        <CustomText selectable={false} style={[styles.text, !isRunning && styles.failed]}>
          {isRunning ? "正在上传文件" : "有文件上传失败"}
        </CustomText>
        <CustomText selectable={false} style={styles.count}>
          {done}/{total}
        </CustomText>
      </View>
      <View style={styles.track}>
        <View style={[styles.filled, { width: `${(done / total) * 100}%` }]} />
      </View>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  bar: { backgroundColor: colors.white },
  line: {
    height: getPixel(42),
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: getPixel(16),
    gap: getPixel(8),
  },
  text: { flex: 1, fontSize: getPixel(14), color: colors.text },
  failed: { color: colors.red },
  count: { fontSize: getPixel(14), color: colors.textSecond },
  track: { height: getPixel(2), backgroundColor: colors.line },
  filled: { height: "100%", backgroundColor: colors.accent },
});
