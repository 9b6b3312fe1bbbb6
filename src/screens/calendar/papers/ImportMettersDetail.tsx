import { useCallback } from "react";
import { StyleSheet, View } from "react-native";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import matterStore from "./MatterStore";
import { PaperDetail } from "./PaperDetail";

/** An important matter of the project. */
export default function ImportMettersDetail({
  navigation,
  params,
}: ScreenProps<"ImportMettersDetail">) {
  const { id } = params;
  const { data, frame } = useLoad(() => matterStore.getProjectImportMatter(id), id);
  // Who saves comes back to the list, not to what this page showed before.
  const edit = useCallback(
    () => navigation.replace("AddImportMeeters", { id, title: "编辑重要记事" }),
    [navigation, id],
  );
  const remove = useCallback(() => matterStore.projectImportMattersDelete(id), [id]);
  return (
    <View style={styles.page}>
      <TimeLoadingForPage {...frame}>
        {data && (
          <PaperDetail
            title={data.title}
            note={data.date}
            content={data.content}
            files={itemsOf(data.pics)}
            edit={edit}
            remove={remove}
          />
        )}
      </TimeLoadingForPage>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.page } });
