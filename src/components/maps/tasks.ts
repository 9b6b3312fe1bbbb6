import type { EnumMap } from "./EnumMap";

/** Task states. */
export const TaskStatusMap = [
  { value: "NotStart", label: "未开始", color: "#FFB00C" },
  { value: "Perform", label: "执行中", color: "#1dc68c" },
  { value: "Finish", label: "已完成", color: "#666666" },
  { value: "Cancel", label: "已取消", color: "#ff7875" },
] as const satisfies EnumMap;

/** Task types. */
export const TaskTypesMap = [
  { value: "Common", label: "通用" },
  { value: "Patrol", label: "巡视" },
  { value: "WorkSupervise", label: "旁站" },
  { value: "LotAccept", label: "工程验收" },
  { value: "SiteAccept", label: "进场验收" },
  { value: "WitnessInspect", label: "见证检验" },
  { value: "ParallelInspect", label: "平行检验" },
] as const satisfies EnumMap;

/** Task urgency. */
export const TaskUrgencyMap = [
  { value: "Normal", label: "一般" },
  { value: "Urgency", label: "紧急" },
  { value: "VeryUrgency", label: "非常紧急" },
] as const satisfies EnumMap;

/** Task importance. */
export const TaskImportantMap = [
  { value: "Normal", label: "一般" },
  { value: "Important", label: "重要" },
  { value: "VeryImportant", label: "非常重要" },
] as const satisfies EnumMap;

/** Task-trigger types. */
export const TriggerTypeMap = [
  { value: "Common", label: "通用" },
  { value: "Patrol", label: "巡视" },
] as const satisfies EnumMap;

/** Task-trigger cycles. */
export const CycleTypeMap = [
  { value: "Day", label: "每天" },
  { value: "Week", label: "每周" },
  { value: "Month", label: "每月" },
  { value: "WorkDay", label: "工作日" },
] as const satisfies EnumMap;

/** Task-trigger states. */
export const TriggerStatusMap = [
  { value: "NotStart", label: "未启动" },
  { value: "Running", label: "运行中" },
  { value: "Stopped", label: "已停止" },
  { value: "Paused", label: "已暂停" },
] as const satisfies EnumMap;

/** States of a meeting matter. */
export const matterStatusMap = [
  { value: "NotStart", label: "未开始", color: "#FFC351" },
  { value: "Ongoing", label: "进行中", color: "#1dc68c" },
  { value: "Ended", label: "已结束", color: "#111111" },
] as const satisfies EnumMap;

/** Meeting types with colours. */
export const MeetingType = [
  { value: "Regular", label: "监理例会", color: "#FFA903" },
  { value: "Inner", label: "内部会议", color: "#FF8E34" },
  { value: "Other", label: "其他", color: "#1DC68C" },
] as const satisfies EnumMap;

/** Meeting types. */
export const MeetingTypeMap = [
  { value: "Regular", label: "监理例会" },
  { value: "Inner", label: "内部会议" },
  { value: "Other", label: "其他类型" },
] as const satisfies EnumMap;

/** Construction-plan states. */
export const BuildPlanStatusMap = [
  { value: "NotStart", label: "未开始", color: "#FFB00C" },
  { value: "OnGoing", label: "进行中", color: "#1dc68c" },
  { value: "Stopped", label: "已暂停", color: "#FF8E34" },
  { value: "NotCompletedOnTime", label: "未按时完成", color: "#666" },
  { value: "Finished", label: "已完成", color: "#999" },
] as const satisfies EnumMap;

/** Weekdays as one character. */
export const WeekdayMap = [
  { value: "Monday", label: "一" },
  { value: "Tuesday", label: "二" },
  { value: "Wednesday", label: "三" },
  { value: "Thursday", label: "四" },
  { value: "Friday", label: "五" },
  { value: "Saturday", label: "六" },
  { value: "Sunday", label: "日" },
] as const satisfies EnumMap;

/** Weekdays as 周 and one character. */
export const WeekDaysMap = [
  { value: "Monday", label: "周一" },
  { value: "Tuesday", label: "周二" },
  { value: "Wednesday", label: "周三" },
  { value: "Thursday", label: "周四" },
  { value: "Friday", label: "周五" },
  { value: "Saturday", label: "周六" },
  { value: "Sunday", label: "周日" },
] as const satisfies EnumMap;
