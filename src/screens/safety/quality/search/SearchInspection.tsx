/*
 * Takes a word, adds it to the history of the library searched, and opens the results. Check
 * points and common defects have separate histories.
 */
import { observer } from "mobx-react";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { showToast } from "@/platform/toast";
import { WordSearch } from "@/screens/pickers/WordSearch";

/** The word to look for in the quality library. */
function SearchInspection({ navigation, params }: ScreenProps<"SearchInspection">) {
  const isForPoints = params.qualityType === "Inspection";
  const search = (name: string) => {
    // Refused before anything is stored, so an empty word never enters a history.
    if (!name) {
      showToast("请输入关键字");
      return;
    }
    if (isForPoints) appStore.pushInspectHistory(name);
    else appStore.pushInspectCommonHistory(name);
    // The order matters: a goBack from the caller replaces the one given here, and the word just
    // entered comes last.
    navigation.push("SearchInspectionResult", {
      goBack: () => navigation.goBack(),
      ...params,
      name,
    });
  };
  return (
    <WordSearch
      history={isForPoints ? appStore.inspectHistory : appStore.inspectCommonHistory}
      button="确定"
      onSearch={search}
    />
  );
}

export default observer(SearchInspection);
