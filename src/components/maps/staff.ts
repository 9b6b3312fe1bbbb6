import type { EnumMap } from "./EnumMap";

/** Sex of a staff member. */
export const SexType = [
  { value: "male", label: "男" },
  { value: "female", label: "女" },
] as const satisfies EnumMap;

/** Professional titles. */
export const Professional = [
  { value: "Professor", label: "教授级高级工程师" },
  { value: "High", label: "高级工程师" },
  { value: "Middle", label: "中级工程师" },
  { value: "Assistant", label: "助理工程师" },
  { value: "Other", label: "其他" },
] as const satisfies EnumMap;

/** Levels of education. */
export const EducationType = [
  { value: "Level_0", label: "初中以下" },
  { value: "Level_1", label: "初中" },
  { value: "Level_2", label: "高中或中专" },
  { value: "Level_3", label: "大专" },
  { value: "Level_4", label: "大学本科" },
  { value: "Level_5", label: "高硕士研究生" },
  { value: "Level_6", label: "博士及以上" },
] as const satisfies EnumMap;
