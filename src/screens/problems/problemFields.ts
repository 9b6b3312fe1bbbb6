import { needsPicture, type ProblemForm, toProblemForm } from "@/components/detail/problemForms";
import { toFileInfo } from "@/components/media/uploadItem";
import type { Check } from "@/components/record/RecordForm";
import { itemsOf } from "@/core/data/graphql";
import type { ProjectScope } from "@/core/session/scope";
import { formatDate } from "@/core/utils/dates";
import type { DangerousWork } from "@/screens/patrol/dangerousWork";
import type { ProblemSheet, SentProblem } from "./ProblemStore";

/** A problem while it is being written. */
export type Problem = Omit<ProblemForm, "id"> & {
  id?: string;
  /** What a special inspection looked at. */
  checkItem?: string;
};

/** A danger source of the library, or a dangerous work, that a new problem is about. */
interface ProblemDanger {
  severity?: string | null;
  location?: string | null;
  unitEngineer?: { id?: string | null; name?: string | null } | null;
  id?: string | null;
  name?: string | null;
  desc?: string | null;
  hiddenPoints?: readonly string[];
  problemType?: string;
  hiddenDangerLevel?: string;
}

type ChosenDanger = DangerousWork & { engineer?: DangerousWork; label?: string };

export interface IssueParams {
  /** An existing problem, to edit. */
  id?: string | null;
  /** A draft, to go on with. */
  draftsId?: string | null;
  projectId?: string;
  /** The kind of record that the problem belongs to; such a problem is handed back. */
  sourceType?: string;
  /** Gets the finished problem of a record. */
  cb?(problem: ProblemForm, index?: number): void;
  /** The problem's place in its record; none for a new one. */
  problemIndex?: number;
  /** The problem of a record, or what a new one of it starts with. */
  problemItem?: ProblemForm;
  /** What a new problem starts with. */
  form?: ProblemForm;
  dangerousEngineer?: ProblemDanger;
  /** The dangerous work that is already chosen, by itself or as its picker gives it. */
  hiddenDanger?: ChosenDanger;
  /** The problem concerns one dangerous work. */
  isDangerous?: boolean;
  requireImage?: boolean;
  requireBuildOrg?: boolean;
  buildOrgName?: string | null;
  unitEngineerName?: string | null;
  discoverPersonName?: string | null;
  engineerName?: string | null;
  /** What the page is called, in place of what it does. */
  heading?: string;
}

/** Records of these kinds keep their problems themselves. */
const embedding = [
  "WorkSupervise",
  "WitnessInspect",
  "ParallelInspect",
  "DangerEngineerPatrol",
  "DangerAccept",
  "Patrol",
  "SpecialInspect",
  "ProjectSpecialInspect",
  "LotAccept",
];
export const isHandedBack = (sourceType: string) => embedding.includes(sourceType);

/** What a dangerous work is called where it is chosen. */
function workLabel(work: ProblemSheet["dangerousEngineer"]) {
  const units = (work?.unitEngineers ?? []).map((unit) => unit?.name).join(",");
  return [work?.dangerousEngineerType?.name, units, work?.location]
    .map((part) => part ?? "")
    .join(" ")
    .trim();
}

/** The fields that follow from the dangerous work. */
export const fromWork = (work: DangerousWork, label?: string | null): Problem => ({
  hiddenTypeId: work.id,
  location: work.location ?? "",
  unitEngineerId: work.unitEngineers?.[0]?.id ?? "",
  buildOrgId: work.buildOrg?.id,
  backupName: {
    dangerousEngineerName: label ?? work.name,
    unitEngineerName: work.unitEngineers?.[0]?.name,
    buildOrgName: work.buildOrg?.companyName,
  },
});

function fromDanger(danger: ProblemDanger): ProblemForm {
  const { id, name, desc, hiddenPoints, problemType } = danger;
  return danger.hiddenDangerLevel === "General"
    ? { type: problemType, hiddenDangerLevel: "General", hiddenTypeId: name, desc, hiddenPoints }
    : {
        type: "Security",
        hiddenDangerLevel: "SeveGreatre",
        hiddenTypeId: id,
        backupName: { dangerousEngineerName: name },
      };
}

/** A problem that begins with all that a dangerous work's record says of it. */
export const fromWorkRecord = (work: ProblemDanger): ProblemForm => ({
  ...fromDanger(work),
  type: "Security",
  desc: work.desc ?? "",
  severity: work.severity ?? "",
  location: work.location ?? "",
  unitEngineerId: work.unitEngineer?.id ?? "",
  hiddenPoints: work.hiddenPoints ?? [],
  backupName: {
    dangerousEngineerName: work.name,
    unitEngineerName: work.unitEngineer?.name,
  },
});

/** Only what is set, so that it can be laid over something. */
const given = <T extends object>(fields: T | null | undefined) =>
  Object.fromEntries(
    Object.entries(fields ?? {}).filter(([, value]) => value !== undefined && value !== null),
  ) as Partial<T>;

