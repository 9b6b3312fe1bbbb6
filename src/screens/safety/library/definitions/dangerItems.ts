import type { EnumMap } from "@/components/maps/EnumMap";

/** What may happen through a danger source, and what is done against it. */
export interface DangerItem {
  /** None until its danger source has been saved. */
  id?: string;
  name: string;
  possibleAccident?: string;
  dangerLevel: string;
  controlMeasures?: string[];
  remark?: string;
}

export const DangerLevel = [
  { value: "Normal", label: "一般" },
  { value: "Important", label: "重要" },
  { value: "Significant", label: "显著" },
] as const satisfies EnumMap;

/** Records keep these texts as they are, letters included. */
export const controlMeasures = [
  "a.制定目标、指标管理方案",
  "b.制定管理程序",
  "c.培训与教育",
  "d.制定应急预案",
  "e.加强现场监督检查",
  "f.保持现有措施",
];

export const countText = (items: readonly unknown[]) => `当前存在${items.length}项隐患`;
