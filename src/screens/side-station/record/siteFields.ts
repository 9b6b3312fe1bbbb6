/*
 * Defines a record as the form holds it and converts it on the way in and out. A new record starts
 * from a work type and the current member, a stored one from the back end's answer, whose nulls
 * become empty texts and lists. The checks then say what the record sheet still lacks, and on
 * sending, the fields turn into the input that the back end takes. A field added to the form has
 * to be considered at each of these steps.
 */
import { type ProblemForm, toProblemForm } from "@/components/detail/problemForms";
import { toFileInfo, type UploadItem } from "@/components/media/uploadItem";
import { type CountRow, type Crew, emptyCrew, isUnfinished } from "@/components/record/crew";
import { type Person, toPerson } from "@/components/record/people";
import { emptyPlace, type Place } from "@/components/record/place";
import type { RecordWeather } from "@/components/record/projectWeather";
import type { Check } from "@/components/record/RecordForm";
import { itemsOf } from "@/core/data/graphql";
import { projectScope } from "@/core/session/scope";
import { formatDate } from "@/core/utils/dates";
import { isBackwards } from "@/core/utils/periods";
import { contentsOf, isChecked, type SitePoint } from "../checks/checkContent";
import type { Site, SiteInput } from "./SiteStationRecordStore";

export type SiteProblem = ProblemForm & { isComplete?: boolean | null };

/** A side-station record as the form holds it. */
export interface SiteFields extends Place, Crew {
  id?: string;
  /** The type that a new record began with. */
  workSuperviseTypeId?: string;
  workSuperviseType: string;
  content: string;
  supervisors: readonly Person[];
  /**
   * Text such as "2026-03-01 09:00". Others cut the day from its first ten characters, so the date
   * has to stay in front.
   */
  startTime: string;
  endTime: string;
  weather: RecordWeather;
  readyCheckPoints: readonly SitePoint[];
  processCheckPoints: readonly SitePoint[];
  problems: readonly SiteProblem[];
  attaches: readonly UploadItem[];
  remark: string;
  /**
   * Comes from the back end only; toSiteInput leaves it out.
   */
  isCommit: boolean;
}

/** What a new record begins with. */
export interface SiteStart {
  id?: string | null;
  name?: string | null;
  readyCheckPoints?: readonly (SitePoint | null)[] | null;
  processCheckPoints?: readonly (SitePoint | null)[] | null;
}

/**
 * Leaves id unset, by which SiteForm and toSiteInput know a new record. The name of the type fills
 * both workSuperviseType and content.
 */
export function newSite(type: SiteStart = {}): SiteFields {
  const { memberId, memberName } = projectScope();
  return {
    ...emptyPlace,
    ...emptyCrew,
    workSuperviseTypeId: type.id ?? "",
    workSuperviseType: type.name ?? "",
    content: type.name ?? "",
    supervisors: [{ id: memberId, name: memberName }],
    startTime: formatDate(new Date(), "yyyy-MM-dd hh:mm"),
    endTime: "",
    weather: {},
    readyCheckPoints: itemsOf(type.readyCheckPoints),
    processCheckPoints: itemsOf(type.processCheckPoints),
    problems: [],
    attaches: [],
    remark: "",
    isCommit: false,
  };
}

/**
 * Counts may stay null here, unlike texts, so that a missing number differs from an entered one.
 */
export const toSiteFields = (site: Site): SiteFields => ({
  id: site.id ?? "",
  workSuperviseType: site.workSuperviseType ?? "",
  content: site.content ?? "",
  unitEngineerId: site.unitEngineer?.id ?? "",
  buildOrgId: site.buildOrg?.id ?? "",
  backupName: {
    unitEngineerName: site.unitEngineer?.name ?? "",
    buildOrgName: site.buildOrg?.companyName ?? "",
  },
  location: site.location ?? "",
  operation: site.operation ?? "",
  supervisors: itemsOf(site.supervisor).map(toPerson),
  startTime: site.startTime ?? "",
  endTime: site.endTime ?? "",
  weather: {
    temperature: site.weather?.temperature ?? "",
    wind: site.weather?.wind ?? "",
    desc: site.weather?.desc ?? "",
  },
  manageMan: site.manageMan,
  conManager: itemsOf(site.conManager),
  builderMan: site.builderMan,
  workPerson: countsOf(site.workPerson),
  conMaterial: countsOf(site.conMaterial),
  readyCheckPoints: itemsOf(site.readyCheckPoints),
  processCheckPoints: itemsOf(site.processCheckPoints),
  problems: itemsOf(site.problems).map((problem) => ({
    ...toProblemForm({ ...problem, pics: itemsOf(problem.pics) }),
    isComplete: problem.isComplete,
  })),
  attaches: itemsOf(site.attaches),
  remark: site.remark ?? "",
  isCommit: site.isCommit ?? false,
});

