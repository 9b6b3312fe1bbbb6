/*
 * Runs the checks a company makes in its projects, from a checker's draft to problems issued to
 * the project. A task is split into ranges, each naming a project and its checkers; the checkers'
 * records and their summary share one table and differ by sumRecord. Submitting enters a record
 * into the summary, but when other checkers are already in it the caller gets a preview to confirm
 * first. Ending a task submits what has been judged, closes the records and issues the summary's
 * problems. Rows are changed in place, so the order of steps matters.
 */
import { randomUUID } from "node:crypto";
import type { AreaPart, Context } from "../core/area";
import { pageOf } from "../core/collection";
import type { Database } from "../core/database";
import { now } from "../core/days";
import { notFound, Refusal } from "../core/errors";
import { mustWorkIn } from "../people/rights";
import { references } from "../problems";
import { checkersOf, countsOf, fill, fits, mayFill, reachedLevel, type SentRecord } from "./record";
import type { CompanyProblem, CompanyRecordRow, CompanyTaskRow, CompanyTypeRow } from "./records";
import { mustManageCompanyChecks } from "./rights";
import { countResults, mergeResults } from "./scoring";

/**
 * Problems arrive without ids. Null or absent leaves the stored ones as they are, while an empty
 * list clears them.
 */
type Sent = SentRecord & { problems?: Omit<CompanyProblem, "id">[] | null };
/**
 * The ranges resolver below adds taskId; without it a range couldn't find its records or its
 * summary.
 */
type Range = CompanyTaskRow["ranges"][number] & { taskId: string };

const recordsOf = (db: Database, taskId: string, projectId: string) =>
  db
    .of("companyInspectRecords")
    .filter((record) => record.taskId === taskId && record.projectId === projectId);

const summaryOf = (db: Database, taskId: string, projectId: string) =>
  recordsOf(db, taskId, projectId).find(({ sumRecord }) => sumRecord);

/**
 * A summary copies isSubmitted from its first record, so without the sumRecord test it would count
 * as one more checker.
 */
const submittedOf = (db: Database, { taskId, projectId }: Range) =>
  recordsOf(db, taskId, projectId).filter((row) => !row.sumRecord && row.isSubmitted);

function rangeStatus(db: Database, range: Range) {
  const status = db.of("companyInspectTasks").get(range.taskId)?.status;
  if (status !== "Ongoing") return status;
  // One submitted record for two checkers gives Ongoing, two give Complete. A range without
  // checkers is Complete at once, as 0 is not below 0.
  return submittedOf(db, range).length < range.checkerIds.length ? "Ongoing" : "Complete";
}

/**
 * The new id replaces one that is already there, so a problem copied into the summary doesn't
 * share its id with the checker's entry.
 */
const withIds = (problems: Omit<CompanyProblem, "id">[]): CompanyProblem[] =>
  problems.map((problem) => ({ ...problem, id: randomUUID() }));

/**
 * Ids differ from record to record, so time and text decide whether two checkers mean the same
 * problem.
 */
const isSame = (a: CompanyProblem, b: CompanyProblem) =>
  a.discoveryTime === b.discoveryTime && a.desc === b.desc;

/** A summary with one more record in it. */
const joined = (summary: CompanyRecordRow, record: CompanyRecordRow): CompanyRecordRow => {
  const known = new Set(summary.pictures.map(({ uri }) => uri));
  const problems = record.problems.filter(
    (problem) => !summary.problems.some((other) => isSame(problem, other)),
  );
  // Returns a new object instead of changing the row, because the result also serves as a preview
  // that may never be confirmed.
  return {
    ...summary,
    pictures: [...summary.pictures, ...record.pictures.filter(({ uri }) => !known.has(uri))],
    results: mergeResults(summary.results, [record]),
    problems: [...summary.problems, ...withIds(problems)],
  };
};

/** Enters the record into its project's summary; the first one becomes the summary. */
function addToSummary(db: Database, record: CompanyRecordRow) {
  const summary = summaryOf(db, record.taskId, record.projectId);
  const checkerIds = [...new Set([...(summary?.checkerIds ?? []), ...record.checkerIds])];
  const fields = { checkerIds, submitterTime: record.submitterTime };
  if (summary) return Object.assign(summary, joined(summary, record), fields);
  const problems = withIds(record.problems);
  // An undefined id leaves insert to choose a new one. Status and isSubmitted are copied as they
  // stand, which is why the record must be committed before it gets here.
  return db
    .of("companyInspectRecords")
    .insert({ ...record, ...fields, id: undefined, sumRecord: true, remark: "", problems });
}

function commit(record: CompanyRecordRow, time = now()) {
  record.status = "Submitted";
  record.isSubmitted = true;
  record.submitterTime = time;
}

/**
 * Asks for no confirmation, so the caller must have settled whether one is needed.
 */
export function submitAtOnce(db: Database, record: CompanyRecordRow, time = now()) {
  commit(record, time);
  return addToSummary(db, record);
}

