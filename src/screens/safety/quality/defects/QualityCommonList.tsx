/*
 * Lists the common defects of one category page by page, under a bar that leads to the search for
 * defects. The category comes with the route and the project from the session. The list component
 * fetches its pages through load, and each row handles its own taps. Without a category nothing is
 * asked for and a hint to choose one is shown.
 */
import { StyleSheet, View } from "react-native";
import { Search } from "@/components/chrome";
import { RefreshListViewWrap } from "@/components/list";
import { EmptyView } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import defectStore from "./CommonQualityProblemStore";
import { DefectRow } from "./DefectRow";

/** The common defects of one category. */
export default function QualityCommonList({
  navigation,
  params,
}: ScreenProps<"QualityCommonList">) {
  const { projectId } = appStore;
  const categoryId = params.point?.id;
  // The fallback is there for the type only: the list that calls this is rendered only when there
  // is a category.
  const load = (page: number) =>
    defectStore.getProjectCommonQualityProblemList(projectId, categoryId ?? "", page);
  return (
    <View style={styles.page}>
      <Search
        onPress={() =>
          navigation.navigate("SearchInspection", { qualityType: "Common", projectId })
        }
      />
      {categoryId ? (
        <RefreshListViewWrap
          loadDataList={load}
          renderItem={({ item }) => <DefectRow defect={item} />}
          emptyText="暂无质量通病问题"
        />
      ) : (
        <EmptyView text="暂无内容，请选择节点" />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.page } });
