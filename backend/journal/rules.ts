/*
 * Moves journals through their states: WaitAccept, WaitCommit, WaitAudit, and then Published or
 * Rejected, from where they can be committed again. Lookups go through readJournal, and the steps
 * then check the caller's membership and the status before they change a row in place and send a
 * notice. Site records live in their own collection and are only presented as journals, so they
 * have a commit of their own. Creating a journal skips the claim, since whoever asks for it owns
 * it at once.
 */
import type { Context } from "../core/area";
import type { Database } from "../core/database";
import { now } from "../core/days";
import { notAllowed, notFound, Refusal } from "../core/errors";
import { mustBelong, seen } from "../people/rights";
import { askAuditor as askSiteAuditor } from "../side-station/notices";
import type { SiteRow } from "../side-station/records";
import { writeJournal } from "./documents";
import { askAuditor, tellVerdict } from "./notices";
import type { JournalKind, JournalRow } from "./records";
import { configId } from "./records";

/** The record sheet of a watched work, as a journal. */
const siteJournal = (site: SiteRow): JournalRow => ({
  id: site.id,
  kind: "Site",
  projectId: site.projectId,
  logRuleType: "",
  sectionId: "",
  unitEngineerId: site.unitEngineerId,
  buildOrgId: site.buildOrgId,
  date: "",
  month: "",
  week: null,
  createTime: site.startTime,
  status: site.status,
  key: site.log?.key ?? "",
  fileName: site.log?.fileName ?? "",
  acceptMemberId: "",
  acceptTime: "",
  commitMemberId: site.commitPersonId || (site.supervisorList[0] ?? ""),
  commitTime: site.commitTime,
  auditMemberId: site.auditMemberId,
  auditTime: "",
  allowOtherEdit: false,
  signatureUrl: site.signatureUrl,
});

/**
 * A site shows up among the journals only when it has a log and has reached one of these states.
 */
const isWritten = (site: SiteRow) =>
  Boolean(site.log) && ["WaitCommit", "WaitAudit", "Published", "Rejected"].includes(site.status);

/**
 * For "Site" the rows are built anew on each call, so a change to one doesn't reach the stored
 * site. The other kinds come from the journals collection itself.
 */
export const journalsOf = (db: Database, projectId: string, kind: JournalKind): JournalRow[] =>
  kind === "Site"
    ? db
        .of("sites")
        .filter((site) => site.projectId === projectId && isWritten(site))
        .map(siteJournal)
    : db.of("journals").filter((row) => row.projectId === projectId && row.kind === kind);

/** Nothing for one that is gone. */
export function readJournal(id: string, kind: JournalKind, context: Context) {
  const site = kind === "Site" ? context.db.of("sites").get(id) : undefined;
  const journal = seen(site ? siteJournal(site) : context.db.of("journals").get(id), context);
  // An id of another kind counts as not found: a week's journal that is asked for as "Day" gives
  // null.
  return journal?.kind === kind ? journal : null;
}

/**
 * For steps that can't go on without a journal; it turns readJournal's null into a refusal.
 */
function journalOf(...asked: Parameters<typeof readJournal>): JournalRow {
  const journal = readJournal(...asked);
  if (!journal) throw notFound("日志");
  return journal;
}

/**
 * These are the two states in which the writer holds the journal: before the first commit, and
 * after a rejection.
 */
const isOpen = ({ status }: { status: string }) => status === "WaitCommit" || status === "Rejected";

/** The journal, when the caller has claimed it and it isn't with its auditor. */
export function ownJournal(id: string, kind: JournalKind, context: Context) {
  const journal = journalOf(id, kind, context);
  // Ownership is checked before the state, so another member is told of the missing right whatever
  // the status is.
  if (mustBelong(journal.projectId, context).id !== journal.acceptMemberId) throw notAllowed();
  if (!isOpen(journal)) throw new Refusal("WRONG_STATE", "日志当前状态不可修改");
  return journal;
}

export function claim(id: string, kind: JournalKind, context: Context) {
  const journal = journalOf(id, kind, context);
  // Only the first claim succeeds, because it moves the status on to WaitCommit. The row itself is
  // changed, and that is what stores the claim.
  if (journal.status !== "WaitAccept") throw new Refusal("WRONG_STATE", "日志已被领取");
  const acceptMemberId = mustBelong(journal.projectId, context).id;
  return Object.assign(journal, { acceptMemberId, acceptTime: now(), status: "WaitCommit" });
}

function auditorOf(id: string, projectId: string, { db }: Context) {
  const auditor = db.of("members").get(id);
  // An unknown id gives undefined here, so the one comparison refuses both a missing member and a
  // member of another project.
  if (auditor?.projectId !== projectId) throw new Refusal("NO_AUDITOR", "请选择审批人");
  return auditor.id;
}

export function commit(id: string, auditorId: string, kind: JournalKind, context: Context) {
  const journal = ownJournal(id, kind, context);
  // The new values are worked out before any is assigned, so a refused auditor leaves the journal
  // as it was. Clearing auditTime removes the time of an earlier rejection.
  Object.assign(journal, {
    auditMemberId: auditorOf(auditorId, journal.projectId, context),
    auditTime: "",
    commitMemberId: journal.acceptMemberId,
    commitTime: now(),
    status: "WaitAudit",
  });
  // This has to follow the assignment, as the notice goes to the journal's auditMemberId.
  askAuditor(context.db, journal);
  return journal;
}

