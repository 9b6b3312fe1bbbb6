import type { Check } from "@/components/record";
import { isBackwards } from "@/core/utils/periods";

/** One time that somebody was on a project; dates as "yyyy-MM-dd", "" while not known. */
export interface Stay {
  inDate: string;
  outDate: string;
}

/** Only the last stay may still go on; nobody leaves before coming, or comes before having left. */
export const stayChecks = (stays: readonly Stay[]): Check[] => [
  [
    stays.some(({ inDate, outDate }, at) => !inDate || (!outDate && at < stays.length - 1)),
    "请完善进退场时间",
  ],
  [stays.some(({ inDate, outDate }) => isBackwards(inDate, outDate)), "退场时间不能小于进场时间"],
  [
    stays.some(({ inDate }, at) => isBackwards(stays[at - 1]?.outDate, inDate)),
    "进场时间不能小于上次退场时间",
  ],
];

/** The latest stay as a text. */
export function stayText(stays: readonly Stay[], isOnDuty: boolean) {
  const { inDate = "", outDate = "" } = stays.at(-1) ?? {};
  return `${inDate || "未知"}~${outDate || (isOnDuty ? "至今" : "未知")}`;
}
