/*
 * Lists the people who check one project of a task and tells who has submitted. It serves two
 * callers: opened from a record's detail it hands the choice back through cb and closes, otherwise
 * it opens the chosen person's records. The rows come from the task itself, by finding the
 * project's range and comparing its checkers with the ids that have submitted.
 */
import { FlatList } from "react-native";
import { EmptyView, TimeLoadingForPage, useFreshLoad } from "@/components/loading";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { StateRow } from "../../shared/StateRow";
import taskStore from "../tasks/SpecialInspectTaskStore";

/** Whose record is to be shown: somebody's, or "all" for the project's summary. */
export interface ChosenRecord {
  taskId: string;
  projectId: string;
  recorderId: string;
  name: string;
}

/** Who checks a project in a task. A record's detail chooses here whose it shows. */
export default function SICheckerList({ navigation, params }: ScreenProps<"SICheckerList">) {
  const { taskId, projectId, companyId, from, cb } = params;
  const { data, frame } = useFreshLoad(async () => {
    const task = await taskStore.getSpecialInspectTask(taskId);
    const range = itemsOf(task?.ranges).find((one) => one.projectId === projectId);
    // Without a range or ids this is an empty set, and everybody listed counts as not submitted.
    const submitted = new Set(range?.submitChecker?.checkerIds);
    // A row whose isSubmitted is false gets no onPress, so only submitted records can be opened.
    return itemsOf(range?.checkers).map(({ id, name }) => ({
      recorderId: id ?? "",
      name: name ?? "",
      isSubmitted: submitted.has(id),
    }));
  }, `${taskId} ${projectId}`);

  // Only a chooser gets the extra row for the summary, which is sent with "all" in place of a
  // checker's id.
  const isChooser = from === "mineDetail";
  const open = (recorderId: string, name: string) => {
    if (!isChooser) {
      navigation.push("SITaskRecords", { id: taskId, recorderId, projectId, companyId });
      return;
    }
    // The detail gets its choice before this screen closes, so it already has it when it is seen
    // again.
    cb?.({ taskId, recorderId, projectId, name });
    navigation.goBack();
  };
  return (
    <TimeLoadingForPage {...frame}>
      {data?.length ? (
        <FlatList
          data={data}
          keyExtractor={({ recorderId }) => recorderId}
          ListHeaderComponent={
            isChooser ? <StateRow name="汇总结果" onPress={() => open("all", "汇总结果")} /> : null
          }
          renderItem={({ item: { recorderId, name, isSubmitted } }) => (
            <StateRow
              name={name}
              state={isSubmitted ? "已提交" : "未提交"}
              color={isSubmitted ? colors.textHint : "#FFC351"}
              onPress={isSubmitted ? () => open(recorderId, name) : undefined}
            />
          )}
        />
      ) : (
        <EmptyView text="暂无参与人" />
      )}
    </TimeLoadingForPage>
  );
}
