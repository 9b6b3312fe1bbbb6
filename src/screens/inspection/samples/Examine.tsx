import { StyleSheet, View } from "react-native";
import { Tiles } from "@/components/chrome";
import { PanelMore } from "@/components/form";
import { DraftIcon, TodaysRecords } from "@/components/list";
import { useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { InspectSheetItem } from "./InspectSheetItem";
import inspectStore from "./InspectStore";
import { formRouteOf, InspectType } from "./inspectEnums";

const icons = {
  Witness: "s_shijianpingxingjianyan",
  Parallel: "s_cailiaojianzhengjianyan",
} as const;

/** A day's inspections: both kinds to begin, and what there is of today. */
export default function Examine({ navigation, params }: ScreenProps<"Examine">) {
  const sheets = useLoad(() => inspectStore.getTodaysSheets());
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
        onPress={() => navigation.navigate("Draft", { draftType: "Inspect", refresh: sheets.reload })}
      />
      <Tiles tiles={tiles} />
      <PanelMore title="今日检验" onPress={() => navigation.navigate("ExamineTaskList")} />
      <TodaysRecords
        of={sheets}
        emptyText="暂无数据"
        renderItem={({ item }) => <InspectSheetItem item={item} board={params.board} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.page } });
