import { readableStaff } from "../attendance-statistics/scope";
import type { Context } from "../core/area";
import type { Database } from "../core/database";
import { now } from "../core/days";
import { notAllowed, notFound, Refusal } from "../core/errors";
import { staffOf } from "../people/rights";
import { staffWith } from "../people/staffWith";
import { sheetNodes } from "./chain";
import { tell } from "./notices";
import type { AuditLog, FlowSheetRow, SheetValue } from "./records";

const WAITS = "等待你审批";

/** The day and a running number. */
export const numberOf = (db: Database, time: string) =>
  `${time.slice(0, 10).replaceAll("-", "")}${String(db.of("flowSheets").all().length + 1).padStart(5, "0")}`;

export const todoOf = ({ status, nodes, at }: FlowSheetRow) =>
  status === "Approving" ? (nodes[at]?.todoIds ?? []) : [];

export const waitsFor = (sheet: FlowSheetRow, staffId: string) => todoOf(sheet).includes(staffId);

/** Who gets a copy: whom the submitter chose, and whom the steps so far name. */
export const copiesOf = ({ copyIds, nodes }: FlowSheetRow) => [
  ...new Set([...nodes.flatMap((node) => node.copyIds), ...copyIds]),
];

/**
 * Applying, applying again and cancelling are logged too but are no decisions, so a submitter
 * doesn't count as an auditor. Logs outlive a new application, so earlier decisions still count.
 */
export const hasDecided = ({ auditLogs }: FlowSheetRow, staffId: string) =>
  auditLogs.some(
    ({ auditorId, status }) =>
      auditorId === staffId && ["Approved", "Rejected", "Transfer"].includes(status),
  );

/** Writes a decision down, and moves the sheet on. */
export function decide(sheet: FlowSheetRow, log: AuditLog) {
  sheet.auditLogs.push(log);
  const node = sheet.nodes[sheet.at];
  if (log.status === "Rejected") sheet.status = "Reject";
  // A transfer is only logged here, and a rejection leaves `at` where it is.
  if (log.status !== "Approved" || !node) return;
  // "And" strikes out just this approver, so two of three remain and the step stays; "Or" is
  // settled by the first approval.
  node.todoIds = node.auditType === "And" ? node.todoIds.filter((id) => id !== log.auditorId) : [];
  if (node.todoIds.length > 0) return;
  sheet.at += 1;
  // With two steps `at` goes 0, 1, 2, and 2 means that none is left.
  if (sheet.at === sheet.nodes.length) sheet.status = "Approved";
}

/** A sheet, for those whom it concerns, the company's owner, and who looks after attendance. */
export function readable(id: string, context: Context) {
  const sheet = context.db.of("flowSheets").get(id);
  if (!sheet) throw notFound("审批单");
  const me = staffOf(sheet.companyId, context);
  // A staff record in the company is required of everybody, the owner included, since callers rely
  // on `me`.
  if (!me) throw notAllowed();
  // `askedIds` and the logs keep people who have decided or passed the sheet on, so they can still
  // open it.
  const concerned = [
    sheet.staffId,
    ...copiesOf(sheet),
    ...sheet.nodes.flatMap((node) => node.askedIds),
    ...sheet.auditLogs.map((log) => log.auditorId),
  ];
  const isOwner = context.db.of("companies").get(sheet.companyId)?.ownerUserId === context.userId;
  if (!isOwner && !concerned.includes(me.id)) {
    // For others, only applications with an `appType` can be opened at all. The result of
    // `readableStaff` is not used, so it can refuse only by throwing.
    if (!context.db.of("flowApps").get(sheet.flowAppId)?.appType) throw notAllowed();
    readableStaff(sheet.staffId, context);
  }
  return { sheet, me };
}

interface Decision {
  id: string;
  auditorId: string;
  comment?: string;
  attaches?: object[];
  signatureUrl?: string;
}

/** The sheet on which the asker may decide now, and what is written down of it. */
function deciding({ id, auditorId, ...said }: Decision, context: Context) {
  const { sheet, me } = readable(id, context);
  // The id comes with the request and ends up in the log, so it has to be the asker's own.
  if (auditorId !== me.id) throw notAllowed();
  if (!todoOf(sheet).includes(me.id)) throw new Refusal("NOT_YOUR_TURN", "该审批单已处理");
  // Picked one by one, so that extra arguments such as `transferId` stay out of the log.
  const { comment, attaches, signatureUrl } = said;
  const log = { auditTime: now(), auditorId, comment, attaches, signatureUrl };
  return { sheet, log };
}

export function approve(decision: Decision, context: Context) {
  const { sheet, log } = deciding(decision, context);
  const isSigned = Boolean(decision.signatureUrl);
  // Checked before `decide`, so a refusal leaves the sheet untouched.
  if (context.db.of("flowApps").get(sheet.flowAppId)?.needSignature && !isSigned) {
    throw new Refusal("NOT_SIGNED", "请签名");
  }
  const signatureMode = isSigned ? context.db.of("users").get(context.userId)?.signatureMode : null;
  // Kept because `decide` may move `at`. The next approvers are told only when the step has
  // changed; while an "And" step still waits for others, nobody is told again.
  const step = sheet.at;
  decide(sheet, { ...log, signatureMode, status: "Approved" });
  if (sheet.status === "Approved") tell(context.db, sheet, [sheet.staffId], "已通过");
  else if (sheet.at !== step) tell(context.db, sheet, todoOf(sheet), WAITS);
  return sheet;
}

