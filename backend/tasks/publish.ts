/*
 * Stores new tasks, has their people told and appends to the log each task carries. People asking
 * by hand and recurring triggers both publish through here.
 */
import type { Database } from "../core/database";
import { now } from "../core/days";
import { tellOfTask } from "./notices";
import type { TaskLog, TaskRow } from "./records";

export const peopleOf = (task: TaskRow) => [task.executorId, ...(task.participantIds ?? [])];

/** Adds to what has happened to a task. */
export function write(
  task: TaskRow,
  operatorId: string,
  entry: Pick<TaskLog, "action"> & Partial<TaskLog>,
) {
  // The entry is spread last, so its own time, remark or pictures win over these defaults.
  task.logs.push({ time: now(), operatorId, remark: "", pics: [], ...entry });
  return task;
}

type NewTask = Omit<TaskRow, "id" | "publisherId" | "publishTime" | "status" | "logs">;

/** A new task, of which its people are told. */
export function publish(db: Database, fields: NewTask, publisherId: string, time = now()) {
  // The log array is made anew here, so tasks published in one loop don't share it.
  const start = { publisherId, publishTime: time, status: "NotStart", logs: [] };
  const task = db.of("tasks").insert({ ...fields, ...start });
  tellOfTask(db, task, peopleOf(task), publisherId);
  return write(task, publisherId, { action: "Create", time, remark: "发布任务" });
}
