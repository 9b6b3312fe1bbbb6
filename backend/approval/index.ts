/*
 * Declares the approval area: its queries, its mutations and the computed fields of its types.
 * Lists of sheets go through `sheetsOf`, which keeps only what the asker's own staff record is
 * involved in, while a single sheet goes through `readable`, which throws when the asker may not
 * see it. Queries about one staff member's attendance first pass the id through `mine`. Creating,
 * deciding and cancelling are left to the functions of `./sheets`, which check rights themselves.
 */
import { missedCards, replyCardsOn } from "../clock/makeUp";
import { type Context, defineArea } from "../core/area";
import { type Pageable, pageOf } from "../core/collection";
import type { Database } from "../core/database";
import { notAllowed } from "../core/errors";
import { store } from "../files/store";
import { companyFields, userFields } from "../people/fields";
import { staffOf } from "../people/rights";
import { staffWith } from "../people/staffWith";
import {
  balancesOf,
  dateType,
  durationOf,
  holidayName,
  overTimeRule,
  replyRule,
} from "./attendance";
import { nodesFor } from "./chain";
import { sendPrint } from "./notices";
import type { AuditLog, FlowAppRow, FlowSheetRow, NodeDef, SheetValue } from "./records";
import { seedApprovals } from "./seed";
import {
  approve,
  cancel,
  copiesOf,
  create,
  hasDecided,
  reApply,
  readable,
  reject,
  todoOf,
  transfer,
} from "./sheets";

interface Query {
  type?: string;
  companyId?: string;
  auditor?: { queryType?: string };
  staffName?: string;
  startTime?: string;
  endTime?: string;
  status?: string;
  flowAppId?: string;
  isFinished?: boolean;
  pageable?: Pageable;
}

/** The user's own sheets alone, whatever ids are asked for. */
function sheetsOf(query: Query, context: Context) {
  const { db } = context;
  const me = staffOf(query.companyId, context)?.id;
  // Someone without a staff record in this company gets an empty list, not an error.
  if (!me) return [];
  // One test applies, the first that matches: "Submitter", then "Copy", then an auditor query of
  // "Already". Anything else, a query without a type included, means the sheets that wait for the
  // asker now.
  const isMine = (sheet: FlowSheetRow) => {
    if (query.type === "Submitter") return sheet.staffId === me;
    if (query.type === "Copy") return copiesOf(sheet).includes(me);
    if (query.auditor?.queryType === "Already") return hasDecided(sheet, me);
    return todoOf(sheet).includes(me);
  };
  // A filter that is absent or empty lets every sheet through. `isFinished` is tested by type,
  // because false is a real choice there. The two times are compared as strings, both ends
  // included, so they must be written in the format of `submitTime`.
  const { staffName, startTime, endTime, status, flowAppId, isFinished } = query;
  return db
    .of("flowSheets")
    .filter((sheet) => sheet.companyId === query.companyId && isMine(sheet))
    .filter((sheet) => !flowAppId || sheet.flowAppId === flowAppId)
    .filter((sheet) => !status || sheet.status === status)
    .filter((sheet) => typeof isFinished !== "boolean" || isOver(sheet) === isFinished)
    .filter((sheet) => !staffName || db.of("staffs").get(sheet.staffId)?.name.includes(staffName))
    .filter((sheet) => !startTime || sheet.submitTime >= startTime)
    .filter((sheet) => !endTime || sheet.submitTime <= endTime);
}

/**
 * Rejected and cancelled sheets count as over too, not just approved ones.
 */
const isOver = ({ status }: FlowSheetRow) => status !== "Approving";

/** The record of the staff member, when it is the asker's own. */
function mine(staffId: string, { db, userId }: Context) {
  if (db.of("staffs").get(staffId)?.userId !== userId) throw notAllowed();
  // Handing the id back lets the check sit right in the arguments of the call that needs it, so
  // that call does not run when the check throws.
  return staffId;
}

/**
 * A missing staff member or account does not fail here: the name becomes "" and the address is
 * built from an empty key, so old sheets and logs can still be shown.
 */
