/*
 * Builds the queries and mutations for six kinds of journals out of name stems, and joins them
 * with handwritten ones for personal logs and log settings. reads and changes each return a set of
 * operations for one kind, which are flattened into pairs and spread into the area below. The
 * rules for claiming, committing and auditing are called from there, while the resolvers under
 * types turn the ids and file keys on a row into members, sections and links.
 */
import { type AreaPart, type Context, defineArea, defineFields } from "../core/area";
import { type Pageable, pageOf } from "../core/collection";
import type { Database } from "../core/database";
import { auditRows as auditedDocs } from "../documents/postDocs";
import { store } from "../files/store";
import { seen } from "../people/rights";
import { mayManageProject } from "../project/rights";
import { periodOf, titleOf, writeJournal, writePersonLog } from "./documents";
import { commitPersonLog, hasLogOf, listPersonLogs, ownPersonLog, savePersonLog } from "./personal";
import {
  configId,
  type JournalKind,
  type JournalRow,
  type LogConfigRow,
  type PersonLogRow,
} from "./records";
import {
  audit,
  auditorsOf,
  claim,
  commit,
  commitSiteLog,
  create,
  journalsOf,
  ownJournal,
  readJournal,
} from "./rules";
import { seedJournals } from "./seed";

type Operations = NonNullable<AreaPart["query"]>;

/** What the names of each kind's operations begin with. */
const stems: Record<JournalKind, string> = {
  Day: "projectSupervisorDayLog",
  Week: "projectSuperviseWeekLog",
  Month: "projectSuperviseMonthLog",
  Patrol: "projectSupervisorPatrolLog",
  Security: "projectSupervisorSecurityLog",
  Site: "projectWorkSuperviseLog",
};

/**
 * The order of the stems is also the order in which getProjectWaitAuditLogs groups its rows.
 */
const kinds = Object.keys(stems) as JournalKind[];

interface Range {
  projectId: string;
  startDate?: string;
  endDate?: string;
  pageable?: Pageable;
}

/** What nobody has committed yet stands before the newest commit. */
const newestCommit = "isOpen|desc,commitTime|desc,createTime|desc";

/**
 * A journal is listed when its period touches the range, not only when it lies within it. A week
 * from 2024-05-13 to 2024-05-19 stays for a startDate of 2024-05-15 and drops out for an endDate
 * of 2024-05-12. A missing bound leaves that side open.
 */
function listJournals({ projectId, startDate, endDate, pageable }: Range, kind: JournalKind) {
  return ({ db }: Context) => {
    const rows = journalsOf(db, projectId, kind)
      .filter((row) => {
        // Site records are placed by their day of creation instead of a period.
        const [first, last] = kind === "Site" ? [row.createTime, row.createTime] : periodOf(row);
        const isBefore = startDate && last.slice(0, 10) < startDate;
        return !isBefore && (!endDate || first.slice(0, 10) <= endDate);
      })
      .map((row) => ({ ...row, isOpen: row.commitTime ? 0 : 1 }));
    // Only this one order is replaced; it relies on the isOpen added to the copied rows above,
    // which is 1 until there is a commitTime. Other orders go to pageOf as they came.
    const order = pageable?.order === "commitTime|desc" ? newestCommit : pageable?.order;
    return pageOf(rows, { ...pageable, order });
  };
}

interface Auditor {
  projectId: string;
  auditMemberId: string;
}

/**
 * Gives the journals of one kind that name this auditor and stand in one of the states, newest
 * first. The rows are copies, so logId, type and title don't reach the stored journals.
 */
function auditRows(
  { db }: Context,
  { projectId, auditMemberId }: Auditor,
  kind: JournalKind,
  states: string[],
) {
  return journalsOf(db, projectId, kind)
    .filter((row) => row.auditMemberId === auditMemberId && states.includes(row.status))
    .sort((a, b) => b.createTime.localeCompare(a.createTime))
    .map((row) => ({ ...row, logId: row.id, type: kind, title: titleOf(row) }));
}

const WAITING = ["WaitAudit"];
/**
 * A rejected journal counts as dealt with, just like a published one.
 */
