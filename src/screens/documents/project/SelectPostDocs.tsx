/*
 * Lists the passed outgoing documents of one project, read page by page, as rows to choose from.
 * Pressing a row passes its document to the `confirm` function from the route's parameters,
 * wrapped in `handOver`.
 */
import { StyleSheet, View } from "react-native";
import { RefreshListViewWrap } from "@/components/list";
import type { ScreenProps } from "@/core/navigation/navigation";
import { useHandOver } from "@/core/navigation/useHandOver";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { ChoiceRow } from "@/screens/pickers/ChoiceRow";
import { docTitle } from "./docStatus";
import postDocStore from "./PostDocStore";

/** Chooses the document that an incoming one answers: only approved ones were ever sent. */
export default function SelectPostDocs({ navigation, params }: ScreenProps<"SelectPostDocs">) {
  // The current project stands in only when `projectId` is undefined. `value` is the id chosen
  // earlier and decides which row is ticked; without a match no row is.
  const { projectId = appStore.projectId, value, confirm } = params;
  // It gets a function instead of the answer itself, so `confirm` isn't run while the row is
  // drawn.
  const handOver = useHandOver(navigation);
  return (
    <View style={styles.page}>
      <RefreshListViewWrap
        loadDataList={(page) =>
          postDocStore.getProjectPostDocuments(page, { projectId, status: "Passed" })
        }
        emptyText="暂无已通过的发文"
        renderItem={({ item }) => (
          <ChoiceRow
            text={docTitle(item)}
            mark="tick"
            chosen={item.id === value}
            onPress={() => handOver(() => confirm(item))}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.page } });
