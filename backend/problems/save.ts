/*
 * Creates, changes, follows up, deletes and finds problems. Changes to an existing problem pass
 * through problemToChange, which makes sure that it exists and that the caller belongs to its
 * project. A draft is a problem row with isDraft set plus an entry in drafts that names its
 * author, and save and deleteProblem keep the two in step. Rows are changed in place, without a
 * separate update.
 */
import { randomUUID } from "node:crypto";
import type { Context } from "../core/area";
import type { Database } from "../core/database";
import { now } from "../core/days";
import { notAllowed, notFound, Refusal } from "../core/errors";
import { draftOf, forgetDraft } from "../drafts/records";
import { manages, mustBelong } from "../people/rights";
import { type ProblemForm, type ProblemRow, type ProblemTrace, workIdOf } from "./records";

/** Whoever works on a project may change its problems. */
function problemToChange(id: string, context: Context) {
  const problem = context.db.of("problems").get(id);
  if (!problem) throw notFound("问题");
  mustBelong(problem.projectId, context);
  return problem;
}

type NewProblem = ProblemForm & { projectId?: string | null; sourceType?: string | null };

/**
 * Creates or overwrites a draft, or submits one, depending on isDraft. The ids are taken out of
 * the form so that they can't be written over those of the row.
 */
function save({ id, projectId, ...form }: NewProblem, isDraft: boolean, context: Context) {
  const { db } = context;
  const member = mustBelong(projectId, context);
  // Membership is asked for twice: above for the project in the form, here for the one the stored
  // problem belongs to.
  const known = id ? problemToChange(id, context) : undefined;
  // Once submitted, a problem can't be saved again or turned back into a draft; later changes go
  // through modifyProblem.
  if (known && !known.isDraft) throw new Refusal("ALREADY_COMMITTED", "该问题已提交");
  const fields = { ...form, sourceType: form.sourceType || "Inspect", isDraft };
  const problem = known
    ? Object.assign(known, fields)
    : db.of("problems").insert({
        ...fields,
        projectId: member.projectId,
        sourceId: "",
        shareKey: randomUUID(),
      });
  const draft = { recordId: problem.id, draftType: "Problem" };
  // Forgetting first leaves one entry when a draft is saved repeatedly, and none once it is
  // submitted.
  forgetDraft(db, draft);
  if (isDraft) {
    // deleteProblem reads personId from this entry to tell whose draft it is.
    db.of("drafts").insert({
      ...draft,
      projectId: member.projectId,
      personId: member.id,
      title: form.desc ?? "",
      createTime: now(),
    });
  }
  return problem;
}

export function createProblem(form: NewProblem, context: Context) {
  // Asked only on submission, as a draft may be incomplete. A description of nothing but spaces
  // counts as missing.
  if (!form.type || !form.severity || !form.desc?.trim()) {
    throw new Refusal("PROBLEM_INCOMPLETE", "请完善问题");
  }
  return save(form, false, context);
}

export const saveProblemDraft = (form: NewProblem, context: Context) => save(form, true, context);

/** Where a problem was found stays, whatever the form says. */
export const modifyProblem = ({ id, sourceType: _, ...form }: NewProblem, context: Context) =>
  Object.assign(problemToChange(id ?? "", context), form);

/** For whoever found it, follows it up or looks after the problems; a draft is its author's. */
export function deleteProblem(id: string, context: Context) {
  const { db } = context;
  const { projectId, isDraft, discoverPersonId, trackerId } = problemToChange(id, context);
  const member = mustBelong(projectId, context);
  const draft = { recordId: id, draftType: "Problem" };
  // A draft without an entry in drafts has no author to match, so its deletion is refused.
  const mayDelete = isDraft
    ? draftOf(db, draft)?.personId === member.id
    : [discoverPersonId, trackerId].includes(member.id) || manages("P_1700", member, context);
  if (!mayDelete) throw notAllowed();
  // Comes after the check, which still needs the entry. Without this step the entry would outlive
  // its problem.
  forgetDraft(db, draft);
  return db.of("problems").delete(id);
}

export function traceProblem(id: string, trace: Omit<ProblemTrace, "time">, context: Context) {
  const problem = problemToChange(id, context);
  const time = now().slice(0, 16);
  // The time stands last, so it wins over one sent along with the trace.
  problem.traces = [...(problem.traces ?? []), { ...trace, time }];
  // The problem takes on the status of its latest trace.
  problem.status = trace.checkStatus;
  return problem;
}

interface Query {
  projectId?: string | null;
  discoverPersonId?: string | null;
  status?: string | null;
  startDate?: string | null;
  endDate?: string | null;
  type?: string | null;
  unitEngineerId?: string | null;
  buildOrgId?: string | null;
  dangerTypeId?: string | null;
  hiddenTypeName?: string | null;
  isDangerous?: boolean | null;
}

export function findProblems(db: Database, query: Query): ProblemRow[] {
  // "Processing|Resolved" asks for either; without a status the list is empty and every state
  // fits.
  const states = (query.status ?? "").split("|").filter(Boolean);
  // A filter that isn't set lets everything through.
  const fits = (wanted: string | null | undefined, value: string | null | undefined) =>
    !wanted || wanted === value;
  // Finds nothing for a "General" problem, whose hiddenTypeId is a name. The filters below use
  // this to tell works from named danger sources.
  const workOf = (problem: ProblemRow) => db.of("dangerousWorks").get(workIdOf(problem));
  return db
    .of("problems")
    .filter((problem) => problem.projectId === query.projectId && !problem.isDraft)
    .filter(({ status }) => states.length === 0 || states.includes(status ?? ""))
    .filter((problem) => fits(query.type, problem.type))
    .filter((problem) => fits(query.discoverPersonId, problem.discoverPersonId))
    .filter((problem) => fits(query.unitEngineerId, problem.unitEngineerId))
    .filter((problem) => fits(query.buildOrgId, problem.buildOrgId))
    .filter(({ discoveryTime }) => {
      // Only the day counts, so a problem found late on the end date is still included. One
      // without a time becomes "", which drops out as soon as a start date is set.
      const day = discoveryTime?.slice(0, 10) ?? "";
      return day >= (query.startDate ?? "") && (!query.endDate || day <= query.endDate);
    })
    .filter((problem) => !query.isDangerous || workOf(problem) !== undefined)
    .filter((problem) =>
      fits(query.hiddenTypeName, workOf(problem) ? undefined : problem.hiddenTypeId),
    )
    .filter((problem) => fits(query.dangerTypeId, workOf(problem)?.typeId));
}
