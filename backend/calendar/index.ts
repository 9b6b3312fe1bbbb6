/*
 * Answers what happened in a project on a day or over a period, and keeps its supervision
 * documents and important matters. Small filter functions select rows by project and date; the
 * lists page their results, while summaryOf merely counts them, so a change to a filter shows in
 * both. Queries and mutations check the asker's rights to the project, either directly from the
 * given project id or, for a single record, after loading it to learn its project.
 */
import { type Context, defineArea } from "../core/area";
import { type Pageable, pageOf } from "../core/collection";
import { isWithin } from "../core/days";
import { notFound } from "../core/errors";
import { movesOf } from "../machinery/records";
import { memberRef } from "../people/memberRef";
import { mustBelong, seen } from "../people/rights";
import { weatherOf } from "../people/weather";
import { findPatrolDay, patrolDaysOf } from "./patrolDay";
import { type DocumentRow, type MatterRow, seedCalendar } from "./records";

interface Period {
  projectId?: string | null;
  startDate?: string | null;
  endDate?: string | null;
  pageable?: Pageable;
}

/**
 * Leaves out patrols that aren't committed. A patrol yields one entry for each work face, so one
 * with three faces counts as three wherever the length of this list is used.
 */
const patrolsOf = ({ db }: Context, period: Period) =>
  db
    .of("patrols")
    .filter(({ projectId, isCommit }) => isCommit && projectId === period.projectId)
    .filter(({ startDate }) => isWithin(startDate, period))
    .flatMap((patrol) => patrolDaysOf(db, patrol));

/**
 * A document carries the date of its own direction only, so the other field must not be consulted.
 */
const dateOf = (document: DocumentRow) =>
  document.isReceive ? document.receiveDate : document.postDate;

/**
 * Without isReceive the row's flag is compared with itself, which lets both directions through.
 * The ?? matters here: false is a real choice and keeps the posted documents only, whereas ||
 * would turn it into no choice at all.
 */
const documentsOf = ({ db }: Context, period: Period & { isReceive?: boolean | null }) =>
  db
    .of("superviseDocuments")
    .filter(({ projectId }) => projectId === period.projectId)
    .filter(({ isReceive }) => isReceive === (period.isReceive ?? isReceive))
    .filter((document) => isWithin(dateOf(document), period));

/**
 * A missing or empty date means the matters of all days. Otherwise the strings must be equal, so
 * the date has to be written as it is stored, without a time.
 */
const mattersOf = ({ db }: Context, projectId: string, date?: string | null) =>
  db
    .of("importantMatters")
    .filter((matter) => matter.projectId === projectId && (!date || matter.date === date));

/** Inspections and acceptances that were submitted, by kind. */
function countSheets({ db }: Context, day: Period) {
  // Each kind of sheet is dated by another field, so the caller passes the time: sampling for
  // inspections, entry for goods, acceptance for lots.
  const isOfDay = (sheet: { projectId: string; isCommit: boolean }, time: string) =>
    sheet.projectId === day.projectId && sheet.isCommit && isWithin(time, day);
  const inspects = db.of("inspects").filter((sheet) => isOfDay(sheet, sheet.sampleTime));
  const goods = db.of("siteAccepts").filter((sheet) => isOfDay(sheet, sheet.enterTime));
  // Splits the goods of the day, already filtered once above, into the three counts below.
  const ofType = (type: string) => goods.filter((sheet) => sheet.goods.goodsType === type).length;
  return {
    witnessNum: inspects.filter(({ inspectType }) => inspectType === "Witness").length,
    parallelNum: inspects.filter(({ inspectType }) => inspectType === "Parallel").length,
    siteAcceptNum: ofType("Material"),
    equipmentNum: ofType("Equipment"),
    componentNum: ofType("Component"),
    lotAcceptNum: db.of("lotAccepts").filter((sheet) => isOfDay(sheet, sheet.acceptTime)).length,
  };
}

/**
 * Gathers the figures of one day by running the period filters with the same date as start and
 * end. This relies on isWithin accepting any time during the end date.
 */
function summaryOf(context: Context, projectId: string, date: string) {
  const { db } = context;
  const day = { projectId, startDate: date, endDate: date };
  // Counts inspected work faces rather than patrols, and supplies three of the figures below.
  const patrols = patrolsOf(context, day).length;
  // A machine counts once however many of its moves fall on the day, because some stops at the
  // first match.
  const machines = db
    .of("machines")
    .filter((machine) => machine.projectId === projectId)
    .filter((machine) => movesOf(machine).some(({ time }) => isWithin(time, day)));
  // Drafts stay out of the count, and a problem belongs to the day it was discovered, whatever has
  // happened to it since.
  const problems = db
    .of("problems")
    .filter((problem) => problem.projectId === projectId && !problem.isDraft)
    .filter(({ discoveryTime }) => isWithin(discoveryTime, day));
  return {
    date,
    project: db.of("projects").get(projectId),
    weather: weatherOf(date),
    ...countSheets(context, day),
    meetingLogNum: db
      .of("meetings")
      .filter((meeting) => meeting.projectId === projectId && !meeting.isDelete)
      .filter(({ time }) => isWithin(time, day)).length,
    builderNum: patrols,
    buildDeviceUseNum: patrols,
    dangerSourceNum: patrols,
    buildMachineNum: machines.length,
    problemSheetNum: problems.length,
    postDocNum: documentsOf(context, { ...day, isReceive: false }).length,
    receiveDocNum: documentsOf(context, { ...day, isReceive: true }).length,
    importantMattersNum: mattersOf(context, projectId, date).length,
  };
}

