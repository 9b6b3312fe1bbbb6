import type { EnumMap, ValueOf } from "@/components/maps/EnumMap";

/** Why the back end wants to see the face of whoever punches; their keys are its error codes. */
export const AntiAgentCardResultType = [
  { value: "Normal", label: "正常" },
  { value: "NotOnCommonMobilePhone", label: "不在打卡常用手机上打卡" },
  { value: "MultipleAccountsUsingThisPhone", label: "有多账号使用此手机打卡" },
  { value: "MobilePhoneOfOtherColleagues", label: "其他同事的考勤常用手机" },
] as const satisfies EnumMap;

/** What was wrong, or special, with a punch. */
export const PunchStatus = [
  { value: "Earlier", label: "早退" },
  { value: "Late", label: "迟到" },
  { value: "MissCard", label: "缺卡" },
  { value: "Out", label: "外勤" },
  { value: "AbsentLate", label: "旷工迟到" },
  { value: "SeriousLate", label: "严重迟到" },
] as const satisfies EnumMap;

export const WorkDayType = [
  { value: "Monday", label: "周一" },
  { value: "Tuesday", label: "周二" },
  { value: "Wednesday", label: "周三" },
  { value: "Thursday", label: "周四" },
  { value: "Friday", label: "周五" },
  { value: "Saturday", label: "周六" },
  { value: "Sunday", label: "周天" },
] as const satisfies EnumMap;

export type AntiAgentCode = Exclude<ValueOf<typeof AntiAgentCardResultType>, "Normal">;
