/** What the approval that makes up for a missed punch begins with, wherever it is opened from. */
export const makeUpValues = (isStart: boolean | null | undefined, time = "") => [
  { title: "是否上班打卡", value: isStart ? "是" : "否" },
  { title: "补卡时间点", value: time },
];
