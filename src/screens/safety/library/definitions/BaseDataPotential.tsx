/*
 * Shows a list of danger items and, if the params carry `cb`, lets the user add, change and delete
 * them. Nothing is sent to the server from here: each change replaces the local list and passes
 * the whole new list to `cb`. Without `cb` the rows cannot be pressed and there is no add button.
 */
import { useState } from "react";
import { FlatList, StyleSheet } from "react-native";
import { AddBtn, Foot } from "@/components/basic";
import { EmptyView } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { getListLabel } from "@/core/utils/lists";
import { type DangerItem, DangerLevel } from "./dangerItems";
import { NotedRow } from "./NotedRow";

/** What may happen through a danger source; each change goes to the form below at once. */
export default function BaseDataPotential({
  navigation,
  params,
}: ScreenProps<"BaseDataPotential">) {
  const { cb } = params;
  // The params only give the first value; from then on this state is what the screen shows.
  const [items, setItems] = useState(params.items);
  const change = (next: readonly DangerItem[]) => {
    setItems(next);
    cb?.(next);
  };
  // Items are told apart by position, as unsaved ones have no id. For [A, B, C] and index 1, `cb`
  // gives [A, changed, C] and `del` gives [A, C]; both build new arrays and leave the old one as
  // it was.
  const edit = (item: DangerItem, index: number) =>
    navigation.navigate("BaseDataAddDangerItems", {
      cb: (changed) => change(items.with(index, changed)),
      del: () => change(items.toSpliced(index, 1)),
      item,
    });
  const add = () =>
    navigation.navigate("BaseDataAddDangerItems", { cb: (added) => change([...items, added]) });
  return (
    <>
      <FlatList
        data={items}
        ListFooterComponent={Foot}
        contentContainerStyle={items.length === 0 && styles.whole}
        keyExtractor={(_, index) => String(index)}
        ListEmptyComponent={<EmptyView />}
        renderItem={({ item, index }) => (
          <NotedRow
            name={item.name}
            note={getListLabel(item.dangerLevel, DangerLevel)}
            onPress={cb && (() => edit(item, index))}
          />
        )}
      />
      {cb && <AddBtn onPress={add} />}
    </>
  );
}

const styles = StyleSheet.create({
  whole: { flexGrow: 1 },
});
