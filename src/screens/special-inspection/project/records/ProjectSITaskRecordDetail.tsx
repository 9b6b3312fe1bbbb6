/*
 * Shows one check record with its findings and decides whether the user may change it. The record
 * is loaded first, then the user's member id in that record's project. Both feed the editing rule,
 * which in turn sets the header action that opens the form.
 */
import { ScrollView } from "react-native";
import { useHeaderAction } from "@/components/chrome";
import { PanelDetailRow } from "@/components/detail";
import { TimeLoadingForPage, useFreshLoad } from "@/components/loading";
import { DeletedView } from "@/components/record/DeletedView";
import type { ScreenProps } from "@/core/navigation/navigation";
import { readProjectScope } from "@/core/session/scope";
import { RecordFindings } from "../../shared/RecordFindings";
import store from "./ProjectSIMyRecordsStore";

/** What one checker has submitted. */
export default function ProjectSITaskRecordDetail({
  navigation,
  params: { id, fromType },
}: ScreenProps<"ProjectSITaskRecordDetail">) {
  const { data, frame } = useFreshLoad(async () => {
    const record = await store.getProjectSpecialInspectTaskRecord(id);
    // Has to wait for the record, since the project id comes from it and not from the route.
    const { memberId } = await readProjectScope(record?.projectId);
    return { record, memberId };
  }, id);
  const record = data?.record;
  // The test for a present id keeps a checker without one from matching a member id that is
  // missing too.
  const isMine =
    record?.checkers?.some((checker) => checker?.id && checker.id === data?.memberId) ?? false;
  // All four conditions must hold. A user's own record opened with fromType "Progress" or "Result"
  // stays read-only, as does one whose task is "Complete".
  const mayEdit =
    isMine &&
    fromType === "Mine" &&
    record?.status !== "Finish" &&
    record?.task?.status !== "Complete";

  const edit = () => navigation.push("ProjectSIRecordMutation", { id });
  useHeaderAction(navigation, mayEdit ? "编辑" : null, edit);

  return (
    <TimeLoadingForPage {...frame}>
      {record?.id ? (
        <ScrollView>
          <PanelDetailRow label="任务名称" value={record.task?.baseInfo?.name} />
          <PanelDetailRow label="提交时间" value={record.submitterTime?.slice(0, 16)} />
          <PanelDetailRow label="提交人" value={record.checkers?.[0]?.name} />
          <RecordFindings
            record={record}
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
