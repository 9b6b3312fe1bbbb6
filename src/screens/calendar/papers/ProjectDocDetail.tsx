import { useCallback } from "react";
import { StyleSheet, View } from "react-native";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getListLabel } from "@/core/utils/lists";
import documentStore, { type SuperviseDocument } from "./DocumentStore";
import { PostType, ReceiveType } from "./documentTypes";
import { PaperDetail } from "./PaperDetail";

const noteOf = ({ isReceive, ...document }: SuperviseDocument) =>
  isReceive
    ? `${document.receiveDate ?? ""} | ${getListLabel(document.receiveType, ReceiveType) ?? ""}`
    : `${document.postDate ?? ""} | ${getListLabel(document.postType, PostType) ?? ""}`;

/** A document that the project has issued or received. */
export default function ProjectDocDetail({ navigation, params }: ScreenProps<"ProjectDocDetail">) {
  const { id } = params;
  const { data, frame } = useLoad(() => documentStore.getProjectDocument(id), id);
  const isReceive = data?.isReceive === true;
  // Who saves comes back to the list, not to what this page showed before.
  const edit = useCallback(
    () =>
      isReceive
        ? navigation.replace("AddProjectReceiveDoc", { id, title: "编辑收文" })
        : navigation.replace("AddProjectPostDoc", { id, title: "编辑发文" }),
    [navigation, id, isReceive],
  );
  const remove = useCallback(() => documentStore.projectDocumentDelete(id), [id]);
  return (
    <View style={styles.page}>
      <TimeLoadingForPage {...frame}>
        {data && (
          <PaperDetail
            title={data.name}
            note={noteOf(data)}
            content={data.content}
            files={itemsOf(data.files)}
            edit={edit}
            remove={remove}
          />
        )}
      </TimeLoadingForPage>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.page } });