/**
 * Loads a document for changing or deleting. The row has to be found first, since only it tells
 * which project the asker must belong to; an unknown id therefore ends in notFound before rights
 * are looked at.
 */
function documentOf(id: string, context: Context) {
  const document = context.db.of("superviseDocuments").get(id);
  if (!document) throw notFound("文件");
  mustBelong(document.projectId, context);
  return document;
}

/**
 * Does for matters what documentOf does for documents, with the same order of checks.
 */
function matterOf(id: string, context: Context) {
  const matter = context.db.of("importantMatters").get(id);
  if (!matter) throw notFound("重要记事");
  mustBelong(matter.projectId, context);
  return matter;
}

/**
 * The direction comes from the mutation that was called: isReceive stands after the form in the
 * spread, so a value in the form can't override it. Missing files become an empty list, as the row
 * type requires one.
 */
function addDocument(form: DocumentRow, isReceive: boolean, context: Context) {
  mustBelong(form.projectId, context);
  return context.db
    .of("superviseDocuments")
    .insert({ ...form, files: form.files ?? [], isReceive });
}

/**
 * Serves both directions. Fields the form leaves out keep their values, while a null in the form
 * overwrites what was there.
 */
const changeDocument = ({ form }: { form: DocumentRow }, context: Context) =>
  Object.assign(documentOf(form.id, context), form);

/**
 * Resolves the project of a document or a matter from the row's projectId, with null when there is
 * no such project.
 */
const project = ({ projectId }: { projectId: string }, _: unknown, { db }: Context) =>
  db.of("projects").get(projectId) ?? null;

export default defineArea({
  after: ["project", "patrol", "machinery", "inspection", "tasks"],
  seed: seedCalendar,

  query: {
    getProjectCalendar: ({ projectId, date }, context) => {
      mustBelong(projectId, context);
      return summaryOf(context, projectId, date);
    },
    getProjectPatrolDay: ({ id }, context) => {
      const patrol = findPatrolDay(context.db, id);
      // The project is known only once the entry is found. An unknown id skips the check and
      // simply gives null.
      if (patrol) mustBelong(patrol.project?.id ?? "", context);
      return patrol;
    },
    getProjectPatrolDayList: ({ query }, context) => {
      // A missing query becomes an empty project id here, so this check has to come before the
      // filters read the query's fields.
      mustBelong(query?.projectId ?? "", context);
      return pageOf(patrolsOf(context, query), query.pageable);
    },
    getProjectDocument: ({ id }, context) =>
      seen(context.db.of("superviseDocuments").get(id), context),
    getProjectDocuments: ({ query }, context) => {
      mustBelong(query?.projectId ?? "", context);
      return pageOf(documentsOf(context, query), query.pageable);
    },
    getProjectImportMatter: ({ id }, context) =>
      seen(context.db.of("importantMatters").get(id), context),
    getProjectImportMatters: ({ projectId, date, pageable }, context) => {
      mustBelong(projectId, context);
      return pageOf(mattersOf(context, projectId, date), pageable);
    },
  },

  mutation: {
    projectDocumentPostCreate: ({ form }, context) => addDocument(form, false, context),
    projectDocumentReceiveCreate: ({ form }, context) => addDocument(form, true, context),
    projectDocumentPostModify: changeDocument,
    projectDocumentReceiveModify: changeDocument,
    // Going through documentOf means an unknown id or a missing right throws before anything is
    // deleted.
    projectDocumentDelete: ({ id }, context) =>
      context.db.of("superviseDocuments").delete(documentOf(id, context).id),
    projectImportMattersCreate: ({ form }, context) => {
      mustBelong(form.projectId, context);
      return context.db.of("importantMatters").insert({ ...form, pics: form.pics ?? [] });
    },
    projectImportMattersModify: ({ form }, context) =>
      Object.assign(matterOf(form.id, context), form),
    projectImportMattersDelete: ({ id }, context) =>
      context.db.of("importantMatters").delete(matterOf(id, context).id),
  },

  types: {
    PatrolDayProblem: {
      tracker: ({ trackerId }: { trackerId?: string | null }, _, { db }) =>
        memberRef(db, trackerId),
    },
    SuperviseDocument: { project },
    ImportantMatter: {
      project: (matter: MatterRow, args, context) => project(matter, args, context),
    },
  },
});
