/*
 * Works out when recurring triggers had their turn and publishes a task for each turn. A trigger's
 * seenTime marks how far it has been handled: turns after it and up to now are due, and then it
 * moves to now. Turns missed between two runs are therefore made up, each with its own time.
 */
import type { Database } from "../core/database";
import { localTime } from "../core/localTime";
import { publish } from "./publish";
import type { TriggerRow } from "./records";

const weekdays = ["Sunday", "Monday", "Tuesday", "Wednesday", "Thursday", "Friday", "Saturday"];

/**
 * Day 0 of the next month is the last day of this one: 29 for February 2024.
 */
const lastOfMonth = (date: Date) => new Date(date.getFullYear(), date.getMonth() + 1, 0).getDate();

function fallsOn({ cycleType, triggerTime }: TriggerRow, date: Date) {
  const weekday = date.getDay();
  switch (cycleType) {
    case "Week":
      return weekdays[weekday] === triggerTime?.week;
    case "Month":
      // A short month has its turn on its last day.
      return date.getDate() === Math.min(triggerTime?.day ?? 1, lastOfMonth(date));
    case "WorkDay":
      return weekday !== 0 && weekday !== 6;
    default:
      return true;
  }
}

/** When a trigger had its turn after it was last looked at, up to now. */
export function dueTimes(trigger: TriggerRow, now: number): string[] {
  const { seenTime, triggerTime } = trigger;
  const end = localTime(now);
  const due: string[] = [];
  for (
    const date = new Date(`${seenTime.slice(0, 10)}T00:00`);
    ;
    date.setDate(date.getDate() + 1)
  ) {
    // One candidate per calendar day, written like seenTime so that the two compare as text.
    const time = `${localTime(date.getTime()).slice(0, 10)} ${triggerTime?.time}:00`;
    if (date.getTime() > now) return due;
    // Strictly after seenTime, or a turn already handled would come again. Seen on Friday
    // 2024-03-01 at 08:00 and run on Monday at 09:00, a WorkDay trigger for 08:30 yields Friday
    // and Monday.
    if (time > seenTime && time <= end && fallsOn(trigger, date)) due.push(time);
  }
}

/** Publishes the tasks that running triggers have become due for. */
export function publishDue(db: Database, now = Date.now()) {
  for (const trigger of db.of("taskTriggers").filter(({ status }) => status === "Running")) {
    const { title, remark, taskTypeKey, executorId, participantIds, projectId } = trigger;
    const { isParticipantVisible, publisherId } = trigger;
    const people = { executorId, participantIds, isParticipantVisible };
    const task = { projectId, title, remark, taskTypeKey, urgency: "Normal", important: "Normal" };
    for (const time of dueTimes(trigger, now)) {
      publish(db, { ...task, ...people }, publisherId ?? "", time);
    }
    // Moves on even when nothing was due, so the next run walks only the days since this one.
    trigger.seenTime = localTime(now);
  }
}
