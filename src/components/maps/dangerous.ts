import type { EnumMap } from "./EnumMap";

/** Kinds of dangerous-work documents. */
export const DangerousAttachTypeMap = [
  { value: "SpecialConstruction", label: "专项施工方案" },
  { value: "ExpertDemonstration", label: "超规模专家论证" },
  { value: "SafetyManagement", label: "现场安全管理" },
  { value: "Other", label: "其他" },
] as const satisfies EnumMap;

/** Dangerous work finished or not. */
export const DangerousFinishFlagMap = [
  { value: "Finish", label: "已结束" },
  { value: "NotFinish", label: "未结束" },
] as const satisfies EnumMap;

/** Scale of a dangerous work. */
export const DangerousScaleFlagMap = [
  { value: "General", label: "一般规模" },
  { value: "Over", label: "超规模" },
] as const satisfies EnumMap;

/** Kinds of special inspection. */
export const CompanyInspectType = [
  { value: "Security", label: "安全" },
  { value: "Quality", label: "质量" },
  { value: "Environment", label: "环保" },
  { value: "Composite", label: "综合" },
] as const satisfies EnumMap;

/** States of a special-inspection task. */
export const CompanyInspectStatus = [
  { value: "Ongoing", label: "进行中" },
  { value: "Complete", label: "已完成" },
  { value: "Draft", label: "草稿" },
] as const satisfies EnumMap;

/** States of a special-inspection task. */
export const InspectStatusDataMap = CompanyInspectStatus;

/** States of a special-inspection check record. */
export const CompanyInspectRecordStatus = [
  { value: "ToBeSubmit", label: "未提交", color: "#999999" },
  { value: "Submitted", label: "已提交", color: "#1dc68c" },
  { value: "Finish", label: "已结束", color: "#999999" },
] as const satisfies EnumMap;

/** Cycles of special-inspection tasks. */
export const TaskCycleTypeMap = [
  { value: "Repeatedly", label: "多次" },
  { value: "Week", label: "周" },
  { value: "Month", label: "月度" },
  { value: "Quarter", label: "季度" },
  { value: "Year", label: "年度" },
] as const satisfies EnumMap;
