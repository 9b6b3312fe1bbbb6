/*
 * Converts inspections between the back end's shape and the flat, mostly textual shape that the
 * form edits, and checks whether they may be submitted. A form starts from newInspect,
 * toInspectFields or copyOfInspect, and leaves through toInspectInput. Empty values are "" inside
 * the form, so the checks need only test for falsy. The checks and the input both take their
 * models from modelsOf, so a piece is judged by the same model that is sent.
 */
import { toFileInfo, type UploadItem } from "@/components/media/uploadItem";
import type { Person } from "@/components/record/people";
import { emptyPlace, type Place } from "@/components/record/place";
import type { Check } from "@/components/record/RecordForm";
import { itemsOf } from "@/core/data/graphql";
import type { ProjectScope } from "@/core/session/scope";
import { timeTransform } from "@/core/utils/dates";
import { toDocumentInfo } from "../documentInfo";
import { type GoodsModel, toModel, toSampleModel } from "../goodsModel";
import type { InspectInput, InspectSheet, InspectSummary } from "./InspectStore";
import { type InspectKind, kindOf } from "./inspectEnums";

/** An inspection as the form holds it. The place is that of a piece of the works. */
export interface InspectFields extends Place {
  id?: string;
  inspectType: InspectKind;
  targetType: string;
  /** Who witnesses, or inspects. */
  witness: Person;
  otherWitness: string;
  sampleTime: string;
  submissionTime: string;
  testAgency: string;
  /** What the sample is taken of. */
  name: string;
  brandName: string;
  unit: string;
  models: readonly GoodsModel[];
  /** How much of a piece. */
  pieceQuantity: string;
  sampleInfo: string;
  witnessItem: string;
  testNo: string;
  status: string;
  testFiles: readonly UploadItem[];
  fileList: readonly UploadItem[];
  remark: string;
  isCommit: boolean;
  /** The back end's own; it goes back as it came. */
  isPass?: boolean | null;
  /** It came with goods, whose models are settled there. */
  hasSource: boolean;
}

/**
 * The user is the first witness and the sample time is now. A copy starts from these values as
 * well, so whatever subjectOf doesn't return is fresh in it: witness, time, test number, result,
 * files and remark.
 */
export function newInspect(
  inspectType: InspectKind,
  { memberId, memberName }: ProjectScope,
): InspectFields {
  return {
    ...emptyPlace,
    targetType: inspectType === "Witness" ? "Material" : "",
    witness: { id: memberId, name: memberName },
    otherWitness: "",
    sampleTime: timeTransform(new Date()),
    submissionTime: "",
    testAgency: "",
    name: "",
    brandName: "",
    unit: "",
    models: [toModel()],
    pieceQuantity: "",
    sampleInfo: "",
    witnessItem: "",
    testNo: "",
    status: "Ongoing",
    testFiles: [],
    fileList: [],
    remark: "",
    isCommit: false,
    hasSource: false,
    inspectType,
  };
}

/**
 * The part that a stored sheet, a row of the list and goods have in common, and all that a copy
 * needs.
 */
type Subject = Pick<
  InspectSummary,
  | "inspectType"
  | "targetType"
  | "buildOrg"
  | "inspectObject"
  | "otherWitness"
  | "testAgency"
  | "sampleInfo"
  | "witnessItem"
>;

/** Goods don't say all that a sheet says of itself. */
type StoredInspect = Partial<InspectSheet> & Subject;

/** What was sampled, where, and by whom it was built and tested. */
function subjectOf(sheet: Subject) {
  const { inspectObject: object, buildOrg } = sheet;
  // The quantity of a piece is stored in its first model, so models of [{ name: "", quantity: 3 }]
  // give pieceQuantity "3"; without models it is "".
  const models = itemsOf<Parameters<typeof toModel>[0]>(object?.models).map(toModel);
  return {
    inspectType: kindOf(sheet.inspectType),
    targetType: sheet.targetType ?? "",
    buildOrgId: buildOrg?.id ?? "",
    unitEngineerId: object?.unitEngineer?.id ?? "",
    backupName: {
      buildOrgName: buildOrg?.companyName ?? "",
      unitEngineerName: object?.unitEngineer?.name ?? "",
    },
    location: object?.location ?? "",
    otherWitness: sheet.otherWitness ?? "",
    testAgency: sheet.testAgency ?? "",
    name: object?.name ?? "",
    brandName: object?.brandName ?? "",
    unit: object?.unit ?? "",
    pieceQuantity: models[0]?.quantity ?? "",
    sampleInfo: sheet.sampleInfo ?? "",
    witnessItem: sheet.witnessItem ?? "",
    models,
  };
}

