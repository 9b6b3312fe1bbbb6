/**
 * Describes the rows in which tasks, recurring triggers, meetings and building plans are stored,
 * and registers them with the database's types. Tasks and triggers share their assignment fields,
 * since a trigger hands its own on to the tasks it publishes.
 */
type Text = string | null;

export interface TaskLog {
  action: string;
  time: string;
  operatorId: string;
  remark: string;
  pics: object[];
}

interface Assignment {
  title?: Text;
  remark?: Text;
  taskTypeKey?: Text;
  executorId?: Text;
  publisherId?: Text;
  participantIds?: Text[] | null;
  isParticipantVisible?: boolean | null;
}

export interface TaskRow extends Assignment {
  id: string;
  projectId: string;
  urgency?: Text;
  important?: Text;
  start?: Text;
  end?: Text;
  publishTime: string;
  finishTime?: string;
  result?: string;
  attaches?: object[];
  /**
   * NotStart, Perform, Finish or Cancel in the code that moves tasks along; NotStart and Perform
   * count as open.
   */
  status: string;
  /** The field record that was made for it. */
  relationId?: string;
  logs: TaskLog[];
}

export interface TriggerRow extends Assignment {
  id: string;
  projectId: string;
  cycleType?: Text;
  /**
   * The cycle decides which part counts: week, a weekday's English name, for "Week", and day for
   * "Month". The time is hours and minutes, such as "08:30"; seconds are added when turns are
   * worked out.
   */
  triggerTime?: { week?: Text; day?: number | null; time?: Text } | null;
  status: string;
  /** Up to when it has published what it was due for. */
  seenTime: string;
}

export interface MeetingRow {
  id: string;
  projectId: string;
  isDelete: boolean;
  type?: Text;
  title?: Text;
  time?: Text;
  location?: Text;
  hostPerson?: Text;
  logPersonId?: Text;
  joinPerson?: { orgName?: Text; userNames?: Text }[] | null;
  content?: Text;
  matter?: { status?: Text; [field: string]: unknown }[] | null;
  fileList?: object[] | null;
  /** Opens the shared page without an account. */
  shareKey: string;
}

export interface PlanRow {
  id: string;
  projectId: string;
  type?: Text;
  title?: Text;
  month?: Text;
  week?: number | null;
  quarter?: number | null;
  year?: number | null;
  startDate?: Text;
  endDate?: Text;
  buildPersonId?: Text;
  buildOrgId?: Text;
  unitTaskList?: { unitEngineerId?: Text; itemList?: PlanItem[] | null }[] | null;
  remark?: Text;
  files?: object[] | null;
  createTime: string;
}

export interface PlanItem {
  name?: Text;
  startDate?: Text;
  endDate?: Text;
  ratio?: number | null;
  personQuantity?: number | null;
  remark?: string;
}

/**
 * Merges into the interface declared there, so each key must equal the name passed to db.of, as in
 * db.of("tasks").
 */
declare module "../core/database" {
  interface Records {
    tasks: TaskRow;
    taskTriggers: TriggerRow;
    meetings: MeetingRow;
    buildPlans: PlanRow;
  }
}
