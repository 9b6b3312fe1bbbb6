/*
 * Pages through side-station records in a filterable list, with a dashboard's filter, the user's
 * own unfinished records or the plain project list as its starting point. Loading the filter
 * choices also yields the user's member id, which then reaches the rows and the add button.
 */
import { useState } from "react";
import { AddBtn } from "@/components/basic";
import type { FilterTab } from "@/components/filter";
import { FilteredList } from "@/components/list";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { readMemberId } from "@/core/session/scope";
import siteStore from "./record/SiteStationRecordStore";
import { SiteRow } from "./SiteRow";
import { type SiteBoard, siteFilters } from "./siteFilter";

/** The side-station records of a project, today's first. */
export default function SiteStation({
  navigation,
  params,
}: ScreenProps<"SiteStation" | "SiteStationTaskPlaza">) {
  const { board, byType = false } = params;
  // Uses `||` so that an empty project id falls back to the current project as well.
  const projectId = board?.projectId || appStore.projectId;
  // Undefined means not known yet, "" means no member. Until it is known, `SiteRow` falls back to
  // the session's member; the add button is hidden only for "".
  const [memberId, setMemberId] = useState<string>();

  const loadChoices = async () => {
    const context = await siteStore.getListContext(projectId);
    setMemberId(context.memberId);
    return context.choices;
  };
  // The user's own unfinished records, of whichever day.
  const own: SiteBoard = { range: "All", memberId: appStore.project.projectMemberId };
  const loadPage = async (page: number, tabs: readonly FilterTab[]) => {
    // Who isn't a member any more has none.
    if (byType && !(await readMemberId(projectId))) return { list: [] };
    const isCommit = byType ? false : undefined;
    return siteStore.getProjectSiteStationList(page, { projectId, tabs, isCommit });
  };

  return (
    <>
      <FilteredList
        filters={siteFilters(byType ? own : board)}
        loadChoices={loadChoices}
        loadPage={loadPage}
        dateName={{ all: "开始时间" }}
        emptyText="当前旁站记录为空"
        renderItem={({ item }) => <SiteRow site={item} memberId={memberId} board={board} />}
      />
      {!board && memberId !== "" && <AddBtn onPress={() => navigation.navigate("SiteAdd")} />}
    </>
  );
}
