/*
 * Turns failed checks into problem forms that the user can complete, and these into what is sent
 * with the sheet. An ordinary work face can give several problems, a dangerous work at most one.
 * Each suggestion starts with the same member as discoverer and tracker, and with a flag that
 * tells whether something is still missing. The place comes from the work face or, through atWork,
 * from the dangerous work, where an entry of the user goes first.
 */
import { isProblemComplete, type ProblemForm } from "@/components/detail/problemForms";
import type { UploadItem } from "@/components/media/uploadItem";
import { isProblemPhoto, toPhotoRecords } from "@/components/record/photos";
import type { ItemOf } from "@/core/data/graphql";
import { formatDate } from "@/core/utils/dates";
import type { DangerousWork } from "./dangerousWork";
import type { PatrolSheetForm } from "./patrolGql";
import type { CheckPoint } from "./safetyCheck";
import type { WorkFace } from "./workFace";

/** A problem found on a patrol; it is sent with the sheet. */
export type PatrolProblem = ProblemForm & {
  /** Nothing is missing any more: a sheet with others can't be submitted. */
  isComplete?: boolean | null;
};

/**
 * Returns a copy with the flag worked out anew, so it has to be called again after a change to the
 * problem. A photo is required, a builder isn't, and the danger source is asked for only when
 * isDangerous is false.
 */
export const withCompleteness = (problem: PatrolProblem, isDangerous: boolean): PatrolProblem => ({
  ...problem,
  isComplete: isProblemComplete(problem, {
    requireBuildOrg: false,
    requireImage: true,
    requireDanger: !isDangerous,
  }),
});

type SentProblem = ItemOf<PatrolSheetForm["problems"]>;

/**
 * Leaves out backupName and sourceType and keeps the other fields, isComplete among them. Missing
 * lists become empty ones, and an empty entry in hiddenPoints becomes an empty string, so the
 * others keep their positions.
 */
export const toSentProblem = (problem: PatrolProblem): SentProblem => {
  const { backupName: _, sourceType: __, pics, hiddenPoints, ...form } = problem;
  return {
    ...form,
    pics: toPhotoRecords(pics ?? []),
    hiddenPoints: (hiddenPoints ?? []).map((point) => point ?? ""),
  };
};

const now = () => formatDate(new Date(), "yyyy-MM-dd hh:mm");
/**
 * Compares with false itself, because an unanswered point holds an empty string, which is falsy
 * too but no failure.
 */
export const hasFailed = ({ isPass }: CheckPoint) => isPass === false;
const problemPhotos = (photos: readonly UploadItem[]) => photos.filter(isProblemPhoto);

/** The problems that the failed checks of a work face amount to. */
export function suggestProblems(face: WorkFace, memberId: string): PatrolProblem[] {
  // Common start of the suggestions below. Each one spreads it first and then its own fields, so
  // the later ones win.
  const base: PatrolProblem = {
    unitEngineerId: face.unitEngineerId,
    buildOrgId: face.buildOrgId,
    location: face.location,
    backupName: face.backupName,
    pics: [],
    discoveryTime: now(),
    discoverPersonId: memberId,
    trackerId: memberId,
    dealType: "Report",
    severity: "Severe",
    hiddenDangerLevel: "General",
    isComplete: false,
  };

  const safety = face.safetyCheckPoint.flatMap((check): PatrolProblem[] => {
    const failed = check.point.filter(hasFailed);
    if (failed.length === 0) return [];
    const pics = problemPhotos(check.photos);
    const { hiddenTypeId, hiddenDangerLevel } = check;
    // The form names a dangerous work by what its check is called.
    const backupName = { ...base.backupName, dangerousEngineerName: check.hiddenTypeName };
    // A point without an item still gets the space before its name, which separates it from the
    // one before: 配电箱 with 是否上锁, then 是否接地 alone, give "配电箱 是否上锁 是否接地".
    const desc = failed.map(({ item, name }) => `${item ?? ""} ${name}`).join("");
    // Counts the filtered photos: a check that has just a photo with another tag stays incomplete.
    const isComplete = pics.length > 0;
    const danger = { hiddenTypeId, hiddenDangerLevel, backupName };
    return [{ ...base, ...danger, type: "Security", desc, pics, isComplete }];
  });

  const points = face.qualityCheckPoint.filter(hasFailed);
  // Built even when no point has failed; the return below then drops it. It keeps isComplete false
  // from the base, even with photos.
  const quality: PatrolProblem = {
    ...base,
    type: "Quality",
    desc: points.map(({ name }, at) => `${at + 1}. ${name}`).join(""),
    qualityType: points.length === 1 ? points[0]?.type : "Other",
    pics: problemPhotos(face.qualityPhotos),
  };

  // Any other result, an absent one included, makes no problem.
  const bad = face.cerResult.filter(
    ({ result }) => result === "NotBrought" || result === "Expired",
  );
  const personnel: PatrolProblem = {
    ...base,
    type: "Personnel",
    desc: bad.map(({ name }) => name).join(""),
    pics: problemPhotos(face.certificatePhotos),
    isComplete: true,
  };

  return [
    ...safety,
    ...(points.length > 0 ? [quality] : []),
    ...(bad.length > 0 ? [personnel] : []),
  ];
}

