import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Search } from "@/components/chrome";
import { type PagedAnswer, type RefreshListRef, RefreshListViewWrap } from "@/components/list";
import { colors } from "@/core/utils/colors";

interface Props<T> {
  /** Pages count from 0. */
  loadPage: (page: number, keyword: string) => Promise<PagedAnswer<T>>;
  renderItem: (row: { item: T; index: number }) => React.ReactElement | null;
  emptyText: string;
}

/** A paged list under a search bar, which looks for a text once "搜索" is pressed. */
export function SearchedList<T>({ loadPage, renderItem, emptyText }: Props<T>) {
  const list = useRef<RefreshListRef>(null);
  const [text, setText] = useState("");
  /** What the rows on show were looked for with, whatever has been typed since. */
  const searched = useRef("");

  const search = (keyword: string) => {
    searched.current = keyword;
    list.current?.onHeaderRefresh();
  };
  const type = (next: string) => {
    setText(next);
    if (next === "" && searched.current !== "") search("");
  };
  const load = (page: number) => loadPage(page, searched.current);
  return (
    <View style={styles.page}>
      <Search
        value={text}
        onChangeText={type}
        onSubmitEditing={() => search(text)}
        afterText="搜索"
        afterEvent={() => search(text)}
      />
      <RefreshListViewWrap
        ref={list}
        loadDataList={load}
        renderItem={renderItem}
        emptyText={emptyText}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.page } });
