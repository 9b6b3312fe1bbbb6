import { toProblemForm } from "@/components/detail";
import type { UploadItem } from "@/components/media";
import type { RecordWeather } from "@/components/record/projectWeather";
import { itemsOf } from "@/core/data/graphql";
import { projectScope } from "@/core/session/scope";
import { formatDate } from "@/core/utils/dates";
import type { ChosenWork } from "./dangerousWork";
import type { PatrolRecord } from "./patrolGql";
import type { PatrolProblem } from "./problems";
import type { CheckPoint } from "./safetyCheck";
import { newWorkFace, toWorkFace, type WorkFace, workLabel } from "./workFace";

export interface PatrolParams {
  /** The sheet to open again; none for a new one. */
  sheetId?: string;
  id?: string;
  /** One work face, filled in on the sheet itself. */
  isSingle?: boolean;
  /** The patrol of a dangerous work. */
  isDangerous?: boolean;
  /** The dangerous work that a new sheet is to check. */
  dangerId?: string;
  /** Photos that were taken before. */
  quickPic?: readonly UploadItem[];
}

/** A patrol sheet as the form holds it. */
export interface PatrolFields {
  id?: string;
  patrolManId: string;
  weather: RecordWeather;
  startDate: string;
  endDate: string;
  isSingle: boolean;
  isCommit: boolean;
  range?: string;
  desc: string;
  photos: readonly UploadItem[];
  workFace: readonly WorkFace[];
  problems: readonly PatrolProblem[];
  /** Of a dangerous work: what was checked, and the work itself. */
  point: readonly CheckPoint[];
  danger?: ChosenWork;
}

const TEN_MINUTES = 600_000;
const minuteOf = (time: number) => formatDate(time, "yyyy-MM-dd hh:mm");

export function newPatrol({ isSingle, isDangerous }: PatrolParams): PatrolFields {
  const hasOneFace = isSingle === true && !isDangerous;
  return {
    patrolManId: projectScope().memberId,
    weather: {},
    startDate: minuteOf(Date.now()),
    endDate: minuteOf(Date.now() + TEN_MINUTES),
    isSingle: hasOneFace,
    isCommit: false,
    desc: "",
    photos: [],
    workFace: hasOneFace ? [newWorkFace()] : [],
    problems: [],
    point: [],
  };
}

/** A stored sheet as the form edits it. A dangerous work's check lies in its only work face. */
export function toPatrolFields(record: PatrolRecord, isDangerous: boolean): Partial<PatrolFields> {
  const { temperature, wind, desc: sky } = record.weather ?? {};
  const common = {
    id: record.id ?? "",
    patrolManId: record.patrolMan?.memberId ?? "",
    weather: { temperature: temperature ?? "", wind: wind ?? "", desc: sky ?? "" },
    startDate: record.startDate?.slice(0, 16) ?? "",
    endDate: record.endDate?.slice(0, 16) ?? "",
    isCommit: record.isCommit ?? false,
    desc: record.desc ?? "",
    photos: itemsOf(record.photos),
    problems: itemsOf(record.problems).map((problem) => ({
      ...toProblemForm({ ...problem, pics: itemsOf(problem.pics) }),
      isComplete: problem.isComplete,
    })),
  };
  if (!isDangerous) {
    return {
      ...common,
      range: record.range ?? "",
      isSingle: record.isSingle ?? false,
      workFace: itemsOf(record.workFace).map(toWorkFace),
    };
  }
  const check = record.workFace?.[0]?.safetyCheckPoint?.[0];
  const engineer = check?.dangerousEngineer;
  return {
    ...common,
    point: itemsOf(check?.point),
    danger: check && engineer ? { engineer, label: workLabel(check) } : undefined,
  };
}

/** What two patrols that one person began in the same minute differ in. */
const words = ({ endDate, desc, workFace = [], danger, point = [] }: Partial<PatrolFields>) =>
  JSON.stringify([
    endDate,
    desc || "",
    workFace.map((face) => [face.location || "", face.operation || "", face.completion || ""]),
    danger?.engineer.id ?? "",
    point.map(({ name }) => name),
  ]);

/** Whether a stored patrol is the one that was sent. */
export const saysTheSame = (sent: PatrolFields, stored: Partial<PatrolFields>) =>
  words(sent) === words(stored);
