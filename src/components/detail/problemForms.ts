/*
 * Translates problems between the nested shape in which records carry them and the flat shape,
 * with ids, that the problem form edits. toProblemForm flattens and toProblemRecord nests again,
 * taking the names from backupName so that they survive the trip. On the way to a record the
 * problem is also checked for completeness against the rules of the record that holds it.
 */
import type { UploadItem } from "@/components/media";
import { deepClone } from "@/core/utils/deepClone";

type Text = string | null | undefined;
interface Named {
  id?: Text;
  name?: Text;
}

interface Common {
  id?: Text;
  type?: Text;
  sourceType?: Text;
  desc?: Text;
  qualityType?: Text;
  limitTime?: Text;
  dealType?: Text;
  dealDesc?: Text;
  status?: Text;
  severity?: Text;
  discoveryTime?: Text;
  location?: Text;
  conUser?: Text;
  /** "General" for a danger source, "SeveGreatre" for a dangerous work. */
  hiddenDangerLevel?: Text;
  pics?: readonly UploadItem[] | null;
  hiddenPoints?: readonly Text[] | null;
}

/** A problem as the back end returns it inside a record. */
export interface ProblemRecord extends Common {
  tracker?: { memberId?: Text } | null;
  discoverPerson?: { memberId?: Text; name?: Text } | null;
  unitEngineer?: Named | null;
  buildOrg?: { id?: Text; companyName?: Text } | null;
  hiddenDangerLevelName?: Text;
  hiddenTypeName?: Text;
  dangerousEngineer?: Named | null;
  isComplete?: boolean | null;
}

/** A problem as its record is saved with it, and as the problem form hands it over. */
export interface ProblemForm extends Common {
  projectId?: Text;
  trackerId?: Text;
  discoverPersonId?: Text;
  unitEngineerId?: Text;
  buildOrgId?: Text;
  /**
   * Holds the id of a dangerous work when the level is "SeveGreatre", and otherwise the name of a
   * danger source. Read it only together with hiddenDangerLevel.
   */
  hiddenTypeId?: Text;
  /** The names behind the ids, for those who show them. */
  backupName?: {
    unitEngineerName?: Text;
    buildOrgName?: Text;
    dangerousEngineerName?: Text;
    discoverPersonName?: Text;
  };
}

/**
 * Fields are listed one by one so that those of only one shape, such as tracker or trackerId, do
 * not slip into the other. A missing description becomes an empty string, and missing pictures or
 * points become empty lists.
 */
const commonOf = (problem: Common): Common => ({
  id: problem.id,
  type: problem.type,
  sourceType: problem.sourceType,
  desc: problem.desc ?? "",
  qualityType: problem.qualityType,
  limitTime: problem.limitTime,
  dealType: problem.dealType,
  dealDesc: problem.dealDesc,
  status: problem.status,
  severity: problem.severity,
  discoveryTime: problem.discoveryTime,
  location: problem.location,
  conUser: problem.conUser,
  hiddenDangerLevel: problem.hiddenDangerLevel,
  pics: problem.pics ?? [],
  hiddenPoints: problem.hiddenPoints ?? [],
});

/**
 * The spelling has to stay as it is, since levels are compared with it exactly.
 */
const GREAT = "SeveGreatre";

export function toProblemForm(problem: ProblemRecord): ProblemForm {
  // The RecordProblem fragment reads only hiddenDangerLevelName, so the level is taken from there
  // when hiddenDangerLevel is absent or empty.
  const level = problem.hiddenDangerLevel || problem.hiddenDangerLevelName;
  return {
    ...commonOf(problem),
    hiddenDangerLevel: level,
    trackerId: problem.tracker?.memberId,
    discoverPersonId: problem.discoverPerson?.memberId,
    unitEngineerId: problem.unitEngineer?.id,
    buildOrgId: problem.buildOrg?.id,
    hiddenTypeId: level === GREAT ? problem.dangerousEngineer?.id : problem.hiddenTypeName,
    backupName: {
      unitEngineerName: problem.unitEngineer?.name,
      buildOrgName: problem.buildOrg?.companyName,
      dangerousEngineerName: problem.dangerousEngineer?.name,
      discoverPersonName: problem.discoverPerson?.name,
    },
  };
}

export interface ProblemRules {
  requireBuildOrg?: boolean;
  requireImage?: boolean;
  /** False where the holding record itself names the dangerous work. */
  requireDanger?: boolean;
}

/**
 * Other types, such as "Personnel", need a picture only when requireImage is set.
 */
const withPicture = ["Security", "Quality", "Progress", "Environmental"];
/** A word alone won't do for these. */
export const needsPicture = (type: Text) => withPicture.includes(type ?? "");

/** Whether nothing is missing that the holding record needs. */
export function isProblemComplete(form: ProblemForm, rules: ProblemRules = {}): boolean {
  // Without rules a builder and a danger source are needed, and pictures depend on the type.
  const { requireBuildOrg = true, requireImage = false, requireDanger = true } = rules;
  // Each entry is truthy when its demand is met or does not apply. For "Security" with no pictures
  // the picture entry is 0, which fails; for "Personnel" it is true. With requireBuildOrg false
  // the builder entry is true whatever the id.
  const needed = [
    form.type,
    form.severity,
    form.desc,
    form.discoverPersonId,
    form.discoveryTime,
    form.dealType,
    !requireBuildOrg || form.buildOrgId,
    !(requireImage || needsPicture(form.type)) || form.pics?.length,
    form.type !== "Security" || !requireDanger || form.hiddenTypeId,
    form.type !== "Quality" || form.qualityType,
  ];
  return needed.every(Boolean);
}

/**
 * A nested object is built only when its id is there, so a name in backupName without its id is
 * lost. For example, buildOrgId "5" with the name 华建 becomes { id: "5", companyName: "华建" }, and a
 * null id gives undefined.
 */
export function toProblemRecord(form: ProblemForm, rules?: ProblemRules): ProblemRecord {
  const { backupName = {}, trackerId, discoverPersonId, unitEngineerId, buildOrgId } = form;
  // Decides where hiddenTypeId goes: into dangerousEngineer.id or into hiddenTypeName. The other
  // place is emptied, so that a changed level leaves no old value behind.
  const isGreat = form.hiddenDangerLevel === GREAT;
  return deepClone({
    ...commonOf(form),
    hiddenTypeName: isGreat ? undefined : form.hiddenTypeId,
    tracker: trackerId ? { memberId: trackerId } : undefined,
    discoverPerson: discoverPersonId
      ? { memberId: discoverPersonId, name: backupName.discoverPersonName }
      : undefined,
    unitEngineer: unitEngineerId
      ? { id: unitEngineerId, name: backupName.unitEngineerName }
      : undefined,
    buildOrg: buildOrgId ? { id: buildOrgId, companyName: backupName.buildOrgName } : undefined,
    dangerousEngineer: isGreat
      ? { id: form.hiddenTypeId, name: backupName.dangerousEngineerName }
      : { id: null, name: null },
    isComplete: isProblemComplete(form, rules),
  });
}
