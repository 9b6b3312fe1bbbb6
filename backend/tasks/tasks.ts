/*
 * Serves tasks: listing and reading them, and moving them through their states. A task starts as
 * NotStart, becomes Perform when collected, and ends as Finish or Cancel, from where it can be
 * activated again. Requests for a single task load it through one lookup that checks membership
 * and visibility; the operation then checks rights and state before it changes the row in place.
 * Most changes end with an entry in the task's log, written under the member who made them.
 */
import type { AreaPart, Context } from "../core/area";
import { pageOf } from "../core/collection";
import { notAllowed, notFound, Refusal } from "../core/errors";
import { given } from "../core/given";
import { store } from "../files/store";
import type { MemberRow } from "../people/records";
import { manages, mustBelong, mustManage } from "../people/rights";
import { mustFill, TASKS } from "./members";
import { tellOfTask } from "./notices";
import { peopleOf, publish, write } from "./publish";
import type { TaskRow, TriggerRow } from "./records";
import { relationOf } from "./relation";

/** Those with a record of their own come after the general one. */
const types = new Map([
  ["Common", "通用"],
  ["Patrol", "巡视"],
  ["WorkSupervise", "旁站"],
  ["LotAccept", "工程验收"],
  ["SiteAccept", "进场验收"],
  ["WitnessInspect", "见证检验"],
  ["ParallelInspect", "平行检验"],
]);

/** What comes back by itself needs no particular place or batch. */
const general = ["Common", "Patrol"];

/**
 * Also used for triggers. A key that isn't in the list keeps its flag and gets an empty
 * description.
 */
export const taskTypeOf = ({ taskTypeKey }: TaskRow | TriggerRow) => ({
  typeFlag: taskTypeKey,
  typeDesc: types.get(taskTypeKey ?? "") ?? "",
});

const HOUR = 3_600_000;

const isOpen = ({ status }: TaskRow) => status === "NotStart" || status === "Perform";

function overdueOf(task: TaskRow) {
  // A task that is finished or cancelled is no longer overdue, however late it was.
  if (!task.end || !isOpen(task)) return null;
  // With "T" in place of the space the text is a standard date-time, read as local time as it
  // names no zone.
  const hours = Math.floor((Date.now() - new Date(task.end.replace(" ", "T")).getTime()) / HOUR);
  if (hours < 0) return null;
  // Half an hour late gives 0 hours but shows as "1小时"; 23 hours show as such, and 50 hours as
  // "2天", since days are rounded down.
  return hours < 24 ? `${Math.max(hours, 1)}小时` : `${Math.floor(hours / 24)}天`;
}

const takesPart = (task: TaskRow, memberId: string) =>
  task.publisherId === memberId ||
  task.executorId === memberId ||
  (task.participantIds ?? []).includes(memberId);

/** Some tasks are only for those who take part, and who looks after all of them. */
const isShownTo = (task: TaskRow, me: MemberRow, context: Context) =>
  !task.isParticipantVisible || takesPart(task, me.id) || manages(TASKS, me, context);

/**
 * Returns the asking member along with the task, as the callers need the id for their checks and
 * the log. Membership comes first because visibility is judged by the member.
 */
function taskOf(id: string, context: Context) {
  const task = context.db.of("tasks").get(id);
  if (!task) throw notFound("任务");
  const me = mustBelong(task.projectId, context);
  if (!isShownTo(task, me, context)) throw notAllowed();
  return { task, me };
}

/**
 * Guards the state changes: a page may still show a state that somebody else has since changed.
 */
function mustBe(allowed: boolean) {
  if (!allowed) throw new Refusal("TASK_STATUS", "任务状态已改变，请刷新后再试");
}

interface Query {
  projectId: string;
  publisherId?: string;
  executorId?: string;
  mineId?: string;
  type?: string;
  status?: string;
  startTime?: string;
  endTime?: string;
  pageable?: object;
}

function listTasks(query: Query, context: Context) {
  const me = mustBelong(query.projectId, context);
  const { publisherId, executorId, mineId, type, status, startTime, endTime } = query;
  // Visibility is part of the filter, so hidden tasks also don't count in the paging.
  const found = context.db.of("tasks").filter((task) => {
    // Only the date part is compared, so plain dates as bounds include both the first and the last
    // day. The status may name several at once, such as "NotStart|Perform".
    const day = task.publishTime.slice(0, 10);
    return (
      task.projectId === query.projectId &&
      isShownTo(task, me, context) &&
      (!publisherId || task.publisherId === publisherId) &&
      (!executorId || task.executorId === executorId) &&
      (!mineId || takesPart(task, mineId)) &&
      (!type || task.taskTypeKey === type) &&
      (!status || status.split("|").includes(task.status)) &&
      (!startTime || day >= startTime) &&
      (!endTime || day <= endTime)
    );
  });
  return pageOf(found, query.pageable);
}