function recordToFill(id: string, context: Context) {
  const record = context.db.of("companyInspectRecords").get(id);
  const task = context.db.of("companyInspectTasks").get(record?.taskId);
  return mayFill(record, "staffs", task, context);
}

/**
 * Problems are replaced as a whole and get new ids with each save, so an id read before a save is
 * of no use after it.
 */
function save(record: CompanyRecordRow, { problems, ...form }: Sent) {
  fill(record, form);
  if (problems) record.problems = withIds(problems);
}

/**
 * A draft may still lack pictures; only submitting and confirming call this.
 */
function checkProblems({ problems }: Sent) {
  if (problems?.some(({ pics }) => !pics?.length)) {
    throw new Refusal("PICTURES_MISSING", "请完善问题内容！");
  }
}

/** The project hears of what a finished summary has found; the checkers' own records follow it. */
function issueProblems(db: Database, summary: CompanyRecordRow) {
  const { projectId, taskId } = summary;
  // Includes the summary's own problems, so issuing one also marks its equals further on in the
  // loop, and the check for problemId then skips them.
  const found = recordsOf(db, taskId, projectId).flatMap(({ problems }) => problems);
  // Without a manager the project's first member stands in; without members both person fields
  // stay undefined.
  const manager = db.of("members").find((row) => row.projectId === projectId && row.manager);
  const person = manager ?? db.of("members").find((row) => row.projectId === projectId);
  for (const problem of summary.problems) {
    if (problem.problemId) continue;
    // These three belong to the entry in the record and are kept out of the new row, which has an
    // id of its own.
    const { id: _, checkItem: __, problemId: ___, ...fields } = problem;
    const issued = db.of("problems").insert({
      ...fields,
      status: fields.status ?? "Processing",
      discoverPersonId: person?.id,
      trackerId: person?.id,
      sourceType: "CompanyInspect",
      sourceId: summary.id,
      isDraft: false,
      projectId,
    });
    for (const other of found) if (isSame(other, problem)) other.problemId = issued.id;
  }
}

/** Ends a task: whatever has been judged counts as submitted. */
export function endTask(db: Database, task: CompanyTaskRow) {
  for (const range of task.ranges) {
    const records = recordsOf(db, task.id, range.projectId);
    for (const record of records.filter(({ sumRecord }) => !sumRecord)) {
      // A record in which nothing was judged is closed without being submitted, so its checker
      // doesn't appear in the summary.
      const hasResults = countResults(record.results).actualContentsNum > 0;
      if (!record.isSubmitted && hasResults) submitAtOnce(db, record);
    }
    // Reads the records again, since submitting may just have added a summary that must be closed
    // too.
    for (const record of recordsOf(db, task.id, range.projectId)) record.status = "Finish";
    const summary = summaryOf(db, task.id, range.projectId);
    if (summary) issueProblems(db, summary);
  }
  task.status = "Complete";
}

const issuedAs = (db: Database, { problemId }: CompanyProblem) => db.of("problems").get(problemId);

/**
 * Once a problem is issued, its row in problems decides; the entry's own status counts only while
 * there is none.
 */
const statusOf = (db: Database, problem: CompanyProblem) =>
  issuedAs(db, problem)?.status ?? problem.status;

