/** The one palette: screens and components take their colours from here. */
export const colors = {
  accent: "#35B2FF",
  icon: "#26A8EF",
  link: "#099AFF",
  white: "#FFFFFF",
  page: "#F7F7F7",
  field: "#F2F2F2",
  line: "#F2F2F2",
  title: "#191F25",
  text: "#333333",
  textSecond: "#666666",
  textHint: "#999999",
  note: "#A5A5A5",
  placeholder: "#C3C3C3",
  arrow: "#E3E3E3",
  red: "#F96452",
  badge: "#FF4A40",
  orange: "#FFA02E",
  deepOrange: "#FF8E34",
  amber: "#FFB00C",
  green: "#1DC68C",
  veil: "rgba(0, 0, 0, 0.2)",
} as const;

export const baseBlueColor = "#0091e4";
export const lightBlueColor = "#a5d8ff";
export const baseRedColor = "#f04d64";
export const baseInfoColor = "#909399";
