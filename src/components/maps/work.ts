import type { EnumMap } from "./EnumMap";

/** Draft types of the draft box. */
export const DraftTypeMap = [
  { value: "Patrol", label: "巡视" },
  { value: "DangerPatrol", label: "危大巡视" },
  { value: "LotAccept", label: "工程验收" },
  { value: "SiteAccept", label: "进场验收" },
  { value: "Problem", label: "问题" },
  { value: "Inspect", label: "检验" },
  { value: "DangerAccept", label: "危大验收" },
] as const satisfies EnumMap;

/** Kinds of project work with their chart colours. */
export const ProjectWorkTypeMap = [
  { value: "Patrol", label: "巡视", color: "#35B2FF" },
  { value: "WorkSupervise", label: "旁站", color: "#2DB9D9" },
  { value: "SiteAccept", label: "进场验收", color: "#25BFB2" },
  { value: "LotAccept", label: "工程验收", color: "#1DC68C" },
  { value: "ParallelInspect", label: "平行检验", color: "#68BF61" },
  { value: "WitnessInspect", label: "见证检验", color: "#B4B737" },
  { value: "PersonalDayLog", label: "个人日记", color: "#FFB00C" },
  { value: "SuperviseDayLog", label: "监理日志", color: "#FD9723" },
  { value: "SuperviseWeekLog", label: "监理周报", color: "#FB7D3B" },
  { value: "SuperviseMonthLog", label: "监理月报", color: "#F96452" },
  { value: "CommonTask", label: "通用任务", color: "#FD5369" },
  { value: "BuildMachine", label: "机械进退场", color: "#FF4A75" },
  { value: "DiscoverProblem", label: "发现问题", color: "#D154A3" },
  { value: "ResolveProblem", label: "解决问题", color: "#A25FD1" },
  { value: "Meeting", label: "会议纪要", color: "#7469FF" },
  { value: "BuildPlan", label: "施工计划", color: "#647BFF" },
  { value: "SiteLog", label: "旁站记录", color: "#45A0FF" },
  { value: "ReceiveDoc", label: "收文登记", color: "#a3d726" },
  { value: "PostDoc", label: "发文登记", color: "#fce022" },
  { value: "Other", label: "其他", color: "#429AFF" },
] as const satisfies EnumMap;

/** Periods of the dashboard filters. */
export const FilterBoardMap = [
  { value: "Today", label: "今日" },
  { value: "Week", label: "近7天" },
  { value: "Month", label: "近30天" },
  { value: "All", label: "全部" },
] as const satisfies EnumMap;
