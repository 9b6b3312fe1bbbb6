/*
 * Shows the summary record of a task: score, level, submitters and findings. The route's id is
 * that of the task, not of a record, and the store uses it to find the summary. From here a
 * manager can change the task, and the arrow beside the submitters leads to the separate records
 * of the checkers. Without a summary the page says it was deleted.
 */
import { ScrollView } from "react-native";
import { IconButton } from "@/components/basic";
import { useHeaderAction, useTitle } from "@/components/chrome";
import { PanelDetailRow } from "@/components/detail";
import { TimeLoadingForPage, useFreshLoad } from "@/components/loading";
import { CompanyInspectType } from "@/components/maps";
import { DeletedView } from "@/components/record/DeletedView";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { readProjectScope } from "@/core/session/scope";
import { colors } from "@/core/utils/colors";
import { getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import { RecordFindings } from "../../shared/RecordFindings";
import { ResultRow } from "../../shared/ScoreLine";
import store from "./ProjectSIResultStore";

/** What an ended task has come to, all its checkers together. */
export default function ProjectSICheckResult({
  navigation,
  params: { id, projectId },
}: ScreenProps<"ProjectSICheckResult">) {
  const { data, frame } = useFreshLoad(async () => {
    const scope = await readProjectScope(projectId);
    // Gives undefined when the task has no summary, which leads to the deleted view below.
    const found = await store.getProjectSpecialInspectTaskRecords(id, projectId);
    return { isManager: scope.getAuth("P_3000"), record: found };
  }, id);
  const record = data?.record;
  const task = record?.task;
  const name = task?.baseInfo?.name;
  // The edit form is addressed by inspection type, while this screen was opened with a task id, so
  // the type's id is taken from the summary.
  const taskTypeId = task?.taskTypeId;
  // Two checkers named A and B give "A,B". With no checkers the join gives an empty text, which
  // the row replaces with "无".
  const submitters = itemsOf(record?.checkers)
    .map((checker) => checker.name)
    .join(",");
  // The test for undefined matters: a missing record has no "Finish" status either, and must not
  // count as editable.
  const mayEdit = data?.isManager && record !== undefined && record.status !== "Finish";

  useTitle(name);
  // The fromType "result" locks the choice of participants in the form, so from here the dates are
  // what can be changed.
  const edit = () =>
    navigation.push("ProjectSIMutationNew", {
      taskTypeId: taskTypeId ?? "",
      projectId,
      fromType: "result",
      isEdit: true,
    });
  useHeaderAction(navigation, mayEdit ? "编辑" : null, edit);

  // RecordFindings gets a copy with its own remark, which leaves the loaded summary untouched.
  return (
    <TimeLoadingForPage {...frame}>
      {record ? (
        <ScrollView>
          <ResultRow score={record.percentageScore} level={record.level} />
          <PanelDetailRow
            label="检查类型"
            value={getListLabel(task?.baseInfo?.inspectType, CompanyInspectType)}
          />
          <PanelDetailRow label="检查时间" value={record.submitterTime?.slice(0, 16)} />
          <PanelDetailRow
            label="提交人"
            value={submitters || "无"}
            after={
              <IconButton
                name="jinru"
                label="检查记录"
                size={getPixel(16)}
                color={colors.arrow}
                onPress={() =>
                  navigation.push("ProjectSITaskResultCheckers", { taskId: id, projectId })
                }
              />
            }
          />
          <RecordFindings
            record={{ ...record, remark: "" }}
            tree="ProjectSICheckInfo"
            onOpenProblem={(problem) => navigation.navigate("IssueDetail", { id: problem.id })}
          />
        </ScrollView>
      ) : (
        <DeletedView text="已删除" />
      )}
    </TimeLoadingForPage>
  );
}
