import type { EnumMap } from "./EnumMap";

/** Exam question types. */
export const questionTypeMap = [
  { value: "SingleChoice", label: "单选题", color: "#FFB309" },
  { value: "MultiChoice", label: "多选题", color: "#36CFC9" },
  { value: "Judgment", label: "判断题", color: "#1DC68C" },
  { value: "Blank", label: "填空题", color: "#1DC68C" },
  { value: "ShortAnswer", label: "简答题", color: "#1DC68C" },
] as const satisfies EnumMap;

/** Exam result states. */
export const questionStatusMap = [
  { value: "NotFinish", label: "未完成" },
  { value: "Marking", label: "待阅卷" },
  { value: "Pass", label: "及格" },
  { value: "NotPass", label: "不及格" },
  { value: "Absent", label: "缺考" },
] as const satisfies EnumMap;

/** Validity periods of an exam. */
export const ExamValidPeriodTypeConstant = [
  { value: "HALF_A_YEAR", label: "半年" },
  { value: "A_YEAR", label: "一年" },
  { value: "TWO_YEARS", label: "两年" },
  { value: "THREE_YEAR", label: "三年" },
] as const satisfies EnumMap;
