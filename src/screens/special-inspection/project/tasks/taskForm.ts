/*
 * Turns an inspection type into the fields of the task form and says what is wrong with them. The
 * form holds plain texts for dates, with an empty text for one not chosen, so missing values are
 * replaced here.
 */
import type { Check } from "@/components/record/RecordForm";
import { isBackwards } from "@/core/utils/periods";
import type { ChoiceItem } from "@/screens/pickers/commonPageParams";
import type { InspectType } from "../types/ProjectSpecialInspectStore";
import { toChoices } from "../types/typeForm";

export interface TaskFields {
  startDate: string;
  /**
   * May stay empty: no check demands an end date.
   */
  endDate: string;
  checkers: readonly ChoiceItem[];
}

/** A new task starts with those who usually check; an existing one with what it has. */
export function toTaskFields({ baseInfo, nearlyTask }: InspectType, isEdit: boolean): TaskFields {
  if (!isEdit) return { startDate: "", endDate: "", checkers: toChoices(baseInfo?.checkers) };
  return {
    startDate: nearlyTask?.startDate ?? "",
    endDate: nearlyTask?.endDate ?? "",
    checkers: toChoices(nearlyTask?.baseInfo?.checkers),
  };
}

/**
 * The first part of each pair is true when the field is wrong. With no start date and no
 * participants, the first and third pairs both report a problem.
 */
export const taskChecks = ({ startDate, endDate, checkers }: TaskFields): Check[] => [
  [!startDate, "请选择开始时间！"],
  [isBackwards(startDate, endDate), "开始时间不能大于结束时间"],
  [checkers.length === 0, "请选择参与人！"],
];
