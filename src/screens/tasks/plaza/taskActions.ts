/**
 * Works out what a member may do with a task from its state, the member's part in it and whether
 * they manage. The table in authList pairs each action with its condition, and filtering keeps the
 * table's order.
 */
interface Person {
  id: string | null;
}

interface Task {
  status: string | null;
  executor: Person | null;
  publisher: Person | null;
  participant: readonly (Person | null)[] | null;
}

export type TaskAction =
  "collect" | "reply" | "finish" | "transmit" | "active" | "edit" | "cancel" | "delete";

/** What a member may do with a task, in the order in which it is offered. */
export function authList(task: Task, me: string, isManager: boolean): TaskAction[] {
  const { status, executor, publisher, participant } = task;
  // An empty member id matches nobody, not even a person whose id is also empty.
  const isMe = (person: Person | null) => me !== "" && person?.id === me;
  const isClosed = status === "Finish" || status === "Cancel";
  const isRunning = status === "Perform";
  // Replying depends on the person alone, in any state. For a manager with no part in a task in
  // "Finish", only "active" and "delete" hold.
  const allowed: [TaskAction, boolean][] = [
    ["collect", status === "NotStart" && me !== "" && (!executor?.id || isMe(executor))],
    ["reply", isMe(publisher) || isMe(executor) || (participant ?? []).some(isMe)],
    ["finish", isRunning && isMe(executor)],
    ["transmit", isRunning && isMe(executor)],
    ["active", isClosed && isManager],
    ["edit", status === "NotStart" && isManager],
    ["cancel", isRunning && isManager],
    ["delete", !isRunning && isManager],
  ];
  return allowed.filter(([, isAllowed]) => isAllowed).map(([action]) => action);
}
