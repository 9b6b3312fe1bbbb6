/*
 * Lists the tasks of the current project, either everybody's with filters or the user's own under
 * tabs. The state `own` decides which: undefined stands for everybody's, a number for the chosen
 * tab. Presses in the header go through `turn` and presses on a tab through `showOwn`, while both
 * lists draw their rows alike and read their pages from the store.
 */
import { observer } from "mobx-react";
import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { AddBtn } from "@/components/basic";
import { Tabs } from "@/components/chrome";
import { FilteredList, type RefreshListRef, RefreshListViewWrap } from "@/components/list";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { PlazaHeader } from "./PlazaHeader";
import taskStore, { TASKS, type TaskSummary } from "./TaskDetailStore";
import { TaskRow } from "./TaskRow";
import { OPEN_STATES, ownViews, taskFilters } from "./taskFilter";

const TO_DO = 1;

/** The tasks of the current project. */
export default observer(({ navigation, params }: ScreenProps<"TaskPlaza">) => {
  const isTodo = params.type === "mine";
  const list = useRef<RefreshListRef>(null);
  /** The place in `ownViews`; none for everybody's tasks. */
  const [own, setOwn] = useState<number>();
  // A ref is enough, since the value is only read at the next press in the header and needs no
  // render of its own.
  const lastOwn = useRef(TO_DO);
  const [filters, setFilters] = useState(() => taskFilters(isTodo ? OPEN_STATES : ""));

  const showOwn = (next: number) => {
    lastOwn.current = next;
    setOwn(next);
  };
  const turn = (isMine: boolean) => {
    // What was chosen for everybody's tasks doesn't outlast a look at one's own.
    if (isMine) setFilters(taskFilters());
    // A press on the side already shown reloads its list. Otherwise the side changes, and one's
    // own tasks return to the tab last used: 2, then everybody's, then 2 again.
    if (isMine === (own !== undefined)) list.current?.onHeaderRefresh();
    else setOwn(isMine ? lastOwn.current : undefined);
  };
  // One ref can serve both lists because only one of them is mounted at a time. The own list also
  // has `own` as its key, so each tab starts afresh and doesn't keep the rows of the one before.
  const rows = {
    ref: list,
    emptyText: "当前项目下无任务列表",
    // No project is passed on, so the detail screen takes the current one, which is where these
    // tasks were listed from.
    renderItem: ({ item }: { item: TaskSummary }) => (
      <TaskRow
        task={item}
        onPress={() => navigation.navigate("TaskDetaill", { id: item.id ?? "" })}
      />
    ),
  };
  return (
    <View style={styles.page}>
      <PlazaHeader isMine={own !== undefined} onChange={turn} />
      <View style={styles.page}>
        {own === undefined ? (
          <FilteredList
            {...rows}
            filters={filters}
            loadChoices={() => taskStore.getProjectMembers(appStore.projectId)}
            loadPage={(page, tabs) => taskStore.getProjectTaskList(page, { tabs, isTodo })}
          />
        ) : (
          <>
            <Tabs tab={ownViews} value={own} onPress={showOwn} />
            <RefreshListViewWrap
              {...rows}
              key={own}
              loadDataList={(page) => taskStore.getProjectTaskList(page, { own, tabs: filters })}
            />
          </>
        )}
      </View>
      {appStore.getAuth(TASKS) && <AddBtn onPress={() => navigation.navigate("UpdateTaskPlaza")} />}
    </View>
  );
});

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.page } });
