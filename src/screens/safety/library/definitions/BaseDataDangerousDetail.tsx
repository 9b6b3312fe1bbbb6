/*
 * Loads one danger source by its id and shows it read-only, with editing and deleting offered in
 * the header menu. The danger items appear as a count that opens their own screen, and of the
 * files only the pictures are shown.
 */
import { ScrollView, StyleSheet } from "react-native";
import { useHeaderMenu } from "@/components/chrome";
import { PanelDetailRow, PanelFormRow, PanelImageList } from "@/components/detail";
import { PanelSelect } from "@/components/form";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { useDeletion } from "@/components/record/useDeletion";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { countText } from "./dangerItems";
import definitionStore from "./ProjectDangerSourceStore";

/** One danger source that a project has defined for itself. */
export default function BaseDataDangerousDetail({
  navigation,
  params,
}: ScreenProps<"BaseDataDangerousDetail">) {
  const { id } = params;
  const { data, frame } = useLoad(() => definitionStore.getProjectDangerSource(id));
  const remove = useDeletion(() => definitionStore.projectDangerSourceDelete(id), {
    toast: "删除成功",
  });
  // Whoever has changed it goes back to the list.
  const edit = () => navigation.replace("BaseDataAddDangerous", { id });
  // No menu before the record is there, so neither action can be started on one that failed to
  // load.
  useHeaderMenu(navigation, data ? { 编辑: edit, 删除: remove } : null);

  // The panels below are built on each render, also while `data` is still undefined, hence the
  // fallbacks here and the `data?.` further down. The items are handed on without a `cb`, which
  // makes the next screen read-only.
  const items = data?.dangerItems ?? [];
  const photos = (data?.files ?? []).filter(({ fileType }) => fileType === "Pic");
  return (
    <TimeLoadingForPage {...frame}>
      <ScrollView contentContainerStyle={styles.content}>
        <PanelFormRow label="危险源名称" value={data?.name} valueMultiple />
        <PanelFormRow label="危险源等级" value={data?.isGreat ? "重大" : "一般"} />
        <PanelSelect
          title="安全隐患项"
          value={countText(items)}
          textColor={colors.red}
          onPress={() => navigation.navigate("BaseDataPotential", { items })}
        />
        <PanelDetailRow label="描述" value={data?.remark || "无"} layout="col" />
        {photos.length > 0 && <PanelImageList files={photos} />}
      </ScrollView>
    </TimeLoadingForPage>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: getPixel(30) },
});
