/*
 * Searches check points by keyword and hands the one chosen to the caller's callback. The typed
 * text and the word searched for are separate states, so results appear on submitting and not on
 * each key. Below the box stands one thing at most: results while there is a keyword, or, while
 * the text is empty, the history or a notice that there is none.
 */
import { observer } from "mobx-react";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Search } from "@/components/chrome";
import { PanelTitle } from "@/components/form";
import { EmptyView, TimeLoadingForPage, useLoad } from "@/components/loading";
import qualityInspectionStore from "@/components/quality/QualityInspectionStore";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { KeywordResults } from "@/screens/pickers/quality/KeywordResults";
import type { ChosenPoint } from "@/screens/pickers/quality/PointRow";
import { Tags } from "@/screens/pickers/Tags";

/** Looks for check points by name, and for the works that they belong to. */
const ParallelSearchPoint = observer(({ params }: ScreenProps<"ParallelSearchPoint">) => {
  const { projectId = appStore.projectId, cb } = params;
  const [text, setText] = useState("");
  /** What was looked for last; typing on takes it back. */
  const [keyword, setKeyword] = useState("");
  // An array because the results take their selection in that form; toggle puts exactly one point
  // in it.
  const [chosen, setChosen] = useState<readonly ChosenPoint[]>([]);
  const { data, reload, frame } = useLoad(() => qualityInspectionStore.getFunType(projectId));
  // Clearing the keyword takes the old results away, so they never stand under a text that they do
  // not belong to.
  const type = (typed: string) => {
    setText(typed);
    setKeyword("");
  };
  // Serves the keyboard, the button and the history tags. A tag's word is not in the box yet,
  // which is why the text is set too. An empty word is ignored and so does not enter the history.
  const search = (word: string) => {
    if (!word) return;
    setText(word);
    setKeyword(word);
    appStore.pushPointHistory(word);
  };
  // Replaces the choice and reports it at once, without a confirming step. Pressing the chosen
  // point again does not clear it but calls the callback once more.
  const toggle = (point: ChosenPoint) => {
    setChosen([point]);
    cb(point);
  };
  const history = appStore.pointHistory;
  return (
    <View style={styles.page}>
      <Search
        autoFocus
        value={text}
        onChangeText={type}
        onSubmitEditing={() => search(text)}
        afterText="搜索"
        afterEvent={() => search(text)}
      />
      <TimeLoadingForPage {...frame} reload={reload}>
        {keyword !== "" && (
          <KeywordResults
            projectId={projectId}
            funType={data?.getProject?.funType ?? ""}
            keyword={keyword}
            opened
            choice={{ selected: chosen, toggle }}
          />
        )}
        {text === "" && history.length > 0 && (
          <>
            <PanelTitle text="搜索历史" />
            <Tags texts={history} onPress={search} />
          </>
        )}
        {text === "" && history.length === 0 && <EmptyView text="暂无历史搜索记录" />}
      </TimeLoadingForPage>
    </View>
  );
});

export default ParallelSearchPoint;

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });
