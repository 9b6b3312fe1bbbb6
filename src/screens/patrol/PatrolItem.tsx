import { ProblemCounts, RecordRow } from "@/components/list";
import type { Navigation } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import type { CheckedPatrol, PatrolSummary } from "./PatrolStore";

const countsOf = ({ problems }: PatrolSummary) => ({
  all: problems?.length ?? 0,
  open: problems?.filter((problem) => problem?.status === "Processing").length ?? 0,
});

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
    <RecordRow
      title={item.range || "作业面信息待完善"}
      time={item.startDate}
      people={`巡视人: ${item.patrolMan?.name ?? ""}`}
      state={isCommit ? "已提交" : "未提交"}
      stateColor={isCommit ? colors.textHint : "#FF892E"}
      onPress={open}
    >
      <ProblemCounts {...countsOf(item)} />
    </RecordRow>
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
    <RecordRow
      title={`${check?.dangerousEngineerType?.name ?? ""}\u00a0${units}${check?.dangerousEngineer?.location ?? ""}`}
      time={item.startDate}
      people={`巡视人: ${item.patrolMan?.name ?? ""}`}
      onPress={open}
    >
      <ProblemCounts {...countsOf(item)} />
    </RecordRow>
  );
}
