/*
 * Lists the project's triggers, opens one at a press and offers a button for adding another.
 * Trigger loads the list and handles navigation, while TriggerRow only turns a summary into a
 * record row. The add button stands outside the loading frame, so it doesn't depend on the list
 * having arrived.
 */
import { FlatList } from "react-native";
import { AddBtn, Foot } from "@/components/basic";
import { RecordRow } from "@/components/list";
import { LocalLoading, useLoad } from "@/components/loading";
import { CycleTypeMap, TriggerStatusMap } from "@/components/maps";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getListLabel } from "@/core/utils/lists";
import triggerStore, { type TriggerSummary } from "./TriggerStore";

/** The project's triggers. */
export default function Trigger({ navigation }: ScreenProps<"Trigger">) {
  // Until the list arrives data is undefined, and undefined === 0 is false, so an unfinished load
  // isn't taken for an empty list.
  const { data, frame } = useLoad(() => triggerStore.getTriggerList());
  return (
    <>
      <LocalLoading {...frame} empty={data?.length === 0}>
        <FlatList
          data={data}
          ListFooterComponent={Foot}
          keyExtractor={({ id }) => id ?? ""}
          renderItem={({ item }) => (
            <TriggerRow
              trigger={item}
              onPress={() => navigation.navigate("TriggerDetail", { id: item.id ?? "" })}
            />
          )}
        />
      </LocalLoading>
      <AddBtn onPress={() => navigation.navigate("TriggerAdd")} />
    </>
  );
}

/**
 * A status without an entry gives undefined, which leaves the colour to RecordRow.
 */
const statusColors: Record<string, string> = {
  NotStart: "#FFBC33",
  Running: colors.green,
  Stopped: colors.textHint,
  Paused: colors.red,
};

/**
 * The fallbacks to "" keep the word "undefined" out of the joined text when a publisher or label
 * is missing. As a const, this is ready only after the module has run, which is early enough
 * because Trigger uses it while rendering.
 */
const TriggerRow = ({ trigger, onPress }: { trigger: TriggerSummary; onPress: () => void }) => (
  <RecordRow
    tag={trigger.projectTaskType?.typeDesc}
    title={trigger.title}
    people={`发布人: ${trigger.publisher?.name ?? ""}  周期类型: ${getListLabel(trigger.cycleType, CycleTypeMap) ?? ""}`}
    state={getListLabel(trigger.status, TriggerStatusMap)}
    stateColor={statusColors[trigger.status ?? ""]}
    onPress={onPress}
  />
);
