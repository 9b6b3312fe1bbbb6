import type { Database } from "../core/database";
import { notify } from "../messaging/notify";
import type { MeetingRow, TaskRow } from "./records";

type Ids = readonly (string | null | undefined)[];

/** Nobody is told twice, nor of what they did themselves. */
function tell(db: Database, memberIds: Ids, by: string, notice: object) {
  for (const id of new Set(memberIds)) {
    const userId = id && id !== by ? db.of("members").get(id)?.userId : undefined;
    if (userId) notify(db, userId, notice);
  }
}

/** Tells members that a task is theirs, or theirs to help with. */
export const tellOfTask = (db: Database, task: TaskRow, memberIds: Ids, by: string) =>
  tell(db, memberIds, by, {
    type: "Task",
    msgName: "任务",
    title: "您有新的任务",
    content: task.title,
    keyId: task.id,
    projectId: task.projectId,
  });

/** Tells the recorder and the supervisors who attended that the minutes are there. */
export function tellOfMinutes(db: Database, meeting: MeetingRow, by: string) {
  const names = (meeting.joinPerson ?? []).flatMap(({ userNames }) => userNames?.split(",") ?? []);
  const attended = db
    .of("members")
    .filter(({ projectId, name }) => projectId === meeting.projectId && names.includes(name));
  tell(db, [meeting.logPersonId, ...attended.map(({ id }) => id)], by, {
    type: "MeetingCreate",
    msgName: "会议纪要",
    title: "您有新的会议纪要",
    content: meeting.title,
    keyId: meeting.id,
    projectId: meeting.projectId,
  });
}