/**
 * Stands below its user, which works because toSiteFields reads it only when called, after the
 * module has been evaluated.
 */
const countsOf = (list: Site["workPerson"]) =>
  itemsOf(list).map(({ name, count }) => ({ name: name ?? "", count }));

/** Only the record sheet needs all this; a save may lack anything. */
export function siteChecks(site: SiteFields, isComplete: boolean): Check[] {
  if (!isComplete) return [];
  // A row with count 0 is open too, since 0 is falsy. An empty list has no open row and passes.
  const isOpen = (list: SiteFields["workPerson"]) =>
    list.some((row) => isUnfinished(row) || !row.count);
  // In each pair, true means that the check has failed. The order is that of the messages, and the
  // tests rely on it. A count of 0 fails like null, so a cleared number that was sent as 0 is
  // asked for again after loading.
  return [
    [!site.workSuperviseType, "请填写旁站类别"],
    [!site.manageMan, "请填写管理人员数量"],
    [!site.builderMan, "请填写作业人员数量"],
    [isOpen(site.workPerson), "请完善作业人员"],
    [isOpen(site.conMaterial), "请完善施工机械"],
    [!site.location, "请填写旁站部位"],
    [!site.unitEngineerId, "请选择单位工程"],
    [!site.startTime, "请选择开始时间"],
    [!site.endTime, "请选择结束时间"],
    [isBackwards(site.startTime, site.endTime), "开始时间不能大于结束时间"],
    [site.attaches.length === 0, "请添加现场图片"],
    [!site.readyCheckPoints.every(isChecked), "请完善施工准备"],
    [!site.processCheckPoints.every(isChecked), "请完善施工过程"],
    [site.problems.some((problem) => !problem.isComplete), "请完善问题"],
  ];
}

const toSentCount = ({ name, count }: CountRow) => ({ name, count: count ?? 0 });

/**
 * Names the fields of a point one by one, so anything else on it isn't sent. An isPass of null or
 * undefined spreads false, which adds no key: the question stays open instead of getting a
 * verdict.
 */
const toSentPoint = (point: SitePoint) => ({
  name: point.name,
  desc: point.desc,
  isCustom: point.isCustom,
  content: contentsOf(point).map(({ isPass, inputs, ...content }) => ({
    ...content,
    inputs: itemsOf(inputs),
    ...(typeof isPass === "boolean" && { isPass }),
  })),
});

/**
 * Takes out what only the form uses. The isComplete mark is sent along, and toSiteFields reads it
 * back.
 */
const toSentProblem = ({ backupName: _, sourceType: __, ...problem }: SiteProblem) => ({
  ...problem,
  pics: toFileInfo(problem.pics ?? []),
  hiddenPoints: (problem.hiddenPoints ?? []).map((point) => point ?? ""),
});

/**
 * The spread comes first, so that the converted values below replace the form's own. Supervisors
 * and managers are taken out beforehand because they are sent as ids under other names.
 */
export function toSiteInput(site: SiteFields, projectId: string): SiteInput {
  const { backupName: _, isCommit: __, supervisors, conManager, ...fields } = site;
  return {
    ...fields,
    id: site.id || "create",
    // Nobody has chosen them.
    endTime: site.endTime || undefined,
    workSuperviseTypeId: site.workSuperviseTypeId || undefined,
    projectId,
    supervisorList: supervisors.map(({ id }) => id),
    conManagerIds: conManager.map(({ id }) => id ?? ""),
    // A cleared number is none; without one the back end would keep the old.
    manageMan: site.manageMan ?? 0,
    builderMan: site.builderMan ?? 0,
    workPerson: site.workPerson.map(toSentCount),
    conMaterial: site.conMaterial.map(toSentCount),
    readyCheckPoints: site.readyCheckPoints.map(toSentPoint),
    processCheckPoints: site.processCheckPoints.map(toSentPoint),
    problems: site.problems.map(toSentProblem),
    attaches: toFileInfo(site.attaches),
  };
}

/**
 * Lets null in beside missing values, so that the weather of a stored record fits as well as that
 * of the form.
 */
type KnownWeather = { [K in keyof RecordWeather]: string | null };

/**
 * The description decides: without it the text is empty, even if a temperature is known. With "晴",
 * "12" and "3" it reads "晴;12;风力3级".
 */
export const weatherText = ({ desc, temperature, wind }: KnownWeather) =>
  desc ? `${desc};${temperature ?? ""};风力${wind ?? ""}级` : "";
