/*
 * Turns a stored patrol into entries for the calendar, one for each work face, with its progress,
 * quality and safety checks. An entry isn't stored: its id joins the patrol's id and the face's
 * index, and findPatrolDay splits that id to build the same entry again. Ids thus stay valid only
 * while the faces keep their order.
 */
import type { Database } from "../core/database";
import type { PatrolRow, WorkFace } from "../patrol/records";
import { problemsOf } from "../problems/records";

interface Counted {
  name: string;
  count: number;
}

/**
 * Fields that a stored face may lack, which is why patrolDayOf gives each of them a fallback.
 */
type PatrolFace = WorkFace & {
  isProgressCheck?: boolean | null;
  manageMan?: number | null;
  builderMan?: number | null;
  workPerson?: Counted[] | null;
  conMaterial?: Counted[] | null;
  isQualityCheck?: boolean | null;
};

/**
 * Must not occur in a patrol's id, because findPatrolDay takes the text before the first one as
 * the whole id.
 */
const SEPARATOR = "-";

/** Null where nobody counted. */
const sumOf = (rows: Counted[] | null | undefined) =>
  rows?.length ? rows.reduce((sum, { count }) => sum + count, 0) : null;

/** Null where nothing of the kind was looked at. */
function verdict(face: PatrolFace, type: string) {
  const points = (face.qualityCheckPoint ?? []).filter((point) => point.type === type);
  // Only an explicit false fails. Points with true and undefined together pass, and a single false
  // among them makes the verdict false. The length is tested because every is true for an empty
  // list.
  return points.length > 0 ? points.every((point) => point.isPass !== false) : null;
}

/**
 * An explicit head count wins, even 0. Without one the managers are counted by their ids, where ||
 * turns an empty list into null, and the workers are summed by sumOf. Problems are looked up by
 * patrol, so all faces of one patrol show the same ones.
 */
function patrolDayOf(db: Database, patrol: PatrolRow, at: number) {
  const face = patrol.workFace[at] as PatrolFace;
  return {
    id: `${patrol.id}${SEPARATOR}${at}`,
    project: db.of("projects").get(patrol.projectId),
    weather: patrol.weather,
    unitEngineer: db.of("breakdown").get(face.unitEngineerId) ?? null,
    location: face.location,
    job: face.operation,
    patrolDate: patrol.startDate,
    desc: patrol.desc,
    photos: patrol.photos,
    progressCheck: {
      isNeedCheck: face.isProgressCheck === true,
      manageMan: face.manageMan ?? (face.conManagerIds?.length || null),
      builderMan: face.builderMan ?? sumOf(face.workPerson),
      devices: (face.conMaterial ?? []).map(({ name, count }) => ({ name, quantity: count })),
    },
    qualityCheck: {
      isNeedCheck: face.isQualityCheck === true,
      isStuffPass: verdict(face, "Material"),
      isProcedurePass: verdict(face, "Crafts"),
      isQualityManPass: null,
      isSpecialManPass: null,
    },
    securityCheck: {
      isNeedCheck: face.isSafetyCheck === true,
      dangers: (face.safetyCheckPoint ?? []).map((check) => {
        // hiddenTypeId may match no dangerous work; the id itself is then shown as the name.
        const work = db.of("dangerousWorks").get(check.hiddenTypeId);
        return {
          dangerSource: { id: check.hiddenTypeId, name: work?.name ?? check.hiddenTypeId },
          items: (check.point ?? []).map(({ name, isPass }) => ({
            checkItem: { id: name, name },
            isPass,
            desc: "",
          })),
        };
      }),
    },
    problems: problemsOf(db, {
      projectId: patrol.projectId,
      sourceType: patrol.isDangerous ? "DangerEngineerPatrol" : "Patrol",
      sourceId: patrol.id,
    }),
  };
}

/** A patrol's work faces are looked at one by one. */
export const patrolDaysOf = (db: Database, patrol: PatrolRow) =>
  patrol.workFace.map((_, at) => patrolDayOf(db, patrol, at));

export function findPatrolDay(db: Database, id: string) {
  // "17-2" leads to the third face of patrol 17. Without a separator at is undefined, Number makes
  // it NaN, no face is found and the result is null, just as for an unknown patrol or an index
  // past the end.
  const [patrolId, at] = id.split(SEPARATOR);
  const patrol = db.of("patrols").get(patrolId);
  return patrol?.workFace[Number(at)] ? patrolDayOf(db, patrol, Number(at)) : null;
}
