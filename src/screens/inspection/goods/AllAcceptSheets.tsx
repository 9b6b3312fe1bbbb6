/*
 * Sets up the shared SheetList for goods: filters, page loading, rows and what can be done with a
 * sheet. A board, when given, presets the filters and chooses the project; the store then loads
 * pages by project, filter tabs and the searched name. Copying and editing open the same form,
 * told apart by which id they pass.
 */
import { periodTab, singleTab } from "@/components/filter/filterTabs";
import { EnterStatusMap, GoodsTypeMap } from "@/components/maps";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { SheetList } from "../SheetList";
import { AcceptanceItem } from "./AcceptanceItem";
import siteAcceptStore, { mayChangeGoods, type SiteAcceptSummary } from "./SiteAcceptStore";

/** The goods that came to a project's site. */
export default function AllAcceptSheets({ navigation, params }: ScreenProps<"AllAcceptSheets">) {
  const { board } = params;
  // An empty project id in the board also falls back to the current project, which ?? would not
  // do.
  const projectId = board?.projectId || appStore.projectId;
  // New sheets begun here are for materials. As the only entry in adding, it runs without a menu,
  // and with a board there is no add button.
  const add = () => navigation.navigate("AcceptMaterialCreate", { acceptType: "Material" });
  return (
    <SheetList<SiteAcceptSummary>
      projectId={projectId}
      searchHint="物料名称"
      emptyText="此分类下暂无验收记录"
      draftType="SiteAccept"
      filters={[
        periodTab(board),
        singleTab("验收人", "acceptPersonId", undefined, board?.memberId),
        singleTab("类型", "goodsType", GoodsTypeMap, board?.kind),
        singleTab("状态", "enterStatus", EnterStatusMap, board?.enterStatus),
      ]}
      loadChoices={() => siteAcceptStore.getFilterChoices(projectId)}
      loadPage={(page, tabs, name) =>
        siteAcceptStore.getProjectSiteAcceptSheets(page, { projectId, tabs, name })
      }
      row={(item, more) => <AcceptanceItem item={item} board={board} onMore={more} />}
      copy={({ id }) => navigation.push("AcceptMaterialCreate", { copySiteAcceptId: id ?? "" })}
      mayChange={mayChangeGoods}
      edit={({ id }) => navigation.push("AcceptMaterialCreate", { sheetId: id ?? "" })}
      remove={(id) => siteAcceptStore.deletSiteSheet(id)}
      adding={board ? [] : [{ text: "添加", press: add }]}
    />
  );
}
