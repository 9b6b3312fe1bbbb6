/*
 * Lists the study tasks of a staff member page by page, narrowed by a searched name, and opens the
 * one that is tapped.
 */
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { SearchedList } from "../SearchedList";
import { TaskRow } from "../TaskRow";
import { useStaffTasks } from "../useStaffTasks";
import studyTaskStore from "./StudyTaskStore";

/**
 * Shown at a progress of exactly 100.
 */
const completed = { label: "已完成", color: colors.accent };
/**
 * Shown for everything else, a progress of 99 as well as a missing result.
 */
const open = { label: "未完成", color: "#FFB309" };

/** The courses that a staff member has to study these days. */
export default function StudyTask({ navigation, params }: ScreenProps<"StudyTask">) {
  // The hook looks up the staff id before it calls this; without one it answers with an empty page
  // and the store isn't asked.
  const loadPage = useStaffTasks(params.companyId, (page, staffId, name) =>
    studyTaskStore.getCollegeRequiredStudyTasks(page, staffId, name),
  );
  return (
    <SearchedList
      loadPage={loadPage}
      emptyText="暂无历史记录"
      renderItem={({ item: { id, task, result } }) => (
        <TaskRow
          picture={require("@/assets/brl/images/college/study_task.png")}
          name={task?.name}
          startTime={task?.startTime}
          endTime={task?.endTime}
          state={result?.progress === 100 ? completed : open}
          onPress={() => navigation.navigate("StudyDetail", { id: id ?? "" })}
        />
      )}
    />
  );
}
