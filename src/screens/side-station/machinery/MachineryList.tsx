/*
 * Lists the machinery entries of one category in a project, with pull-to-refresh. A row opens the
 * entry's detail screen, and the add button opens the entry form with the category already passed
 * along. Visits from a board carry the board on to the details and get no add button.
 */
import { useState } from "react";
import { FlatList, StyleSheet } from "react-native";
import { AddBtn, CustomText, Foot } from "@/components/basic";
import { RecordRow } from "@/components/list";
import { LocalLoading, useLoad } from "@/components/loading";
import { MachineStatusMap } from "@/components/maps";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import machineryStore, { type MachineSummary } from "./MachineryStore";

/** The machines of one kind. */
export default function MachineryList({ navigation, params }: ScreenProps<"MachineryList">) {
  const { machineType, board } = params;
  const projectId = board?.projectId || appStore.projectId;
  // Kept apart from the loading state in `frame`, as it drives only the list's own pull-down
  // spinner.
  const [refreshing, setRefreshing] = useState(false);
  const { data, reload, frame } = useLoad(() =>
    machineryStore.getMachines(projectId, machineType?.id ?? ""),
  );
  const refresh = async () => {
    setRefreshing(true);
    // Awaited, so the spinner stays until the reload is over.
    await reload();
    setRefreshing(false);
  };
  // The add button stands beside LocalLoading, not inside it, so it is there for an empty list
  // too.
  return (
    <>
      <LocalLoading {...frame} empty={data?.length === 0} text="当前设备列表为空">
        <FlatList
          data={data}
          ListFooterComponent={Foot}
          keyExtractor={({ id }) => id ?? ""}
          renderItem={({ item }) => (
            <MachineRow
              machine={item}
              onPress={() => navigation.navigate("MachineryDetail", { id: item.id ?? "", board })}
            />
          )}
          refreshing={refreshing}
          onRefresh={refresh}
        />
      </LocalLoading>
      {!board && (
        <AddBtn onPress={() => navigation.navigate("AddAndEditMachinery", { machineType })} />
      )}
    </>
  );
}

/**
 * Keyed by the status codes of the server. A missing or unlisted status finds no colour and passes
 * undefined to the row.
 */
const statusColors: Record<string, string> = {
  OnSpot: colors.green,
  AllExit: colors.textHint,
  PartExit: colors.deepOrange,
};

/**
 * Beside the title stands what is left on site over what came: unOutQuantity 3 and quantity 5 read
 * "3/5", with the 3 in green.
 */
const MachineRow = ({ machine, onPress }: { machine: MachineSummary; onPress: () => void }) => (
  <RecordRow
    title={`${machine.brand ?? ""} ${machine.model ?? ""}`}
    beside={
      <CustomText selectable={false} style={styles.quantity}>
        <CustomText selectable={false} style={styles.left}>
          {machine.unOutQuantity}
        </CustomText>
        /{machine.quantity}
      </CustomText>
    }
    time={machine.enterTime}
    people={`登记人：${machine.recorder?.name ?? ""}`}
    state={getListLabel(machine.status, MachineStatusMap)}
    stateColor={statusColors[machine.status ?? ""]}
    onPress={onPress}
  />
);

const styles = StyleSheet.create({
  quantity: { fontSize: getPixel(16), color: colors.textSecond },
  left: { color: colors.green },
});