export function commitSiteLog(id: string, auditorId: string, context: Context) {
  const site = context.db.of("sites").get(id);
  const journal = journalOf(id, "Site", context);
  // Until someone has committed the site, commitMemberId falls back to its first supervisor, who
  // may therefore make the first commit.
  if (mustBelong(journal.projectId, context).id !== journal.commitMemberId) throw notAllowed();
  if (!site || !isOpen(site)) throw new Refusal("WRONG_STATE", "旁站记录当前状态不可提交");
  // The site row is what has to change here; the journal above is merely a copy made from it.
  Object.assign(site, {
    auditMemberId: auditorOf(auditorId, journal.projectId, context),
    commitPersonId: journal.commitMemberId,
    commitTime: now(),
    isCommit: true,
    status: "WaitAudit",
  });
  askSiteAuditor(context.db, site);
  // Built again, because the earlier copy still holds the status and auditor from before the
  // commit.
  return siteJournal(site);
}

interface Verdict {
  id: string;
  isPass?: boolean;
  signatureUrl?: string;
}

export function audit(
  { id, isPass, signatureUrl = "" }: Verdict,
  kind: JournalKind,
  context: Context,
) {
  const journal = journalOf(id, kind, context);
  if (mustBelong(journal.projectId, context).id !== journal.auditMemberId) throw notAllowed();
  // A verdict ends WaitAudit, so a second one is refused until the journal is committed again.
  if (journal.status !== "WaitAudit") throw new Refusal("WRONG_STATE", "日志已审核");
  // A missing isPass counts as a rejection.
  const status = isPass ? "Published" : "Rejected";
  // Without a signature the default "" replaces whatever an earlier verdict left.
  Object.assign(journal, { signatureUrl, auditTime: now(), status });
  tellVerdict(context.db, journal);
  return journal;
}

interface JournalForm {
  projectId: string;
  logRuleType?: string;
  conContractSectionId?: string;
  unitEngineerId?: string;
  date?: string;
  month?: string;
  week?: number;
}

/**
 * Fills in a whole row from a sparse form and normalises it: month "2026-12" becomes "202612", and
 * a missing week becomes null. The row starts unclaimed, so the caller adds acceptMemberId or
 * overrides the status.
 */
export const newJournal = (kind: JournalKind, form: JournalForm): Omit<JournalRow, "id"> => ({
  kind,
  projectId: form.projectId,
  logRuleType: form.logRuleType || "Project",
  sectionId: form.conContractSectionId ?? "",
  unitEngineerId: form.unitEngineerId ?? "",
  buildOrgId: "",
  date: form.date ?? "",
  month: (form.month ?? "").replace("-", ""),
  week: form.week ?? null,
  createTime: now(),
  status: "WaitCommit",
  key: "",
  fileName: "",
  acceptMemberId: "",
  acceptTime: "",
  commitMemberId: "",
  commitTime: "",
  auditMemberId: "",
  auditTime: "",
  allowOtherEdit: false,
  signatureUrl: "",
});

/** Writes a journal on demand; it is whose who asked for it. */
export function create(form: JournalForm, kind: JournalKind, context: Context) {
  const { db } = context;
  const acceptMemberId = mustBelong(form.projectId, context).id;
  // Only an explicit false blocks the kind; a project without a configuration may still create
  // journals.
  if (db.of("logConfigs").get(configId(form.projectId, kind))?.logSwitchFlag === false) {
    throw new Refusal("LOG_OFF", "该日志已停用，无法生成");
  }
  const wanted = newJournal(kind, form);
  if (wanted.logRuleType === "Section" && !wanted.sectionId) {
    throw new Refusal("NO_SECTION", "请选择标段");
  }
  if (wanted.logRuleType === "Unit" && !wanted.unitEngineerId) {
    throw new Refusal("NO_UNIT", "请选择单位工程");
  }
  // The normalised row is compared, not the form, because stored months have no hyphen. Two week
  // journals clash when both have "202612", week 3 and the same scope; a journal of another
  // section or unit doesn't.
  const same = ["logRuleType", "sectionId", "unitEngineerId", "date", "month", "week"] as const;
  const isThere = journalsOf(db, form.projectId, kind).some((row) =>
    same.every((field) => row[field] === wanted[field]),
  );
  if (isThere) throw new Refusal("LOG_EXISTS", "该日志已存在，不可重复生成");
  // The row is inserted first because writeJournal works from the stored journal; what it returns
  // is then merged into that row. The claim is filled in here, so the creator can commit straight
  // away.
  const journal = db.of("journals").insert({ ...wanted, acceptMemberId, acceptTime: now() });
  return Object.assign(journal, writeJournal(db, journal));
}

/** Whom a project has journals of a kind approved by. */
export function auditorsOf(db: Database, projectId: string, logType: string) {
  const config = db.of("logConfigs").get(configId(projectId, logType));
  // The assigned list counts only when it is switched on and not empty. Otherwise the project's
  // members with dutyFlag are offered, so an empty list doesn't leave the choice blank.
  if (config?.isAssignAuditor && config.auditorIds.length > 0) {
    return db.of("members").getAll(config.auditorIds);
  }
  return db.of("members").filter((member) => member.projectId === projectId && member.dutyFlag);
}
