/*
 * Creates, changes and deletes patrol sheets, and keeps the problems and the draft entry that
 * belong to each in step with it. Ordinary and dangerous patrols are first brought to one common
 * shape and then share a single save. That save makes its checks before the first write, stores
 * the sheet, and only then files problems and draft, since both need the id of the stored row.
 */
import { randomUUID } from "node:crypto";
import type { Context } from "../core/area";
import type { Database } from "../core/database";
import { now } from "../core/days";
import { notAllowed, notFound, Refusal } from "../core/errors";
import { forgetDraft } from "../drafts/records";
import { mustBelong } from "../people/rights";
import { keepProblemsOf, type ProblemForm } from "../problems/records";
import { type CheckPoint, type PatrolRow, rangeOf, type WorkFace } from "./records";

interface SheetForm {
  id?: string | null;
  projectId?: string | null;
  patrolManId?: string | null;
  weather?: object | null;
  startDate?: string | null;
  endDate?: string | null;
  desc?: string | null;
  photos?: object[] | null;
  problems?: ProblemForm[] | null;
}

export interface PatrolForm extends SheetForm {
  isSingle?: boolean | null;
  isCommit?: boolean | null;
  workFace?: WorkFace[] | null;
}

export interface DangerousPatrolForm extends SheetForm {
  point?: CheckPoint[] | null;
  dangerEngineerId?: string | null;
}

/**
 * Drafts and problems know a dangerous patrol by different words, so this value and that of
 * sourceTypeOf can't be swapped.
 */
const draftTypeOf = (patrol: PatrolRow) => (patrol.isDangerous ? "DangerPatrol" : "Patrol");
export const sourceTypeOf = (patrol: PatrolRow) =>
  patrol.isDangerous ? "DangerEngineerPatrol" : "Patrol";

/** A member of the project may add a sheet; only whoever patrolled may change one. */
function ownSheet(id: string, { db, userId }: Context) {
  const patrol = db.of("patrols").get(id);
  if (!patrol) throw notFound("巡视记录");
  // patrolManId is the id of a project member, not of a user, so the user is reached through the
  // member row. If that row is gone, nobody may change the sheet.
  if (db.of("members").get(patrol.patrolManId)?.userId !== userId) throw notAllowed();
  return patrol;
}

function keepDraft(db: Database, patrol: PatrolRow) {
  const draft = { recordId: patrol.id, draftType: draftTypeOf(patrol) };
  // The old entry goes first, so repeated saves leave one draft and a commit leaves none.
  forgetDraft(db, draft);
  if (patrol.isCommit) return;
  const { projectId, patrolManId: personId, createTime } = patrol;
  const title = rangeOf(db, patrol) || "巡视记录";
  db.of("drafts").insert({ ...draft, projectId, personId, createTime, title });
}

/** Times are kept to the second; forms know minutes. */
const toSecond = (time: string) => (time.length === 16 ? `${time}:00` : time);

type Kind = Pick<PatrolRow, "isCommit" | "isDangerous" | "isSingle" | "workFace">;

function save(form: SheetForm, kind: Kind, context: Context) {
  const { db } = context;
  // The times are compared as text, which works while both have the same year-first format. Equal
  // times pass.
  if (!form.startDate || !form.endDate || form.startDate > form.endDate) {
    throw new Refusal("INVALID_TIME", "请检查巡视时间");
  }
  const problems = form.problems ?? [];
  // A draft may hold unfinished problems; a commit may not.
  if (kind.isCommit && problems.some((problem) => !problem.isComplete)) {
    throw new Refusal("PROBLEM_INCOMPLETE", "请完善问题");
  }
  const fields = {
    ...kind,
    weather: form.weather ?? null,
    startDate: toSecond(form.startDate),
    endDate: toSecond(form.endDate),
    desc: form.desc ?? "",
    photos: form.photos ?? [],
  };
  const known = form.id ? ownSheet(form.id, context) : null;
  // Committing goes one way: a committed sheet can be saved again as committed, but not turned
  // back into a draft.
  if (known?.isCommit && !kind.isCommit) throw new Refusal("ALREADY_COMMITTED", "巡视记录已提交");
  const member = known ? null : mustBelong(form.projectId, context);
  // A known sheet keeps its project, patroller, creation time and shareKey, so links already
  // shared go on working.
  const patrol = known
    ? Object.assign(known, fields)
    : db.of("patrols").insert({
        ...fields,
        projectId: member?.projectId ?? "",
        patrolManId: member?.id ?? "",
        createTime: now(),
        shareKey: randomUUID(),
      });
  const source = {
    projectId: patrol.projectId,
    sourceType: sourceTypeOf(patrol),
    sourceId: patrol.id,
    isDraft: !patrol.isCommit,
  };
  keepProblemsOf(db, source, problems);
  keepDraft(db, patrol);
  return patrol;
}

export function savePatrol(form: PatrolForm, context: Context) {
  const workFace = form.workFace ?? [];
  // A draft may hold nothing but photos yet.
  if (form.isCommit && workFace.length === 0) throw new Refusal("NO_WORK_FACE", "请添加检查内容");
  // Comparing with true turns null and undefined into false, as the row demands a plain boolean.
  const kind = {
    isCommit: form.isCommit === true,
    isSingle: form.isSingle === true,
    isDangerous: false,
    workFace,
  };
  return save(form, kind, context);
}

/** A dangerous work's patrol is a sheet with one work face: the work itself. */
export function saveDangerousPatrol(
  form: DangerousPatrolForm,
  isCommit: boolean,
  context: Context,
) {
  // A draft may be saved before a work is chosen; its id and place are then empty texts.
  const work = context.db.of("dangerousWorks").get(form.dangerEngineerId);
  if (isCommit && !work) throw new Refusal("NO_DANGEROUS_WORK", "请选择危大工程");
  // rangeOf reads the work's id from the first check of the face, so this check has to stay first.
  const check = {
    hiddenDangerLevel: "SeveGreatre",
    hiddenTypeId: work?.id ?? "",
    point: form.point ?? [],
    photos: [],
  };
  const face: WorkFace = {
    unitEngineerId: work?.unitEngineerIds[0] ?? "",
    buildOrgId: work?.buildOrgId ?? "",
    location: work?.location ?? "",
    isSafetyCheck: true,
    safetyCheckPoint: [check],
  };
  return save(form, { isCommit, isDangerous: true, isSingle: false, workFace: [face] }, context);
}

export function deletePatrol(id: string, context: Context) {
  const { db } = context;
  const patrol = ownSheet(id, context);
  const source = { projectId: patrol.projectId, sourceType: sourceTypeOf(patrol), sourceId: id };
  // An empty list is filed in place of the sheet's problems, and the draft is forgotten, before
  // the row itself goes; both calls need values read from that row.
  keepProblemsOf(db, { ...source, isDraft: true }, []);
  forgetDraft(db, { recordId: id, draftType: draftTypeOf(patrol) });
  return db.of("patrols").delete(id);
}
