import type { Database } from "../core/database";

/** A problem as the app sends it, by itself or inside the record that it was found with. */
export interface ProblemForm {
  id?: string | null;
  type?: string | null;
  severity?: string | null;
  desc?: string | null;
  pics?: object[] | null;
  discoveryTime?: string | null;
  discoverPersonId?: string | null;
  trackerId?: string | null;
  unitEngineerId?: string | null;
  location?: string | null;
  buildOrgId?: string | null;
  dealType?: string | null;
  dealDesc?: string | null;
  status?: string | null;
  qualityType?: string | null;
  limitTime?: string | null;
  conUser?: string | null;
  /** "General" for a danger source, named by `hiddenTypeId`; otherwise that is a dangerous work's id. */
  hiddenDangerLevel?: string | null;
  hiddenTypeId?: string | null;
  hiddenPoints?: string[] | null;
  isComplete?: boolean | null;
}

export interface ProblemRow extends Omit<ProblemForm, "id"> {
  id: string;
  projectId: string;
  sourceType: string;
  /** The record that it was found with; "" for one made by itself. */
  sourceId: string;
  /** Found with a record that is still a draft. */
  isDraft: boolean;
  traces?: ProblemTrace[];
  /** Part of the address of its share page. */
  shareKey?: string;
}

export interface ProblemTrace {
  time: string;
  checkStatus: string;
  checkUserId: string;
  desc: string;
  pics: object[];
}

declare module "../core/database" {
  interface Records {
    problems: ProblemRow;
  }
}

type Source = Pick<ProblemRow, "projectId" | "sourceType" | "sourceId" | "isDraft">;

export const problemsOf = (db: Database, { sourceType, sourceId }: Omit<Source, "isDraft">) =>
  db
    .of("problems")
    .filter((problem) => problem.sourceType === sourceType && problem.sourceId === sourceId);

/** Makes these the problems of a record: known ones change, the others come and go. */
export function keepProblemsOf(db: Database, source: Source, forms: ProblemForm[]) {
  const before = new Set(problemsOf(db, source).map((problem) => problem.id));
  for (const { id, ...form } of forms) {
    const status = form.status || (form.dealType === "Correction" ? "Resolved" : "Processing");
    const row = { ...form, ...source, status };
    if (id && before.delete(id)) db.of("problems").update(id, row);
    else db.of("problems").insert(row);
  }
  for (const id of before) db.of("problems").delete(id);
}

/** The dangerous work that a problem or a check names; a danger source stands there by its name. */
export const workIdOf = ({
  hiddenDangerLevel,
  hiddenTypeId,
}: Pick<ProblemForm, "hiddenDangerLevel" | "hiddenTypeId">) =>
  hiddenDangerLevel === "General" ? null : hiddenTypeId;

/** What records say of the dangerous work that they are about. */
export function workRef(db: Database, id: string | null | undefined) {
  const work = db.of("dangerousWorks").get(id);
  if (!work) return null;
  const type = db.of("dangerousTypes").get(work.typeId);
  const unitEngineers = db.of("breakdown").getAll(work.unitEngineerIds);
  return {
    id: work.id,
    name: work.name,
    location: work.location,
    hiddenDangerName: type?.name,
    dangerousEngineerType: type,
    buildOrg: db.of("projectOrgs").get(work.buildOrgId),
    unitEngineers,
    unitEngineer: unitEngineers[0],
  };
}
