/*
 * Puts a search bar above a filtered list and hands the typed text to the caller's page loader as
 * a third argument. Typing and clearing run through one function, which stores the text and then
 * asks the list to refresh.
 */
import { type ComponentProps, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Search } from "@/components/chrome";
import { FilteredList, type RefreshListRef } from "@/components/list";
import { colors } from "@/core/utils/colors";

type ListProps<T> = ComponentProps<typeof FilteredList<T>>;
type Tabs<T> = Parameters<ListProps<T>["loadPage"]>[1];

interface Props<T>
  extends Pick<ListProps<T>, "filters" | "loadChoices" | "renderItem" | "emptyText"> {
  placeholder: string;
  loadPage: (page: number, tabs: Tabs<T>, key: string) => ReturnType<ListProps<T>["loadPage"]>;
}

/** A project's documents under a search bar and filters. */
export function DocSearchList<T>({ placeholder, loadPage, ...props }: Props<T>) {
  const [text, setText] = useState("");
  // Kept beside the state because the refresh is requested before the next render: a loader
  // reading `text` could still see "a" after "ab" was typed.
  const typed = useRef("");
  const list = useRef<RefreshListRef>(null);
  const search = (next: string) => {
    typed.current = next;
    setText(next);
    list.current?.onHeaderRefresh();
  };
  return (
    <View style={styles.page}>
      <Search
        value={text}
        placeholder={placeholder}
        onChangeText={search}
        onClear={() => search("")}
      />
      <FilteredList
        {...props}
        ref={list}
        loadPage={(page, tabs) => loadPage(page, tabs, typed.current)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.page } });
