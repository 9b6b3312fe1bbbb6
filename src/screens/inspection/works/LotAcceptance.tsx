/*
 * Lists the acceptances of works of one project by handing SheetList the filters, the loaders and
 * the actions for a row. The keys of the tabs tie it to the store: supervisorId, unitEngineer and
 * status must be the names that getProjectLotAcceptSheets looks up, and the first two also name
 * the choices from getFilterChoices.
 */
import { periodTab, singleTab } from "@/components/filter/filterTabs";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { SheetList } from "../SheetList";
import { LotAcceptItem } from "./LotAcceptItem";
import lotAcceptStore, { type LotAcceptSummary, mayChangeWorks } from "./LotAcceptStore";
import { formOf } from "./worksFields";

/**
 * The store compares the value with "pass" and takes any other one as failed.
 */
const results = [
  { value: "pass", label: "合格" },
  { value: "notPass", label: "不合格" },
];

/** The works of a project that were accepted. */
export default function LotAcceptance({ navigation, params }: ScreenProps<"LotAcceptance">) {
  const { board } = params;
  // A board brings its own project; without one the session's current project is used.
  const projectId = board?.projectId || appStore.projectId;
  return (
    <SheetList<LotAcceptSummary>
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
      copy={({ id }) => navigation.navigate("CreateAccept", { id: id ?? "", type: "copy" })}
      mayChange={mayChangeWorks}
      edit={(sheet) => navigation.navigate(formOf(sheet), { id: sheet.id ?? "" })}
      remove={(id) => lotAcceptStore.deleteLotSheet(id)}
      adding={board ? [] : [{ text: "添加", press: () => navigation.navigate("CreateAccept") }]}
    />
  );
}
