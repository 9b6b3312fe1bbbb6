import type { ComponentProps } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { useHeaderMenu } from "@/components/chrome";
import { PanelImageList } from "@/components/detail";
import { TimeLoadingForPage } from "@/components/loading";
import type { UploadItem } from "@/components/media";
import { DeletedView } from "@/components/record/DeletedView";
import { useDeletion } from "@/components/record/useDeletion";
import { itemsOf } from "@/core/data/graphql";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

interface Paper {
  title: string | null;
  /** The line under the title. */
  note: string | null;
  content: string | null;
  files: readonly (UploadItem | null)[] | null;
}

interface Props {
  frame: ComponentProps<typeof TimeLoadingForPage>;
  /** None until it has been read; null for one that is gone. */
  paper?: Paper | null;
  /** Takes this page's place: who saves comes back to the list, not to what was shown before. */
  edit: () => void;
  remove: () => Promise<unknown>;
}

/** A document or a matter to be read, and what can be done with it. */
export function PaperDetail({ frame, paper, edit, remove }: Props) {
  const navigation = useNavigation();
  const removePaper = useDeletion(remove, { toast: "删除成功" });
  useHeaderMenu(navigation, paper ? { 编辑: edit, 删除: removePaper } : null);

  const files = itemsOf(paper?.files);
  if (paper === null) return <DeletedView text="该记录已删除" />;
  return (
    <TimeLoadingForPage {...frame}>
      <ScrollView>
        <View style={styles.paper}>
          <CustomText selectable style={styles.title}>
            {paper?.title}
          </CustomText>
          <CustomText style={styles.note}>{paper?.note}</CustomText>
          <CustomText selectable style={styles.content}>
            {paper?.content}
          </CustomText>
        </View>
        {files.length > 0 && <PanelImageList files={files} />}
      </ScrollView>
    </TimeLoadingForPage>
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
