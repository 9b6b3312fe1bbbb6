/*
 * Defines the form's view of an acceptance of goods and the ways into and out of it. newGoods,
 * toGoodsFields and copyOfGoods produce the fields, goodsChecks judges them before a commit, and
 * toGoodsInput turns them into what the server takes. Inspections are kept without relying on
 * their copy of name, models and the like: inspectOf lays the goods over them whenever they are
 * opened, judged or sent. The functions change no argument and answer new objects or parts to be
 * merged.
 */
import { toFileInfo, type UploadItem } from "@/components/media/uploadItem";
import { type Person, toPerson } from "@/components/record/people";
import { emptyPlace, type Place } from "@/components/record/place";
import type { Check } from "@/components/record/RecordForm";
import { itemsOf } from "@/core/data/graphql";
import { type ProjectScope, projectScope } from "@/core/session/scope";
import { formatDate } from "@/core/utils/dates";
import { toDocumentInfo } from "../documentInfo";
import { type GoodsModel, toInspectedModel, toModel, toSentModel } from "../goodsModel";
import type { InspectKind } from "../samples/inspectEnums";
import {
  copyOfInspect,
  type InspectFields,
  isInspectComplete,
  newInspect,
  toInspectFields,
  toInspectInput,
} from "../samples/inspectFields";
import type { SiteAcceptInput, SiteAcceptSheet } from "./SiteAcceptStore";

/** An acceptance of goods as the form holds it; the location is where they will be used. */
export interface GoodsFields extends Place {
  /**
   * Missing until the server has given one; its presence is what makes a later send refer to an
   * existing sheet.
   */
  id?: string;
  goodsType: string;
  name: string;
  brandName: string;
  supplier: string;
  /** Isn't shown, since every model has its own; it stays as it is. */
  unit?: string | null;
  deliveryNumber: string;
  tradingNumber: string;
  models: readonly GoodsModel[];
  enterTime: string;
  people: readonly Person[];
  otherAcceptPerson: string;
  enterStatus: string;
  /** The goods are inspected at all. */
  isInspection: boolean;
  /**
   * The ticks stand beside the list of inspections and aren't derived from it: unticking a kind
   * leaves its inspections in place.
   */
  isWitness: boolean;
  isParallel: boolean;
  /** What the goods themselves say of an inspection is taken from them when it is needed. */
  inspects: readonly InspectFields[];
  remark: string;
  files: readonly UploadItem[];
  attaches: readonly UploadItem[];
  isCommit: boolean;
}

/**
 * The text has minutes and no seconds, which is also as finely as findSent compares entry times.
 */
const now = () => formatDate(new Date(), "yyyy-MM-dd hh:mm");

/**
 * Starts with the present member as the one who accepts, the status "Approve" and inspection
 * turned on but nothing ticked. The member comes from projectScope at the time of the call.
 */
export function newGoods(goodsType = "Material"): GoodsFields {
  const { memberId, memberName } = projectScope();
  return {
    ...emptyPlace,
    name: "",
    brandName: "",
    supplier: "",
    deliveryNumber: "",
    tradingNumber: "",
    models: [],
    enterTime: now(),
    people: [{ id: memberId, name: memberName }],
    otherAcceptPerson: "",
    enterStatus: "Approve",
    isInspection: true,
    isWitness: false,
    isParallel: false,
    inspects: [],
    remark: "",
    files: [],
    attaches: [],
    isCommit: false,
    goodsType,
  };
}

/**
 * Fills every gap with an empty string, false or an empty list, so the form needs no null checks;
 * only unit keeps null or undefined as it came. An empty goodsType becomes "Material" as well,
 * since || catches the empty string where ?? would let it through.
 */
export const toGoodsFields = (sheet: SiteAcceptSheet): GoodsFields => ({
  ...emptyPlace,
  id: sheet.id ?? "",
  buildOrgId: sheet.buildOrg?.id ?? "",
  backupName: { unitEngineerName: "", buildOrgName: sheet.buildOrg?.companyName ?? "" },
  goodsType: sheet.goods?.goodsType || "Material",
  name: sheet.goods?.name ?? "",
  brandName: sheet.goods?.brandName ?? "",
  supplier: sheet.goods?.supplier ?? "",
  unit: sheet.goods?.unit,
  location: sheet.goods?.location ?? "",
  deliveryNumber: sheet.goods?.deliveryNumber ?? "",
  tradingNumber: sheet.goods?.tradingNumber ?? "",
  models: itemsOf(sheet.goods?.models).map(toModel),
  enterTime: sheet.enterTime ?? "",
  people: itemsOf(sheet.acceptPersons).map(toPerson),
  otherAcceptPerson: sheet.otherAcceptPerson ?? "",
  enterStatus: sheet.enterStatus ?? "",
  isInspection: sheet.isInspection ?? false,
  isWitness: sheet.isWitness ?? false,
  isParallel: sheet.isParallel ?? false,
  inspects: itemsOf(sheet.inspects).map((inspect) => toInspectFields(inspect)),
  remark: sheet.remark ?? "",
  files: itemsOf(sheet.files),
  attaches: itemsOf(sheet.attaches),
  isCommit: sheet.isCommit ?? false,
});

