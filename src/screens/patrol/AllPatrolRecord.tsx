import { useEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { AddBtn } from "@/components/basic";
import { type FilterTab, FiltrateModal } from "@/components/filter";
import {
  DraftIcon,
  type DraftIconRef,
  type RefreshListRef,
  RefreshListViewWrap,
} from "@/components/list";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { dealSysError } from "@/core/screen/session";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { addListener } from "@/core/utils/events";
import { DangerousPatrolItem, PatrolItem } from "./PatrolItem";
import patrolStore, { type CheckedPatrol } from "./PatrolStore";
import { presetFilters } from "./patrolFilter";

/** Every submitted patrol of a project, or of its dangerous works, under a filter. */
export default function AllPatrolRecord({ navigation, params }: ScreenProps<"AllPatrolRecord">) {
  const { board, isDangerous = false } = params;
  const projectId = board?.projectId || appStore.projectId;
  const tabs = useRef<readonly FilterTab[]>([]);
  const list = useRef<RefreshListRef>(null);
  const drafts = useRef<DraftIconRef>(null);

  const { data, reload, ...state } = useLoad(async () => {
    const filters = await patrolStore.getPatrolFilters(projectId, isDangerous);
    tabs.current = board ? presetFilters(filters, board) : filters;
    return tabs.current;
  });

  useEffect(() => {
    if (isDangerous) navigation.setParams({ title: "巡视" });
    const events = addListener("refreshDraftsNum", () => drafts.current?.getDraftCount());
    return () => events.remove();
  }, [navigation, isDangerous]);

  const loadPage = async (page = 0) => {
    try {
      const filter = { isDangerous, tabs: tabs.current };
      return await patrolStore.getProjectPatrolList(page, projectId, filter);
    } catch (failure) {
      dealSysError(failure);
    }
  };
  const row = ({ item }: { item: CheckedPatrol }) =>
    isDangerous ? (
      <DangerousPatrolItem navigation={navigation} item={item} />
    ) : (
      <PatrolItem navigation={navigation} item={item} board={board} />
    );
  const refresh = () => {
    drafts.current?.getDraftCount();
    list.current?.onHeaderRefresh();
  };

  return (
    <View style={styles.page}>
      <TimeLoadingForPage timeFirstLoad {...state} reload={reload}>
        <FiltrateModal
          dataSource={data ?? []}
          submit={(chosen) => {
            tabs.current = chosen;
            list.current?.onHeaderRefresh();
          }}
        />
        <RefreshListViewWrap
          ref={list}
          loadDataList={loadPage}
          renderItem={row}
          emptyText="没有符合筛选条件的记录"
        />
      </TimeLoadingForPage>
      {isDangerous && (
        <>
          <DraftIcon
            ref={drafts}
            navigation={navigation}
            projectId={appStore.projectId}
            draftType="DangerPatrol"
            onPress={() =>
              navigation.navigate("Draft", { draftType: "DangerPatrol", isDangerous, refresh })
            }
          />
          <AddBtn
            onPress={() => navigation.navigate("PatrolSheet", { isDangerous, cb: params.cb })}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.page } });
