import type { EnumMap } from "./EnumMap";

/** Problem types. */
export const ProblemTypeMap = [
  { value: "Quality", label: "质量问题", color: "#FF8E34" },
  { value: "Security", label: "安全问题", color: "#F96452" },
  { value: "Progress", label: "进度问题", color: "#35B2FF" },
  { value: "Personnel", label: "人员问题", color: "#35B2FF" },
  { value: "Environmental", label: "环保问题", color: "#1DC68C" },
  { value: "Program", label: "程序问题", color: "#35B2FF" },
  { value: "Admin", label: "管理问题", color: "#35B2FF" },
  { value: "Other", label: "其它问题", color: "#35B2FF" },
] as const satisfies EnumMap;

/** Problem severity. */
export const ProblemSeverityMap = [
  { value: "General", label: "一般", color: "#FFB00C" },
  { value: "Severe", label: "严重", color: "#FF8E34" },
  { value: "VerySevere", label: "非常严重", color: "#F96452" },
] as const satisfies EnumMap;

/** Problem states. */
export const ProblemStatusMap = [
  { value: "Processing", label: "处理中", color: "#35B2FF" },
  { value: "Resolved", label: "已解决", color: "#A5A5A5" },
  { value: "UnusualClosed", label: "非正常关闭", color: "#F96452" },
] as const satisfies EnumMap;

/** The values and labels of ProblemStatusMap with the colours of problem lists. */
export const ProblemStatusListMap = [
  { value: "Processing", label: "处理中", color: "#FFB00C" },
  { value: "Resolved", label: "已解决", color: "#2BC69D" },
  { value: "UnusualClosed", label: "非正常关闭", color: "#F96452" },
] as const satisfies EnumMap;

/** States of the problems a special inspection generated. */
export const ProblemFinalStatusListMap = [
  { value: "Processing", label: "未解决", color: "#FFB00C" },
  { value: "Resolved", label: "已解决", color: "#2BC69D" },
  { value: "NotIssue", label: "未下发", color: "#F96452" },
] as const satisfies EnumMap;

/** The record a problem came from. */
export const ProblemSourceTypeMap = [
  { value: "Patrol", label: "巡视" },
  { value: "WorkSupervise", label: "旁站" },
  { value: "LotAccept", label: "工程验收" },
  { value: "SiteAccept", label: "进场验收" },
  { value: "ParallelInspect", label: "平行检验" },
  { value: "WitnessInspect", label: "见证检验" },
  { value: "Inspect", label: "检查" },
  { value: "DangerEngineerPatrol", label: "危大巡视" },
  { value: "CompanyInspect", label: "企业工程检查评分" },
  { value: "DangerEngineerAccept", label: "危大工程验收" },
  { value: "ProjectSpecialInspect", label: "专项检查" },
] as const satisfies EnumMap;

/** Handling measure of a problem (措施类型). */
export const DealTypeNewMap = [
  { value: "Correction", label: "现场纠正" },
  { value: "Report", label: "书面整改" },
  { value: "Stoppage", label: "停工" },
] as const satisfies EnumMap;

/** Older handling ways of a problem. */
export const DealTypeMap = [
  { value: "None", label: "无" },
  { value: "Oral", label: "口头" },
  { value: "Notice", label: "通知单" },
  { value: "Meeting", label: "会议" },
  { value: "Other", label: "其它" },
] as const satisfies EnumMap;

/** Kinds of a quality problem. */
export const qualityTypeMap = [
  { value: "Material", label: "材料", color: "#ffb00c" },
  { value: "Crafts", label: "工艺", color: "#1DC68C" },
  { value: "Model", label: "实体", color: "#999" },
  { value: "Other", label: "其他", color: "#999" },
] as const satisfies EnumMap;

/** Two problem types (quality, safety). */
export const HiddenDangerLevelMap = [
  { value: "Quality", label: "质量问题" },
  { value: "Security", label: "安全问题" },
] as const satisfies EnumMap;

/** Record kind to a problem label. */
export const sourceTypeMap = [
  { value: "Patrol", label: "材料问题" },
  { value: "LotAccept", label: "实体问题" },
  { value: "SiteAccept", label: "其他问题" },
  { value: "ParallelInspect", label: "其他问题" },
  { value: "WitnessInspect", label: "其他问题" },
  { value: "Inspect", label: "其他问题" },
] as const satisfies EnumMap;
