import type { Database } from "../core/database";
import { workIdOf } from "../problems/records";

type Text = string | null;

export interface CheckPoint {
  item?: Text;
  name?: Text;
  type?: Text;
  isPass?: boolean | null;
}

export interface SafetyCheck {
  hiddenDangerLevel?: Text;
  hiddenTypeId?: Text;
  point?: CheckPoint[] | null;
  photos?: object[] | null;
}

export interface WorkFace {
  unitEngineerId?: Text;
  buildOrgId?: Text;
  location?: Text;
  operation?: Text;
  isProgressCheck?: boolean | null;
  progressPhotos?: object[] | null;
  completion?: Text;
  conManagerIds?: Text[] | null;
  isSafetyCheck?: boolean | null;
  safetyCheckPoint?: SafetyCheck[] | null;
  qualityPhotos?: object[] | null;
  certificatePhotos?: object[] | null;
  qualityCheckPoint?: CheckPoint[] | null;
}

export interface PatrolRow {
  id: string;
  projectId: string;
  patrolManId: string;
  isDangerous: boolean;
  isSingle: boolean;
  isCommit: boolean;
  weather: object | null;
  startDate: string;
  endDate: string;
  desc: string;
  photos: object[];
  workFace: WorkFace[];
  createTime: string;
  /** Opens the shared page without an account. */
  shareKey: string;
}

declare module "../core/database" {
  interface Records {
    patrols: PatrolRow;
  }
}

/** Where a patrol went: the place and the work of each of its work faces. */
export function rangeOf(db: Database, patrol: PatrolRow): string {
  const places = patrol.workFace.map((face) => {
    const work = patrol.isDangerous
      ? db.of("dangerousWorks").get(face.safetyCheckPoint?.[0]?.hiddenTypeId)?.name
      : face.operation;
    const unit = db.of("breakdown").get(face.unitEngineerId)?.name;
    return [unit, face.location, work].filter(Boolean).join(" ");
  });
  return places.filter(Boolean).join("；");
}

/** The dangerous works that a sheet has looked at. */
export const worksOf = ({ workFace }: PatrolRow) =>
  workFace.flatMap((face) => face.safetyCheckPoint ?? []).map(workIdOf);

/**
 * The patrols that a project's list holds, drafts too. That of its dangerous works holds every one
 * that has looked at such a work. Whatever counts patrols for a list counts these.
 */
export function listedPatrols(db: Database, projectId?: string | null, isDangerous = false) {
  const sawWork = (patrol: PatrolRow) =>
    worksOf(patrol).some((id) => db.of("dangerousWorks").get(id));
  return db
    .of("patrols")
    .filter((patrol) => patrol.projectId === projectId)
    .filter((patrol) =>
      isDangerous ? patrol.isDangerous || sawWork(patrol) : !patrol.isDangerous,
    );
}

const isText = (text: unknown): text is string => typeof text === "string" && text !== "";

/** What members entered before, by the kind of field that asks. */
const entries: Record<string, (db: Database, patrol: PatrolRow) => unknown[]> = {
  Job: (_, { workFace }) => workFace.map((face) => face.operation),
  Location: (_, { workFace }) => workFace.map((face) => face.location),
  Range: (db, patrol) => [rangeOf(db, patrol)],
  PatrolHiddenType: (_, { workFace }) =>
    workFace
      .flatMap((face) => face.safetyCheckPoint ?? [])
      .filter((check) => check.hiddenDangerLevel === "General")
      .map((check) => check.hiddenTypeId),
  PatrolQualityCheckPoint: (_, { workFace }) =>
    workFace.flatMap((face) => face.qualityCheckPoint ?? []).map((point) => point.name),
  PatrolSafetyCheckPoint: (_, { workFace }) =>
    workFace
      .flatMap((face) => face.safetyCheckPoint ?? [])
      .flatMap((check) => check.point ?? [])
      .map((point) => point.name),
};

const MOST = 10;

export function recentEntries(
  db: Database,
  { memberId, type, key }: { memberId: string; type: string; key: string },
) {
  const texts = db
    .of("patrols")
    .filter((patrol) => patrol.patrolManId === memberId)
    .toReversed()
    .flatMap((patrol) => entries[type]?.(db, patrol) ?? [])
    .filter(isText)
    .filter((text) => text.includes(key));
  return [...new Set(texts)].slice(0, MOST);
}
