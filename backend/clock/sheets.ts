import type { FlowSheetRow } from "../approval/records";
import type { Database } from "../core/database";

/** The approvals that excuse somebody from punching. */
const absences: Record<string, string> = {
  Leave: "请假",
  OutWork: "外出",
  BusinessTrip: "出差",
};

const textOf = ({ sheetData }: FlowSheetRow, title: string) =>
  sheetData.find((item) => item.title === title)?.value ?? "";

const sheetsOf = (db: Database, staffId: string) =>
  db.of("flowSheets").filter((sheet) => sheet.staffId === staffId);

const typeOf = (db: Database, { flowAppId }: FlowSheetRow) =>
  db.of("flowApps").get(flowAppId)?.appType ?? "";

/** What excuses a staff member on a day, in the words that the day shows. */
export function absencesOn(db: Database, staffId: string, date: string): string[] {
  return sheetsOf(db, staffId).flatMap((sheet) => {
    const name = absences[typeOf(db, sheet)];
    const from = textOf(sheet, "开始时间").slice(0, 10);
    const to = textOf(sheet, "结束时间").slice(0, 10) || from;
    return name && sheet.status === "Approved" && from <= date && date <= to ? [name] : [];
  });
}

/** The requests to make up for a card, by the card's id; one called off leaves the card as it was. */
export const repliesOf = (db: Database, staffId: string) =>
  new Map(
    sheetsOf(db, staffId)
      .filter((sheet) => sheet.status !== "Cancel" && typeOf(db, sheet) === "Card")
      .map((sheet) => [textOf(sheet, "recordId"), sheet]),
  );
