/*
 * Lists the files of one upload queue with their status, and offers to retry or delete those that
 * failed. The page's params choose the queue through routesOf, so one component serves the
 * company, project and manage routes. Rows get callbacks and never touch the queue themselves.
 */
import { observer } from "mobx-react";
import { FlatList, Image, StyleSheet, View } from "react-native";
import { CustomText, Foot, IconButton } from "@/components/basic";
import { EmptyView } from "@/components/loading";
import type { QueueStatus, UploadQueueItem } from "@/components/media/UploadQueue";
import { colors } from "@/core/utils/colors";
import { getFileImage } from "@/core/utils/fileIcons";
import { getPixel } from "@/core/utils/metrics";
import type { BoxPlace } from "../boxes";
import { routesOf } from "../placeRoutes";

/**
 * Typed as a full Record, so a new status won't compile until it has a label.
 */
const labels: Record<QueueStatus, string> = {
  ready: "准备上传",
  online: "正在上传",
  done: "上传成功",
  error: "上传失败",
};

/** How far the files are that were picked for a box. */
const UploadList = observer(({ params }: { params: BoxPlace }) => {
  // Dangerous files share the project's route, but the isDangerous flag in the params still leads
  // to their own queue.
  const { queue } = routesOf(params);
  if (queue.fileList.length === 0) return <EmptyView text="暂无上传文件" />;
  return (
    <FlatList
      ListFooterComponent={Foot}
      data={queue.fileList}
      keyExtractor={({ key }) => key}
      renderItem={({ item }) => (
        <UploadRow
          item={item}
          onRetry={() => queue.sendAgain(item)}
          onDelete={() => queue.deleUploadFile(item)}
        />
      )}
    />
  );
});

/**
 * The routes load this page with a dynamic import, which is why it is the default export.
 */
export default UploadList;

interface RowProps {
  /**
   * The payload is unknown because the row reads only name, uri, status and fileType, whichever
   * queue the item is from.
   */
  item: UploadQueueItem<unknown>;
  onRetry: () => void;
  onDelete: () => void;
}

function UploadRow({ item, onRetry, onDelete }: RowProps) {
  const { name, uri, status, fileType } = item;
  // Decides the red text and both buttons, so a file that waits, runs or is done can't be retried
  // or deleted here.
  const hasFailed = status === "error";
  // A picture is its own thumbnail, loaded from its uri; other files get an icon found by name.
  return (
    <View style={styles.row}>
      <Image
        source={fileType === "Pic" ? { uri } : getFileImage({ name })}
        style={styles.picture}
      />
      <View style={styles.texts}>
        <CustomText numberOfLines={1} style={styles.name}>
          {name}
        </CustomText>
        <CustomText style={[styles.status, hasFailed && styles.failed]}>
          {labels[status]}
        </CustomText>
      </View>
      {hasFailed && (
        <>
          <CustomText accessibilityRole="button" style={styles.retry} onPress={onRetry}>
            重新上传
          </CustomText>
          <IconButton
            name="delete"
            label="删除"
            size={getPixel(20)}
            color={colors.red}
            onPress={onDelete}
          />
        </>
      )}
    </View>
  );
}

/**
 * In the row's style list failed comes after status, so its red replaces the hint colour.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: getPixel(66),
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: getPixel(16),
    gap: getPixel(12),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  picture: { width: getPixel(40), height: getPixel(40), borderRadius: getPixel(4) },
  texts: { flex: 1, gap: getPixel(4) },
  name: { fontSize: getPixel(16), color: colors.text },
  status: { fontSize: getPixel(12), color: colors.textHint },
  failed: { color: colors.red },
  retry: { paddingVertical: getPixel(12), fontSize: getPixel(14), color: colors.accent },
});
