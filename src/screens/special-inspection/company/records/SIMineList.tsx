/*
 * Pages through the user's own check records in a company and opens each by its state. OwnRecords
 * supplies page and filter, and this component adds the company and, for a to-do board, the limit
 * to uncommitted records.
 */
import { useNavigation } from "@/core/navigation/context";
import type { CompanyScope } from "@/core/session/scope";
import { showToast } from "@/platform/toast";
import { OwnRecordRow } from "../../shared/OwnRecordRow";
import { OwnRecords } from "../../shared/OwnRecords";
import type { InspectBoard } from "../board";
import { cycleText } from "../cycleText";
import store, { type OwnRecord } from "./SpecialInspectMyRecordsStore";

interface Props {
  scope: CompanyScope;
  board?: InspectBoard;
}

/** The user's own check records in all projects of a company; as a to-do, only the open ones. */
export function SIMineList({ scope, board: opener }: Props) {
  const navigation = useNavigation();
  const { companyId } = scope;
  // The scope's company comes last and replaces the one the board came with, so the screens opened
  // from here get the company that is listed.
  const board = { ...opener, companyId };
  const open = ({ id, status, isSubmitted }: OwnRecord) => {
    // A record without an id can't be opened, and a press on it does nothing.
    if (!id) return;
    // "ToBeSubmit" is tested first, so such a record opens in the form even if isSubmitted is set.
    // Whatever is neither waiting nor submitted only gets a message.
    if (status === "ToBeSubmit") navigation.navigate("SIMineCreate", { id, board });
    else if (status === "Submitted" || isSubmitted) navigation.navigate("SIDetail", { id, board });
    else showToast("未提交检查记录");
  };
  return (
    <OwnRecords<OwnRecord>
      placeholder="请输入任务名称"
      recorderId={scope.staffId}
      loadPage={(page, filter) =>
        store.getSpecialInspectTaskRecords(
          {
            ...filter,
            companyId,
            ...(board.type === "todo" && { isCommit: false }),
          },
          page,
        )
      }
      renderItem={(record) => (
        <OwnRecordRow
          record={record}
          name={record.task?.baseInfo?.name}
          fact={`周期：${cycleText(record.task)}`}
          project={record.projectName}
          onPress={() => open(record)}
        />
      )}
    />
  );
}