export function reject(decision: Decision, context: Context) {
  const { sheet, log } = deciding(decision, context);
  // One rejection ends the sheet, even on an "And" step where others have yet to decide.
  decide(sheet, { ...log, status: "Rejected" });
  tell(context.db, sheet, [sheet.staffId], "被拒绝");
  return sheet;
}

export function transfer(decision: Decision & { transferId: string }, context: Context) {
  const { sheet, log } = deciding(decision, context);
  const [heir] = staffWith(context.db, [decision.transferId]);
  // An unknown person has no company here, and is reported like one from another company.
  if (heir?.companyId !== sheet.companyId) throw notFound("员工");
  const node = sheet.nodes[sheet.at];
  // Keeps ids in the step unique. It also refuses a transfer to oneself, as the asker is still on
  // the list.
  if (node?.todoIds.includes(heir.id)) throw new Refusal("ALREADY_THERE", "该成员已是审批人");
  decide(sheet, { ...log, status: "Transfer" });
  if (node) {
    // The heir takes over the same place, and the other approvers keep theirs.
    node.todoIds = node.todoIds.map((id) => (id === log.auditorId ? heir.id : id));
    node.askedIds.push(heir.id);
  }
  tell(context.db, sheet, [heir.id], WAITS);
  return sheet;
}

export function cancel(id: string, context: Context) {
  const { sheet, me } = readable(id, context);
  const mayCancel = context.db.of("flowApps").get(sheet.flowAppId)?.allowCancel;
  if (sheet.staffId !== me.id || !mayCancel) throw notAllowed();
  if (sheet.status !== "Approving") throw new Refusal("FINISHED", "审批已结束，无法撤销");
  // `at` stays, so the chart can show at which step the sheet was called off.
  sheet.status = "Cancel";
  sheet.auditLogs.push({
    status: "Canceled",
    auditTime: now(),
    auditorId: me.id,
  });
  return sheet;
}

interface Person {
  staffId: string;
}

interface Form {
  departmentId?: string;
  auditPersons?: Person[];
  copyPersons?: Person[];
  sheetData?: SheetValue[];
}

const idsOf = (people: Person[] = []) => people.map(({ staffId }) => staffId);

function started(form: Form, flowAppId: string, staffId: string, db: Database) {
  const app = db.of("flowApps").get(flowAppId);
  if (!app?.isEnabled) throw notFound("审批应用");
  const sheetData = form.sheetData ?? [];
  // A title that is missing from the data, an empty text and an empty list all count as blank.
  const isBlank = (title: string) =>
    ["", "[]", undefined].includes(sheetData.find((item) => item.title === title)?.value);
  const missing = app.inputs.find(
    ({ title, required, inputType }) => required && inputType !== "ExplainText" && isBlank(title),
  );
  if (missing) throw new Refusal("INCOMPLETE", missing.tip ?? `请填写${missing.title}`);
  const chosenIds = idsOf(form.auditPersons);
  return {
    departmentId: form.departmentId ?? "",
    submitTime: now(),
    status: "Approving" as const,
    copyIds: idsOf(form.copyPersons),
    nodes: sheetNodes(db, app, staffId, sheetData, chosenIds),
    at: 0,
    chosenIds,
    sheetData,
  };
}

export function create(form: Form & { companyId: string; flowAppId: string }, context: Context) {
  const { db } = context;
  const me = staffOf(form.companyId, context);
  // The application must be of the same company; an unknown one fails the comparison too.
  if (!me || db.of("flowApps").get(form.flowAppId)?.companyId !== me.companyId) throw notAllowed();
  const fields = started(form, form.flowAppId, me.id, db);
  const sheet = db.of("flowSheets").insert({
    ...fields,
    companyId: me.companyId,
    flowAppId: form.flowAppId,
    staffId: me.id,
    sheetNumber: numberOf(db, fields.submitTime),
    auditLogs: [{ status: "Apply", auditTime: fields.submitTime, auditorId: me.id }],
  });
  tell(db, sheet, todoOf(sheet), WAITS);
  return sheet;
}

export function reApply(form: Form & { id: string }, context: Context) {
  const { sheet, me } = readable(form.id, context);
  if (sheet.staffId !== me.id) throw notAllowed();
  if (sheet.status !== "Reject" && sheet.status !== "Cancel") {
    throw new Refusal("STILL_OPEN", "审批单无需重新申请");
  }
  // Must come before the changes below: if the form is refused, the old sheet and its log stay as
  // they were.
  const fields = started(form, sheet.flowAppId, sheet.staffId, context.db);
  sheet.auditLogs.push({ status: "ReApply", auditTime: fields.submitTime, auditorId: me.id });
  // Replaces the data and steps and sets `at` back to 0. The id, the sheet number and the logs are
  // not among the fields, so they survive.
  Object.assign(sheet, fields);
  tell(context.db, sheet, todoOf(sheet), WAITS);
  return sheet;
}
