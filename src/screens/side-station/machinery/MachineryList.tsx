import { useState } from "react";
import { FlatList, Pressable, StyleSheet, View } from "react-native";
import { AddBtn, CustomText, Foot } from "@/components/basic";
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
  const [refreshing, setRefreshing] = useState(false);
  const { data, reload, frame } = useLoad(() =>
    machineryStore.getMachines(projectId, machineType?.id ?? ""),
  );
  const refresh = async () => {
    setRefreshing(true);
    await reload();
    setRefreshing(false);
  };
  return (
    <View style={styles.page}>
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
    </View>
  );
}

const statusColors: Record<string, string> = {
  OnSpot: colors.green,
  AllExit: "#999999",
  PartExit: "#FF8E34",
};

const MachineRow = ({ machine, onPress }: { machine: MachineSummary; onPress: () => void }) => (
  <Pressable accessibilityRole="button" style={styles.row} onPress={onPress}>
    <View style={styles.line}>
      <CustomText numberOfLines={1} selectable={false} style={styles.name}>
        {machine.brand} {machine.model}
      </CustomText>
      <CustomText selectable={false} style={styles.quantity}>
        <CustomText selectable={false} style={styles.left}>
          {machine.unOutQuantity}
        </CustomText>
        /{machine.quantity}
      </CustomText>
    </View>
    <View style={styles.line}>
      <CustomText selectable={false} style={styles.note}>
        时间：{machine.enterTime}
      </CustomText>
      <CustomText numberOfLines={1} selectable={false} style={[styles.note, styles.free]}>
        登记人：{machine.recorder?.name}
      </CustomText>
      <CustomText
        selectable={false}
        style={[styles.note, { color: statusColors[machine.status ?? ""] }]}
      >
        {getListLabel(machine.status, MachineStatusMap)}
      </CustomText>
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  row: {
    gap: getPixel(8),
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(14),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  line: { flexDirection: "row", alignItems: "center", gap: getPixel(10) },
  name: { flex: 1, minWidth: 0, fontSize: getPixel(16), color: colors.title },
  quantity: { fontSize: getPixel(16), color: colors.textSecond },
  left: { color: colors.green },
  note: { fontSize: getPixel(13), color: colors.textSecond },
  free: { flex: 1 },
});
