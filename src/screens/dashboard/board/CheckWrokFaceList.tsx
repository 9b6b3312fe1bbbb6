import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { PanelButtonCell } from "@/components/form";
import { LocalLoading } from "@/components/loading";
import { itemsOf } from "@/core/data/graphql";
import { useNavigation } from "@/core/navigation/context";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import type { WorkFaceRecord } from "./ProjectKanbanStore";

/** The records that were made on one work face. */
export default function CheckWrokFaceList({ params }: ScreenProps<"CheckWrokFaceList">) {
  const { list = [] } = params;
  return (
    <View style={styles.page}>
      <LocalLoading loading={false} empty={list.length === 0} text="暂无记录">
        <ScrollView>
          {list.map((item) => (
            <WorkFaceRecordItem key={`${item.type}${item.id}`} item={item} />
          ))}
        </ScrollView>
      </LocalLoading>
    </View>
  );
}

function WorkFaceRecordItem({ item }: { item: WorkFaceRecord }) {
  const navigation = useNavigation();
  const { id, patrol, site } = item;
  const isPatrol = item.type === "Patrol";
  const supervisors = itemsOf(site?.supervisorList).map(({ name }) => name);
  const open = () => {
    if (isPatrol) navigation.navigate("PatrolSheetDetail", { sheetId: id ?? "" });
    else navigation.navigate("SiteDetail", { id: id ?? "" });
  };
  const counts = [
    ["管理人员", item.manageMan],
    ["作业人员", item.builderMan],
    ["发现问题", item.problems],
  ].filter(([, count]) => Number(count) > 0);
  return (
    <Pressable accessibilityRole="button" style={styles.row} onPress={open}>
      <View style={styles.line}>
        <PanelButtonCell text={isPatrol ? "巡视" : "旁站"} color="#35b2ff" />
        <CustomText numberOfLines={1} selectable={false} style={styles.title}>
          {isPatrol ? patrol?.range : `${site?.unitEngineer?.name ?? ""} ${site?.location ?? ""}`}
        </CustomText>
      </View>
      <View style={styles.line}>
        <CustomText selectable={false} style={styles.note}>
          {item.dateTime}
        </CustomText>
        <CustomText numberOfLines={1} selectable={false} style={styles.note}>
          {isPatrol
            ? `巡视人:${patrol?.patrolMan?.name ?? ""}`
            : `旁站人:${supervisors.join("、")}`}
        </CustomText>
      </View>
      {counts.length > 0 && (
        <View style={styles.line}>
          {counts.map(([label, count]) => (
            <CustomText key={label} selectable={false} style={styles.note}>
              {label}:{count}
            </CustomText>
          ))}
        </View>
      )}
    </Pressable>
  );
}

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
});
