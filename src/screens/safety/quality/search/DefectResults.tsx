/*
 * Shows the common defects found by a word, with the word in the bar on top. Word and project come
 * with the route, and the rows are the same as in the list of a category. The answer is shown as
 * one list, with no further pages fetched on scrolling.
 */
import { FlatList, StyleSheet, View } from "react-native";
import { Search } from "@/components/chrome";
import { EmptyView, TimeLoadingForPage, useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { DefectRow } from "../defects/DefectRow";
import qualityStore from "../QualityStore";

/** The common defects that bear a word. */
export function DefectResults({ navigation, params }: ScreenProps<"SearchInspectionResult">) {
  const { projectId, name } = params;
  const { data = [], frame } = useLoad(
    () => qualityStore.getProjectCommonQualityProblemList(projectId, name),
    name,
  );
  // Tapping and clearing the bar both return to the screen before, so that no second search is
  // stacked on this one.
  const searchAgain = () => navigation.goBack();
  return (
    <View style={styles.page}>
      <Search value={name} onPress={searchAgain} onClear={searchAgain} />
      <TimeLoadingForPage {...frame}>
        {data.length > 0 ? (
          <FlatList
            data={data}
            keyExtractor={(defect) => defect.id ?? ""}
            renderItem={({ item }) => <DefectRow defect={item} />}
          />
        ) : (
          <EmptyView text="暂无匹配搜索项" />
        )}
      </TimeLoadingForPage>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.page } });
