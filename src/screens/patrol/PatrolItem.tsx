import { Pressable, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { NormalItem } from "@/components/list";
import type { Navigation } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import type { CheckedPatrol, PatrolSummary } from "./PatrolStore";

const BLANK = "\u00a0";

/** How many problems a patrol found, and how many of them are still open. */
function ProblemCounts({ problems }: Pick<PatrolSummary, "problems">) {
  if (!problems?.length) return null;
  const unsolved = problems.filter((problem) => problem?.status === "Processing").length;
  return (
    <View style={styles.problems}>
      <CustomText selectable={false} style={styles.text}>
        问题:{BLANK}总数({problems.length}){BLANK}
        {BLANK}未解决({unsolved})
      </CustomText>
    </View>
  );
}

interface Props {
  navigation: Navigation;
  item: PatrolSummary;
  /** The filter of a dashboard's list; a sheet opened from there is only read. */
  board?: object;
}

/** One patrol in a list; a draft opens in its form, the others to be read. */
export function PatrolItem({ navigation, item, board }: Props) {
  const { isCommit } = item;
  const open = () => {
    const params = { sheetId: item.id ?? "", board };
    if (isCommit) navigation.navigate("PatrolSheetDetail", params, "patrolIndex");
    else navigation.navigate("PatrolSheet", params, "patrolIndex");
  };
  return (
    <NormalItem
      title={item.range || "作业面信息待完善"}
      date={item.startDate}
      user={`巡视人: ${item.patrolMan?.name ?? ""}`}
      status={isCommit ? "已提交" : "未提交"}
      statusColor={isCommit ? colors.textHint : "#FF892E"}
      press={open}
    >
      <ProblemCounts problems={item.problems} />
    </NormalItem>
  );
}

/** One patrol of a dangerous work: which one, and where. */
export function DangerousPatrolItem({
  navigation,
  item,
}: {
  navigation: Navigation;
  item: CheckedPatrol;
}) {
  const check = item.workFace?.[0]?.safetyCheckPoint?.[0];
  const units = check?.dangerousEngineer?.unitEngineers?.map((unit) => unit?.name).join(",") ?? "";
  const open = () =>
    navigation.push("PatrolSheetDetail", {
      sheetId: item.id ?? "",
      isDangerous: true,
      title: "危大巡视",
    });
  return (
    <Pressable accessibilityRole="button" style={styles.dangerous} onPress={open}>
      <CustomText numberOfLines={1} selectable={false} style={styles.name}>
        {check?.dangerousEngineerType?.name}
        {BLANK}
        {units}
        {check?.dangerousEngineer?.location}
      </CustomText>
      <CustomText selectable={false} style={styles.note}>
        {item.startDate?.slice(0, 16)}
        {BLANK.repeat(4)}巡视人: {item.patrolMan?.name}
      </CustomText>
      <ProblemCounts problems={item.problems} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  dangerous: {
    gap: getPixel(8),
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(14),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  name: { fontSize: getPixel(16), color: colors.title },
  note: { fontSize: getPixel(13), color: colors.textSecond },
  problems: {
    marginTop: getPixel(10),
    paddingHorizontal: getPixel(10),
    paddingVertical: getPixel(6),
    borderRadius: getPixel(2),
    backgroundColor: "#EFF8FE",
  },
  text: { fontSize: getPixel(13), color: colors.textSecond },
});