/** What the form opens with, before anything is read. */
export function openingProblem(
  params: IssueParams,
  member: ProjectScope,
  now = new Date(),
): Problem {
  const { form, problemItem, dangerousEngineer, hiddenDanger, isDangerous } = params;
  const work = hiddenDanger?.engineer ?? hiddenDanger;
  const parts = [
    isDangerous && work?.id ? fromWork(work, params.engineerName) : undefined,
    dangerousEngineer && !isDangerous ? fromDanger(dangerousEngineer) : undefined,
    form,
    problemItem,
  ];
  const start: Problem = {
    pics: [],
    discoveryTime: formatDate(now, "yyyy-MM-dd hh:mm"),
    discoverPersonId: member.memberId,
    trackerId: member.memberId,
    dealType: "Report",
    hiddenDangerLevel: "General",
    hiddenTypeId: "",
    unitEngineerId: "",
    hiddenPoints: [],
    status: "Processing",
  };
  const problem: Problem = Object.assign(start, ...parts.map(given));
  problem.discoverPersonId ||= member.memberId;
  const names = {
    discoverPersonName:
      problem.discoverPersonId === member.memberId ? member.memberName : undefined,
    dangerousEngineerName: params.engineerName,
    buildOrgName: params.buildOrgName,
    unitEngineerName: params.unitEngineerName,
  };
  const known = { ...given(names), ...given({ discoverPersonName: params.discoverPersonName }) };
  problem.backupName = Object.assign(known, ...parts.map((part) => given(part?.backupName)));
  return problem;
}

/** A stored problem as the form edits it. */
export function storedProblem(record: ProblemSheet): Problem {
  const form = toProblemForm({ ...record, pics: itemsOf(record.pics) });
  const dangerousEngineerName = workLabel(record.dangerousEngineer);
  return {
    ...form,
    id: record.id ?? undefined,
    // Only safety problems have one; another may become one.
    hiddenDangerLevel: form.hiddenDangerLevel || "General",
    backupName: { ...form.backupName, dangerousEngineerName },
  };
}

export interface ProblemUse {
  sourceType: string;
  isDangerous: boolean;
  requireImage: boolean;
  requireBuildOrg: boolean;
  /** The check points that a safety problem is made of are listed. */
  hasPoints?: boolean;
}

const inspections = ["SpecialInspect", "ProjectSpecialInspect"];
export const isInspection = (sourceType: string) => inspections.includes(sourceType);

/** Whether the record that holds the problem already says which dangerous work it is about. */
export const isWorkGiven = ({ sourceType }: ProblemUse) =>
  sourceType === "DangerEngineerPatrol" || sourceType === "DangerAccept";

export function problemRules(problem: Problem, use: ProblemUse): Check[] {
  const { type, pics, hiddenTypeId } = problem;
  const isCompanyCheck = use.sourceType === "SpecialInspect";
  const namesDanger =
    type === "Security" && !isInspection(use.sourceType) && !(use.isDangerous && isWorkGiven(use));
  return [
    [isCompanyCheck && !problem.checkItem, "请输入检查项目"],
    [!type, "请选择问题类型"],
    [!problem.severity, "请选择问题严重程度"],
    [!problem.desc?.trim(), "请输入问题描述"],
    [(use.requireImage || needsPicture(type)) && !pics?.length, "请上传问题部位图片"],
    // The company's checkers needn't be members of any project.
    [!isCompanyCheck && !problem.discoverPersonId, "请选择发现人"],
    [!problem.discoveryTime, "请选择发现时间"],
    [!problem.dealType, "请选择措施类型"],
    [use.requireBuildOrg && !problem.buildOrgId, "请选择施工单位"],
    [namesDanger && !hiddenTypeId?.trim(), "请选择危险源"],
    [use.hasPoints && namesDanger && !problem.hiddenPoints?.length, "请选择隐患点"],
    [type === "Quality" && !problem.qualityType, "请选择质量分类"],
  ];
}

/** The problem as its record takes it back. */
export function handedBack({ sourceType: _, pics, ...problem }: Problem): ProblemForm {
  return { ...problem, pics: toFileInfo(pics ?? []), backupName: problem.backupName ?? {} };
}

/** The problem as it is stored by itself. */
export function sentProblem(problem: Problem, projectId: string, sourceType: string): SentProblem {
  const { backupName: _, checkItem: __, pics, hiddenPoints, ...form } = problem;
  return {
    ...form,
    projectId,
    sourceType,
    pics: toFileInfo(pics ?? []),
    hiddenPoints: (hiddenPoints ?? []).map((point) => point ?? ""),
  };
}

/** Failed check points, "【item】 whether it is so", as the sentences that say it isn't. */
export const describePoints = (names: readonly string[]) =>
  names
    .flatMap((name) => {
      const end = name.indexOf("】");
      const item = name.slice(0, end).replace("【", "");
      return end < 0 ? [] : [`${item}${name.slice(end + 1).replace("是否", "未")}\n`];
    })
    .join("");
