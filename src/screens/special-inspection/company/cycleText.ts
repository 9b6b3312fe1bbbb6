interface Task {
  cycleValue: string | null;
  baseInfo: { cycleType: string | null } | null;
}

/** The period of a task as it is read; a week's has its number in front of it. */
export const cycleText = (task: Task | null | undefined) =>
  (task?.baseInfo?.cycleType === "Week" ? task.cycleValue?.split("@")[1] : task?.cycleValue) ?? "";
