import type { EnumMap } from "./EnumMap";

/** Side-station record states. */
export const SiteStatusMap = [
  { value: "NotStart", label: "旁站未开始", color: "#35B2FF" },
  { value: "OnGoing", label: "旁站进行中", color: "#1DC68C" },
  { value: "WaitCommit", label: "待提交", color: "#FFB00C" },
  { value: "WaitAudit", label: "待审核", color: "#FF8E34" },
  { value: "Rejected", label: "已拒绝", color: "#F96452" },
  { value: "Published", label: "已通过", color: "#999" },
] as const satisfies EnumMap;

/** Machinery on site. */
export const MachineStatusMap = [
  { value: "OnSpot", label: "在场" },
  { value: "AllExit", label: "已退场" },
  { value: "PartExit", label: "部分退场" },
] as const satisfies EnumMap;

/** Results of an inspection (检验). */
export const ExamineStatusMap = [
  { value: "Ongoing", label: "检验中", color: "#ff8e34" },
  { value: "Pass", label: "合格", color: "#1dc68c" },
  { value: "NotPass", label: "不合格", color: "#f96452" },
] as const satisfies EnumMap;

/** States of an entry acceptance. */
export const EnterStatusMap = [
  { value: "WaitInspect", label: "待送检", color: "#FF9540" },
  { value: "SubmitInspect", label: "已送检", color: "#FF8E34" },
  { value: "Approve", label: "同意进场", color: "#1DC68C" },
  { value: "Reject", label: "拒绝进场", color: "#F96452" },
] as const satisfies EnumMap;

/** Kinds of goods accepted on entry. */
export const GoodsTypeMap = [
  { value: "Material", label: "材料", color: "#FFB00C" },
  { value: "Equipment", label: "设备", color: "#999999" },
  { value: "Component", label: "构配件", color: "#F96452" },
] as const satisfies EnumMap;
