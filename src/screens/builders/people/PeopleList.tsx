/*
 * Shows people under filters, with a button to add one. It fits a load that returns everybody at
 * once to the paged loader of FilteredList, and passes the filters and their choices straight
 * through.
 */
import type { ReactElement } from "react";
import { StyleSheet, View } from "react-native";
import { AddBtn } from "@/components/basic";
import type { FilterTab } from "@/components/filter";
import { type FilterChoices, FilteredList } from "@/components/list";

interface Props<T> {
  filters: readonly FilterTab[];
  loadChoices: () => Promise<FilterChoices>;
  load: (tabs: readonly FilterTab[]) => Promise<T[]>;
  renderItem: (row: { item: T }) => ReactElement;
  add: () => void;
  emptyText?: string;
}

/** A project's people of one kind, all at once. */
export function PeopleList<T>({
  load,
  renderItem,
  add,
  emptyText = "暂无人员",
  ...choices
}: Props<T>) {
  return (
    <View style={styles.page}>
      <FilteredList
        {...choices}
        hidesBar
        loadPage={async (_, tabs) => {
          // The page argument is ignored because load brings everybody. Total and size are both
          // the number found, so 23 people make one page of 23 with nothing left to fetch.
          const people = await load(tabs);
          return { list: people, total: people.length, size: people.length };
        }}
        renderItem={renderItem}
        emptyText={emptyText}
      />
      <AddBtn onPress={add} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
