import { holidayName } from "../approval/attendance";
import { type FlowSheetRow, textOf } from "../approval/records";
import type { Database } from "../core/database";

/** Something that bears on attendance and that somebody has asked for. */
export interface Application {
  type: string;
  /** Of a leave, its kind. */
  holidayId: string;
  name: string;
  /** Days, both included. */
  from: string;
  to: string;
  amount: number;
  unit: "天" | "小时";
  isApproved: boolean;
}

const kinds: Record<string, string> = {
  Leave: "请假",
  OverTime: "加班",
  OutWork: "外出",
  BusinessTrip: "出差",
  Card: "补卡",
};

function read(sheet: FlowSheetRow, type: string): Application {
  const holidayId = type === "Leave" ? textOf(sheet, "请假类型") : "";
  const from = textOf(sheet, type === "Card" ? "补卡时间点" : "开始时间").slice(0, 10);
  const isInDays = type === "BusinessTrip" || textOf(sheet, "unitType").endsWith("Day");
  return {
    name: holidayId ? holidayName(holidayId) : (kinds[type] ?? type),
    to: textOf(sheet, "结束时间").slice(0, 10) || from,
    amount: Number(textOf(sheet, "时长")) || 0,
    unit: isInDays ? "天" : "小时",
    isApproved: sheet.status === "Approved",
    type,
    holidayId,
    from,
  };
}

/** What a staff member has asked for, by the day it begins on; one called off is forgotten. */
export function applicationsOf(db: Database, staffId: string, startDate: string, endDate: string) {
  return db
    .of("flowSheets")
    .filter((sheet) => sheet.staffId === staffId && sheet.status !== "Cancel")
    .flatMap((sheet) => {
      const type = db.of("flowApps").get(sheet.flowAppId)?.appType ?? "";
      return type in kinds ? [read(sheet, type)] : [];
    })
    .filter(({ from }) => startDate <= from && from <= endDate)
    .sort((a, b) => a.from.localeCompare(b.from));
}

const WORKING_DAY = 8;

export const hoursIn = (applications: readonly Application[]) =>
  applications.reduce(
    (sum, { amount, unit }) => sum + amount * (unit === "天" ? WORKING_DAY : 1),
    0,
  );

/** "2天", "4小时", or both where the units differ; nothing when there was none. */
export function durationOf(applications: readonly Application[]) {
  const sum = (wanted: string) =>
    applications.reduce((total, { amount, unit }) => total + (unit === wanted ? amount : 0), 0);
  const parts = (["天", "小时"] as const).map((unit) => [sum(unit), unit] as const);
  return (
    parts
      .filter(([amount]) => amount > 0)
      .map(([amount, unit]) => `${amount}${unit}`)
      .join("") || null
  );
}
