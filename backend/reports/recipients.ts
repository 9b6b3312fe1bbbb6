/*
 * Reads from a report's sheet whom it is for, and notifies those people. The same list of
 * recipients also decides who may read the report.
 */
import type { Database } from "../core/database";
import { notify } from "../messaging/notify";
import type { ReportRow } from "./records";

interface Named {
  id?: string;
}

/**
 * Broken JSON or anything but a list counts as nobody, so one bad entry does not stop the others.
 */
function namedIn(value: string): Named[] {
  try {
    const list = JSON.parse(value || "[]");
    return Array.isArray(list) ? list : [];
  } catch {
    return [];
  }
}

/** The staff ids of those for whom a report is written. */
export const recipientsOf = ({ sheetData }: ReportRow) =>
  sheetData
    .filter(({ inputType }) => inputType === "ReportStaff")
    .flatMap(({ value }) => namedIn(value).flatMap(({ id }) => id ?? []));

export function tellRecipients(db: Database, report: ReportRow) {
  // The set keeps someone named in two fields from hearing twice.
  for (const staffId of new Set(recipientsOf(report))) {
    const userId = db.of("staffs").get(staffId)?.userId;
    // Skips staff without a user account, and authors who named themselves.
    if (!userId || staffId === report.staffId) continue;
    notify(db, userId, {
      type: "WorkReport",
      msgName: "工作汇报",
      title: `${report.staffName}提交了工作汇报`,
      content: db.of("reportApps").get(report.workReportId)?.name ?? "",
      keyId: report.id,
      companyId: report.companyId,
    });
  }
}
