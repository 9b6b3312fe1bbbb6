/** The kinds of company document, as they are offered. */
export const DispatchStatus = [
  { value: "Notice", label: "通知" },
  { value: "Announcement", label: "公告" },
  { value: "Bulletin", label: "通报" },
  { value: "Circular", label: "通告" },
  { value: "Motion", label: "议案" },
  { value: "Report", label: "报告" },
];
