import { Pressable, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { PanelButtonCell } from "@/components/form";
import { InstallTypeMap } from "@/components/maps";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getListColor } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import { installText, installTitle } from "./installFields";
import type { InstallSummary } from "./RemodelStore";

interface Props {
  install: InstallSummary;
  /** The filter of a dashboard's list; a record opened from there is only read. */
  board?: object;
  /** On the page of today's records: says whether it has been committed. */
  isToday?: boolean;
}

/** One installation in a list; a draft opens in its form, the others to be read. */
export function InstallItem({ install, board, isToday = false }: Props) {
  const navigation = useNavigation();
  const { id, installType, installTime, checkUser, isCommit } = install;
  const kind = installTitle(installType);
  const open = () => {
    const params = { sheetId: id ?? "", board, ...(isToday && { title: kind }) };
    if (isCommit) navigation.navigate("RemodelDetail", params, "patrolIndex");
    else navigation.navigate("RemodelAdd", params, "patrolIndex");
  };
  return (
    <Pressable accessibilityRole="button" style={styles.item} onPress={open}>
      <View style={styles.line}>
        <PanelButtonCell text={kind} color={getListColor(installType, InstallTypeMap)} />
        <CustomText numberOfLines={1} selectable={false} style={styles.text}>
          {installText(install)}
        </CustomText>
      </View>
      <View style={styles.line}>
        <CustomText selectable={false} style={styles.note}>
          {isToday ? installTime?.slice(0, 16) : installTime}
        </CustomText>
        <CustomText numberOfLines={1} selectable={false} style={[styles.note, styles.free]}>
          检查人:{checkUser?.name}
        </CustomText>
        {isToday && (
          <CustomText selectable={false} style={[styles.note, !isCommit && styles.draft]}>
            {isCommit ? "已提交" : "未提交"}
          </CustomText>
        )}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  item: {
    gap: getPixel(8),
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(14),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  line: { flexDirection: "row", alignItems: "center", gap: getPixel(10) },
  text: { flex: 1, minWidth: 0, fontSize: getPixel(16), color: colors.title },
  note: { fontSize: getPixel(13), color: "#999999" },
  free: { flex: 1 },
  draft: { color: "#FF892E" },
});
