/*
 * Turns a sheet into messages. `tell` sends a notice to staff members, looking up the account of
 * each, while `sendPrint` takes a user id, writes the sheet into a Word file, stores it and sends
 * it to that user. Both start from the same title, the submitter's name joined to the
 * application's.
 */
import { wordFile } from "../console/wordFile";
import type { Database } from "../core/database";
import { store } from "../files/store";
import { notify } from "../messaging/notify";
import type { FlowSheetRow } from "./records";

const titleOf = (db: Database, { staffId, flowAppId }: FlowSheetRow) =>
  `${db.of("staffs").get(staffId)?.name ?? ""}的${db.of("flowApps").get(flowAppId)?.name ?? ""}`;

/** Tells people of the company how a sheet stands; those without an account hear nothing. */
export function tell(db: Database, sheet: FlowSheetRow, staffIds: string[], state: string) {
  const title = titleOf(db, sheet);
  for (const id of staffIds) {
    const userId = db.of("staffs").get(id)?.userId;
    if (!userId) continue;
    // A title that already ends in 申请 loses it first, so 用章申请 becomes 用章申请已通过 and the word is not
    // doubled.
    notify(db, userId, {
      type: "CompanyWorkflow",
      msgName: "审批",
      title: `申请${state}`,
      content: `${title.replace(/申请$/, "")}申请${state}`,
      keyId: sheet.id,
      companyId: sheet.companyId,
    });
  }
}

const states = {
  Approving: "审批中",
  Approved: "审批通过",
  Reject: "审批拒绝",
  Cancel: "撤销申请",
};

/** Writes the sheet down as a document, and sends it to whoever wants to print it. */
export function sendPrint(db: Database, sheet: FlowSheetRow, userId: string) {
  const title = titleOf(db, sheet);
  // Hidden values such as `unitType` are left out, and so are pictures and files. A log without a
  // comment gives a shorter line.
  const lines = [
    title,
    `审批编号：${sheet.sheetNumber}`,
    `审批状态：${states[sheet.status]}`,
    ...sheet.sheetData
      .filter(({ inputType }) => !["Hidden", "Picture", "File"].includes(inputType))
      .map((item) => `${item.title}：${item.value}`),
    ...sheet.auditLogs.map(({ auditTime, auditorId, comment }) =>
      [auditTime, db.of("staffs").get(auditorId)?.name, comment].filter(Boolean).join(" "),
    ),
  ];
  const fileName = `${title}审批单.docx`;
  // The sheet's id keeps equal titles apart.
  const fileKey = `approvals/${sheet.id}/${fileName}`;
  const content = wordFile(lines);
  store.put(fileKey, content);
  const file = { fileName, fileKey, fileSize: content.length };
  notify(db, userId, { type: "File", msgName: "文件下载", ...file });
}
