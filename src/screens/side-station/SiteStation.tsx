import { useState } from "react";
import { AddBtn } from "@/components/basic";
import { FilteredList } from "@/components/list";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import siteStore from "./record/SiteStationRecordStore";
import { SiteRow } from "./SiteRow";
import { type SiteBoard, siteFilters } from "./siteFilter";

type Context = Awaited<ReturnType<typeof siteStore.getListContext>>;

/** The side-station records of a project, today's first. */
export default function SiteStation({
  navigation,
  params,
}: ScreenProps<"SiteStation" | "SiteStationTaskPlaza">) {
  const { board, byType = false } = params;
  const projectId = board?.projectId || appStore.projectId;
  const [context, setContext] = useState<Pick<Context, "memberId" | "signature">>();

  const loadChoices = async () => {
    const { choices, ...rest } = await siteStore.getListContext(projectId);
    setContext(rest);
    return choices;
  };
  // The user's own unfinished records, of whichever day.
  const own: SiteBoard = { range: "All", memberId: appStore.project.projectMemberId };
  const isCommit = byType ? (false as const) : undefined;

  return (
    <>
      <FilteredList
        filters={siteFilters(byType ? own : board)}
        loadChoices={loadChoices}
        loadPage={(page, tabs) =>
          siteStore.getProjectSiteStationList(page, { projectId, tabs, isCommit })
        }
        dateName={{ all: "开始时间" }}
        emptyText="当前旁站记录为空"
        renderItem={({ item }) => (
          <SiteRow
            site={item}
            memberId={context?.memberId}
            signature={context?.signature ?? false}
            board={board}
          />
        )}
      />
      {!board && <AddBtn onPress={() => navigation.navigate("SiteAdd")} />}
    </>
  );
}