/**
 * The default covers a missing work: all fields are then undefined. It takes the first unit of the
 * work, so further units are ignored.
 */
const placeOf = (work: DangerousWork = {}) => ({
  unitEngineerId: work.unitEngineers?.[0]?.id,
  unitEngineerName: work.unitEngineers?.[0]?.name,
  location: work.location,
  buildOrgId: work.buildOrg?.id,
  buildOrgName: work.buildOrg?.companyName,
});

/**
 * A problem of a dangerous work, which says where it is as far as the user doesn't. `before` is the
 * work that was chosen until now: what the problem has from there isn't the user's word.
 */
export function atWork(
  problem: PatrolProblem,
  work?: DangerousWork,
  before?: DangerousWork,
): PatrolProblem {
  const place = placeOf(work);
  const old = placeOf(before);
  // A field is open when it is empty or still equals what the former work gave. Without a former
  // work any filled field counts as the user's. A user who picks the very value of the former work
  // can't be told from one who picked nothing.
  const isOpen = (field: "unitEngineerId" | "location" | "buildOrgId") =>
    !problem[field] || problem[field] === old[field];
  // Names follow the same test as their ids, so an id and its name change together or not at all.
  const names = {
    ...(isOpen("unitEngineerId") && { unitEngineerName: place.unitEngineerName }),
    ...(isOpen("buildOrgId") && { buildOrgName: place.buildOrgName }),
  };
  // Without a work the open fields become undefined, which clears what the former work had filled
  // in.
  return {
    ...problem,
    hiddenTypeId: work?.id,
    unitEngineerId: isOpen("unitEngineerId") ? place.unitEngineerId : problem.unitEngineerId,
    location: isOpen("location") ? place.location : problem.location,
    buildOrgId: isOpen("buildOrgId") ? place.buildOrgId : problem.buildOrgId,
    backupName: { ...problem.backupName, ...names },
  };
}

/** The one problem that the open and failed points of a dangerous work amount to. */
export function suggestDangerProblem(
  points: readonly CheckPoint[],
  work: DangerousWork | undefined,
  memberId: string,
): PatrolProblem[] {
  // Unanswered points count too, so hasFailed can't be used here.
  const failed = points.filter(({ isPass }) => isPass !== true);
  if (failed.length === 0) return [];
  const problem: PatrolProblem = {
    type: "Security",
    desc: failed.map(({ name }, at) => ` ${at + 1} :  ${name}`).join("\n"),
    pics: [],
    discoveryTime: now(),
    discoverPersonId: memberId,
    trackerId: memberId,
    dealType: "Report",
    hiddenDangerLevel: "SeveGreatre",
    severity: "Severe",
    isComplete: false,
    sourceType: "DangerEngineerPatrol",
  };
  // The new problem has no place yet, so all of it comes from the work. The array holds one item,
  // to match the shape of suggestProblems.
  return [atWork(problem, work)];
}
