/*
 * Sets up the shared SheetList for inspections: its filters, the loading of pages, the rows, and
 * what copying, editing and deleting do. Opened with a dashboard's board, it takes the project and
 * the first filter values from there and offers neither drafts nor new sheets. Otherwise it lists
 * the current project.
 */
import { periodTab, singleTab } from "@/components/filter/filterTabs";
import { ExamineStatusMap } from "@/components/maps";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { SheetList } from "../SheetList";
import { InspectSheetItem } from "./InspectSheetItem";
import inspectStore, { type InspectSummary, mayChangeInspect } from "./InspectStore";
import { formRouteOf, InspectType } from "./inspectEnums";
import { copyOfInspect } from "./inspectFields";

/** The submitted inspections of a project. */
export default function ExamineTaskList({ navigation, params }: ScreenProps<"ExamineTaskList">) {
  const { board } = params;
  // An empty project id in the board falls back to the current project as well, which ?? would not
  // do.
  const projectId = board?.projectId || appStore.projectId;

  // One entry for each kind of inspection, left out below when a board is given.
  const adding = InspectType.map(({ value, label }) => ({
    text: label,
    press: () => navigation.navigate(formRouteOf(value)),
  }));
  return (
    <SheetList<InspectSummary>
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
      copy={(sheet, scope) => {
        // The copy goes to the form as its start and without an id, so that it is stored as a new
        // sheet. The scope goes along to keep the form in the project that the copy was made for.
        const start = copyOfInspect(sheet, scope);
        navigation.navigate(formRouteOf(sheet.inspectType), { start, scope });
      }}
      mayChange={mayChangeInspect}
      edit={({ id, inspectType }) =>
        navigation.navigate(formRouteOf(inspectType), { id: id ?? "" })
      }
      remove={(id) => inspectStore.projectInspectSheetDelete(id)}
      deletedText="检验单删除成功"
      adding={board ? [] : adding}
    />
  );
}
