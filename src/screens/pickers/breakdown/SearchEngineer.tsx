/*
 * Sends the typed keyword to the shared breakdown store, turns the answer into rows with `hitsOf`,
 * and passes the tapped row's `picked` to the `confirm` it was given. A search runs on submit or
 * on the button beside the field, not while typing. Answers may come back out of order, so each
 * search takes a number and the latest alone may change the screen.
 */
import { useRef, useState } from "react";
import { FlatList, Keyboard, type TextInput } from "react-native";
import { Search } from "@/components/chrome";
import { EmptyView } from "@/components/loading";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { dealSysError } from "@/core/screen/session";
import appStore from "@/core/session/AppStore";
import { ChoiceRow } from "../ChoiceRow";
import breakdownPickStore from "./BreakdownPickStore";
import { type Hit, hitsOf } from "./pick";

/** Finds a node of a project's breakdown by name, and ends the walk that it was opened from. */
export default function SearchEngineer({ params }: ScreenProps<"SearchEngineer">) {
  const { projectId = appStore.projectId, confirm } = params;
  const input = useRef<TextInput>(null);
  const searches = useRef(0);
  const [text, setText] = useState("");
  const [hits, setHits] = useState<Hit[]>([]);

  const search = async () => {
    searches.current += 1;
    // With two searches under way, the first holds 1 while the counter stands at 2, so its answer
    // and its failure are both dropped.
    const own = searches.current;
    Keyboard.dismiss();
    try {
      const answer = await breakdownPickStore.getProjectBreakdownEngineerByKeywords(
        projectId,
        text,
      );
      if (own !== searches.current) return;
      // `text` is still the value that was sent, even if the field has changed since, so the hits
      // are matched against the keyword they were asked for.
      setHits(hitsOf(itemsOf(answer.getProjectBreakdownEngineerByKeywords), text));
    } catch (failure) {
      if (own === searches.current) dealSysError(failure);
    }
  };
  return (
    <>
      <Search
        getInputRef={(element) => {
          input.current = element;
        }}
        autoFocus
        value={text}
        onChangeText={setText}
        onSubmitEditing={search}
        onClear={() => {
          setText("");
          input.current?.focus();
        }}
        afterText="搜索"
        afterEvent={search}
      />
      {hits.length > 0 ? (
        <FlatList
          data={hits}
          keyboardShouldPersistTaps="handled"
          keyExtractor={({ key }) => key}
          renderItem={({ item }) => (
            <ChoiceRow text={item.text} onPress={() => confirm?.(item.picked)} />
          )}
        />
      ) : (
        <EmptyView text="暂无记录" />
      )}
    </>
  );
}