const DONE = ["Published", "Rejected"];

/**
 * Cutting the first letter off the stem lets the name go on with a capital: Day gives
 * getProjectSupervisorDayLog, and an added s names the list. The audit lists have shorter names,
 * getSupervisorWaitAuditLogs for Day and getWeekWaitAuditLogs for Week.
 */
function reads(kind: JournalKind): Operations {
  const one = `getP${stems[kind].slice(1)}`;
  const audits = `get${kind === "Day" ? "Supervisor" : kind}`;
  return {
    [one]: ({ id }, context) => readJournal(id, kind, context),
    [`${one}s`]: (range, context) => listJournals(range, kind)(context),
    [`${audits}WaitAuditLogs`]: (who, context) => auditRows(context, who, kind, WAITING),
    [`${audits}CompletedLogs`]: (who, context) => auditRows(context, who, kind, DONE),
  };
}

/**
 * Builds the operations that change one kind. Most names are the stem with an ending, but some
 * kinds depart from that, so a changed stem or condition renames what clients call.
 */
function changes(kind: JournalKind): Operations {
  const stem = stems[kind];
  const isReport = kind === "Week" || kind === "Month";
  const letsOthersEdit = kind === "Day" || isReport;
  // Day gives projectWorkSuperviseLogSync, Week gives projectWorkSuperviseWeekLogSync, and Patrol
  // keeps its stem in projectSupervisorPatrolLogSync.
  const sync = letsOthersEdit
    ? `projectWorkSupervise${isReport ? kind : ""}LogSync`
    : `${stem}Sync`;
  const remove = kind === "Day" ? "projectWorkSuperviseLogDelete" : `${stem}Delete`;
  return {
    [`${stem}Create`]: ({ form }, context) => create(form, kind, context),
    [`${stem}Accept`]: ({ id }, context) => claim(id, kind, context),
    [`${stem}Commit`]: ({ id, auditMemberId }, context) => commit(id, auditMemberId, kind, context),
    [`${stem}Audit`]: (verdict, context) => audit(verdict, kind, context),
    // Writes the document anew from the present records and points the journal at the new key and
    // fileName.
    [sync]: ({ id }, context) => {
      const journal = ownJournal(id, kind, context);
      Object.assign(journal, writeJournal(context.db, journal));
      return true;
    },
    // ownJournal runs before the delete, so an id it refuses removes nothing.
    [remove]: ({ id }, context) =>
      context.db.of("journals").delete(ownJournal(id, kind, context).id),
    ...(letsOthersEdit && {
      // Exists for Day, Week and Month only; for the other kinds the spread adds nothing.
      [`${stem}AllowOtherEdit`]: ({ id, isAllow }, context) =>
        Object.assign(ownJournal(id, kind, context), { allowOtherEdit: isAllow }),
    }),
  };
}

/**
 * An empty key means that there is no document, and the answer is null. The file's address is
 * encoded because it travels as a parameter inside another address.
 */
const fileOf = ({ key, fileName }: { key: string; fileName: string }, origin: string) =>
  key
    ? {
        uri: key,
        fileType: "Other",
        fileName,
        previewUri: `${origin}/console/preview?file=${encodeURIComponent(store.urlOf(key))}`,
      }
    : null;

const member = (db: Database, id: string) => db.of("members").get(id) ?? null;

const rowFields = defineFields({
  // Joins the organisation with the name of the row's section. Either may be missing: a section
  // alone gives an object with just sectionName, and null comes back only when neither is found.
  buildOrg: (row: JournalRow, _, { db }) => {
    const sectionName = db.of("sections").get(row.sectionId)?.sectionName;
    const org = db.of("projectOrgs").get(row.buildOrgId);
    return org || sectionName ? { ...org, sectionName } : null;
  },
  commitMember: (row: JournalRow, _, { db }) => member(db, row.commitMemberId),
});
const claimFields = defineFields({
  acceptMember: (row: JournalRow, _, { db }) => member(db, row.acceptMemberId),
});
const { buildOrg, commitMember } = rowFields;
/**
 * Shared by the journal types, with claimFields added for those that also show who accepted the
 * journal.
 */
