import { randomUUID } from "node:crypto";
import type { Context } from "../core/area";
import { now } from "../core/days";
import { notAllowed, notFound, Refusal } from "../core/errors";
import { given } from "../core/given";
import { manages, mustBelong, seen } from "../people/rights";
import { keepProblemsOf, type ProblemForm } from "../problems/records";
import { askAuditor, tellVerdict } from "./notices";
import type { SiteRow } from "./records";
import { writeSheet } from "./sheet";

export interface SiteForm extends Partial<SiteRow> {
  problems?: ProblemForm[];
  workSuperviseTypeId?: string;
  recreateLog?: boolean;
  isSave?: boolean;
}

export function siteOf(id: string, context: Context) {
  const site = seen(context.db.of("sites").get(id), context);
  if (!site) throw notFound("旁站记录");
  return site;
}

const emptySite = (): Omit<SiteRow, "id" | "projectId"> => ({
  workSuperviseType: "",
  content: "",
  unitEngineerId: "",
  location: "",
  operation: "",
  buildOrgId: "",
  startTime: "",
  endTime: "",
  remark: "",
  weather: null,
  supervisorList: [],
  manageMan: 0,
  builderMan: 0,
  conManagerIds: [],
  workPerson: [],
  conMaterial: [],
  readyCheckPoints: [],
  processCheckPoints: [],
  attaches: [],
  log: null,
  auditMemberId: "",
  signatureUrl: "",
  status: "OnGoing",
  isCommit: false,
  commitPersonId: "",
  commitTime: "",
  shareKey: randomUUID(),
});

/** Its supervisors and the application's managers look after a record. */
function looksAfter(site: SiteRow, context: Context) {
  const member = mustBelong(site.projectId, context);
  return manages("P_0600", member, context) || site.supervisorList.includes(member.id);
}

/** A record that is with its auditor stays as it is. */
function changeable(id: string, context: Context) {
  const site = siteOf(id, context);
  if (!looksAfter(site, context)) throw notAllowed();
  if (site.status === "WaitAudit") throw new Refusal("IN_AUDIT", "旁站记录正在审核");
  return site;
}

/** Whoever begins a record answers for it until somebody commits it. */
function begin(projectId = "", context: Context) {
  const commitPersonId = mustBelong(projectId, context).id;
  return context.db.of("sites").insert({ ...emptySite(), projectId, commitPersonId });
}

/** Takes what the form holds; a field that it never set stays. */
export function saveSite(form: SiteForm, context: Context) {
  const { db } = context;
  const { id, problems = [], workSuperviseTypeId: _, recreateLog, isSave, ...fields } = form;
  const site = !id || id === "create" ? begin(form.projectId, context) : changeable(id, context);
  Object.assign(site, given(fields), { projectId: site.projectId });
  const { projectId } = site;
  const source = { projectId, sourceType: "WorkSupervise", sourceId: site.id };
  keepProblemsOf(db, { ...source, isDraft: !site.isCommit }, problems);
  if (isSave === false) {
    if (!site.log || recreateLog) site.log = writeSheet(db, site);
    if (!site.isCommit) site.status = "WaitCommit";
  }
  return site;
}

export function commitSite(form: SiteForm, auditMemberId: string | undefined, context: Context) {
  const { db } = context;
  const site = saveSite(form, context);
  const needsAudit = db.of("projectConfigs").get(site.projectId)?.siteAuditFlag === true;
  if (needsAudit && !auditMemberId) throw new Refusal("NO_AUDITOR", "请选择审批人");
  site.log ??= writeSheet(db, site);
  const problems = db.of("problems").filter((problem) => problem.sourceId === site.id);
  for (const problem of problems) {
    if (problem.sourceType === "WorkSupervise") problem.isDraft = false;
  }
  Object.assign(site, {
    isCommit: true,
    commitPersonId: mustBelong(site.projectId, context).id,
    commitTime: now(),
    auditMemberId: auditMemberId ?? "",
    status: needsAudit ? "WaitAudit" : "Published",
  });
  if (needsAudit) askAuditor(db, site);
  return site;
}

export function auditSite(
  { id, isPass, signatureUrl }: { id: string; isPass?: boolean; signatureUrl?: string },
  context: Context,
) {
  const site = siteOf(id, context);
  if (mustBelong(site.projectId, context).id !== site.auditMemberId) throw notAllowed();
  if (site.status !== "WaitAudit") throw new Refusal("NOT_IN_AUDIT", "旁站记录已审核");
  site.signatureUrl = signatureUrl ?? "";
  site.status = isPass ? "Published" : "Rejected";
  tellVerdict(context.db, site);
  return site;
}

/** Its auditor may have the record sheet written anew, too. */
export function recreateSheet(id: string, context: Context) {
  const site = siteOf(id, context);
  const isAuditor = mustBelong(site.projectId, context).id === site.auditMemberId;
  if (!isAuditor && !looksAfter(site, context)) throw notAllowed();
  site.log = writeSheet(context.db, site);
  return site.log;
}

/** Only whoever answers for a record deletes it. */
export function deleteSite(id: string, context: Context) {
  const { db } = context;
  const site = siteOf(id, context);
  if (mustBelong(site.projectId, context).id !== site.commitPersonId) throw notAllowed();
  const source = { projectId: site.projectId, sourceType: "WorkSupervise", sourceId: id };
  keepProblemsOf(db, { ...source, isDraft: true }, []);
  return db.of("sites").delete(id);
}
