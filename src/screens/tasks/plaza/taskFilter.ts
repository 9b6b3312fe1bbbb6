import type { FilterTab } from "@/components/filter";
import { chosenIn, chosenPeriod } from "@/components/filter/filterTabs";
import { TaskStatusMap } from "@/components/maps";

/** 待我处理, as the back end takes several states. */
export const OPEN_STATES = "NotStart|Perform";

export const ownViews = ["我的全部", "待我处理", "我已完成", "我发布的"] as const;

/** Which tasks the list shows: those that the filters leave, or one of the user's own views. */
export interface TaskView {
  /** The place in `ownViews`; none for everybody's tasks. */
  own?: number;
  tabs: readonly FilterTab[];
  /** Narrows everybody's tasks to what the user carries out. */
  isTodo?: boolean;
}

export const taskFilters = (status = ""): FilterTab[] => [
  { name: "时间", key: "date", type: "date", value: "" },
  { name: "发起人", key: "tracker", type: "single", value: "" },
  { name: "任务类型", key: "taskTypes", type: "single", value: "" },
  { name: "任务状态", key: "taskStatus", type: "single", data: TaskStatusMap, value: status },
];

/** What the back end is asked for a view; `me` is the user's member id in the project. */
export function taskQuery({ own, tabs, isTodo }: TaskView, me: string) {
  const nothing = {
    publisherId: "",
    executorId: "",
    mineId: "",
    type: "",
    status: "",
    startTime: "",
    endTime: "",
  };
  const mine = { ...nothing, queryType: "Mine" };
  switch (own) {
    case 0:
      return { ...mine, mineId: me };
    case 1:
      return { ...mine, executorId: me, status: OPEN_STATES };
    case 2:
      return { ...mine, executorId: me, status: "Finish" };
    case 3:
      return { ...mine, publisherId: me };
  }
  const chosen = (key: string) => chosenIn(tabs, key);
  const { startDate: startTime, endDate: endTime } = chosenPeriod(tabs);
  return {
    queryType: "All",
    publisherId: chosen("tracker"),
    executorId: isTodo ? me : "",
    type: chosen("taskTypes"),
    status: chosen("taskStatus"),
    startTime,
    endTime,
  };
}
