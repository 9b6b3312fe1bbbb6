/*
 * Shows one task with its facts on top and its projects below, and lets a user with the right end
 * it while it runs. The outer component loads the task and the right together, keeps the header's
 * title and action in step with them, and decides where a pressed project leads. TaskBody picks
 * the rows and reports presses through callbacks. The task's status and makeUp choose between
 * progress rows, result cards, and scores with a second tab for attachments.
 */
import { useEffect, useState } from "react";
import { FlatList, Pressable, StyleSheet, View } from "react-native";
import { Tabs, useHeaderAction } from "@/components/chrome";
import { PanelDetailRow } from "@/components/detail";
import { PanelDivider } from "@/components/form";
import { RowArrow } from "@/components/form/FormRow";
import { EmptyView, TimeLoadingForPage, useFreshLoad } from "@/components/loading";
import { CompanyInspectStatus, CompanyInspectType } from "@/components/maps";
import { PanelFileRow } from "@/components/media";
import { askFirst } from "@/components/record";
import { DeletedView } from "@/components/record/DeletedView";
import { useWrite } from "@/components/record/useWrite";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { readCompanyScope } from "@/core/session/scope";
import { colors } from "@/core/utils/colors";
import { getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import { SectionTitle } from "../../shared/SectionTitle";
import { StateRow } from "../../shared/StateRow";
import { cycleText } from "../cycleText";
import { ResultCard, ScoreRow } from "./RangeRows";
import store, { type CompanyTask, type TaskRange } from "./SpecialInspectTaskStore";

/** One task of the company: how far each project is, and what came of it. */
export default function SIManageDetail({ navigation, params }: ScreenProps<"SIManageDetail">) {
  const { id, companyId, from } = params;
  // Fixed at the first render on purpose. The effect below writes params.title itself, so reading
  // it anew each time would mistake a title set here for one given by the caller, and a task
  // renamed later would keep its old title.
  const [isTitled] = useState(Boolean(params.title));
  const write = useWrite({ isShown: true });
  // The right is read after the task, and a failure of either fails the whole load. A deleted task
  // still yields an object, with an empty task in it, which leads to the view for deleted ones.
  const read = async () => ({
    task: await store.getSpecialInspectTask(id),
    mayManage: (await readCompanyScope(companyId)).getAuth("C_2100"),
  });
  const { data, frame } = useFreshLoad(read, id);
  const task = data?.task;

  const name = task?.baseInfo?.name ?? "";
  // Until a name is loaded this sets an empty title, and runs again when the name arrives.
  useEffect(() => {
    if (!isTitled) navigation.setParams({ title: name });
  }, [navigation, isTitled, name]);

  // Both conditions are also false while nothing is loaded, so the action appears only once the
  // task is known to be running and the right is confirmed.
  const mayEnd = task?.status === "Ongoing" && data?.mayManage === true;
  const end = async () => {
    // A falsy answer from write stops here, so the success message and the way back are reached
    // only after the task has been ended.
    if (!(await write(() => store.specialInspectTaskEndCheck(id)))) return;
    showToast("提交成功");
    navigation.goBack();
  };
  // The question comes first because ending also submits all check results, as its text tells the
  // user. The work is passed on as a function and not started here.
  const ask = () => askFirst("提交后将自动提交所有检查结果,确定结束?", end);
  useHeaderAction(navigation, mayEnd ? "结束" : null, ask);

  // No recorderId is passed, so the page opens on the project's summary and not on one checker's
  // record.
  const openRecord = ({ projectId }: TaskRange) =>
    navigation.push("SITaskRecords", { id, companyId, projectId: projectId ?? "" });
  // The way is chosen by submitChecker's rangeStatus, even where the row displays the range's own
  // status. Complete leads to the summary; any other value, or no submitChecker at all, leads to
  // the list of checkers.
  const openProgress = (range: TaskRange) => {
    const isComplete = range.submitChecker?.rangeStatus === "Complete";
    if (isComplete) openRecord(range);
    else
      navigation.push("SICheckerList", { companyId, projectId: range.projectId ?? "", taskId: id });
  };
  return (
    <TimeLoadingForPage {...frame}>
      {task ? (
        <TaskBody
          task={task}
          isManaged={from === "manage"}
          onOpenFacts={() => navigation.navigate("SIManageDetailBase", { detail: task })}
          onOpenProgress={openProgress}
          onOpenRecord={openRecord}
        />
      ) : (
        <DeletedView text="已删除" />
      )}
    </TimeLoadingForPage>
  );
}

interface BodyProps {
  task: CompanyTask;
  /** Opened from the list of tasks. */
  isManaged: boolean;
  /**
   * Navigation stays with the parent: the body only reports what was pressed, and for which
   * project.
   */
  onOpenFacts: () => void;
  onOpenProgress: (range: TaskRange) => void;
  onOpenRecord: (range: TaskRange) => void;
}

function TaskBody({ task, isManaged, onOpenFacts, ...props }: BodyProps) {
  // 0 is the tab with the levels, 1 the one with the attachments. It has an effect only for a
  // scored task, since the others show no tabs.
  const [tab, setTab] = useState(0);
  const isComplete = task.status === "Complete";
  // makeUp matters only once the task is complete, and null counts as not set.
  const isScored = isComplete && task.makeUp === true;
  const ranges = itemsOf(task.ranges);

  // The order of the tests matters: a scored task is complete as well, so testing isComplete first
  // would give it result cards that open records.
  const row = (range: TaskRange) => {
    if (isScored) return <ScoreRow range={range} />;
    if (isComplete) return <ResultCard range={range} onPress={() => props.onOpenRecord(range)} />;
    // Opened from the list of tasks, a row tells the project's own status; opened from elsewhere,
    // it tells how far the submission by the checkers is.
    const status = isManaged ? range.status : range.submitChecker?.rangeStatus;
    return (
      <StateRow
        name={range.projectName}
        state={getListLabel(status, CompanyInspectStatus)}
        color={colors.green}
        onPress={() => props.onOpenProgress(range)}
      />
    );
  };
  // Both lists below take this as their header, so the facts and the tabs scroll along with the
  // rows and are there on either tab.
  const head = (
    <>
      <TaskFacts task={task} onPress={onOpenFacts} />
      <PanelDivider />
      {isScored ? (
        <Tabs tab={["结果等级", "附件"]} onPress={setTab} />
      ) : (
        <SectionTitle label={isComplete ? "检查结果" : "检查进度"} />
      )}
    </>
  );
  // The attachments are fetched without an id, so their position serves as the key. That holds as
  // long as the list is only shown and not reordered.
  if (isScored && tab === 1) {
    return (
      <FlatList
        data={itemsOf(task.attaches)}
        keyExtractor={(_, index) => String(index)}
        ListHeaderComponent={head}
        ListEmptyComponent={<EmptyView />}
        renderItem={({ item }) => <PanelFileRow file={item} />}
      />
    );
  }
  // Rows are keyed by projectId, which relies on a project occurring once among a task's ranges.
  return (
    <FlatList
      data={ranges}
      keyExtractor={({ projectId }) => projectId ?? ""}
      ListHeaderComponent={head}
      renderItem={({ item }) => row(item)}
    />
  );
}

/**
 * The whole block is a single button that leads to the fuller facts. In the time row an end date
 * is joined to the start by 至; without one the start stands alone.
 */
function TaskFacts({ task, onPress }: { task: CompanyTask; onPress: () => void }) {
  const { baseInfo, startDate, endDate } = task;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="基本信息"
      style={styles.facts}
      onPress={onPress}
    >
      <View style={styles.texts}>
        <PanelDetailRow
          label="检查类型"
          value={getListLabel(baseInfo?.inspectType, CompanyInspectType)}
        />
        <PanelDetailRow label="检查周期" value={cycleText(task)} />
        <PanelDetailRow
          label="检查时间"
          value={`${startDate ?? ""}${endDate ? ` 至 ${endDate}` : ""}`}
        />
        <PanelDetailRow label="所属部门" value={baseInfo?.departmentName} />
      </View>
      <RowArrow />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  facts: {
    flexDirection: "row",
    alignItems: "center",
    paddingRight: getPixel(20),
    backgroundColor: colors.white,
  },
  texts: { flex: 1 },
});
