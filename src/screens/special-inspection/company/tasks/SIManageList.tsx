/*
 * Lists a company's inspection types page by page, each with the cycle and status of its
 * nearlyTask, and opens that task when pressed.
 */
import { RefreshListViewWrap } from "@/components/list";
import { TaskCycleTypeMap } from "@/components/maps";
import { useNavigation } from "@/core/navigation/context";
import { getListLabel } from "@/core/utils/lists";
import { InspectTypeRow } from "../../shared/InspectTypeRow";
import store, { type CompanyType } from "./SpecialInspectTaskStore";

/** What a company inspects. What has never been run isn't listed: there is nothing to see of it. */
export function SIManageList({ companyId }: { companyId: string }) {
  const navigation = useNavigation();
  const load = (page: number) => store.getSpecialInspectTaskTypes(companyId, page);
  const open = ({ baseInfo, nearlyTask }: CompanyType) => {
    const id = nearlyTask?.id;
    const title = baseInfo?.name ?? "";
    // The title keeps the detail page from setting one of its own unless it is empty, and from
    // makes that page show each project's own status.
    if (id) navigation.push("SIManageDetail", { id, title, companyId, from: "manage" });
  };
  return (
    <RefreshListViewWrap<CompanyType>
      loadDataList={load}
      renderItem={({ item }) => {
        const task = item.nearlyTask;
        // The entry is dropped only when drawn: it still belongs to the loaded page, so a page of
        // 15 may show fewer rows.
        if (!task?.status) return null;
        return (
          <InspectTypeRow
            type={item}
            fact={`周期: ${getListLabel(task.baseInfo?.cycleType, TaskCycleTypeMap) ?? ""}`}
            status={task.status}
            onPress={() => open(item)}
          />
        );
      }}
    />
  );
}
