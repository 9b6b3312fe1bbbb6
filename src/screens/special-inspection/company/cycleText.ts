interface Task {
  cycleValue: string | null;
  baseInfo: { cycleType: string | null } | null;
}

/** The period of a task as it is read; a week's also says which week it is. */
export const cycleText = (task: Task | null | undefined) =>
  (task?.baseInfo?.cycleType === "Week" ? task.cycleValue?.split("@")[1] : task?.cycleValue) ?? "";
