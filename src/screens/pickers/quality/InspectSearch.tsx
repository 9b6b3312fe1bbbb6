/*
 * Takes a search word, typed or from the history, and hands it to the opener's search callback.
 */
import { observer } from "mobx-react";
import type { ScreenProps } from "@/core/navigation/navigation";
import { useHandOver } from "@/core/navigation/useHandOver";
import appStore from "@/core/session/AppStore";
import { WordSearch } from "../WordSearch";

/** The words to look for check points with. */
function InspectSearch({ navigation, params }: ScreenProps<"InspectSearch">) {
  const handOver = useHandOver(navigation);
  return (
    <WordSearch
      keyword={params.keyword}
      history={appStore.pointHistory}
      button="搜索"
      onSearch={(word) => handOver(() => params.search(word))}
    />
  );
}

/**
 * observer redraws the history when the observable list that it reads from appStore changes.
 */
export default observer(InspectSearch);
