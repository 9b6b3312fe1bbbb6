import { observer } from "mobx-react";
import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { AddBtn } from "@/components/basic";
import { Tabs } from "@/components/chrome";
import { FiltrateModal } from "@/components/filter";
import { type RefreshListRef, RefreshListViewWrap } from "@/components/list";
import { useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { dealSysError } from "@/core/screen/session";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { PlazaHeader } from "./PlazaHeader";
import taskStore, { TASKS } from "./TaskDetailStore";
import { TaskRow } from "./TaskRow";
import { OPEN_STATES, ownViews, type TaskView, taskFilters } from "./taskFilter";

const TO_DO = 1;

/** The tasks of the current project. */
export default observer(({ navigation, params }: ScreenProps<"TaskPlaza">) => {
  const isTodo = params.type === "mine";
  const list = useRef<RefreshListRef>(null);
  const [view, setView] = useState<TaskView>(() => ({
    tabs: taskFilters([], [], isTodo ? OPEN_STATES : ""),
    executorId: isTodo ? appStore.project.projectMemberId : "",
  }));
  // The list reloads before the screen is drawn again.
  const latest = useRef(view);
  const lastOwn = useRef(TO_DO);

  const { data: choices } = useLoad(async () => {
    const { members, types } = await taskStore.getProjectMembers(appStore.projectId);
    const fill = (status = "") => taskFilters(members, types, status);
    latest.current = { ...latest.current, tabs: fill(isTodo ? OPEN_STATES : "") };
    setView(latest.current);
    return { fill };
  });

  const show = (change: Partial<TaskView>) => {
    latest.current = { ...latest.current, ...change };
    setView(latest.current);
    list.current?.onHeaderRefresh();
  };
  const showOwn = (own: number) => {
    lastOwn.current = own;
    show({ own });
  };
  const turn = (isMine: boolean) => {
    if (!isMine) show({ own: undefined });
    else show({ own: lastOwn.current, tabs: choices?.fill() ?? taskFilters([], []) });
  };
  const loadPage = async (page = 0) => {
    try {
      return await taskStore.getProjectTaskList(page, latest.current);
    } catch (failure) {
      dealSysError(failure);
    }
  };

  const isMine = view.own !== undefined;
  return (
    <View style={styles.page}>
      <PlazaHeader isMine={isMine} onChange={turn} />
      <View style={styles.page}>
        {isMine && <Tabs tab={ownViews} value={view.own} onPress={showOwn} />}
        {!isMine && choices && (
          <FiltrateModal dataSource={view.tabs} submit={(tabs) => show({ tabs })} />
        )}
        <RefreshListViewWrap
          ref={list}
          loadDataList={loadPage}
          emptyText="当前项目下无任务列表"
          renderItem={({ item }) => (
            <TaskRow
              task={item}
              onPress={() => navigation.navigate("TaskDetaill", { id: item.id ?? "" })}
            />
          )}
        />
      </View>
      {appStore.getAuth(TASKS) && <AddBtn onPress={() => navigation.navigate("UpdateTaskPlaza")} />}
    </View>
  );
});

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.page } });
