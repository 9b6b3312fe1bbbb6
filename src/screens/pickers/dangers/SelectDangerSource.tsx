/*
 * Loads a project's danger sources, ticks those the caller named and hands back the choice. With a
 * single choice a tap ends the screen at once; with several, taps toggle and the header's button
 * finishes. The store holds the selection, and both ways out read it from there.
 */
import { observer } from "mobx-react";
import { useState } from "react";
import { FlatList, StyleSheet } from "react-native";
import { useHeaderAction } from "@/components/chrome";
import { EmptyView, TimeLoadingForPage, useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { useHandOver } from "@/core/navigation/useHandOver";
import appStore from "@/core/session/AppStore";
import { ChoiceRow } from "../ChoiceRow";
import { type DangerSource, DangerSourcePickStore } from "./DangerSourcePickStore";

/** Chooses among the danger sources of a project. */
function SelectDangerSource({ navigation, params }: ScreenProps<"SelectDangerSource">) {
  const [store] = useState(() => new DangerSourcePickStore());
  const { projectId = appStore.projectId, name = "", isGreat = false, dangerIds, confirm } = params;
  const { selectType = "single", pressDanger } = params;
  const isSingle = selectType === "single";

  const { data: dangers, frame } = useLoad(async () => {
    await store.getProjectDangerSourceList(projectId, name, isGreat);
    const { projectDangerSource: all } = store;
    // Runs after the load because ids are matched against the loaded list: one that isn't in it is
    // left out of the selection, and a source without an id can't be preselected.
    store.setSelectedDangers(all.filter(({ id }) => id && dangerIds?.includes(id)));
    return all;
  });

  const handOver = useHandOver(navigation);
  // Reads the store when called, not when rendered, so a toggle made just before is included. The
  // caller gets a copy of the array.
  const finish = () => handOver(() => confirm?.([...store.selectedDangers]));
  useHeaderAction(navigation, selectType === "multiple" ? "确认" : null, finish);

  const press = (danger: DangerSource) => {
    pressDanger?.(danger);
    // Has to come before `finish`, which hands over what the store holds by then. With A chosen, a
    // tap on B gives [B], while a tap on A itself gives an empty list.
    store.toggle(danger, isSingle);
    if (isSingle) finish();
  };
  return (
    <TimeLoadingForPage {...frame}>
      <FlatList
        data={dangers}
        extraData={store.selectedDangers}
        contentContainerStyle={styles.content}
        ListEmptyComponent={<EmptyView />}
        keyExtractor={(danger) => danger.id ?? ""}
        renderItem={({ item }) => (
          <ChoiceRow
            text={item.name}
            note={`危险源等级: ${item.isGreat ? "重大危险源" : "一般危险源"}`}
            mark="box"
            chosen={store.selectedDangers.some(({ id }) => id === item.id)}
            onPress={() => press(item)}
          />
        )}
      />
    </TimeLoadingForPage>
  );
}

export default observer(SelectDangerSource);

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
