/*
 * Shows the newest task of an inspection type with the records of its checkers. One load gathers
 * the user's rights, the type and then the records of its newest task; the header action and the
 * list both read from that result. Managers can go on to change the task, and a submitted record
 * opens in the detail screen.
 */
import { FlatList } from "react-native";
import { useHeaderAction, useTitle } from "@/components/chrome";
import { PanelDetailRow } from "@/components/detail";
import { PanelDivider } from "@/components/form";
import { TimeLoadingForPage, useFreshLoad } from "@/components/loading";
import { CompanyInspectType } from "@/components/maps";
import type { ScreenProps } from "@/core/navigation/navigation";
import { readProjectScope } from "@/core/session/scope";
import { getListLabel } from "@/core/utils/lists";
import { showToast } from "@/platform/toast";
import { SectionTitle } from "../../shared/SectionTitle";
import { CheckerRow } from "./CheckerRow";
import store from "./ProjectSIProgressStore";

/** Who has checked already in the running task of an inspection. */
export default function ProjectSICheckProgress({
  navigation,
  params: { taskTypeId, projectId },
}: ScreenProps<"ProjectSICheckProgress">) {
  const { data, frame } = useFreshLoad(async () => {
    // These two depend on nothing but the route's parameters, so they run side by side. The
    // records must wait, because the task id comes out of the type.
    const [scope, type] = await Promise.all([
      readProjectScope(projectId),
      store.getProjectSpecialInspectTaskType(taskTypeId),
    ]);
    const taskId = type?.nearlyTask?.id;
    // A type without a task gives an empty list and no request for records.
    const records = taskId
      ? await store.getProjectSpecialInspectTaskRecords(taskId, projectId)
      : [];
    return { isManager: scope.getAuth("P_3000"), type, records };
  }, taskTypeId);
  useTitle("检查进度");
  // With isEdit set, the form loads the type's newest task, the same one that is shown here.
  useHeaderAction(navigation, data?.isManager ? "编辑" : null, () =>
    navigation.push("ProjectSIMutationNew", { taskTypeId, projectId, isEdit: true }),
  );

  // A status other than "Submitted", or a missing id, ends in the toast. The fromType passed on is
  // not "Mine", so the detail offers no editing even to the record's own checker.
  const open = (id: string | null, status: string | null) => {
    if (status !== "Submitted" || !id) return showToast("记录未提交！");
    navigation.push("ProjectSITaskRecordDetail", { id, fromType: "Progress" });
  };
  return (
    <TimeLoadingForPage {...frame}>
      <FlatList
        data={data?.records}
        keyExtractor={({ id }) => id ?? ""}
        ListHeaderComponent={
          <>
            <PanelDetailRow
              label="检查类型"
              value={getListLabel(data?.type?.baseInfo?.inspectType, CompanyInspectType)}
            />
            <PanelDetailRow label="开始时间" value={data?.type?.nearlyTask?.startDate} />
            <PanelDivider />
            <SectionTitle label="检查结果" />
          </>
        }
        renderItem={({ item }) => (
          <CheckerRow record={item} onPress={() => open(item.id, item.status)} />
        )}
      />
    </TimeLoadingForPage>
  );
}
