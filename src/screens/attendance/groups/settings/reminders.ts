/** How many minutes before work starts the user is reminded. */
export const StartReminderOptions = [
  { value: 5, label: "上班前5分钟" },
  { value: 10, label: "上班前10分钟" },
  { value: 15, label: "上班前15分钟" },
  { value: 30, label: "上班前30分钟" },
  { value: 60, label: "上班前1小时" },
];

/** How many minutes after its end. */
export const EndReminderOptions = [
  { value: 0, label: "下班时间提醒" },
  { value: 5, label: "下班后5分钟" },
  { value: 10, label: "下班后10分钟" },
  { value: 15, label: "下班后15分钟" },
  { value: 30, label: "下班后30分钟" },
  { value: 60, label: "下班后1小时" },
];
