/*
 * Holds the form's model of a work face and carries it both ways between the stored record and
 * what is sent. A face begins in newWorkFace or, when it was stored, in toWorkFace, which fills
 * missing texts and switches so that the form needn't deal with null there. The form then edits
 * it, workFaceChecks lists what is still lacking, and toSentFace strips and reshapes it for
 * sending. The functions here return new objects and leave their input unchanged.
 */
import type { UploadItem } from "@/components/media/uploadItem";
import { type Crew, emptyCrew, isUnfinished } from "@/components/record/crew";
import { toPhotoRecords } from "@/components/record/photos";
import { emptyPlace, type Place } from "@/components/record/place";
import type { Check } from "@/components/record/RecordForm";
import { type ItemOf, itemsOf } from "@/core/data/graphql";
import type { PatrolRecord, PatrolSheetForm } from "./patrolGql";
import { type CheckPoint, type SafetyCheck, safetyCheckRules } from "./safetyCheck";

type Text = string | null | undefined;

export interface CertificateResult {
  id?: Text;
  /**
   * For the form only: toSentFace picks the other four fields and drops this one.
   */
  name?: Text;
  certificateName?: Text;
  type?: Text;
  result?: Text;
}

/** A place on site where somebody is at work, and what was found there. */
export interface WorkFace extends Place, Crew {
  remark?: string;
  /**
   * Each of the four switches turns on the rules for its own part in workFaceChecks. Switching one
   * off skips those rules but clears nothing: toSentFace still sends the photos and points that
   * were entered.
   */
  isProgressCheck: boolean;
  progressPhotos: readonly UploadItem[];
  completion: string;
  isSafetyCheck: boolean;
  /**
   * Each check brings photos and points of its own, unlike the quality and certificate checks,
   * which have one set for the whole work face.
   */
  safetyCheckPoint: readonly SafetyCheck[];
  isQualityCheck: boolean;
  qualityPhotos: readonly UploadItem[];
  /**
   * The type of these points decides their place in inTypeOrder.
   */
  qualityCheckPoint: readonly CheckPoint[];
  isCertificateCheck: boolean;
  certificatePhotos: readonly UploadItem[];
  cerResult: readonly CertificateResult[];
}

/** A change worked out on what is there by then: pickers and uploads come back late. */
export type ChangeFace = (change: (face: WorkFace) => Partial<WorkFace>) => void;

/**
 * The given fields are spread last and win over the defaults. A key that is present with the value
 * undefined also overwrites its default, so leave out what isn't known.
 */
export const newWorkFace = (fields: Partial<WorkFace> = {}): WorkFace => ({
  ...emptyPlace,
  isProgressCheck: true,
  progressPhotos: [],
  completion: "",
  ...emptyCrew,
  isSafetyCheck: false,
  safetyCheckPoint: [],
  isQualityCheck: false,
  qualityPhotos: [],
  qualityCheckPoint: [],
  isCertificateCheck: false,
  certificatePhotos: [],
  cerResult: [],
  ...fields,
});

/** Says which check lacks something: the work face has photos and points of its own. */
const namedRules = (check: SafetyCheck): Check[] => {
  // Without a name the quotes go, too: "安全检查“深基坑”：请添加检查点" becomes "安全检查：请添加检查点".
  const name = check.hiddenTypeName && `“${check.hiddenTypeName}”`;
  return safetyCheckRules(check).map(([isMissing, message]) => [
    isMissing,
    `安全检查${name || ""}：${message}`,
  ]);
};

/** What a work face needs before it is submitted. */
export function workFaceChecks(face: WorkFace): Check[] {
  // The order of the rules matters to whoever shows only the first failure. The checks of the
  // safety part stand in the middle with four rules each, so two of them add eight entries to the
  // twelve fixed ones. With the safety switch off they add none, even if checks were entered
  // before.
  const { isProgressCheck: progress, isQualityCheck: quality } = face;
  const { isCertificateCheck: certificates } = face;
  return [
    [!face.operation, "请填写施工作业内容"],
    [!face.unitEngineerId, "请选择单位工程"],
    [!face.buildOrgId, "请选择施工单位"],
    [progress && !face.progressPhotos.length, "请上传现场进展图片"],
    [progress && !face.completion, "请填写进展情况"],
    [progress && face.workPerson.some(isUnfinished), "请完善作业人员"],
    [progress && face.conMaterial.some(isUnfinished), "请完善施工机械"],
    [face.isSafetyCheck && !face.safetyCheckPoint.length, "请添加安全检查"],
    ...(face.isSafetyCheck ? face.safetyCheckPoint.flatMap(namedRules) : []),
    [quality && !face.qualityPhotos.length, "请上传质量检查图片"],
    [quality && !face.qualityCheckPoint.length, "请添加质量检查检查点"],
    [certificates && !face.certificatePhotos.length, "请上传证书检查图片"],
    [certificates && !face.cerResult.length, "请添加证书检查检查点"],
  ];
}

type SentFace = ItemOf<PatrolSheetForm["workFace"]>;

/**
 * The form uses "" for a point without a result, which is sent as null. The comparison is strict
 * so that false, a point that failed, isn't lost as if it were empty.
 */
export const toSentPoint = ({ item, name, type, isPass }: CheckPoint) => ({
  item,
  name,
  type,
  isPass: isPass === "" ? null : isPass,
});

