import { type FlowSheetRow, textOf } from "../approval/records";
import type { Database } from "../core/database";

/** The approvals that excuse somebody from punching. */
const absences: Record<string, string> = {
  Leave: "请假",
  OutWork: "外出",
  BusinessTrip: "出差",
};

const sheetsOf = (db: Database, staffId: string) =>
  db.of("flowSheets").filter((sheet) => sheet.staffId === staffId);

const typeOf = (db: Database, { flowAppId }: FlowSheetRow) =>
  db.of("flowApps").get(flowAppId)?.appType ?? "";

/** A time that an approval excuses from work, in milliseconds. */
export interface Absence {
  /** In the words that the day shows. */
  name: string;
  from: number;
  to: number;
}

const HOUR = 3_600_000;

/** When a leave begins or ends: "yyyy-MM-dd hh:mm", a day, or the half of one ("+0", "+1"). */
function momentIn(text: string, isEnd: boolean): number {
  const [day = "", half] = text.slice(0, 16).split("+");
  if (day.length > 10) return new Date(day.replace(" ", "T")).getTime();
  const midnight = new Date(`${day}T00:00:00`).getTime();
  if (half === (isEnd ? "0" : "1")) return midnight + 12 * HOUR;
  // A whole day lasts as long as its shift: that of a night ends on the next.
  return isEnd ? midnight + 48 * HOUR : midnight;
}

/** What excuses a staff member on a day, or on a part of it. */
export function absencesOn(db: Database, staffId: string, date: string): Absence[] {
  return sheetsOf(db, staffId).flatMap((sheet) => {
    const name = absences[typeOf(db, sheet)];
    const start = textOf(sheet, "开始时间");
    const end = textOf(sheet, "结束时间") || start.slice(0, 10);
    const isThen = start.slice(0, 10) <= date && date <= end.slice(0, 10);
    if (!name || sheet.status !== "Approved" || !isThen) return [];
    return [{ from: momentIn(start, false), to: momentIn(end, true), name }];
  });
}

/** The requests to make up for a card, by the card's id; one called off leaves the card as it was. */
export const repliesOf = (db: Database, staffId: string) =>
  new Map(
    sheetsOf(db, staffId)
      .filter((sheet) => sheet.status !== "Cancel" && typeOf(db, sheet) === "Card")
      .map((sheet) => [textOf(sheet, "recordId"), sheet]),
  );
