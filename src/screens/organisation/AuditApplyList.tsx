import { useRef } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, StateOf } from "@/components/basic";
import { rowStyles } from "@/components/form/rowStyles";
import { DefaultAvatar, RefreshListViewWrap } from "@/components/list";
import { ApplyStatusMap } from "@/components/maps";
import type { ScreenProps } from "@/core/navigation/navigation";
import { dealSysError } from "@/core/screen/session";
import { colors } from "@/core/utils/colors";
import { formatDate } from "@/core/utils/dates";
import { getPixel } from "@/core/utils/metrics";
import companyOrg from "./CompanyOrgStore";

type Apply = Awaited<ReturnType<typeof companyOrg.getAuditApplyList>>["list"][number];

const ApplyRow = ({ apply, onPress }: { apply: Apply; onPress: () => void }) => (
  <Pressable accessibilityRole="button" style={[rowStyles.frame, styles.row]} onPress={onPress}>
    <DefaultAvatar label={apply.name} size={40} />
    <View style={styles.texts}>
      <View style={styles.line}>
        <CustomText numberOfLines={1} selectable={false} style={styles.name}>
          {apply.name}
        </CustomText>
        <StateOf value={apply.status} map={ApplyStatusMap} />
      </View>
      <CustomText selectable={false} style={styles.note}>
        手机号码: {apply.mobile}
      </CustomText>
      <CustomText selectable={false} style={styles.note}>
        申请时间: {formatDate(apply.applyTime, "yyyy-MM-dd hh:mm")}
      </CustomText>
      {apply.reason ? (
        <CustomText selectable={false} style={styles.note}>
          {apply.reason}
        </CustomText>
      ) : null}
    </View>
  </Pressable>
);

/** Who wants to join the company. */
export default function AuditApplyList({ navigation, params }: ScreenProps<"AuditApplyList">) {
  const onlyUnprocessed = params.board?.type === "todo";
  const load = useRef(async (page = 0) => {
    try {
      return await companyOrg.getAuditApplyList(page, onlyUnprocessed);
    } catch (failure) {
      dealSysError(failure);
    }
  }).current;
  return (
    <RefreshListViewWrap
      loadDataList={load}
      emptyText="暂无申请"
      renderItem={({ item }) => (
        <ApplyRow
          apply={item}
          onPress={() => navigation.navigate("AuditApplyDetail", { id: item.id ?? "" })}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: getPixel(12), paddingVertical: getPixel(14) },
  texts: { flex: 1, minWidth: 0, gap: getPixel(5) },
  line: { flexDirection: "row", alignItems: "center", gap: getPixel(10) },
  name: { flex: 1, minWidth: 0, fontSize: getPixel(16), color: colors.title },
  note: { fontSize: getPixel(13), color: colors.textSecond },
});