/** The work face as it is sent: without what only the form shows. */
export function toSentFace({ backupName: _, conManager, ...face }: WorkFace): SentFace {
  // The spread passes on each field that isn't taken out in the parameters or replaced below.
  // TypeScript doesn't report surplus fields that come from a spread, so a new field meant only
  // for the form has to be removed here by hand.
  return {
    ...face,
    conManagerIds: conManager.map((manager) => manager.id ?? ""),
    progressPhotos: toPhotoRecords(face.progressPhotos),
    qualityPhotos: toPhotoRecords(face.qualityPhotos),
    certificatePhotos: toPhotoRecords(face.certificatePhotos),
    workPerson: [...face.workPerson],
    conMaterial: [...face.conMaterial],
    safetyCheckPoint: face.safetyCheckPoint.map((check) => ({
      hiddenDangerLevel: check.hiddenDangerLevel,
      hiddenTypeId: check.hiddenTypeId,
      point: check.point.map(toSentPoint),
      photos: toPhotoRecords(check.photos),
    })),
    qualityCheckPoint: face.qualityCheckPoint.map(toSentPoint),
    cerResult: face.cerResult.map(({ result, type, id, certificateName }) => ({
      result,
      type,
      id,
      certificateName,
    })),
  };
}

type StoredFace = ItemOf<PatrolRecord["workFace"]>;
type StoredCheck = ItemOf<StoredFace["safetyCheckPoint"]>;

/** A dangerous work in words: its kind, its unit projects and its place. */
export const workLabel = (check: StoredCheck) => {
  const units = check.dangerousEngineer?.unitEngineers?.map((unit) => unit?.name).join(",");
  return [check.dangerousEngineerType?.name, units, check.dangerousEngineer?.location]
    .map((part) => part ?? "")
    .join(" ");
};

/**
 * Brings both kinds of check into the one shape that the form and safetyCheckRules use, where the
 * level decides whether the name or the id is required.
 */
function toSafetyCheck(check: StoredCheck): SafetyCheck {
  const level = check.hiddenDangerLevelName;
  const common = {
    hiddenDangerLevel: level,
    point: itemsOf(check.point),
    photos: itemsOf(check.photos),
  };
  const work = check.dangerousEngineer;
  // A danger source is known by its name, so the same text serves as id and name; the stored id
  // stands in when there is no name. A check without a linked dangerous work takes this way, too,
  // whatever its level.
  if (level === "General" || !work) {
    const name = check.hiddenTypeName ?? check.hiddenTypeId;
    return { ...common, hiddenTypeId: name, hiddenTypeName: name };
  }
  // A dangerous work keeps its real id, which is what gets sent, while the label is built for
  // display and dropped by toSentFace.
  return { ...common, hiddenTypeId: work.id, hiddenTypeName: workLabel(check) };
}

/**
 * A missing name becomes "" for the text field, but a missing count stays null: 0 would claim that
 * a number had been entered.
 */
const toCountRow = ({ name, count }: { name: string | null; count: number | null }) => ({
  name: name ?? "",
  count,
});

/** A stored work face as the form edits it. */
export const toWorkFace = (face: StoredFace): WorkFace => ({
  unitEngineerId: face.unitEngineer?.id ?? "",
  buildOrgId: face.buildOrg?.id ?? "",
  backupName: {
    unitEngineerName: face.unitEngineer?.name ?? "",
    buildOrgName: face.buildOrg?.companyName ?? "",
  },
  location: face.location ?? "",
  operation: face.operation ?? "",
  remark: face.remark ?? "",
  isProgressCheck: face.isProgressCheck ?? false,
  progressPhotos: itemsOf(face.progressPhotos),
  completion: face.completion ?? "",
  manageMan: face.manageMan,
  conManager: itemsOf(face.conManager),
  builderMan: face.builderMan,
  workPerson: itemsOf(face.workPerson).map(toCountRow),
  conMaterial: itemsOf(face.conMaterial).map(toCountRow),
  isSafetyCheck: face.isSafetyCheck ?? false,
  safetyCheckPoint: itemsOf(face.safetyCheckPoint).map(toSafetyCheck),
  isQualityCheck: face.isQualityCheck ?? false,
  qualityPhotos: itemsOf(face.qualityPhotos),
  qualityCheckPoint: itemsOf(face.qualityCheckPoint),
  isCertificateCheck: face.isCertificateCheck ?? false,
  certificatePhotos: itemsOf(face.certificatePhotos),
  cerResult: itemsOf(face.cerResult),
});

/**
 * The place in this list is the rank, so "Model" is 0 and "Other" 3.
 */
const order = ["Model", "Crafts", "Material", "Other"];
/**
 * An unknown or missing type would get -1 from indexOf and come first; 4, one past the last index,
 * puts it at the end. The 4 must grow along with the list. Equal ranks keep their order because
 * toSorted is stable, and it sorts a copy.
 */
const rank = ({ type }: CheckPoint) => (order.includes(type ?? "") ? order.indexOf(type ?? "") : 4);

/** Quality points by their kind, those of one kind as they were added. */
export const inTypeOrder = (points: readonly CheckPoint[]) =>
  points.toSorted((a, b) => rank(a) - rank(b));