function personOf(staffId: string, { db, origin }: Context) {
  const staff = db.of("staffs").get(staffId);
  const avatar = db.of("users").get(staff?.userId)?.avatar ?? "";
  return { staffId, staffName: staff?.name ?? "", staffAvatar: store.addressOf(avatar, origin) };
}

/**
 * An unknown id keeps its place as an empty name, so three ids with the middle one unknown give
 * two separators in a row.
 */
const namesOf = (db: Database, ids: readonly string[]) =>
  ids.map((id) => db.of("staffs").get(id)?.name ?? "").join("、");

/** The way of a sheet, from whoever asked to the end. */
function chart(sheet: FlowSheetRow, { db }: Context) {
  const states = { Approving: "Approving", Reject: "Rejected", Cancel: "Canceled" };
  // Steps before `at` are approved, the one at `at` shows how the sheet stands, and later ones
  // have not started. Three steps with `at` 1 and status "Reject" give Approved, Rejected,
  // NotStart. On full approval `at` equals the number of steps, so all of them read Approved.
  const stateOf = (index: number) => {
    if (index < sheet.at) return "Approved";
    const here = sheet.status === "Approved" ? "Approved" : states[sheet.status];
    return index === sheet.at ? here : "NotStart";
  };
  const start = { nodeStatus: "Apply", name: "发起", auditDesc: namesOf(db, [sheet.staffId]) };
  const steps = sheet.nodes.map((node, index) => ({
    nodeStatus: stateOf(index),
    name: node.name,
    auditType: node.auditType,
    auditDesc: `${node.name}：${namesOf(db, node.askedIds)}`,
    copyPersonDesc: namesOf(db, node.copyIds),
  }));
  // The closing entry is reached by approval alone; a rejected or cancelled sheet leaves it at
  // NotStart.
  const nodeStatus = sheet.status === "Approved" ? "Finished" : "NotStart";
  return [start, ...steps, { nodeStatus, name: "结束", auditDesc: "流程结束" }];
}

