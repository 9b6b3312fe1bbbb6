/*
 * Lists the check points of a picked category, narrowed by the typed text, and leaves the look of
 * a row to the caller's renderPoint. Typing and picking a category both lead to the same search
 * function, which reads the text from its argument and the category from a ref.
 */
import { type ReactElement, useRef } from "react";
import { FlatList } from "react-native";
import { Search } from "@/components/chrome";
import { LocalLoading, useSearch } from "@/components/loading";
import { type ChosenCategory, QualityCategoryPicker } from "@/components/quality";
import qualityInspectionStore, {
  type QualityPoint,
} from "@/components/quality/QualityInspectionStore";
import { itemsOf } from "@/core/data/graphql";

interface Props {
  projectId: string;
  type: string;
  keyword?: string;
  emptyText: string;
  renderPoint: (point: QualityPoint) => ReactElement;
}

/** The check points of one category, narrowed by what is typed. */
export function PointFinder({ projectId, type, keyword, emptyText, renderPoint }: Props) {
  // A ref rather than state: reload runs right after a pick, before any new render, and has to see
  // the new category already.
  const category = useRef<ChosenCategory>({});
  const { data, text, search, reload, ...state } = useSearch(async (name) => {
    const { id: pointId } = category.current;
    // Until a category is picked the list stays empty and no request goes out.
    if (!pointId) return [];
    const query = { projectId, type, pointId, name };
    const answer = await qualityInspectionStore.searchInspectInPoint(query);
    return itemsOf(answer.getProjectQualityInspectionList);
  }, keyword);
  return (
    <>
      <Search value={text} onChangeText={search} />
      <QualityCategoryPicker
        projectId={projectId}
        local={false}
        onSelect={(chosen) => {
          // The order matters: reload before this line would search the former category.
          category.current = chosen;
          reload();
        }}
      />
      <LocalLoading {...state} reload={reload} empty={data?.length === 0} text={emptyText}>
        <FlatList
          data={data}
          keyExtractor={(point) => point.id ?? ""}
          renderItem={({ item }) => renderPoint(item)}
          refreshing={state.loading}
          onRefresh={reload}
        />
      </LocalLoading>
    </>
  );
}
