/*
 * Offers the company's documents with a search field. Pressing one first hands its id and title to
 * the caller's optional `cb`, with "" for missing values, and then goes back.
 */
import type { ScreenProps } from "@/core/navigation/navigation";
import { DocumentRow } from "./DocumentRow";
import { DocumentSearchList } from "./DocumentSearchList";
import officailStore from "./OfficailStore";

/** Chooses one of the company's documents. */
export default function DocumentList({ navigation, params }: ScreenProps<"DocumentList">) {
  return (
    <DocumentSearchList
      placeholder="请输入标题/编号"
      read={(query) => officailStore.getDocumentList(query)}
      renderItem={(item) => (
        <DocumentRow
          item={item}
          onPress={() => {
            params.cb?.({ id: item.id ?? "", title: item.title ?? "" });
            navigation.goBack();
          }}
        />
      )}
    />
  );
}
