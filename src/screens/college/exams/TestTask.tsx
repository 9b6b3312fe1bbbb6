/*
 * Lists a staff member's exams page by page and decides where a tap on one leads: to a toast while
 * it is being marked, to the description of an unfinished exam whose period is open, and to the
 * result screen otherwise.
 */
import type { ScreenProps } from "@/core/navigation/navigation";
import { showToast } from "@/platform/toast";
import { SearchedList } from "../SearchedList";
import { TaskRow } from "../TaskRow";
import { useStaffTasks } from "../useStaffTasks";
import answerKeeper from "./AnswerKeeper";
import examStore from "./ExamStore";
import type { ExamTask } from "./examGql";
import { closedReason, examStateOf } from "./examState";

/** The exams that a staff member has to take, or has taken. */
export default function TestTask({ navigation, params }: ScreenProps<"TestTask">) {
  const loadPage = useStaffTasks(params.companyId, (page, staffId, name) => {
    // Whatever an earlier exam couldn't send; the list starts again once one is handed in.
    if (page === 0) void answerKeeper.sendAll();
    // Doesn't wait for the sending to end, so the list needn't wait for it either.
    return examStore.getCollegeRequiredExamTasks(page, staffId, name);
  });

  const open = ({ id, task, result }: ExamTask) => {
    const exam = { id: id ?? "" };
    if (result?.status === "Marking") return showToast("阅卷中");
    // An exam without a result leaves here too, so only NotFinish gets past this line.
    if (result?.status !== "NotFinish") return navigation.navigate("TestResult", exam);
    // The clock is read at the tap, so a list left open past the end time still refuses entry.
    const reason = closedReason(task?.startTime, task?.endTime, Date.now());
    if (reason) showToast(reason);
    else navigation.navigate("TestDesc", { ...exam, taskId: task?.id ?? "" });
  };
  return (
    <SearchedList
      loadPage={loadPage}
      emptyText="暂无历史记录"
      renderItem={({ item }) => (
        <TaskRow
          picture={require("@/assets/brl/images/college/exam_task.png")}
          name={item.task?.name}
          startTime={item.task?.startTime}
          endTime={item.task?.endTime}
          state={examStateOf(item.result?.status)}
          onPress={() => open(item)}
        />
      )}
    />
  );
}
