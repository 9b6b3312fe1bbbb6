/*
 * Runs the inspections a project makes by itself. A type fixes the template and the levels;
 * starting a task gives each checker a record with the template's items, and ending it adds one
 * summary to the same table. Checkers save and submit through saveRecord, which keeps answers in
 * the record but problems in the shared problems table, tied to it by source type and record id. A
 * summary's problems are therefore collected when it is read. Starting is refused while the type's
 * newest task is still Ongoing.
 */
import type { AreaPart, Context } from "../core/area";
import { pageOf } from "../core/collection";
import type { Database } from "../core/database";
import { now } from "../core/days";
import { notFound, Refusal } from "../core/errors";
import { notify } from "../messaging/notify";
import { mustBelong } from "../people/rights";
import { keepProblemsOf, type ProblemForm, type ProblemRow, problemsOf } from "../problems/records";
import {
  checkersOf,
  countsOf,
  fill,
  fits,
  mayFill,
  newRecord,
  reachedLevel,
  type SentRecord,
} from "./record";
import type { CheckRecordRow, ProjectTaskRow, ProjectTypeRow } from "./records";
import { mustManageProjectChecks } from "./rights";
import { countResults, freshTree, mergeResults } from "./scoring";

/**
 * Marks the problems that belong to these records. Saving and reading both use it, so rows stored
 * under another value would no longer be found.
 */
const SOURCE = "ProjectSpecialInspect";

const typeOf = (db: Database, id?: string | null) => {
  const type = db.of("projectInspectTypes").get(id);
  if (!type) throw notFound("检查类型");
  return type;
};

const recordsOf = (db: Database, taskId: string) =>
  db.of("projectInspectRecords").filter((record) => record.taskId === taskId);

/**
 * Takes the last match in the order in which the table lists its rows; undefined if the type has
 * had no task.
 */
const newestTask = (db: Database, typeId: string) =>
  db
    .of("projectInspectTasks")
    .filter((task) => task.taskTypeId === typeId)
    .at(-1);

/** A summary has the problems of all who have submitted. */
const recordProblems = (db: Database, record: CheckRecordRow): ProblemRow[] =>
  record.sumRecord
    ? recordsOf(db, record.taskId)
        .filter((other) => !other.sumRecord && other.isSubmitted)
        .flatMap((other) => recordProblems(db, other))
    : problemsOf(db, { projectId: record.projectId, sourceType: SOURCE, sourceId: record.id });

/**
 * Makes these the problems of a record. They come without ids: one that was found at the same time
 * and reads the same, or else was found at the same time, is the one from before, with all that has
 * been done about it.
 */
export function keepProblems(db: Database, record: CheckRecordRow, forms: ProblemForm[]) {
  const { id: sourceId, projectId, isSubmitted } = record;
  // A working list: each row that is matched is taken out, so two forms can't claim the same one.
  const before = problemsOf(db, { projectId, sourceType: SOURCE, sourceId });
  const take = (form: ProblemForm, isSame: (row: ProblemRow) => boolean) => {
    const at = before.findIndex((row) => row.discoveryTime === form.discoveryTime && isSame(row));
    return at < 0 ? undefined : before.splice(at, 1)[0]?.id;
  };
  // Exact matches are settled for all forms before looser ones are tried. Take rows "x" and "y" of
  // one time, and forms "z" and "x": "x" keeps its row and "z" gets that of "y". In a single pass
  // "z" would have taken the row of "x".
  const known = forms.map((form) => take(form, ({ desc }) => desc === form.desc));
  // What matches neither way keeps an undefined id and goes on as a new problem.
  const problems = forms.map((form, at) => ({ ...form, id: known[at] ?? take(form, () => true) }));
  // Whether the problems are drafts follows from the record's isSubmitted, so that must be set
  // before this is called. A problem without a tracker is given to whoever discovered it.
  keepProblemsOf(
    db,
    { projectId, sourceType: SOURCE, sourceId, isDraft: !isSubmitted },
    problems.map((form) => ({ ...form, trackerId: form.trackerId ?? form.discoverPersonId })),
  );
}

