import { type ReactElement, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { AddBtn } from "@/components/basic";
import type { FilterTab } from "@/components/filter";
import { type FilterChoices, FilteredList, type RefreshListRef } from "@/components/list";
import type { EventName } from "@/core/utils/events";
import { useEvent } from "@/core/utils/useEvent";

interface Props<T> {
  filters: readonly FilterTab[];
  loadChoices: () => Promise<FilterChoices>;
  load: (tabs: readonly FilterTab[]) => Promise<T[]>;
  renderItem: (row: { item: T }) => ReactElement;
  /** Told when one of them was saved or deleted. */
  event: EventName;
  add: () => void;
  emptyText?: string;
}

/** A project's people of one kind, all at once. */
export function PeopleList<T>({
  load,
  renderItem,
  event,
  add,
  emptyText = "暂无人员",
  ...choices
}: Props<T>) {
  const list = useRef<RefreshListRef>(null);
  useEvent(event, () => list.current?.onHeaderRefresh());
  return (
    <View style={styles.page}>
      <FilteredList
        {...choices}
        ref={list}
        hidesBar
        loadPage={async (_, tabs) => {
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