/** Another delivery of the same goods. */
export const copyOfGoods = (sheet: SiteAcceptSheet, scope: ProjectScope): GoodsFields => ({
  ...toGoodsFields(sheet),
  id: undefined,
  // Nobody has taken a sample of these yet.
  inspects: itemsOf(sheet.inspects).map((inspect) => ({
    ...copyOfInspect(inspect, scope),
    sampleTime: "",
  })),
  enterTime: now(),
  location: "",
  deliveryNumber: "",
  tradingNumber: "",
  remark: "",
  files: [],
  isCommit: false,
});

/** An inspection as it stands with the goods that it is made of. */
export const inspectOf = (inspect: InspectFields, goods: GoodsFields): InspectFields => ({
  ...inspect,
  targetType: goods.goodsType === "Component" ? "Component" : "Material",
  name: goods.name,
  brandName: goods.brandName,
  location: goods.location,
  models: goods.models,
  unit: goods.models[0]?.unit ?? "",
  ...(!inspect.buildOrgId && { buildOrgId: goods.buildOrgId, backupName: goods.backupName }),
});

/**
 * Completeness is asked of the merged inspection, since the stored one may still hold an older
 * name or no models.
 */
export const isInspected = (inspect: InspectFields, goods: GoodsFields) =>
  isInspectComplete(inspectOf(inspect, goods));

/** Ticks the kinds of inspection; one that has none yet gets one, to be completed. */
export function tickInspections(
  goods: GoodsFields,
  ticks: Pick<GoodsFields, "isWitness" | "isParallel">,
  scope: ProjectScope,
): Partial<GoodsFields> {
  // The order decides which kind is appended first when both are new.
  const wanted: [boolean, InspectKind][] = [
    [ticks.isParallel, "Parallel"],
    [ticks.isWitness, "Witness"],
  ];
  // A kind that is already in the list gets no second inspection, so ticking again after unticking
  // finds the old one with its data.
  const missing = wanted
    .filter(
      ([isTicked, kind]) => isTicked && !goods.inspects.some((one) => one.inspectType === kind),
    )
    // When the sample was taken is known once the inspection is opened.
    .map(([, kind]) => ({ ...newInspect(kind, scope), sampleTime: "" }));
  // The result is only a part of the fields, to be given to record.set. Existing inspections keep
  // their positions, which matters because the rows and handBack go by index.
  return { ...ticks, inspects: [...goods.inspects, ...missing] };
}

/** One model may go without a name; several have to be told apart. */
function lacksModels({ models }: GoodsFields) {
  const [only] = models;
  // An amount of 0 counts as missing. So a nameless model with 3 passes, and one named A with 0
  // doesn't.
  if (models.length === 1) return !only?.quantity;
  // An empty list has nothing that could fail, so goods without models pass here.
  return models.some(({ name, quantity }) => !name || !quantity);
}

/** A draft may lack anything. */
export function goodsChecks(goods: GoodsFields, isCommit: boolean): Check[] {
  if (!isCommit) return [];
  // Each pair holds true for what is missing and the message for it. The order is that of the
  // messages a user meets if the first failure is the one shown.
  return [
    [!goods.buildOrgId, "请选择施工单位"],
    [!goods.name, "请填写进场物品名称"],
    [goods.inspects.some((inspect) => !isInspected(inspect, goods)), "请完善检验"],
    [lacksModels(goods), "请完善材料型号"],
    [!goods.enterStatus, "请填写进场状态"],
  ];
}

/**
 * Says nothing of draft or commit: isCommit stays behind, and the choice of mutation decides.
 * People are sent by id alone, and models go out twice, once for the goods and once for each
 * inspection.
 */
export function toGoodsInput(goods: GoodsFields, projectId: string): SiteAcceptInput {
  const { name, goodsType, brandName, supplier, location, deliveryNumber, tradingNumber } = goods;
  const { id, enterStatus, otherAcceptPerson, remark } = goods;
  const { isInspection, isWitness, isParallel } = goods;
  const models = goods.models.map(toSentModel);
  const about = { name, goodsType, brandName, supplier, location, deliveryNumber, tradingNumber };
  // A new or copied sheet has no id, and the key is then left out altogether. An empty
  // organisation or entry time becomes undefined, which a draft may well have.
  return {
    ...(id && { id }),
    goods: { ...about, unit: goods.unit, models },
    acceptPersonIds: goods.people.map((person) => person.id),
    inspects: goods.inspects.map((inspect) => {
      // Merged with the goods first, so a name changed after the inspection was filled in is sent
      // with it too. inspectObject is taken out to have its models replaced below.
      const { inspectObject, ...input } = toInspectInput(inspectOf(inspect, goods), projectId);
      const inspected = { ...inspectObject, models: goods.models.map(toInspectedModel) };
      // The server is told whether the inspection is complete, by the same rule that goodsChecks
      // uses; a draft may send false, while a commit that passed the checks sends true.
      return { ...input, inspectObject: inspected, isComplete: isInspected(inspect, goods) };
    }),
    files: toFileInfo(goods.files),
    attaches: toDocumentInfo(goods.attaches),
    buildOrgId: goods.buildOrgId || undefined,
    enterTime: goods.enterTime || undefined,
    projectId,
    enterStatus,
    otherAcceptPerson,
    remark,
    isInspection,
    isWitness,
    isParallel,
  };
}
