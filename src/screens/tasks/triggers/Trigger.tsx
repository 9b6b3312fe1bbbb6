import { FlatList, Pressable, StyleSheet, View } from "react-native";
import { AddBtn, CustomText, Foot, StateText } from "@/components/basic";
import { PanelButtonCell } from "@/components/form";
import { LocalLoading, useLoad } from "@/components/loading";
import { CycleTypeMap, TriggerStatusMap } from "@/components/maps";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import triggerStore, { type TriggerSummary } from "./TriggerStore";

/** The project's triggers. */
export default function Trigger({ navigation }: ScreenProps<"Trigger">) {
  const { data, frame } = useLoad(() => triggerStore.getTriggerList());
  return (
    <View style={styles.page}>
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
    </View>
  );
}

const statusColors: Record<string, string> = {
  NotStart: "#FFBC33",
  Running: "#1DC68C",
  Stopped: "#999",
  Paused: "#F96452",
};

const TriggerRow = ({ trigger, onPress }: { trigger: TriggerSummary; onPress: () => void }) => (
  <Pressable accessibilityRole="button" style={styles.row} onPress={onPress}>
    <View style={styles.line}>
      <PanelButtonCell text={trigger.projectTaskType?.typeDesc ?? ""} />
      <CustomText numberOfLines={1} selectable={false} style={styles.title}>
        {trigger.title}
      </CustomText>
    </View>
    <View style={styles.line}>
      <CustomText selectable={false} style={styles.note}>
        发布人: {trigger.publisher?.name}
      </CustomText>
      <CustomText selectable={false} style={[styles.note, styles.free]}>
        周期类型: {getListLabel(trigger.cycleType, CycleTypeMap)}
      </CustomText>
      <StateText color={statusColors[trigger.status ?? ""]}>
        {getListLabel(trigger.status, TriggerStatusMap)}
      </StateText>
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
  title: { flex: 1, minWidth: 0, fontSize: getPixel(16), color: colors.title },
  note: { fontSize: getPixel(13), color: colors.textSecond },
  free: { flex: 1 },
});
