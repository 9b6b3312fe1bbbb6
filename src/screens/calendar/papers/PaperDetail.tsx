import { ScrollView, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { useHeaderMenu } from "@/components/chrome";
import { PanelImageList } from "@/components/detail";
import type { UploadItem } from "@/components/media";
import { askToDelete, useRequest } from "@/components/record";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { emit } from "@/core/utils/events";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";

interface Props {
  title?: string | null;
  /** The line under the title. */
  note?: string | null;
  content?: string | null;
  files: readonly UploadItem[];
  edit: () => void;
  remove: () => Promise<unknown>;
}

/** A document or a matter to be read, and what can be done with it. */
export function PaperDetail({ title, note, content, files, edit, remove }: Props) {
  const navigation = useNavigation();
  const request = useRequest();
  const removeAndLeave = async () => {
    if (!(await request(remove, "删除中"))) return;
    showToast("删除成功");
    emit("refreshList");
    navigation.goBack();
  };
  useHeaderMenu(navigation, { 编辑: edit, 删除: () => askToDelete(removeAndLeave) });

  return (
    <ScrollView>
      <View style={styles.paper}>
        <CustomText selectable style={styles.title}>
          {title}
        </CustomText>
        <CustomText style={styles.note}>{note}</CustomText>
        <CustomText selectable style={styles.content}>
          {content}
        </CustomText>
      </View>
      {files.length > 0 && <PanelImageList files={files} />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  paper: {
    gap: getPixel(10),
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(16),
    backgroundColor: colors.white,
  },
  title: { fontSize: getPixel(18), fontWeight: "bold", color: colors.title },
  note: { fontSize: getPixel(13), color: colors.textSecond },
  content: { fontSize: getPixel(15), lineHeight: getPixel(24), color: colors.text },
});
