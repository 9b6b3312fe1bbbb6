import type { EnumMap } from "./EnumMap";

/** Journal states. */
export const LogStatusMap = [
  { value: "WaitAccept", label: "待领取", color: "#1DC68C" },
  { value: "WaitCommit", label: "待提交", color: "#FFB00C" },
  { value: "WaitAudit", label: "待审核", color: "#FF8E34" },
  { value: "Published", label: "已发布", color: "#999999" },
  { value: "Rejected", label: "未通过", color: "#F96452" },
] as const satisfies EnumMap;

/** The step a journal waits for. */
export const LogTodoStatusMap = [
  { value: "WaitAccept", label: "领取" },
  { value: "WaitCommit", label: "提交" },
  { value: "WaitAudit", label: "审核" },
  { value: "Published", label: "已发布" },
  { value: "Rejected", label: "未通过" },
] as const satisfies EnumMap;

/** Audit states of phase-work documents. */
export const LogStatusSectionMap = [
  { value: "WaitAudit", label: "待审核", color: "#FFB00C" },
  { value: "Published", label: "通过", color: "#1DC68C" },
  { value: "Rejected", label: "不通过", color: "#F96452" },
  { value: "Archived", label: "已归档", color: "#F96452" },
] as const satisfies EnumMap;

/** States of phase-work documents. */
export const SectionStatusMap = [
  { value: "WaitAudit", label: "审批中", color: "#FF8E34" },
  { value: "Published", label: "审批通过", color: "#2BC69D" },
  { value: "Rejected", label: "审批不通过", color: "#F96452" },
  { value: "Archived", label: "已归档", color: "#FFB00C" },
  { value: "Draft", label: "未审批", color: "#A5A5A5" },
] as const satisfies EnumMap;
