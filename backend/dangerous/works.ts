/*
 * Creates, edits and deletes dangerous works, signs off their stages and changes their files.
 * Rights are checked against the work's project before anything changes: managing the work itself
 * takes `mustManage`, while stages and files only take `mustBelong`. Forms go through `fieldsOf`,
 * which passes on just what was given, so creating can fill the gaps with defaults and editing can
 * leave the rest as it was.
 */
import { randomUUID } from "node:crypto";
import type { Context } from "../core/area";
import { now } from "../core/days";
import { notFound, Refusal } from "../core/errors";
import { mustBelong, mustManage } from "../people/rights";
import { type ProblemForm, workIdOf } from "../problems/records";
import type { AcceptanceRow } from "./acceptances";
import { type DangerousWorkRow, type Stage, stagesOf, usualStages, type WorkFile } from "./records";

type Text = string | null;

/**
 * The type can come by id or by its name in `hiddenDangerName`, and the units as a list or as a
 * single id; `fieldsOf` settles which one counts.
 */
interface WorkForm {
  projectId?: Text;
  name?: Text;
  dangerTypeId?: Text;
  hiddenDangerName?: Text;
  unitEngineerIds?: string[] | null;
  unitEngineerId?: Text;
  processNames?: string[] | null;
  location?: Text;
  isOverScale?: boolean | null;
  desc?: Text;
  code?: Text;
  buildOrgId?: Text;
  status?: Text;
  startDate?: Text;
  endDate?: Text;
  conDate?: Text;
  accidents?: string[] | null;
  measures?: string[] | null;
}

/**
 * These go from form to row under the same name. Type, units and stages are missing here because
 * they must be looked up or converted first.
 */
const plain = [
  "name",
  "location",
  "isOverScale",
  "desc",
  "code",
  "buildOrgId",
  "status",
  "startDate",
  "endDate",
  "conDate",
  "accidents",
  "measures",
] as const;

/** Other stages than before begin anew; the same ones keep what was signed off. */
function stagesFor(names: string[], before: Stage[] = []) {
  // Order counts as well: the same names in another order give new stages without their checks. An
  // empty list on creating leaves the work without stages, as `fieldsOf` then sets them in place
  // of the usual ones.
  const isSame = names.join("\n") === before.map(({ name }) => name).join("\n");
  return isSame ? before : stagesOf(names);
}

/** Only what the form says: the short form and the full one know different fields. */
function fieldsOf(form: WorkForm, projectId: string, { db }: Context, before?: DangerousWorkRow) {
  // Only null and undefined are skipped. An empty text or `false` is a value, so a form can clear
  // a description or take back `isOverScale`.
  const given = plain.flatMap((key) => (form[key] == null ? [] : [[key, form[key]]]));
  const fields: Partial<DangerousWorkRow> = Object.fromEntries(given);
  // An id goes before a name, and a name is looked for within the project only, as each project
  // has types of its own. Where nothing matches, `typeId` stays unset: creating refuses that,
  // editing keeps the former type.
  const type = db
    .of("dangerousTypes")
    .find((row) =>
      form.dangerTypeId
        ? row.id === form.dangerTypeId
        : row.projectId === projectId && row.name === form.hiddenDangerName,
    );
  if (type) fields.typeId = type.id;
  const units = form.unitEngineerIds ?? (form.unitEngineerId ? [form.unitEngineerId] : null);
  if (units) fields.unitEngineerIds = units;
  if (form.processNames) {
    fields.processes = stagesFor(form.processNames, before?.processes);
  }
  return { fields, type };
}

/** What a work is called until somebody names it. */
const madeName = (
  { typeId, unitEngineerIds, location }: DangerousWorkRow,
  { db }: Pick<Context, "db">,
) =>
  [
    db.of("dangerousTypes").get(typeId)?.name,
    unitEngineerIds.map((id) => db.of("breakdown").get(id)?.name).join("、"),
    location,
  ]
    .filter(Boolean)
    .join(" ");

export function createWork(form: WorkForm, context: Context) {
  const { projectId } = mustManage("P_2900", form.projectId ?? "", context);
  const { fields, type } = fieldsOf(form, projectId, context);
  if (!type) throw new Refusal("NO_DANGEROUS_TYPE", "请选择危大类型");
  if (!fields.unitEngineerIds?.length) throw new Refusal("NO_UNIT", "请选择单位工程");
  // The defaults stand before `fields` so that given values win over them.
  const work = context.db.of("dangerousWorks").insert({
    name: "",
    typeId: type.id,
    unitEngineerIds: [],
    location: "",
    buildOrgId: "",
    isOverScale: false,
    desc: "",
    status: "",
    startDate: "",
    endDate: "",
    processes: stagesOf(usualStages),
    attaches: [],
    ...fields,
    projectId,
  });
  // The name is made from the stored row, since it needs the final type, units and location; an
  // empty name from the form is replaced too.
  work.name ||= madeName(work, context);
  return work;
}

function workAt(id: string, { db }: Context) {
  const work = db.of("dangerousWorks").get(id);
  if (!work) throw notFound("危大工程");
  return work;
}

/**
 * A project in the form has no effect here: rights and type names go by the project that the work
 * already has.
 */
export function editWork({ id, ...form }: WorkForm & { id: string }, context: Context) {
  const work = workAt(id, context);
  mustManage("P_2900", work.projectId, context);
  // This must be worked out before the fields change. If the name still equals it afterwards,
  // nobody chose that name, and it follows the new values: moving a work from "东侧" to "西侧" renames
  // it, while a name somebody typed stays.
  const made = madeName(work, context);
  Object.assign(work, fieldsOf(form, work.projectId, context, work).fields);
  if (!work.name || work.name === made) work.name = madeName(work, context);
  return work;
}

export function deleteWork(id: string, context: Context) {
  mustManage("P_2900", workAt(id, context).projectId, context);
  // Records would lose their type and place with it.
  const isNamed = context.db.has<ProblemForm & AcceptanceRow>(
    (part) => part.dangerEngineerId === id || workIdOf(part) === id,
  );
  if (isNamed) {
    throw new Refusal("WORK_IN_USE", "该危大工程已有巡视、问题、验收或资料，不能删除");
  }
  return context.db.of("dangerousWorks").delete(id);
}

interface StageCheck {
  id: string;
  processId: string;
  checkTime: string;
  remark: string;
}

/** Whoever corrects a check stays out of it: it remains its first member's. */
export function checkStage({ id, processId, checkTime, remark }: StageCheck, context: Context) {
  const work = workAt(id, context);
  const member = mustBelong(work.projectId, context);
  const stage = work.processes.find((row) => row.id === processId);
  if (!stage) throw notFound("流程阶段");
  Object.assign(stage, { checkTime, remark, checkMemberId: stage.checkMemberId ?? member.id });
  return work;
}

/** Changes the files of a work. */
export function changeFiles(
  id: string,
  change: (files: WorkFile[]) => WorkFile[],
  context: Context,
) {
  const work = workAt(id, context);
  mustBelong(work.projectId, context);
  work.attaches = change(work.attaches);
  return work;
}

export function addFiles(id: string, files: Partial<WorkFile>[], context: Context) {
  const creator = mustBelong(workAt(id, context).projectId, context).name;
  const createTime = now();
  // The id, creator and time stand after the spread, so values sent along with a file cannot
  // replace them.
  const added = files.map((file) => ({ ...file, id: randomUUID(), creator, createTime }));
  return changeFiles(id, (before) => [...before, ...added], context);
}
