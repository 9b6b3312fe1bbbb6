import type { EnumMap } from "./EnumMap";

/** States of a company join application. */
export const ApplyStatusMap = [
  { value: "Approving", label: "审核中", color: "#FFB00C" },
  { value: "Approved", label: "已通过", color: "#999999" },
  { value: "Rejected", label: "已拒绝", color: "#F96452" },
  { value: "Unprocessed", label: "待审核", color: "#FFB00C" },
] as const satisfies EnumMap;

/** The channel through which a new company learned of the product. */
export const ChannelTypeMap = [
  { value: "ConstructionSupervision", label: "建设监理" },
  { value: "FriendIntroduction", label: "朋友介绍" },
  { value: "OfficialWebsite", label: "官网" },
  { value: "OfficialAccount", label: "公众号" },
  { value: "Other", label: "其他" },
] as const satisfies EnumMap;

/** Company sizes. */
export const StaffSizeMap = [
  { value: "Level_1", label: "<30" },
  { value: "Level_2", label: "30-99" },
  { value: "Level_3", label: "100-299" },
  { value: "Level_4", label: "300-1000" },
  { value: "Level_5", label: ">1000" },
] as const satisfies EnumMap;

/** Right of a project post over an application. */
export const RoleTypeMap = [
  { value: "None", label: "无" },
  { value: "Visible", label: "仅可见" },
  { value: "Manage", label: "可管理" },
] as const satisfies EnumMap;

/** States of an approval flow sheet. */
export const FlowStatusMap = [
  { value: "Approved", label: "审批通过" },
  { value: "Approving", label: "审批中" },
  { value: "Cancel", label: "撤销申请" },
  { value: "Reject", label: "审批拒绝" },
] as const satisfies EnumMap;

/** Employment kinds of a staff member. */
export const fireTypeMap = [
  { value: "FullTime", label: "全职" },
  { value: "Fntern", label: "实习" },
  { value: "Consultant", label: "顾问" },
  { value: "Epiboly", label: "外包" },
  { value: "Labor", label: "劳务" },
] as const satisfies EnumMap;

/** Probation states of a staff member. */
export const promotionTypeMap = [
  { value: "NotYetPromotion", label: "待转正" },
  { value: "Promotion", label: "已转正" },
  { value: "NoPromotion", label: "无需转正" },
] as const satisfies EnumMap;
