/*
 * Builds three upload list screens from one factory, each bound to a queue of its own. Opening a
 * list sends the waiting files through its queue, with the upload function from the route params
 * as the step that puts them into the folder. The queue replaces an item whenever its status
 * changes, and the observer then draws the list again.
 */
import { observer } from "mobx-react";
import { useEffect } from "react";
import { FlatList, Image, StyleSheet, View } from "react-native";
import { CustomText, IconButton } from "@/components/basic";
import { EmptyView } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getFileImage } from "@/core/utils/fileIcons";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import {
  CompanyUploadStore,
  ManageUploadStore,
  ProjectUploadStore,
  type QueueStatus,
  type UploadQueue,
  type UploadQueueItem,
} from "./UploadQueue";

type Props = ScreenProps<"CompanyUploadList" | "ProjectUploadList" | "ManageUploadList">;

/**
 * The Record type asks for a label for every status, so a status added to QueueStatus doesn't
 * compile until it has one here.
 */
const labels: Record<QueueStatus, string> = {
  ready: "准备上传",
  online: "正在上传",
  done: "上传成功",
  error: "上传失败",
};

/** The files of a queue; those that still wait are sent when the list opens. */
const listOf = (queue: UploadQueue) =>
  observer(function UploadList({ params: { upload } }: Props) {
    // Runs on opening and again when upload changes. The queue marks a file "online" before send
    // first waits, so a second run no longer finds it "ready" and doesn't send it twice.
    useEffect(() => {
      // Without an upload function the folder step rejects, so the file ends as "error" instead of
      // being shown as stored.
      const store = upload ?? (() => Promise.reject());
      // The loop doesn't wait for a file to finish: three waiting files are all on their way at
      // once.
      for (const item of queue.fileList.filter(({ status }) => status === "ready")) {
        // A failed send resolves with false rather than rejecting, so there is one toast for each
        // file that failed.
        queue.send(item, store).then((isThere) => isThere || showToast("上传失败"));
      }
    }, [upload]);
    if (queue.fileList.length === 0) return <EmptyView text="暂无上传文件" />;
    return (
      <FlatList
        style={styles.page}
        data={queue.fileList}
        keyExtractor={({ key }) => key}
        renderItem={({ item }) => (
          <UploadRow item={item} onDelete={() => queue.deleUploadFile(item)} />
        )}
      />
    );
  });

/**
 * A picture is previewed from its place on the device, so it shows before the upload is through;
 * other files get an icon by their name. Only a failed row can be deleted, and one that is done
 * stays in the list.
 */
function UploadRow({ item, onDelete }: { item: UploadQueueItem; onDelete: () => void }) {
  const { name, uri, status, fileType } = item;
  const hasFailed = status === "error";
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
        <IconButton
          name="delete"
          label="删除"
          size={getPixel(20)}
          color={colors.red}
          onPress={onDelete}
        />
      )}
    </View>
  );
}

/**
 * Made once, when the module loads. Calling listOf during a render would give a new component type
 * each time, and React would mount the list afresh.
 */
export const CompanyUploadList = listOf(CompanyUploadStore);
export const ProjectUploadList = listOf(ProjectUploadStore);
export const ManageUploadList = listOf(ManageUploadStore);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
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
});
