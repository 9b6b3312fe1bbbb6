/*
 * Lists the check records of the member in scope and opens the one that is tapped. OwnRecords asks
 * for pages, and the project id is added after its filter, so the scope's project wins over one in
 * the filter. The status of the tapped record then picks the form or the read-only detail.
 */
import { CompanyInspectType } from "@/components/maps";
import { useNavigation } from "@/core/navigation/context";
import type { ProjectScope } from "@/core/session/scope";
import { getListLabel } from "@/core/utils/lists";
import { showToast } from "@/platform/toast";
import { OwnRecordRow } from "../../shared/OwnRecordRow";
import { OwnRecords } from "../../shared/OwnRecords";
import store, { type OwnRecord } from "./ProjectSIMyRecordsStore";

/** The user's own check records in a project. */
export function ProjectSIMyTaskList({ scope }: { scope: ProjectScope }) {
  const navigation = useNavigation();

  const open = ({ id, status }: OwnRecord) => {
    if (!id) return;
    // An unsubmitted record goes on in the form, while a submitted one opens with fromType "Mine",
    // which the detail screen requires before it offers editing.
    if (status === "ToBeSubmit") {
      navigation.push("ProjectSIRecordMutation", { id });
    } else if (status === "Submitted") {
      navigation.push("ProjectSITaskRecordDetail", { id, fromType: "Mine" });
    } else showToast("未提交检查记录");
  };
  return (
    <OwnRecords<OwnRecord>
      placeholder="请输入项目/任务名称"
      recorderId={scope.memberId}
      loadPage={(page, filter) =>
        store.getProjectSpecialInspectTaskRecords({ ...filter, projectId: scope.projectId }, page)
      }
      renderItem={(record) => {
        const task = record.task?.baseInfo;
        return (
          <OwnRecordRow
            record={record}
            name={task?.name}
            fact={`类型：${getListLabel(task?.inspectType, CompanyInspectType) ?? ""}`}
            onPress={() => open(record)}
          />
        );
      }}
    />
  );
}
