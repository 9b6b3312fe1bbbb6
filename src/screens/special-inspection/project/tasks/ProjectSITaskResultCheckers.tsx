/*
 * Lists the separate checkers' records of one task and opens the one that is tapped. The task id
 * comes from the route and is also the key of the load.
 */
import { FlatList, StyleSheet } from "react-native";
import { EmptyView, TimeLoadingForPage, useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { showToast } from "@/platform/toast";
import { CheckerRow } from "./CheckerRow";
import store from "./ProjectSIResultStore";

/** What each checker of an ended task has found. */
export default function ProjectSITaskResultCheckers({
  navigation,
  params: { taskId, projectId },
}: ScreenProps<"ProjectSITaskResultCheckers">) {
  const { data, frame } = useLoad(() => store.getTaskRecordCheckers(taskId, projectId), taskId);
  const open = (id: string | null, status: string | null) => {
    // Just "ToBeSubmit" or a missing id is refused, so a record that is "Finish" opens from here,
    // while the progress screen accepts "Submitted" alone.
    if (status === "ToBeSubmit" || !id) return showToast("记录未提交！");
    navigation.push("ProjectSITaskRecordDetail", { id, fromType: "Result" });
  };
  // The page style is applied when the loaded list is empty, so the empty view can fill the
  // screen. Before the data arrives the comparison is false and no style is set.
  return (
    <TimeLoadingForPage {...frame}>
      <FlatList
        data={data}
        keyExtractor={({ id }) => id ?? ""}
        contentContainerStyle={data?.length === 0 && styles.page}
        ListEmptyComponent={<EmptyView containerStyle={styles.empty} />}
        renderItem={({ item }) => (
          <CheckerRow record={item} onPress={() => open(item.id, item.status)} />
        )}
      />
    </TimeLoadingForPage>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  empty: { backgroundColor: "transparent" },
});
