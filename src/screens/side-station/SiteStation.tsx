import { useRef } from "react";
import { StyleSheet, View } from "react-native";
import { AddBtn } from "@/components/basic";
import { type FilterTab, FiltrateModal } from "@/components/filter";
import { type RefreshListRef, RefreshListViewWrap } from "@/components/list";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { dealSysError } from "@/core/screen/session";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import siteStore from "./record/SiteStationRecordStore";
import { SiteRow } from "./SiteRow";
import { presetFilters, type SiteBoard } from "./siteFilter";

/** The side-station records of a project, today's first. */
export default function SiteStation({
  navigation,
  params,
}: ScreenProps<"SiteStation" | "SiteStationTaskPlaza">) {
  const { board, byType = false } = params;
  const projectId = board?.projectId || appStore.projectId;
  const tabs = useRef<readonly FilterTab[]>([]);
  const list = useRef<RefreshListRef>(null);

  const { data, reload, ...state } = useLoad(async () => {
    const context = await siteStore.getListContext(projectId);
    // The user's own unfinished records, of whichever day.
    const own: SiteBoard = { range: "All", memberId: appStore.project.projectMemberId };
    tabs.current = presetFilters(context.filters, byType ? own : (board ?? {}));
    return { ...context, filters: tabs.current };
  });
  const loadPage = async (page = 0) => {
    const filter = {
      projectId,
      tabs: tabs.current,
      isCommit: byType ? (false as const) : undefined,
    };
    try {
      return await siteStore.getProjectSiteStationList(page, filter);
    } catch (failure) {
      dealSysError(failure);
    }
  };

  return (
    <View style={styles.page}>
      <TimeLoadingForPage timeFirstLoad {...state} reload={reload}>
        <FiltrateModal
          dataSource={data?.filters ?? []}
          dateName={{ all: "开始时间" }}
          submit={(chosen) => {
            tabs.current = chosen;
            list.current?.onHeaderRefresh();
          }}
        />
        <RefreshListViewWrap
          ref={list}
          loadDataList={loadPage}
          emptyText="当前旁站记录为空"
          renderItem={({ item }) => (
            <SiteRow
              site={item}
              memberId={data?.memberId}
              signature={data?.signature ?? false}
              board={board}
            />
          )}
        />
      </TimeLoadingForPage>
      {!board && <AddBtn onPress={() => navigation.navigate("SiteAdd")} />}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.page } });
