/*
 * Edits the dates and participants of a task, for a new task or for the newest one of an
 * inspection type. The outer component loads the members and the type, and works out the starting
 * fields and the people on offer. TaskForm is mounted once these are there, so its form starts
 * from loaded values. On submit it checks the fields, sends them through useSendOnce and goes back
 * when that succeeds.
 */
import { useTitle } from "@/components/chrome";
import { PanelDatetime, PanelInput, PanelSelect } from "@/components/form";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { EditorPage, passes } from "@/components/record";
import { useForm } from "@/components/record/useForm";
import { useSendOnce } from "@/components/record/useSendOnce";
import { AppError } from "@/core/config/ErrorCode";
import type { Navigation, ScreenProps } from "@/core/navigation/navigation";
import type { ChoiceItem } from "@/screens/pickers/commonPageParams";
import inspectStore, { type InspectTaskForm } from "../types/ProjectSpecialInspectStore";
import { chosenIds, chosenNames, toChoices } from "../types/typeForm";
import { type TaskFields, taskChecks, toTaskFields } from "./taskForm";

/** Starts the next task of an inspection, or changes its newest one. */
export default function ProjectSIMutationNew({
  navigation,
  params,
}: ScreenProps<"ProjectSIMutationNew">) {
  const { taskTypeId, projectId, isEdit } = params;
  const { data, frame } = useLoad(async () => {
    // Neither request needs the other's answer, so they run together.
    const [members, type] = await Promise.all([
      inspectStore.getMember(projectId),
      inspectStore.getSpecialInspectTaskType(taskTypeId),
    ]);
    // Stops the load when the type is gone, before a form could be built on it.
    if (!type) throw new AppError("该检查类型已被删除");
    // For a new task this stays null even if the type has an earlier one. The set of kept ids is
    // then empty, and each member is offered.
    const task = isEdit ? type.nearlyTask : null;
    // Those who check already stay: they aren't offered.
    const kept = new Set(task?.baseInfo?.checkerIds);
    // With members 1, 2 and 3 and a task that already has 2, the choices offered are 1 and 3. The
    // initial fields still hold 2, so the form shows that person as chosen.
    return {
      name: type.baseInfo?.name ?? "",
      taskId: task?.id,
      offered: toChoices(members.filter(({ id }) => !kept.has(id))),
      initial: toTaskFields(type, isEdit),
    };
  }, taskTypeId);
  useTitle("开始新任务");
  return (
    <TimeLoadingForPage {...frame}>
      {data && <TaskForm {...data} {...params} navigation={navigation} />}
    </TimeLoadingForPage>
  );
}

interface Props {
  navigation: Navigation;
  taskTypeId: string;
  /** The task that is changed; none for a new one. */
  taskId?: string | null;
  name: string;
  /**
   * The members that can be added, without those the edited task already has.
   */
  offered: readonly ChoiceItem[];
  initial: TaskFields;
  /**
   * The value "result" disables the choice of participants; other values leave it open.
   */
  fromType?: string;
}

function TaskForm({ navigation, taskTypeId, taskId, name, offered, initial, fromType }: Props) {
  const [form, change] = useForm(navigation, initial);
  /** The newest task of the inspection is the one that has begun without an answer. */
  const store = useSendOnce<InspectTaskForm>(async () => {
    // Read anew rather than taken from the first load, since the newest task may have changed
    // after a send. A type without a task gives a list holding null.
    const type = await inspectStore.getSpecialInspectTaskType(taskTypeId);
    return [type?.nearlyTask ?? null];
  });

  // The picker hands back the whole selection, which replaces the checkers in the form.
  const chooseCheckers = () =>
    navigation.navigate("CommonPage", {
      type: "selectMultiType",
      title: "参与人",
      value: form.checkers,
      datasource: offered,
      onPress: (checkers) => change({ checkers }),
    });
  const submit = async () => {
    // Nothing is sent while a check fails, and the form stays open.
    if (!passes(taskChecks(form))) return;
    const { startDate, endDate, checkers } = form;
    // The form keeps whole choices to show their names; the request carries just their ids.
    const sent = { taskTypeId, startDate, endDate, checkerIds: chosenIds(checkers) };
    // An id of a stored task turns the send into an edit of that task; without one a new task is
    // started.
    const send = (stored?: string): Promise<object> =>
      stored
        ? inspectStore.projectSpecialInspectTaskEdit(stored, sent)
        : inspectStore.projectSpecialInspectTaskstart(sent);
    // Leaves the screen open with its fields when the send did not succeed.
    if (!(await store(sent, send, taskId))) return;
    navigation.goBack();
  };
  return (
    <EditorPage text="确定" onSubmit={submit}>
      <PanelInput title="任务名称" required editable={false} value={name} onChangeText={() => {}} />
      <PanelDatetime
        title="开始时间"
        required
        mode="date"
        value={form.startDate}
        onSelect={(startDate) => change({ startDate: startDate ?? "" })}
      />
      <PanelDatetime
        title="结束时间"
        mode="date"
        value={form.endDate}
        onSelect={(endDate) => change({ endDate: endDate ?? "" })}
      />
      <PanelSelect
        title="参与人"
        disabled={fromType === "result"}
        value={chosenNames(form.checkers)}
        onPress={chooseCheckers}
      />
    </EditorPage>
  );
}
