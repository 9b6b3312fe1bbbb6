/** One time that somebody was on a project; dates as "yyyy-MM-dd", "" while not known. */
export interface Stay {
  inDate: string;
  outDate: string;
}

/** What is wrong with this day as the entry of a stay, if anything. */
export const entryProblem = (stays: readonly Stay[], at: number, inDate: string) =>
  (stays[at - 1]?.outDate ?? "") > inDate ? "进场时间不能小于上次退场时间" : null;

export const exitProblem = (stays: readonly Stay[], at: number, outDate: string) =>
  (stays[at]?.inDate ?? "") > outDate ? "退场时间不能小于进场时间" : null;

/** Only the last stay may still go on. */
export const areComplete = (stays: readonly Stay[]) =>
  stays.every(({ inDate, outDate }, at) => inDate && (outDate || at === stays.length - 1));

/** The latest stay as a text. */
export function stayText(stays: readonly Stay[], isOnDuty: boolean) {
  const { inDate = "", outDate = "" } = stays.at(-1) ?? {};
  return `${inDate || "未知"}~${outDate || (isOnDuty ? "至今" : "未知")}`;
}
