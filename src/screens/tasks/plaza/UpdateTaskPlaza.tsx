/*
 * Fills a form with either blank fields or a stored task and sends it as a new task, a change or a
 * reopening. The route's id decides which fields and which project scope are loaded, and TaskForm
 * mounts only when both are there, because its form starts from them. Inputs report partial
 * changes into that form. On submit, save checks the fields, reshapes them for the back end, sends
 * them and leaves the page only if that succeeded.
 */
import { useEffect } from "react";
import {
  PanelDatetime,
  PanelDivider,
  PanelOption,
  PanelRadio,
  PanelTextArea,
  PanelTitle,
} from "@/components/form";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { TaskImportantMap, TaskUrgencyMap } from "@/components/maps";
import { FormPage, passes } from "@/components/record";
import { textsOf, useForm } from "@/components/record/useForm";
import { useSendOnce } from "@/components/record/useSendOnce";
import { AppError } from "@/core/config/ErrorCode";
import { itemsOf } from "@/core/data/graphql";
import type { Navigation, ScreenProps } from "@/core/navigation/navigation";
import { type ProjectScope, projectScope } from "@/core/session/scope";
import { isBackwards } from "@/core/utils/periods";
import { showToast } from "@/platform/toast";
import taskStore, { type ProjectTask, type ProjectTaskForm } from "./TaskDetailStore";
import { type TaskMember, TaskMembers, toMember } from "./TaskMembers";
import { TaskTypeRow } from "./TaskTypeRow";
import { visibilities } from "./visibilities";

/**
 * What the form holds while it is edited. People are kept as whole members for TaskMembers and
 * become ids only in save; an empty start or end means that no time is set.
 */
interface TaskFields {
  title: string;
  remark: string;
  taskTypeKey: string;
  urgency: string;
  important: string;
  executor?: TaskMember;
  participants: readonly TaskMember[];
  isParticipantVisible: boolean;
  start: string;
  end: string;
}

/**
 * Type, urgency and importance are preset, so a new task needs only a title to pass the checks on
 * the fields. No executor is set, which leaves executorId undefined.
 */
const newTask: TaskFields = {
  title: "",
  remark: "",
  taskTypeKey: "Common",
  urgency: "Normal",
  important: "Normal",
  participants: [],
  isParticipantVisible: false,
  start: "",
  end: "",
};

/**
 * Nulls become "", so a stored task without a type, urgency or importance is stopped by the checks
 * in save until one is chosen. An executor without an id counts as none.
 */
const fieldsOf = (task: ProjectTask): TaskFields => ({
  title: task.title ?? "",
  remark: task.remark ?? "",
  taskTypeKey: task.taskType?.typeFlag ?? "",
  urgency: task.urgency ?? "",
  important: task.important ?? "",
  executor: task.executor?.id ? toMember(task.executor) : undefined,
  participants: itemsOf(task.participant).map(toMember),
  isParticipantVisible: task.isParticipantVisible ?? false,
  start: task.start ?? "",
  end: task.end ?? "",
});

/** Publishes a task, changes one, or opens a closed one again. */
export default function UpdateTaskPlaza({ navigation, params }: ScreenProps<"UpdateTaskPlaza">) {
  const { id, projectId, type } = params;
  // For an existing task the order matters: getProjectTask is awaited first, and only then are
  // taskDetail and scope read from the shared store. An empty taskDetail afterwards ends in an
  // error instead of a blank form that would look like a new task.
  const { data, frame } = useLoad(async () => {
    if (!id) return { scope: projectScope(), initial: newTask };
    await taskStore.getProjectTask(id, projectId);
    const { taskDetail } = taskStore;
    if (!taskDetail) throw new AppError("任务已删除");
    return { scope: taskStore.scope, initial: fieldsOf(taskDetail) };
  });
  // The title depends on the params, so it is set at run time. Without an id it is 新建任务, whatever
  // the type says.
  useEffect(() => {
    const changed = type === "edit" ? "编辑任务" : "激活任务";
    navigation.setParams({ title: id ? changed : "新建任务" });
  }, [navigation, id, type]);
  return (
    <TimeLoadingForPage {...frame}>
      {data && <TaskForm navigation={navigation} id={id} type={type} {...data} />}
    </TimeLoadingForPage>
  );
}

interface Props {
  navigation: Navigation;
  id?: string;
  type?: string;
  /** The project that the task lives in. */
  scope: ProjectScope;
  initial: TaskFields;
}

