import { FlatList, StyleSheet, View } from "react-native";
import { PanelMore } from "@/components/form";
import { DraftIcon } from "@/components/list";
import { LocalLoading, useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { RefreshControl } from "@/platform/RefreshControl";
import { Tiles } from "../Tiles";
import { InspectSheetItem } from "./InspectSheetItem";
import inspectStore from "./InspectStore";
import { formRouteOf, InspectType } from "./inspectEnums";

const icons = {
  Witness: "s_shijianpingxingjianyan",
  Parallel: "s_cailiaojianzhengjianyan",
} as const;

/** A day's inspections: both kinds to begin, and what there is of today. */
export default function Examine({ navigation, params }: ScreenProps<"Examine">) {
  const { data = [], reload, frame } = useLoad(() => inspectStore.getTodaysSheets());
  const tiles = InspectType.map(({ value, label, color }) => ({
    icon: icons[value],
    press: () => navigation.navigate(formRouteOf(value)),
    label,
    color,
  }));
  return (
    <View style={styles.page}>
      <DraftIcon
        projectId={appStore.projectId}
        draftType="Inspect"
        onPress={() => navigation.navigate("Draft", { draftType: "Inspect", refresh: reload })}
      />
      <Tiles tiles={tiles} />
      <PanelMore title="今日检验" onPress={() => navigation.navigate("ExamineTaskList")} />
      <LocalLoading {...frame} empty={data.length === 0} text="暂无数据">
        <FlatList
          data={data}
          keyExtractor={({ id }) => id ?? ""}
          renderItem={({ item }) => <InspectSheetItem item={item} board={params.board} />}
          refreshControl={
            <RefreshControl refreshing={false} colors={[colors.accent]} onRefresh={reload} />
          }
        />
      </LocalLoading>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.page } });