/**
 * Judges the form by itself, also when a type is edited, so an edit has to send name, inspection
 * type, template and levels again. The first thing missing decides which refusal is thrown.
 */
function checkType({ baseInfo, templateId, levels }: Partial<ProjectTypeRow>, db: Database) {
  if (!baseInfo?.name?.trim()) throw new Refusal("NAME_MISSING", "请输入任务名称");
  if (!baseInfo.inspectType) throw new Refusal("TYPE_MISSING", "请选择检查类型");
  if (!db.of("inspectTemplates").get(templateId)?.isPublished) {
    throw new Refusal("TEMPLATE_MISSING", "请选择检查模板");
  }
  if (!levels?.length) throw new Refusal("LEVELS_MISSING", "请添加检查等级");
}

/** Gives each checker who has none yet a record of the task, and tells them. */
export function addRecords(db: Database, task: ProjectTaskRow, type: ProjectTypeRow) {
  // If the template can't be found, the records are made without items.
  const items = db.of("inspectTemplates").get(type.templateId)?.items ?? [];
  // Makes a repeated call harmless: with "a" recorded and "b" added to the task, only "b" gets a
  // record and a message.
  const has = new Set(recordsOf(db, task.id).flatMap(({ checkerIds }) => checkerIds));
  for (const id of task.baseInfo.checkerIds) {
    if (has.has(id)) continue;
    const fields = { projectId: task.projectId, taskId: task.id, checkerIds: [id] };
    db.of("projectInspectRecords").insert(newRecord(fields, items));
    const userId = db.of("members").get(id)?.userId;
    // A member without a user gets the record but no message.
    if (!userId) continue;
    notify(db, userId, {
      type: "ProjectSpecialInspectCreate",
      msgName: "专项检查",
      title: "您有新的专项检查任务",
      content: task.baseInfo.name,
      keyId: db.of("projects").get(task.projectId)?.companyId,
      projectId: task.projectId,
    });
  }
}

/** Ends a task: what wasn't submitted is closed, the rest becomes one summary. */
export function endTask(db: Database, task: ProjectTaskRow, time = now()) {
  // Callers must check that the task is Ongoing, because a second call would insert another
  // summary.
  task.status = "Complete";
  const records = recordsOf(db, task.id);
  for (const record of records) if (!record.isSubmitted) record.status = "Finish";
  const submitted = records.filter(({ isSubmitted }) => isSubmitted);
  // The first record lends the summary its project, task and tree, whether or not it was
  // submitted. A task without records ends without a summary.
  const [first] = records;
  if (!first) return;
  // If nobody has submitted, a summary is still added, with no checkers and no pictures. Merging
  // starts from freshTree and takes in submitted records only, so answers in an unsubmitted draft
  // are left out.
  db.of("projectInspectRecords").insert({
    ...first,
    id: undefined,
    checkerIds: submitted.flatMap(({ checkerIds }) => checkerIds),
    sumRecord: true,
    status: "Submitted",
    isSubmitted: true,
    submitterTime: time,
    remark: "",
    pictures: submitted.flatMap(({ pictures }) => pictures),
    results: mergeResults(freshTree(first.results), submitted),
  });
}

type TaskForm = Pick<ProjectTaskRow, "taskTypeId" | "startDate" | "endDate"> & {
  checkerIds: string[];
};

/**
 * Takes the form before any row is written, so a refusal leaves the task and its records as they
 * were.
 */
function checkTask({ startDate, checkerIds }: TaskForm) {
  if (!startDate) throw new Refusal("START_MISSING", "请选择开始时间");
  if (!checkerIds?.length) throw new Refusal("CHECKERS_MISSING", "请选择参与人");
}

