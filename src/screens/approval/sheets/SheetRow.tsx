import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, StateText } from "@/components/basic";
import { Avatar } from "@/components/list";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { formatDate, toDate } from "@/core/utils/dates";
import { getPixel } from "@/core/utils/metrics";
import { useDailyRedraw } from "@/core/utils/useNewDay";
import type { SheetSummary } from "./flowSheetGql";
import { statusOf } from "./sheetStatus";
import { previewOf, valueText } from "./sheetText";

interface Props {
  sheet: SheetSummary;
  depts: readonly { id: string | null; name: string | null }[];
  from?: string;
}

/** The hour of a sheet of today, the day of an older one. */
function timeText(time: string | null) {
  const isToday = toDate(time ?? "").toDateString() === new Date().toDateString();
  return formatDate(time, isToday ? "hh:mm" : "yyyy-MM-dd");
}

/** A submitted sheet in a list. */
export function SheetRow({ sheet, depts, from = "" }: Props) {
  const navigation = useNavigation();
  useDailyRedraw();
  const { id, staffName, staffAvatar, flowApp, submitTime, status } = sheet;
  const title = `${staffName ?? ""}提交的${flowApp?.name ?? ""}审批`;
  const { label, color } = statusOf(status);
  return (
    <Pressable
      accessibilityRole="button"
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      onPress={() => navigation.navigate("AuditSheet", { audit_id: id ?? "", title, from })}
    >
      <Avatar uri={staffAvatar} name={staffName} size={40} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <CustomText selectable={false} numberOfLines={1} style={styles.title}>
            {title}
          </CustomText>
          <CustomText selectable={false} style={styles.time}>
            {timeText(submitTime)}
          </CustomText>
        </View>
        {previewOf(sheet).map((value) => (
          <CustomText
            key={value.title}
            selectable={false}
            numberOfLines={1}
            style={styles.value}
          >{`${value.title ?? ""}: ${valueText(value, depts)}`}</CustomText>
        ))}
        <StateText color={color}>{label}</StateText>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    gap: getPixel(12),
    paddingHorizontal: getPixel(16),
    paddingVertical: getPixel(14),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  pressed: { backgroundColor: colors.page },
  texts: { flex: 1, minWidth: 0, gap: getPixel(4) },
  line: { flexDirection: "row", alignItems: "center", gap: getPixel(10) },
  title: { flex: 1, minWidth: 0, fontSize: getPixel(16), color: colors.title },
  time: { fontSize: getPixel(12), color: colors.textSecond },
  value: { fontSize: getPixel(13), lineHeight: getPixel(19), color: colors.textSecond },
});
