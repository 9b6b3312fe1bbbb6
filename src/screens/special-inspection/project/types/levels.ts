import type { Check } from "@/components/record/RecordForm";

/** A band of scores while it is edited: numbers may still be texts. */
export interface ScoreLevel {
  name: string;
  min: number | string;
  max: number | string;
}

/** Where the next level begins: where the last one ends. */
export const nextMin = (levels: readonly ScoreLevel[]) => Number(levels.at(-1)?.max) || 0;

/** What a typed upper bound becomes: nothing that is no number, and no more than 100. */
export function typedMax(text: string): string {
  const value = Number(text);
  if (text === "" || Number.isNaN(value)) return "";
  return value > 100 ? "100" : text;
}

export const levelChecks = ({ name, min, max }: ScoreLevel): Check[] => [
  [!name.trim(), "请输入等级名称！"],
  [max === "", "请输入分数！"],
  [Number(min) > Number(max), "分数最大值不能小于最小值"],
];
