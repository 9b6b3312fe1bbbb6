/*
 * Shows one level of the breakdown and pushes the same screen again for the level below. The
 * status chosen in the sheet goes into the store, which narrows the next load by it. A tapped node
 * travels back through the `confirm` of each level above until it reaches the first caller.
 * `parent` and `unit` are gathered on the way down, so the pick can be put together on whichever
 * level it is made.
 */
import { observer } from "mobx-react";
import { useRef, useState } from "react";
import { FlatList, Pressable, StyleSheet } from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { ActionSheet, type ActionSheetRef, useHeaderAction } from "@/components/chrome";
import { LocalLoading, useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { useHandOver } from "@/core/navigation/useHandOver";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { deepClone } from "@/core/utils/deepClone";
import { getPixel } from "@/core/utils/metrics";
import { ChoiceRow } from "../ChoiceRow";
import { type BreakdownNode, BreakdownPickStore, statuses } from "./BreakdownPickStore";
import { type PickedEngineer, top } from "./pick";

/** Walks a project's breakdown, each level a screen of its own; a tap on a node ends the walk. */
function SelectBreakdownEngineer({ navigation, params }: ScreenProps<"SelectBreakdownEngineer">) {
  // Levels lie on top of each other in the navigation stack, so each needs its own nodes, status
  // and selection; in a shared store a deeper level would overwrite the one beneath it.
  const [store] = useState(() => new BreakdownPickStore());
  const sheet = useRef<ActionSheetRef>(null);
  const { projectId = appStore.projectId, type, parentId, engineerId } = params;
  const { parent = top, unit, hasSearch, pressEngineer } = params;
  const { breakdownEngineers: nodes, selectedEngineer, currentStatus } = store;

  // `currentStatus` is passed beside the loader because the loader takes it from the store, not
  // from an argument. After a load the selection is set anew from `engineerId`, and is null when
  // that node isn't in the level.
  const { frame } = useLoad(async () => {
    await store.getProjectBreakdownEngineers({ projectId, type, parentId });
    const held = store.breakdownEngineers.find(({ id }) => id === engineerId);
    store.setState({ selectedEngineer: held ?? null });
    return true;
  }, currentStatus);

  // On the third level `params.confirm` is the second level's wrapper, which in turn calls the
  // first's, so one pick runs through the hand-over of each. Without a `confirm` from the caller
  // it stays undefined, and a tap just marks the node and calls `pressEngineer`.
  const handOver = useHandOver(navigation);
  /** A deeper level, or the search, has this one closed as well. */
  const confirm =
    params.confirm && ((picked: PickedEngineer) => handOver(() => params.confirm?.(picked)));
  const search = () => navigation.push("SearchEngineer", { projectId, confirm });
  useHeaderAction(navigation, hasSearch ? "搜索" : null, search, {
    icon: "search",
    fontSize: getPixel(20),
  });

  // The form gets a clone of the node, not the object that the store holds. Where no unit has come
  // down from above, the node counts as its own.
  const press = (node: BreakdownNode) => {
    store.setState({ selectedEngineer: node });
    pressEngineer?.(node);
    confirm?.({ engineer: deepClone(node), unit: unit ?? node, parent });
  };
  // `params` is spread first so that the entries after it win. `unit` is fixed by the first node
  // opened: going into A and then B gives parent B but still unit A.
  const open = (node: BreakdownNode) =>
    navigation.push("SelectBreakdownEngineer", {
      ...params,
      confirm,
      parentId: node.id ?? "",
      parent: node,
      unit: unit ?? node,
    });

  return (
    <>
      <Pressable
        accessibilityRole="button"
        style={styles.status}
        onPress={() => sheet.current?.show()}
      >
        <CustomText selectable={false} style={styles.statusText}>
          {currentStatus}({nodes.length})
        </CustomText>
        <FontIcon name="dwgc_qiehuan" size={getPixel(16)} color={colors.accent} />
      </Pressable>
      <LocalLoading {...frame} empty={nodes.length === 0}>
        <FlatList
          data={nodes}
          extraData={selectedEngineer}
          keyExtractor={(node) => node.id ?? ""}
          renderItem={({ item }) => (
            <ChoiceRow
              text={item.name}
              mark={params.iconType === "circle" ? "circle" : "tick"}
              chosen={item.id === selectedEngineer?.id}
              onPress={() => press(item)}
              onBelow={item.isHaveChild && parentId ? () => open(item) : undefined}
            />
          )}
        />
      </LocalLoading>
      <ActionSheet
        ref={sheet}
        options={statuses.map(({ label }) => label)}
        cancelIndex={0}
        onPress={(index) => store.setState({ currentStatus: statuses[index]?.label ?? "" })}
      />
    </>
  );
}

export default observer(SelectBreakdownEngineer);

const styles = StyleSheet.create({
  status: {
    height: getPixel(44),
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: getPixel(20),
  },
  statusText: { fontSize: getPixel(14), color: colors.textSecond },
});