export const taskPart: AreaPart = {
  query: {
    getProjectTaskList: listTasks,
    // An unknown id gives null here, while a task that exists but is hidden from the asker is
    // refused.
    getProjectTask: ({ id }, context) =>
      context.db.of("tasks").get(id) ? taskOf(id, context).task : null,
    getProjectTaskTypes: ({ isGeneral }) =>
      [...types]
        .filter(([typeFlag]) => !isGeneral || general.includes(typeFlag))
        .map(([typeFlag, typeDesc]) => ({ typeFlag, typeDesc })),
  },

  mutation: {
    projectTaskCreate: ({ projectTask }, context) => {
      const me = mustManage(TASKS, projectTask.projectId, context);
      mustFill(projectTask.title, "任务主题信息不能为空");
      // The project is the one the right was checked for, and the publisher is the asking member,
      // whatever the form says.
      return publish(context.db, { ...given(projectTask), projectId: me.projectId }, me.id);
    },
    projectTaskEdit: ({ projectTask }, context) => {
      const { task, me } = taskOf(projectTask.id, context);
      mustManage(TASKS, task.projectId, context);
      // Once somebody has collected the task its content is fixed; it must end and be activated
      // before it can be changed.
      mustBe(task.status === "NotStart");
      mustFill(projectTask.title, "任务主题信息不能为空");
      // The project is put back last, so a form can't move the task to another one.
      Object.assign(task, given(projectTask), { projectId: task.projectId });
      return write(task, me.id, { action: "Edit", remark: "修改任务" });
    },
    projectTaskActive: ({ projectTask }, context) => {
      const { task, me } = taskOf(projectTask.id, context);
      mustManage(TASKS, task.projectId, context);
      mustBe(!isOpen(task));
      mustFill(projectTask.title, "任务主题信息不能为空");
      // Applied after the form, so the task is waiting again with its old result cleared, whatever
      // the form holds.
      const opened = { projectId: task.projectId, status: "NotStart", finishTime: "", result: "" };
      Object.assign(task, given(projectTask), opened);
      // Comes after the new fields are in place, so that the people named in this form are told,
      // not the former ones.
      tellOfTask(context.db, task, peopleOf(task), me.id);
      return write(task, me.id, { action: "Active", remark: "激活任务" });
    },
    projectTaskCollect: ({ id }, context) => {
      const { task, me } = taskOf(id, context);
      // Either nobody is set as executor or the asker is; a task meant for someone else can't be
      // taken.
      mustBe(task.status === "NotStart" && (!task.executorId || task.executorId === me.id));
      Object.assign(task, { status: "Perform", executorId: me.id });
      return write(task, me.id, { action: "Collect", remark: "领取任务" });
    },
    projectTaskTransmit: ({ id, toId }, context) => {
      const { task, me } = taskOf(id, context);
      mustBe(task.status === "Perform");
      const next = context.db.of("members").get(toId);
      // Only the present executor may pass the task on, and only to a member of the same project.
      // An unknown member has no project and fails the same test.
      if (task.executorId !== me.id || next?.projectId !== task.projectId) throw notAllowed();
      task.executorId = next.id;
      // Only the new executor is told, not the participants.
      tellOfTask(context.db, task, [next.id], me.id);
      return write(task, me.id, { action: "Transmit", remark: `转发给${next.name}` });
    },
    projectTaskFinish: ({ id, result, files, finishTime }, context) => {
      const { task, me } = taskOf(id, context);
      mustBe(task.status === "Perform");
      if (task.executorId !== me.id) throw notAllowed();
      Object.assign(task, { status: "Finish", result, finishTime, attaches: files ?? [] });
      // The files are kept twice: on the task as part of its result, and in the log, which still
      // has them after a later finish replaces the first.
      return write(task, me.id, { action: "Finish", remark: result, pics: files ?? [] });
    },
    projectTaskReply: ({ form }, context) => {
      const { task, me } = taskOf(form.id, context);
      // Being able to see a task isn't enough to reply; the member must be its publisher, executor
      // or participant. The state doesn't matter here.
      if (!takesPart(task, me.id)) throw notAllowed();
      return write(task, me.id, { action: "Reply", remark: form.remark, pics: form.pics ?? [] });
    },
    projectTaskCancel: ({ id }, context) => {
      const { task, me } = taskOf(id, context);
      mustManage(TASKS, task.projectId, context);
      mustBe(task.status === "Perform");
      task.status = "Cancel";
      return write(task, me.id, { action: "Cancel", remark: "取消任务" });
    },
    projectTaskDelete: ({ id }, context) => {
      const { task } = taskOf(id, context);
      mustManage(TASKS, task.projectId, context);
      // A task being performed has to be finished or cancelled before it can be deleted.
      mustBe(task.status !== "Perform");
      return context.db.of("tasks").delete(id);
    },
    projectTaskCreateRelation: ({ id, relationId }, context) => {
      const { task } = taskOf(id, context);
      // The link is tried on a copy, so a refusal leaves the task with the link it had. The record
      // must exist in the table for the task's type and belong to its project.
      if (!relationOf({ ...task, relationId }, context.db)) {
        throw new Refusal("TASK_RELATION", "该记录不属于此任务");
      }
      return Object.assign(task, { relationId });
    },
    // An empty id counts as no link when the relation is read.
    projectTaskDeleteRelation: ({ id }, context) =>
      Object.assign(taskOf(id, context).task, { relationId: "" }),
  },

  types: {
    ProjectTask: {
      taskType: taskTypeOf,
      participant: (task: TaskRow, _, { db }) => db.of("members").getAll(task.participantIds),
      overdueDesc: overdueOf,
      relation: (task: TaskRow, _, { db }) => relationOf(task, db),
    },
    ProjectTaskRelation: {
      // The relation holds a key of the file store, turned into a signed address only when it is
      // read. An empty key is passed through as it is.
      logUrl: ({ logUrl }: { logUrl?: string }, _, { origin }) =>
        logUrl && store.signedAddressOf(logUrl, origin),
    },
  },
};