export default defineArea({
  after: ["people", "project"],
  seed: seedApprovals,
  behindIds: { flowApp: "flowApps" },

  query: {
    getFlowGroups: ({ companyId }, context) => {
      if (!staffOf(companyId, context)) return [];
      const apps = context.db.of("flowApps").filter((app) => app.companyId === companyId);
      // The Set keeps the first appearance of each group, so groups follow the order of the
      // applications. The id is built from company and name, and stays the same between calls.
      return [...new Set(apps.map(({ group }) => group))].map((name) => ({
        id: `${companyId}-${name}`,
        name,
        flowApps: apps.filter(({ group }) => group === name),
      }));
    },
    getWorkFlowApp: ({ id }, context) => {
      const app = context.db.of("flowApps").get(id);
      // An unknown application and one of a company the asker does not belong to both answer null.
      return app && staffOf(app.companyId, context) ? app : null;
    },
    getFlowSheets: ({ sheetQuery = {} }, context) =>
      pageOf(sheetsOf(sheetQuery, context), sheetQuery.pageable),
    getFlowSheet: ({ id }, context) => readable(id, context).sheet,
    getFlowNodes: ({ sheetId }, context) => chart(readable(sheetId, context).sheet, context),
    flowSheetPrint: ({ sheetId }, context) => {
      // Although this is a query, it stores a file and sends a message. `readable` runs first, as
      // an argument, so a refusal leaves neither behind.
      sendPrint(context.db, readable(sheetId, context).sheet, context.userId);
      return true;
    },

    getStaffHolidayBalanceList: ({ staffId }, context) =>
      balancesOf(context.db, mine(staffId, context)),
    calculateDurationNew: (span) => durationOf(span),
    getDateType: ({ date }) => dateType(date),
    getStaffOverTimeRule: () => overTimeRule,
    // Only `id` and `company` depend on the argument; the other values are the same for every
    // company.
    getCompanyAttendanceConfig: ({ companyId }, { db }) => ({
      id: `attendance-${companyId}`,
      company: db.of("companies").get(companyId),
      phoneNum: 1,
      overTimeUnit: "Hour",
      overTimeConvertHours: 8,
    }),
    // Cut to 16 characters, which is down to the minute; "" when no card is missed.
    getStaffNearlyMissCardTime: ({ staffId }, context) =>
      missedCards(context.db, mine(staffId, context))[0]?.cardTime.slice(0, 16) ?? "",
    // The cards of the whole day are fetched, and the sort only moves the wanted one to the front.
    // It compares by prefix because the time asked for may be cut to the minute, as the query
    // above returns it.
    getStaffReplyCards: ({ staffId, cardTime }, context) =>
      replyCardsOn(context.db, mine(staffId, context), cardTime.slice(0, 10))
        // The one that was asked for comes first.
        .sort(
          (a, b) =>
            Number(b.cardTime.startsWith(cardTime)) - Number(a.cardTime.startsWith(cardTime)),
        ),
    getStaffCardReplyRuleInfo: ({ staffId, date }, context) =>
      replyRule(context.db, mine(staffId, context), date),
  },

  mutation: {
    flowSheetNodes: ({ flowAppId, sheetData }, context) => {
      // Works on form data that belongs to no stored sheet yet, and stores nothing itself.
      // Strangers and unknown applications get an empty list.
      const app = context.db.of("flowApps").get(flowAppId);
      return app && staffOf(app.companyId, context) ? nodesFor(app, sheetData ?? []) : [];
    },
    // Unpacked here because `create`, `reApply` and `cancel` take the form or the id itself, while
    // the three decisions take the arguments as they come.
    flowSheetCreate: ({ flowSheet }, context) => create(flowSheet, context),
    flowSheetReApply: ({ flowSheet }, context) => reApply(flowSheet, context),
    flowSheetApprove: approve,
    flowSheetReject: reject,
    flowSheetTransfer: transfer,
    flowSheetCancel: ({ id }, context) => cancel(id, context),
  },

  types: {
    FlowApp: {
      flowDefinition: ({ isFree, nodeDefs }: FlowAppRow) => ({ isFree, nodeDefs }),
    },
    FlowNodeDef: {
      auditPersons: ({ staffIds }: NodeDef, _, { db }) => staffWith(db, staffIds),
      copyPersons: ({ copyIds = [] }: NodeDef, _, context) =>
        copyIds.map((id) => personOf(id, context)),
    },
    ApproverUser: { avatar: userFields.avatar },
    SheetCompany: { myStaff: companyFields.myStaff },
    FlowSheet: {
      staffName: (sheet: FlowSheetRow, _, context) => personOf(sheet.staffId, context).staffName,
      staffAvatar: (sheet: FlowSheetRow, _, context) =>
        personOf(sheet.staffId, context).staffAvatar,
      // Undefined when no department matches, which can happen because `started` stores "" if the
      // form names none.
      departmentName: (sheet: FlowSheetRow, _, { db }) =>
        db.of("departments").get(sheet.departmentId)?.name,
      isFinished: isOver,
      isDelete: () => false,
      // These are the approvers that the submitter picked, not the people of the steps.
      auditPersons: (sheet: FlowSheetRow, _, context) =>
        sheet.chosenIds.map((id) => personOf(id, context)),
      copyPersons: (sheet: FlowSheetRow, _, context) =>
        copiesOf(sheet).map((id) => personOf(id, context)),
      currentNode: (sheet: FlowSheetRow, _, { db }) => {
        const node = sheet.nodes[sheet.at];
        // Both checks count: after full approval there is no step at `at`, but after a rejection
        // or a cancellation `at` still points to the step where it stopped.
        if (!node || isOver(sheet)) return null;
        const todoPersons = node.todoIds.map((id) => db.of("staffs").get(id));
        return { name: node.name, auditType: node.auditType, todoPersons };
      },
    },
    SheetData: {
      // The form sends a leave type by its id; people read its name.
      value: ({ title, value }: SheetValue) => (title === "请假类型" ? holidayName(value) : value),
    },
    FlowAuditLog: {
      auditorName: (log: AuditLog, _, context) => personOf(log.auditorId, context).staffName,
      auditorAvatar: (log: AuditLog, _, context) => personOf(log.auditorId, context).staffAvatar,
    },
  },
});
