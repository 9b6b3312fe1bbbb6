import { periodTab, singleTab } from "@/components/filter/filterTabs";
import { askToDelete } from "@/components/record";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import type { ProjectScope } from "@/core/session/scope";
import { type SheetAction, SheetList } from "../SheetList";
import { LotAcceptItem } from "./LotAcceptItem";
import lotAcceptStore, { type LotAcceptSummary, mayChangeWorks } from "./LotAcceptStore";
import { formOf } from "./worksFields";

const results = [
  { value: "pass", label: "合格" },
  { value: "notPass", label: "不合格" },
];

/** The works of a project that were accepted. */
export default function LotAcceptance({ navigation, params }: ScreenProps<"LotAcceptance">) {
  const { board } = params;
  const projectId = board?.projectId || appStore.projectId;
  const actionsOf = (sheet: LotAcceptSummary, scope: ProjectScope): SheetAction[] => {
    const id = sheet.id ?? "";
    const copy = () => navigation.navigate("CreateAccept", { id, type: "copy" });
    const change = [
      { text: "编辑", press: () => navigation.navigate(formOf(sheet), { id }) },
      { text: "删除", press: () => askToDelete(() => lotAcceptStore.remove(id)) },
    ];
    return [{ text: "复制", press: copy }, ...(mayChangeWorks(sheet, scope) ? change : [])];
  };
  return (
    <SheetList
      projectId={projectId}
      emptyText="暂无验收记录"
      draftType="LotAccept"
      filters={[
        periodTab(board),
        singleTab("验收人员", "supervisorId", undefined, board?.memberId),
        singleTab("单位工程", "unitEngineer"),
        singleTab("状态", "status", results),
      ]}
      loadChoices={() => lotAcceptStore.getFilterChoices(projectId)}
      loadPage={(page, tabs) => lotAcceptStore.getProjectLotAcceptSheets(page, projectId, tabs)}
      row={(item, more) => <LotAcceptItem item={item} onMore={more} />}
      actionsOf={actionsOf}
      adding={board ? [] : [{ text: "添加", press: () => navigation.navigate("CreateAccept") }]}
    />
  );
}
