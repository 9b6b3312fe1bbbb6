/*
 * Shows one task out of the shared store and runs what can be done with it. It loads on mount, on
 * "refreshList", and on focus if the store has meanwhile taken in another task. `TaskFacts` and
 * `ActionBar` only report presses; this screen answers them with a write, a question, or another
 * screen to fill in. A form opened for a new record reports the stored id to `link`, which closes
 * the form and ties the record to the task.
 */
import { observer } from "mobx-react";
import { useCallback, useEffect, useRef } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { ActionSheet, type ActionSheetRef } from "@/components/chrome";
import { PanelCaption, PanelDivider } from "@/components/form";
import { TimeLoadingForPage } from "@/components/loading";
import { askFirst } from "@/components/record";
import { DeletedView } from "@/components/record/DeletedView";
import { useDeletion } from "@/components/record/useDeletion";
import { useWrite } from "@/components/record/useWrite";
import { itemsOf } from "@/core/data/graphql";
import type { RouteTarget, ScreenProps } from "@/core/navigation/navigation";
import { dealSysError } from "@/core/screen/session";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { useEvent } from "@/core/utils/useEvent";
import { Alert } from "@/platform/alert";
import { showToast } from "@/platform/toast";
import { ActionBar } from "./ActionBar";
import taskStore, { TASKS } from "./TaskDetailStore";
import { TaskFacts } from "./TaskFacts";
import { TaskLogs } from "./TaskLogs";
import { authList, type TaskAction } from "./taskActions";
import { formOf, recordOf, siteEntries } from "./taskRecord";

/** Forms opened for a task carry this key, so that all they have opened closes with them. */
const ANCHOR = "backAnchor";

/** One task: what it is, the record made for it, what has happened, and what the viewer may do. */
export default observer(({ navigation, params: { id, projectId } }: ScreenProps<"TaskDetaill">) => {
  const write = useWrite({ isShown: true });
  // The sheet asks which kind of site record to create. Its options must stand in the order of
  // `siteEntries`, because the pressed index is looked up there. The cancel option comes last, at
  // index 3, where no entry should be found, and `open` does nothing without a target.
  const kinds = useRef<ActionSheetRef>(null);
  // The store has room for one task. Without this test, a screen further down the stack would draw
  // the task that was opened above it.
  const isOwn = taskStore.isLoaded(id);
  const task = isOwn ? taskStore.taskDetail : null;

  const load = useCallback(
    () => void taskStore.getProjectTask(id, projectId).catch(dealSysError),
    [id, projectId],
  );
  useEffect(() => {
    load();
    // Another task may have been opened above this one.
    return navigation.addListener("focus", () => {
      // If the store still holds this task, coming back from a form or a picker costs no request.
      if (!taskStore.isLoaded(id)) load();
    });
  }, [navigation, id, load]);
  useEvent("refreshList", () => {
    // A task that has been displaced in the store isn't fetched here, as that would take the place
    // of the one on top; the focus listener does it once this screen is back.
    if (taskStore.isLoaded(id)) load();
  });

  /** The record that its form has stored belongs to this task. */
  const link = (relationId: string) => {
    // The forms close first, back to this page, so that the write and its progress text belong to
    // the task and not to a form that is going away.
    navigation.goBack(ANCHOR);
    write(() => taskStore.makeRelation(id, relationId), "关联中");
  };

  const { scope } = taskStore;
  const me = scope.memberId;
  // The comparison uses the member id from the task's own project, so it holds even while the user
  // works in another one.
  const isExecutor = me !== "" && task?.executor?.id === me;
  // The routes of the records have parameters of their own, which are told apart by the task's type.
  const open = (target?: RouteTarget, key?: string) =>
    target &&
    navigation.navigate(target.name as "Draft", { ...target.params, onSaved: link } as never, key);
  const create = () => {
    // New records belong to the project that the user works in.
    if (scope.projectId !== appStore.projectId) return showToast("请先切换到任务所在的项目");
    const typeFlag = task?.taskType?.typeFlag ?? "";
    // Site acceptance has several forms, so the kind is asked for first; any other type goes
    // straight to its form, if `formOf` has one.
    if (typeFlag === "SiteAccept") kinds.current?.show();
    else open(formOf(typeFlag), ANCHOR);
  };
  const unlink = () =>
    askFirst("移除任务关联?", () => write(() => taskStore.deleteRelation(id), "删除关联中"), "是");

  const transmitTo = async (member: string) => {
    // The toast waits for a truthy answer from `write`; otherwise nothing is said here.
    if (!(await write(() => taskStore.transmitProjectTask(id, member), "转发中"))) return;
    showToast("转发成功");
  };
  const transmit = () =>
    navigation.push("RadioProjectContact", {
      projectId: scope.projectId,
      // The picker hands over a list even for a single choice. An empty one leaves `member`
      // undefined and ends in the hint instead of a transfer.
      confirm: ([member]) => {
        if (member?.id) transmitTo(member.id);
        else showToast("必须选择一位成员");
      },
    });
  const collect = async () => {
    if (!(await write(() => taskStore.collectProjectTask(id), "领取中"))) return;
    showToast("领取成功");
  };
  const cancel = () => void write(() => taskStore.cancelProjectTask(id), "撤销中");
  const remove = useDeletion(() => taskStore.deleteTask(id), { toast: "删除成功" });
  // The record type demands a handler for each `TaskAction`, so a new action doesn't compile until
  // it is handled here.
  const run: Record<TaskAction, () => void> = {
    collect,
    // Replying and finishing share one screen, and `type` tells them apart: "close" finishes. The
    // project goes along so that the same scope is read there.
    reply: () => navigation.navigate("CloseTask", { id, projectId, type: "reply" }),
    finish: () => navigation.navigate("CloseTask", { id, projectId, type: "close" }),
    transmit,
    active: () => navigation.navigate("UpdateTaskPlaza", { id, projectId, type: "active" }),
    edit: () => navigation.navigate("UpdateTaskPlaza", { id, projectId, type: "edit" }),
    // Only "是" starts the write; "否" has no handler and just closes the question.
    cancel: () =>
      Alert.alert("提示", "您将取消任务", [{ text: "否" }, { text: "是", onPress: cancel }]),
    delete: remove,
  };

  return (
    <>
      <TimeLoadingForPage timeFirstLoad {...taskStore.frame(id)} reload={load}>
        {task?.id ? (
          <>
            <ScrollView style={styles.page}>
              <TaskFacts
                task={task}
                projectName={scope.name}
                isExecutor={isExecutor}
                onCreate={create}
                onOpen={() => open(recordOf(task, { memberId: me, isExecutor }))}
                onUnlink={unlink}
              />
              <PanelDivider />
              <PanelCaption title="回复及结果描述" />
              <TaskLogs logs={itemsOf(task.logs)} />
            </ScrollView>
            <ActionBar
              actions={authList(task, me, scope.getAuth(TASKS))}
              onPress={(action) => run[action]()}
            />
          </>
        ) : (
          <DeletedView text="任务已删除" />
        )}
      </TimeLoadingForPage>
      <ActionSheet
        ref={kinds}
        options={["材料进场", "设备进退场", "构配件进场", "取消"]}
        cancelIndex={siteEntries.length}
        onPress={(index) => open(siteEntries[index], ANCHOR)}
      />
    </>
  );
});

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.page } });
