import { StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { NormalItem } from "@/components/list";
import type { Navigation } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import type { PatrolSummary } from "./PatrolStore";

interface Props {
  navigation: Navigation;
  item: PatrolSummary;
  /** The filter of a dashboard's list; a sheet opened from there is only read. */
  board?: object;
}

const BLANK = "\u00a0";

/** One patrol in a list; a draft opens in its form, the others to be read. */
export function PatrolItem({ navigation, item, board }: Props) {
  const { isCommit, problems } = item;
  const open = () => {
    const params = { sheetId: item.id ?? "", board };
    if (isCommit) navigation.navigate("PatrolSheetDetail", params, "patrolIndex");
    else navigation.navigate("PatrolSheet", params, "patrolIndex");
  };
  const unsolved = problems?.filter((problem) => problem?.status === "Processing").length ?? 0;
  return (
    <NormalItem
      title={item.range || "作业面信息待完善"}
      date={item.startDate}
      user={`巡视人: ${item.patrolMan?.name ?? ""}`}
      status={isCommit ? "已提交" : "未提交"}
      statusColor={isCommit ? "#999" : "#FF892E"}
      press={open}
    >
      {problems?.length ? (
        <View style={styles.problems}>
          <CustomText selectable={false} style={styles.text}>
            问题:{BLANK}总数({problems.length}){BLANK}
            {BLANK}未解决({unsolved})
          </CustomText>
        </View>
      ) : null}
    </NormalItem>
  );
}

const styles = StyleSheet.create({
  problems: {
    marginTop: getPixel(10),
    paddingHorizontal: getPixel(10),
    paddingVertical: getPixel(6),
    borderRadius: getPixel(2),
    backgroundColor: "#EFF8FE",
  },
  text: { fontSize: getPixel(13), color: colors.textSecond },
});