/** What the company checks in its projects. */
export const companyInspections: AreaPart = {
  query: {
    getSpecialInspectTaskTypes: ({ companyId, pageable }, context) => {
      mustWorkIn(companyId, context);
      const types = context.db
        .of("companyInspectTypes")
        .filter((type) => type.companyId === companyId);
      return pageOf(types, pageable);
    },
    getSpecialInspectTask: ({ id }, context) => {
      const task = context.db.of("companyInspectTasks").get(id);
      if (!task) throw notFound("任务");
      mustWorkIn(task.companyId, context);
      return task;
    },
    getSpecialInspectTaskRecords: ({ companyId, projectId, pageable, ...filter }, context) => {
      mustWorkIn(companyId, context);
      const { db } = context;
      const records = db.of("companyInspectRecords").filter((record) => {
        // The company is known through the task, so a record whose task can't be found is left
        // out.
        const task = db.of("companyInspectTasks").get(record.taskId);
        const isThere = !projectId || record.projectId === projectId;
        return isThere && task?.companyId === companyId && fits(record, filter, task);
      });
      return pageOf(records, pageable);
    },
    getSpecialInspectTaskRecord: ({ id }, context) => {
      const record = context.db.of("companyInspectRecords").get(id);
      const task = context.db.of("companyInspectTasks").get(record?.taskId);
      if (!record || !task) return null;
      mustWorkIn(task.companyId, context);
      return record;
    },
  },

  mutation: {
    specialInspectTaskEndCheck: ({ id }, context) => {
      const task = context.db.of("companyInspectTasks").get(id);
      if (!task) throw notFound("任务");
      mustManageCompanyChecks(task.companyId, context);
      // Ending a second time changes nothing: a task that isn't Ongoing comes back as it is.
      if (task.status === "Ongoing") endTask(context.db, task);
      return task;
    },
    specialInspectTaskRecordEdit: ({ id, form }, context) => {
      const record = recordToFill(id, context);
      save(record, form ?? {});
      return record;
    },
    specialInspectTaskRecordSubmit: ({ id, form }, context) => {
      const { db } = context;
      const record = recordToFill(id, context);
      checkProblems(form);
      // Saves before asking for confirmation, so the checker's entries are kept even when the
      // answer is only a preview.
      save(record, form);
      const summary = summaryOf(db, record.taskId, record.projectId);
      // If "a" is in the summary and "b" submits, others is ["a"] and "b" must confirm. If "a"
      // submits again while alone in it, others is empty.
      const others = summary?.checkerIds.filter((person) => !record.checkerIds.includes(person));
      if (summary && others?.length) {
        // The record isn't committed here; it stays unsubmitted until the confirming mutation is
        // called.
        return { needConfirm: true, recordId: id, sumTaskRecord: joined(summary, record) };
      }
      // What the user alone has said before is said anew.
      if (summary) db.of("companyInspectRecords").delete(summary.id);
      // With the old summary gone this starts a new one; joining would have kept problems and
      // pictures that the checker has since dropped.
      return { needConfirm: false, recordId: id, sumTaskRecord: submitAtOnce(db, record) };
    },
    specialInspectTaskSumRecordConfirm: ({ recordId, sumRecordId, form }, context) => {
      const record = recordToFill(recordId, context);
      const summary = summaryOf(context.db, record.taskId, record.projectId);
      // The id ties the confirmation to the summary that was previewed; if another has taken its
      // place, the call is refused before anything is written.
      if (!summary || summary.id !== sumRecordId) throw notFound("汇总记录");
      checkProblems(form);
      commit(record);
      // The form replaces the summary's contents instead of being merged, as the preview it comes
      // from already held both sides.
      save(summary, { ...form, remark: "" });
      summary.checkerIds = [...new Set([...summary.checkerIds, ...record.checkerIds])];
      summary.submitterTime = record.submitterTime;
      return summary;
    },
  },

  types: {
    SpecialInspectTaskType: {
      nearlyTask: ({ id }: CompanyTypeRow, _, { db }) =>
        db
          .of("companyInspectTasks")
          .filter((task) => task.taskTypeId === id)
          .at(-1) ?? null,
    },
    SpecialInspectTask: {
      ranges: ({ id, ranges }: CompanyTaskRow) => ranges.map((range) => ({ ...range, taskId: id })),
    },
    SpecialInspectRange: {
      projectName: ({ projectId }: Range, _, { db }) => db.of("projects").get(projectId)?.name,
      status: (range: Range, _, { db }) => rangeStatus(db, range),
      checkers: (range: Range, _, context) => checkersOf(range, "staffs", context),
      sumRecord: ({ taskId, projectId }: Range, _, { db }) =>
        summaryOf(db, taskId, projectId) ?? null,
      submitChecker: (range: Range, _, { db }) => {
        const submitted = submittedOf(db, range);
        // The latest time is found by a plain string sort, so times must be written from the year
        // down in fixed widths.
        return {
          checkerIds: submitted.flatMap(({ checkerIds }) => checkerIds),
          submitterTime:
            submitted
              .map((row) => row.submitterTime)
              .sort()
              .at(-1) ?? "",
          rangeStatus: rangeStatus(db, range),
        };
      },
    },
    SpecialInspectTaskRecord: {
      projectName: ({ projectId }: CompanyRecordRow, _, { db }) =>
        db.of("projects").get(projectId)?.name,
      task: ({ taskId }: CompanyRecordRow, _, { db }) => db.of("companyInspectTasks").get(taskId),
      checkers: (record: CompanyRecordRow, _, context) => checkersOf(record, "staffs", context),
      score: ({ results }: CompanyRecordRow) => countResults(results).percentageScore,
      // Levels are read from the type with each query, so changing them there also changes what
      // older records show.
      level: (record: CompanyRecordRow, _, { db }) => {
        const task = db.of("companyInspectTasks").get(record.taskId);
        return reachedLevel(record, db.of("companyInspectTypes").get(task?.taskTypeId)?.levels);
      },
      countInfo: (record: CompanyRecordRow, _, { db }) => {
        const problems = record.problems.map((problem) => ({ status: statusOf(db, problem) }));
        // A problem whose row can't be found counts as unissued even if it has a problemId.
        const unissued = record.problems.filter((problem) => !issuedAs(db, problem));
        return countsOf(record, problems, unissued.length);
      },
    },
    SpecialInspectProblem: {
      issue: (problem: CompanyProblem, _, { db }) => issuedAs(db, problem) !== undefined,
      problem: (problem: CompanyProblem, _, { db }) => issuedAs(db, problem) ?? null,
      status: (problem: CompanyProblem, _, { db }) => statusOf(db, problem),
      finalStatus: (problem: CompanyProblem, _, { db }) => {
        const issued = issuedAs(db, problem);
        if (!issued) return "NotIssue";
        return issued.status === "Processing" ? "Processing" : "Resolved";
      },
      hiddenTypeName: references.hiddenTypeName,
      dangerousEngineer: references.dangerousEngineer,
    },
  },
};