/** The back end fills in "Hello World" where nobody has been named yet. */
const known = (text: string | null | undefined) => (text === "Hello World" ? "" : (text ?? ""));

/**
 * Goods have no id, so theirs becomes "", which toInspectInput leaves out. The status falls back
 * with ||, so an empty one becomes "Ongoing" too, where the other fields replace only null and
 * undefined.
 */
export const toInspectFields = (sheet: StoredInspect): InspectFields => ({
  ...emptyPlace,
  ...subjectOf(sheet),
  id: sheet.id ?? "",
  witness: {
    id: known(sheet.witnessUser?.memberId),
    name: known(sheet.witnessUser?.name),
  },
  sampleTime: sheet.sampleTime ?? "",
  submissionTime: sheet.submissionTime ?? "",
  testNo: sheet.testNo ?? "",
  status: sheet.status || "Ongoing",
  testFiles: itemsOf(sheet.testFiles),
  fileList: itemsOf(sheet.fileList),
  remark: sheet.remark ?? "",
  isCommit: sheet.isCommit ?? false,
  isPass: sheet.isPass,
  hasSource: sheet.hasSource ?? false,
});

/** The same sample once more: when and with what result is open. */
export const copyOfInspect = (sheet: Subject, scope: ProjectScope): InspectFields => ({
  ...newInspect(kindOf(sheet.inspectType), scope),
  ...subjectOf(sheet),
});

const isPiece = ({ targetType }: InspectFields) => targetType === "Piece";

/**
 * A piece gets one model made from its quantity alone. The models in the form are neither read nor
 * changed then, so names typed earlier for a material are not sent with a piece.
 */
const modelsOf = (fields: InspectFields): readonly GoodsModel[] =>
  isPiece(fields) ? [toModel({ quantity: fields.pieceQuantity })] : fields.models;

/** What a submitted inspection needs, in the order in which it is reported. */
export function inspectChecks(fields: InspectFields): Check[] {
  // The unit may stand on the form or on each model. With an empty form unit, models in "吨" and ""
  // lack one, a single model in "吨" doesn't, and neither does an empty list.
  const lacksUnit = !fields.unit && modelsOf(fields).some(({ unit }) => !unit);
  const shared: Check[] = [
    [!fields.targetType, "请选择试件类型"],
    [!fields.name, "请输入试件名称"],
  ];
  const end: Check[] = [
    [!fields.status, "请选择检验结果"],
    [lacksUnit, "请完善单位信息"],
  ];
  const builder: Check = [!fields.buildOrgId, "请选择施工单位"];
  // A witnessed inspection needs its agency, a parallel one its time and inspector instead. The
  // position in the array is the order of reporting, so moving an entry changes which message the
  // user sees first.
  if (fields.inspectType === "Witness") {
    return [builder, [!fields.testAgency, "请完善试验机构"], ...shared, ...end];
  }
  const own: Check[] = [
    [!fields.sampleTime, "请选择检查时间"],
    [!fields.witness.id, "请选择检查人"],
  ];
  return [builder, ...shared, ...own, ...end];
}

export const isInspectComplete = (fields: InspectFields) =>
  !inspectChecks(fields).some(([isMissing]) => isMissing);

/**
 * Neither isCommit nor hasSource is sent: whether a sheet is submitted depends on which mutation
 * gets this input.
 */
export function toInspectInput(fields: InspectFields, projectId: string): InspectInput {
  const { id, inspectType, targetType, otherWitness, testAgency, sampleInfo, witnessItem } = fields;
  const { testNo, status, remark, isPass, name, brandName, unit, location } = fields;
  // Empty ids and times become undefined, so they drop out of the JSON and aren't sent as "" where
  // an id or a time is expected. Plain texts do go as "", so that a cleared field is cleared in
  // the back end as well.
  const unitEngineerId = fields.unitEngineerId || undefined;
  // Quantities turn from text to numbers here: "2.5" is sent as 2.5 and "" as 0.
  const models = modelsOf(fields).map(toSampleModel);
  return {
    ...(id && { id }),
    buildOrgId: fields.buildOrgId || undefined,
    witnessUserId: fields.witness.id || undefined,
    sampleTime: fields.sampleTime || undefined,
    submissionTime: fields.submissionTime || undefined,
    inspectObject: { name, brandName, unit, unitEngineerId, location, models },
    testFiles: toDocumentInfo(fields.testFiles),
    fileList: toFileInfo(fields.fileList),
    projectId,
    inspectType,
    targetType,
    otherWitness,
    testAgency,
    sampleInfo,
    witnessItem,
    testNo,
    status,
    remark,
    isPass,
  };
}
