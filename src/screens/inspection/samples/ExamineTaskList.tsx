import { periodTab, singleTab } from "@/components/filter/filterTabs";
import { ExamineStatusMap } from "@/components/maps";
import { askToDelete } from "@/components/record";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import type { ProjectScope } from "@/core/session/scope";
import { type SheetAction, SheetList } from "../SheetList";
import { InspectSheetItem } from "./InspectSheetItem";
import inspectStore, { type InspectSummary, mayChangeInspect } from "./InspectStore";
import { formRouteOf, InspectType } from "./inspectEnums";
import { copyOfInspect } from "./inspectFields";

/** The submitted inspections of a project. */
export default function ExamineTaskList({ navigation, params }: ScreenProps<"ExamineTaskList">) {
  const { board } = params;
  const projectId = board?.projectId || appStore.projectId;

  const actionsOf = (sheet: InspectSummary, scope: ProjectScope): SheetAction[] => {
    const route = formRouteOf(sheet.inspectType);
    const id = sheet.id ?? "";
    const copy = () => navigation.navigate(route, { start: copyOfInspect(sheet, scope), scope });
    const change = [
      { text: "编辑", press: () => navigation.navigate(route, { id }) },
      { text: "删除", press: () => askToDelete(() => inspectStore.remove(id)) },
    ];
    return [{ text: "复制", press: copy }, ...(mayChangeInspect(sheet, scope) ? change : [])];
  };
  const adding = InspectType.map(({ value, label }) => ({
    text: label,
    press: () => navigation.navigate(formRouteOf(value)),
  }));
  return (
    <SheetList
      projectId={projectId}
      searchHint="试件名称"
      emptyText="暂无检验信息"
      draftType={board ? undefined : "Inspect"}
      filters={[
        periodTab(board),
        singleTab("检验类型", "examine", InspectType, board?.examine),
        singleTab("见证人", "member", undefined, board?.memberId),
        singleTab("状态", "status", ExamineStatusMap, board?.status),
      ]}
      loadChoices={() => inspectStore.getFilterChoices(projectId)}
      loadPage={(page, tabs, name) =>
        inspectStore.getProjectInspectSheets(page, { projectId, tabs, name })
      }
      row={(item, more) => <InspectSheetItem item={item} board={board} onMore={more} />}
      actionsOf={actionsOf}
      adding={board ? [] : adding}
    />
  );
}