function TaskForm({ navigation, id, type, scope, initial }: Props) {
  const { projectId, memberId } = scope;
  // The form begins with initial, and each input hands change only the fields it alters.
  const [form, change] = useForm(navigation, initial);
  const text = textsOf(form, change);
  const store = useSendOnce<ProjectTaskForm>(({ sent }) => taskStore.findSent(sent));

  const save = async () => {
    // The rest, fields, keeps remark, taskTypeKey, urgency, important and isParticipantVisible,
    // which are sent under their own names. Those picked out here need a check or another shape.
    const { executor, participants, title, start, end, ...fields } = form;
    // Each pair holds the condition that forbids saving and the message for it. A title of spaces
    // alone is refused, but an accepted title is sent as typed, since trim serves only the check.
    const isComplete = passes([
      [!memberId, "您未加入项目无法发布任务"],
      [!title.trim(), "任务主题信息不能为空"],
      [!form.taskTypeKey, "请先选择任务类型"],
      [!form.urgency, "请先选择紧急程度"],
      [!form.important, "请先选择重要程度"],
      [isBackwards(start, end), "开始时间不能大于截止时间"],
    ]);
    if (!isComplete) return;
    // Members shrink to their ids: participants with ids "3" and "5" are sent as ["3", "5"]. Empty
    // times become undefined, so that no empty string is sent as a date.
    const projectTask = {
      ...fields,
      title,
      projectId,
      executorId: executor?.id,
      participantIds: participants.map((member) => member.id),
      start: start || undefined,
      end: end || undefined,
    };
    // The publisher goes along only when a task is created; both calls for a stored task take
    // projectTask, which lacks it.
    const task = { ...projectTask, publisherId: memberId };
    // The id handed in here, not the route's, decides between creating and changing. A stored task
    // is reopened for "active" and edited otherwise.
    const send = (stored?: string): Promise<object> => {
      if (!stored) return taskStore.createProjectTask(task);
      return type === "active"
        ? taskStore.activeProjectTask({ ...projectTask, id: stored })
        : taskStore.editProjectTask({ ...projectTask, id: stored });
    };
    // Without a success the page stays open and the entries are kept.
    if (!(await store(task, send, id))) return;
    if (id && type !== "edit") showToast("激活成功");
    navigation.goBack();
  };

  // Both time inputs bound each other, so a start can't be picked after the end. A picked time is
  // cut to the minute: "2024-03-01 09:30:45" is kept as "2024-03-01 09:30:00". An empty pick is
  // ignored and leaves the earlier time in place.
  return (
    <FormPage btnText={type === "active" ? "激活" : "保存"} onSubmit={save}>
      <PanelTextArea
        title="任务名称"
        required
        placeholder="请输入任务主题信息"
        {...text("title")}
      />
      <PanelDivider />
      <PanelTextArea title="任务描述" placeholder="请输入信息，最多250个字" {...text("remark")} />
      <PanelTitle text="选择正确的任务类型，可以更灵活的关闭任务" />
      <TaskTypeRow
        title="任务类型"
        read={() => taskStore.getProjectMembers(projectId).then(({ taskTypes }) => taskTypes)}
        value={form.taskTypeKey}
        onChange={(taskTypeKey) => change({ taskTypeKey })}
      />
      <PanelOption
        title="紧急程度"
        pageTitle="任务紧急程度"
        required
        options={TaskUrgencyMap}
        value={form.urgency}
        onChoose={(urgency) => change({ urgency })}
      />
      <PanelOption
        title="重要程度"
        pageTitle="任务重要程度"
        required
        options={TaskImportantMap}
        value={form.important}
        onChoose={(important) => change({ important })}
      />
      <PanelDivider />
      <TaskMembers
        projectId={projectId}
        executor={form.executor}
        participants={form.participants}
        participantTitle="其它参与人"
        onChange={change}
      />
      <PanelRadio
        title="可见范围"
        required
        radioOptions={visibilities}
        value={form.isParticipantVisible}
        change={(isParticipantVisible) => change({ isParticipantVisible })}
      />
      <PanelDivider />
      <PanelDatetime
        title="开始时间"
        mode="datetime"
        value={form.start}
        upperLimit={form.end || undefined}
        onSelect={(start) => start && change({ start: `${start.slice(0, 16)}:00` })}
      />
      <PanelDatetime
        title="截止时间"
        mode="datetime"
        value={form.end}
        lowerLimit={form.start || undefined}
        onSelect={(end) => end && change({ end: `${end.slice(0, 16)}:00` })}
      />
    </FormPage>
  );
}