const logFields = defineFields({
  buildOrg,
  auditMember: (row: JournalRow, _, { db }) => member(db, row.auditMemberId),
  file: (row: JournalRow, _, { origin }) => fileOf(row, origin),
});
const conContract = (row: JournalRow, _: object, { db }: Context) =>
  db.of("sections").get(row.sectionId) ?? null;
/**
 * The same resolver under a second field name, which several types below carry.
 */
const cmomitMember = commitMember;

const audited = kinds.flatMap((kind) => Object.entries(reads(kind)));
/**
 * Site has to stay out: its stem would yield projectWorkSuperviseLogSync and
 * projectWorkSuperviseLogDelete, the names Day already uses, and the later pair would win in
 * Object.fromEntries.
 */
const changed = kinds
  .filter((kind) => kind !== "Site")
  .flatMap((kind) => Object.entries(changes(kind)));

export default defineArea({
  after: ["people", "project", "patrol", "problems", "side-station"],
  seed: seedJournals,

  query: {
    ...Object.fromEntries(audited),
    // Journals come grouped by kind, newest first within each, and the documents from auditedDocs
    // follow them; the whole isn't sorted again.
    getProjectWaitAuditLogs: (who, context) => [
      ...kinds.flatMap((kind) => auditRows(context, who, kind, WAITING)),
      ...auditedDocs(who, false, context),
    ],
    getProjectPersonDayLog: ({ id }, context) => seen(context.db.of("personLogs").get(id), context),
    getProjectPersonDayLogs: (filter, context) => listPersonLogs(filter, context),
    checkDayLogsByDate: (like, context) => hasLogOf(context, like),
  },

  mutation: {
    ...Object.fromEntries(changed),
    // The commit for Site, which gets no generated mutations.
    projectWorkSuperviseLogCommit: ({ id, auditMemberId }, context) =>
      commitSiteLog(id, auditMemberId, context),
    projectPersonalLogSave: ({ form }, context) => savePersonLog(form, context),
    projectPersonalLogCommit: ({ form }, context) => commitPersonLog(form, context),
    // Writes the file again from the log as it is stored and puts the new key on it.
    projectPersonalLogRecreate: ({ id }, context) => {
      const log = ownPersonLog(id, context);
      return Object.assign(log, writePersonLog(context.db, log));
    },
    projectPersonalLogDelete: ({ id }, context) =>
      context.db.of("personLogs").delete(ownPersonLog(id, context).id),
    projectLogConfigEdit: ({ projectId, config }, context) => {
      // Has to come before the update, so that a refusal leaves the settings untouched. The row to
      // update is found by the project and logType together, which gives each kind of log its own
      // settings.
      const project = mayManageProject(projectId, context);
      context.db.of("logConfigs").update(configId(projectId, config.logType), config);
      return project;
    },
  },

  types: {
    DayLog: { ...logFields, ...claimFields, conContract },
    PatrolLog: { ...logFields, ...claimFields, conContract, cmomitMember },
    WeekLog: { ...logFields, ...claimFields, cmomitMember },
    MonthLog: { ...logFields, ...claimFields, cmomitMember },
    SheetLog: { ...logFields, commitMember, cmomitMember },
    AuditLog: { ...rowFields, ...claimFields },
    WaitingLog: { buildOrg, commitMember },
    PersonDayLog: {
      // Personal logs carry key and fileName as journals do, so the same helper serves them.
      file: (log: PersonLogRow, _, { origin }) => fileOf(log, origin),
    },
    LogUser: {
      avatar: ({ avatar }: { avatar: string }, _, { origin }) => store.addressOf(avatar, origin),
    },
    Project: {
      logAuditMembers: ({ id }: { id: string }, { logType }, { db }) => auditorsOf(db, id, logType),
    },
    ProjectConfig: {
      logConfigs: ({ id }: { id: string }, _, { db }) =>
        db.of("logConfigs").filter((config) => config.projectId === id),
    },
    LogConfig: {
      auditPersons: ({ auditorIds }: LogConfigRow, _, { db }) =>
        db.of("members").getAll(auditorIds),
    },
  },
});
