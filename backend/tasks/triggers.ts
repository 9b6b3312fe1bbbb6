/*
 * Serves the recurring triggers from which tasks are published: reading them, and creating,
 * editing, pausing, restoring and deleting them. Reading takes membership of the project, while
 * changes need the right to manage its tasks. Creating, editing, pausing and restoring set
 * seenTime to now, which is where the search for due turns begins.
 */
import type { AreaPart, Context } from "../core/area";
import { now } from "../core/days";
import { notFound, Refusal } from "../core/errors";
import { given } from "../core/given";
import { mustBelong, mustManage } from "../people/rights";
import { mustFill, TASKS } from "./members";
import type { TriggerRow } from "./records";
import { taskTypeOf } from "./tasks";

/**
 * Every change to an existing trigger passes here, so an unknown id and a missing right are
 * refused before the row is touched.
 */
function ownTrigger(id: string, context: Context) {
  const trigger = context.db.of("taskTriggers").get(id);
  if (!trigger) throw notFound("触发器");
  mustManage(TASKS, trigger.projectId, context);
  return trigger;
}

/**
 * The state is checked first, so pausing a trigger twice is refused instead of silently repeated.
 */
function turn(trigger: TriggerRow, from: string, to: string) {
  if (trigger.status !== from)
    throw new Refusal("TRIGGER_STATUS", "触发器状态已改变，请刷新后再试");
  // Without the new seenTime, restoring would publish all the turns missed during the pause at
  // once. A daily trigger paused on Monday and restored on Thursday skips those in between.
  return Object.assign(trigger, { status: to, seenTime: now() });
}

export const triggerPart: AreaPart = {
  query: {
    getProjectTaskTriggerList: ({ projectId }, context) => {
      mustBelong(projectId, context);
      return context.db
        .of("taskTriggers")
        .filter((trigger) => trigger.projectId === projectId)
        .reverse();
    },
    getProjectTaskTrigger: ({ id }, context) => {
      const trigger = context.db.of("taskTriggers").get(id);
      // Membership can be checked only once the row has named its project; an unknown id gives
      // null.
      if (trigger) mustBelong(trigger.projectId, context);
      return trigger ?? null;
    },
  },

  mutation: {
    projectTaskTriggerCreate: ({ taskTrigger }, context) => {
      const { id: publisherId } = mustManage(TASKS, taskTrigger.projectId, context);
      mustFill(taskTrigger.title, "请填写任务名称");
      mustFill(taskTrigger.cycleType, "请选择周期类型");
      const seenTime = now();
      // Set after the form's fields, so a new trigger starts running, under the member who made
      // it, and looks for turns only from now on.
      const fields = { ...given(taskTrigger), publisherId, status: "Running", seenTime };
      return context.db.of("taskTriggers").insert(fields as Omit<TriggerRow, "id">);
    },
    // Counting from now keeps a changed cycle or time from being applied to days before the edit.
    projectTaskTriggerEdit: ({ taskTrigger }, context) =>
      Object.assign(ownTrigger(taskTrigger.id, context), given(taskTrigger), {
        seenTime: now(),
      }),
    projectTaskTriggerPause: ({ id }, context) =>
      turn(ownTrigger(id, context), "Running", "Paused"),
    projectTaskTriggerRestore: ({ id }, context) =>
      turn(ownTrigger(id, context), "Paused", "Running"),
    projectTaskTriggerDelete: ({ id }, context) =>
      context.db.of("taskTriggers").delete(ownTrigger(id, context).id),
  },

  types: {
    TaskTrigger: {
      projectTaskType: taskTypeOf,
      participant: (trigger: TriggerRow, _, { db }) =>
        db.of("members").getAll(trigger.participantIds),
    },
  },
};
