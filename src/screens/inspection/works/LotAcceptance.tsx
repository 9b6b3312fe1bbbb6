import { askToDelete } from "@/components/record";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { SheetList } from "../SheetList";
import { deleteWorks } from "./deleteWorks";
import { LotAcceptItem } from "./LotAcceptItem";
import lotAcceptStore, { type LotAcceptSummary } from "./LotAcceptStore";
import { formOf } from "./worksFields";

/** The works of a project that were accepted. */
export default function LotAcceptance({ navigation, params }: ScreenProps<"LotAcceptance">) {
  const { board } = params;
  const projectId = board?.projectId || appStore.projectId;
  const actionsOf = (sheet: LotAcceptSummary) => {
    const id = sheet.id ?? "";
    return [
      { text: "复制", press: () => navigation.navigate("CreateAccept", { id, type: "copy" }) },
      { text: "编辑", press: () => navigation.navigate(formOf(sheet), { id }) },
      { text: "删除", press: () => askToDelete(() => deleteWorks(id)) },
    ];
  };
  return (
    <SheetList
      emptyText="暂无验收记录"
      draftType="LotAccept"
      loadFilters={() => lotAcceptStore.getFilters(projectId, board)}
      loadPage={(page, tabs) => lotAcceptStore.getProjectLotAcceptSheets(page, projectId, tabs)}
      row={(item, more) => <LotAcceptItem item={item} onMore={more} />}
      actionsOf={actionsOf}
      adding={board ? [] : [{ text: "添加", press: () => navigation.navigate("CreateAccept") }]}
    />
  );
}
