import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { RefreshListViewWrap } from "@/components/list";
import { CompanyInspectType, InspectStatusDataMap, TaskCycleTypeMap } from "@/components/maps";
import { useNavigation } from "@/core/navigation/context";
import { dealSysError } from "@/core/screen/session";
import { colors } from "@/core/utils/colors";
import { getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import store, { type CompanyType } from "./SpecialInspectTaskStore";

/** What a company inspects, with where the nearest task of each stands. */
export function SIManageList({ companyId }: { companyId: string }) {
  const navigation = useNavigation();
  const load = async (page = 0) => {
    try {
      return await store.getSpecialInspectTaskTypes(companyId, page);
    } catch (failure) {
      dealSysError(failure);
    }
  };
  return (
    <RefreshListViewWrap<CompanyType>
      loadDataList={load}
      renderItem={({ item }) => {
        const { id, status } = item.nearlyTask ?? {};
        const title = item.baseInfo?.name ?? "";
        // What has never been run has nothing to show.
        if (!status) return null;
        return (
          <TypeRow
            type={item}
            onPress={() => id && navigation.push("SIManageDetail", { id, title, from: "manage" })}
          />
        );
      }}
    />
  );
}

function TypeRow({ type, onPress }: { type: CompanyType; onPress: () => void }) {
  const { baseInfo, nearlyTask } = type;
  const status = nearlyTask?.status;
  return (
    <Pressable accessibilityRole="button" style={styles.row} onPress={onPress}>
      <FontIcon name="zhuanxiangjiancha" size={getPixel(36)} color="#3FC278" />
      <View style={styles.texts}>
        <CustomText numberOfLines={1} selectable={false} style={styles.name}>
          {baseInfo?.name}
        </CustomText>
        <View style={styles.line}>
          <CustomText selectable={false} style={styles.note}>
            类型: {getListLabel(baseInfo?.inspectType, CompanyInspectType)}
          </CustomText>
          <CustomText
            selectable={false}
            style={[styles.state, { color: status === "Complete" ? "#999" : colors.green }]}
          >
            {getListLabel(status, InspectStatusDataMap)}
          </CustomText>
        </View>
        <CustomText selectable={false} style={styles.note}>
          周期: {getListLabel(nearlyTask?.baseInfo?.cycleType, TaskCycleTypeMap)}
        </CustomText>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(12),
    paddingHorizontal: getPixel(16),
    paddingVertical: getPixel(14),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  texts: { flex: 1, minWidth: 0, gap: getPixel(6) },
  line: { flexDirection: "row", justifyContent: "space-between" },
  name: { fontSize: getPixel(16), fontWeight: "bold", color: colors.title },
  note: { fontSize: getPixel(13), color: colors.textHint },
  state: { fontSize: getPixel(13) },
});