function saveRecord(
  id: string,
  { problems, ...form }: SentRecord & { problems?: ProblemForm[] | null },
  context: Context,
  isCommit: boolean,
) {
  const { db } = context;
  const stored = db.of("projectInspectRecords").get(id);
  const task = db.of("projectInspectTasks").get(stored?.taskId);
  // Rights and state are judged before anything is changed.
  const record = mayFill(stored, "members", task, context);
  // Pictures are demanded on submitting only; a draft may be saved without them.
  if (isCommit && problems?.some(({ pics }) => !pics?.length)) {
    throw new Refusal("PICTURES_MISSING", "请完善问题内容！");
  }
  fill(record, form);
  // Comes before keepProblems, which would otherwise store the problems as drafts. A later plain
  // save leaves isSubmitted as it is, so the problems of a submitted record don't turn back into
  // drafts.
  if (isCommit) {
    record.status = "Submitted";
    record.isSubmitted = true;
    record.submitterTime = now();
  }
  // An empty list is passed on, while null or absent leaves the stored problems alone.
  if (problems) keepProblems(db, record, problems);
  return record;
}

/** What a project checks by itself. */
export const projectInspections: AreaPart = {
  query: {
    getProjectSpecialInspectTaskTypes: (
      { projectId, taskName, inspectType, pageable },
      context,
    ) => {
      mustBelong(projectId, context);
      const types = context.db
        .of("projectInspectTypes")
        .filter((type) => type.projectId === projectId)
        .filter(({ baseInfo }) => !taskName || baseInfo.name.includes(taskName))
        .filter(({ baseInfo }) => !inspectType || baseInfo.inspectType === inspectType);
      return pageOf(types, pageable);
    },
    getProjectSpecialInspectTaskType: ({ id }, context) => {
      const type = typeOf(context.db, id);
      mustBelong(type.projectId, context);
      return type;
    },
    // Templates belong to the company, which is found through the project. Unpublished ones are
    // listed too, though checkType refuses them.
    getProjectSpecialInspectTemplates: ({ name, projectId }, context) => {
      mustBelong(projectId, context);
      const companyId = context.db.of("projects").get(projectId)?.companyId;
      return context.db
        .of("inspectTemplates")
        .filter((template) => template.companyId === companyId)
        .filter((template) => !name || template.name.includes(name));
    },
    getProjectSpecialInspectTaskRecords: ({ projectId, pageable, ...filter }, context) => {
      mustBelong(projectId, context);
      const { db } = context;
      const records = db
        .of("projectInspectRecords")
        .filter((record) => record.projectId === projectId)
        .filter((record) => fits(record, filter, db.of("projectInspectTasks").get(record.taskId)));
      return pageOf(records, pageable);
    },
    getProjectSpecialInspectTaskRecord: ({ id }, context) => {
      const record = context.db.of("projectInspectRecords").get(id);
      // An id that isn't found gives null without a check of rights, as there is no project to
      // check against.
      if (record) mustBelong(record.projectId, context);
      return record ?? null;
    },
  },

  mutation: {
    projectSpecialInspectTaskTypeCreate: ({ form }, context) => {
      mustManageProjectChecks(form.projectId, context);
      checkType(form, context.db);
      const creator = context.db.of("users").get(context.userId)?.name ?? "";
      return context.db
        .of("projectInspectTypes")
        .insert({ ...form, creator, createTime: now() } as ProjectTypeRow);
    },
    projectSpecialInspectTaskTypeEdit: ({ form }, context) => {
      const type = typeOf(context.db, form.id);
      mustManageProjectChecks(type.projectId, context);
      checkType(form, context.db);
      return Object.assign(type, form);
    },
    projectSpecialInspectTaskTypeDelete: ({ id }, context) => {
      const { db } = context;
      mustManageProjectChecks(typeOf(db, id).projectId, context);
      // Records are found through their task, so they go before it, and the tasks go before the
      // type.
      for (const task of db.of("projectInspectTasks").filter((row) => row.taskTypeId === id)) {
        for (const record of recordsOf(db, task.id))
          db.of("projectInspectRecords").delete(record.id);
        db.of("projectInspectTasks").delete(task.id);
      }
      return db.of("projectInspectTypes").delete(id);
    },
    projectSpecialInspectTaskStart: ({ form }, context) => {
      const { db } = context;
      const { taskTypeId, startDate, endDate, checkerIds } = form as TaskForm;
      const type = typeOf(db, taskTypeId);
      mustManageProjectChecks(type.projectId, context);
      checkTask(form);
      // Looks at the newest task alone, which is enough as long as each start passes through this
      // check.
      const last = newestTask(db, taskTypeId);
      if (last?.status === "Ongoing") throw new Refusal("TASK_RUNS", "上一次任务尚未结束");
      // The last task's summary stays Submitted until the next task starts, and is closed here.
      for (const record of last ? recordsOf(db, last.id) : []) {
        if (record.sumRecord) record.status = "Finish";
      }
      // The task gets its own copy of the base info with the checkers chosen for this run, so the
      // type's own list stays as it was.
      const task = db.of("projectInspectTasks").insert({
        projectId: type.projectId,
        baseInfo: { ...type.baseInfo, checkerIds },
        endDate: endDate ?? "",
        status: "Ongoing",
        taskTypeId,
        startDate,
      });
      addRecords(db, task, type);
      return task;
    },
    projectSpecialInspectTaskEdit: ({ id, form }, context) => {
      const { db } = context;
      const task = db.of("projectInspectTasks").get(id);
      if (!task) throw notFound("任务");
      mustManageProjectChecks(task.projectId, context);
      checkTask(form);
      task.startDate = form.startDate;
      task.endDate = form.endDate ?? "";
      // Dates can still be changed after a task has ended, but checkers can't: new records would
      // come too late for the summary.
      if (task.status !== "Ongoing") return task;
      // Nobody is taken off a running task: their record is there already.
      const checkerIds = [...new Set<string>([...task.baseInfo.checkerIds, ...form.checkerIds])];
      // Must be set before addRecords, which reads the checkers from the task. The object is
      // replaced, not changed, so nothing else that holds the old one is affected.
      task.baseInfo = { ...task.baseInfo, checkerIds };
      addRecords(db, task, typeOf(db, task.taskTypeId));
      return task;
    },
    projectSpecialInspectTaskEndCheck: ({ id }, context) => {
      const task = context.db.of("projectInspectTasks").get(id);
      if (!task) throw notFound("任务");
      mustManageProjectChecks(task.projectId, context);
      // Keeps a repeated call from adding a second summary.
      if (task.status === "Ongoing") endTask(context.db, task);
      return task;
    },
    // A draft may come without a form, which then counts as empty; submitting needs one.
    projectSpecialInspectTaskRecordEdit: ({ id, form }, context) =>
      saveRecord(id, form ?? {}, context, false),
    projectSpecialInspectTaskRecordSubmit: ({ id, form }, context) =>
      saveRecord(id, form, context, true),
  },

  types: {
    ProjectInspectBaseInfo: {
      // A type may have been stored without checkers, hence the empty list.
      checkers: (baseInfo: ProjectTypeRow["baseInfo"], _, context) =>
        checkersOf({ checkerIds: baseInfo.checkerIds ?? [] }, "members", context),
    },
    ProjectSpecialInspectTaskType: {
      template: ({ templateId }: ProjectTypeRow, _, { db }) =>
        db.of("inspectTemplates").get(templateId),
      nearlyTask: ({ id }: ProjectTypeRow, _, { db }) => newestTask(db, id) ?? null,
    },
    ProjectSpecialInspectTaskRecord: {
      projectName: ({ projectId }: CheckRecordRow, _, { db }) =>
        db.of("projects").get(projectId)?.name,
      task: ({ taskId }: CheckRecordRow, _, { db }) => db.of("projectInspectTasks").get(taskId),
      checkers: (record: CheckRecordRow, _, context) => checkersOf(record, "members", context),
      score: ({ results }: CheckRecordRow) => countResults(results).percentageScore,
      percentageScore: ({ results }: CheckRecordRow) => countResults(results).percentageScore,
      // The levels are reached through the task and its type and aren't kept in the record, so
      // editing the type changes the level shown for earlier records.
      level: (record: CheckRecordRow, _, { db }) => {
        const task = db.of("projectInspectTasks").get(record.taskId);
        return reachedLevel(record, db.of("projectInspectTypes").get(task?.taskTypeId)?.levels);
      },
      problems: (record: CheckRecordRow, _, { db }) => recordProblems(db, record),
      // Counts the same list that the problems field returns, so for a summary it covers the
      // problems of all who have submitted.
      countInfo: (record: CheckRecordRow, _, { db }) =>
        countsOf(record, recordProblems(db, record)),
    },
  },
};
