import {
  isProblemComplete,
  type ProblemRecord,
  toProblemForm,
} from "@/components/detail/problemForms";
import { toFileInfo, type UploadItem } from "@/components/media/uploadItem";
import { type Person, toPerson } from "@/components/record/people";
import { emptyPlace, type Place } from "@/components/record/place";
import type { Check } from "@/components/record/RecordForm";
import { itemsOf } from "@/core/data/graphql";
import { type ProjectScope, projectScope } from "@/core/session/scope";
import { formatDate, timeTransform } from "@/core/utils/dates";
import type { PatrolProblem } from "@/screens/patrol/problems";
import { isOlder, type LotAcceptInput, type LotAcceptSheet } from "./LotAcceptStore";

/** What is looked at; without a result nobody has judged it yet. */
export interface CheckPoint {
  name: string;
  /** A main-control item. */
  isMaster?: boolean | null;
  isPass?: boolean | null;
  desc?: string | null;
}

export const masterOrNot = [
  { value: true, label: "主控项" },
  { value: false, label: "一般项" },
];

/** The acceptance of works as forms hold it; `operation` is the division of an older one. */
export interface WorksFields extends Place {
  id?: string;
  type: string;
  content: string;
  isHidden: boolean | null;
  people: readonly Person[];
  otherAcceptPerson: string;
  acceptTime: string;
  checkItems: readonly CheckPoint[];
  problems: readonly PatrolProblem[];
  isPass: boolean;
  remark: string;
  files: readonly UploadItem[];
  isCommit: boolean;
}

export function newWorks({ memberId, memberName } = projectScope()): WorksFields {
  return {
    ...emptyPlace,
    type: "",
    content: "",
    isHidden: false,
    people: [{ id: memberId, name: memberName }],
    otherAcceptPerson: "",
    acceptTime: formatDate(new Date(), "yyyy-MM-dd hh:mm"),
    checkItems: [],
    problems: [],
    isPass: true,
    remark: "",
    files: [],
    isCommit: false,
  };
}

/** The form that shows all that a sheet has. */
export const formOf = (sheet: Parameters<typeof isOlder>[0]) =>
  isOlder(sheet) ? "AcceptLotCreate" : "CreateAccept";

/** A point that is still to be judged. */
export const unjudged = (point: Pick<CheckPoint, "isMaster"> & { name?: string | null }) => ({
  name: point.name ?? "",
  isMaster: point.isMaster,
  isPass: null,
});

const subjectOf = (sheet: LotAcceptSheet) => ({
  unitEngineerId: sheet.unitEngineer?.id ?? "",
  buildOrgId: sheet.buildOrg?.id ?? "",
  backupName: {
    unitEngineerName: sheet.unitEngineer?.name ?? "",
    buildOrgName: sheet.buildOrg?.companyName ?? "",
  },
  location: sheet.location ?? "",
  operation: sheet.divisionEngineer ?? "",
  type: sheet.type ?? "",
  content: sheet.content ?? "",
  isHidden: sheet.isHidden,
});

/** Its problems come with all that is known of them. */
export const toWorksFields = (
  sheet: LotAcceptSheet,
  problems: readonly ProblemRecord[],
): WorksFields => ({
  ...subjectOf(sheet),
  id: sheet.id ?? "",
  people: itemsOf(sheet.supervisors).map(toPerson),
  otherAcceptPerson: sheet.otherAcceptPerson ?? "",
  acceptTime: sheet.acceptTime ?? "",
  checkItems: itemsOf(sheet.checkItems).map((point) => ({ ...point, name: point.name ?? "" })),
  problems: problems.map((stored) => {
    const problem = toProblemForm(stored);
    return {
      ...problem,
      isComplete: problemRules.some((rules) => isProblemComplete(problem, rules)),
    };
  }),
  isPass: sheet.isPass ?? false,
  remark: sheet.remark ?? "",
  files: itemsOf(sheet.files),
  isCommit: sheet.isCommit ?? false,
});

/** The same works once more, to be judged anew. */
export const copyOfWorks = (sheet: LotAcceptSheet, scope: ProjectScope): WorksFields => ({
  ...newWorks(scope),
  ...subjectOf(sheet),
  checkItems: itemsOf(sheet.checkItems).map(unjudged),
});

/** A draft may lack anything. */
export function worksChecks(works: WorksFields, isCommit: boolean): Check[] {
  if (!isCommit) return [];
  const isOpen = ({ isPass }: CheckPoint) => typeof isPass !== "boolean";
  return [
    [!works.unitEngineerId, "请选择单位工程"],
    [!works.type, "请完善验收类型"],
    [!works.content, "请完善验收内容"],
    [!works.buildOrgId, "请选择施工单位"],
    [works.isHidden === null, "请选择是否隐蔽工程"],
    [works.people.length === 0, "请选择验收人"],
    [!works.acceptTime, "请选择验收时间"],
    [works.checkItems.some(isOpen), "请完善检查项结果"],
    [works.problems.some((problem) => !problem.isComplete), "请完善问题信息"],
  ];
}

export const lotChecks = (works: WorksFields): Check[] => [
  [!works.unitEngineerId, "请选择单位工程"],
  [!works.buildOrgId, "请选择施工单位"],
  [!works.operation, "请选择或填写分部/分项"],
  [!works.location, "请填写检验批部位"],
];

/** A lot is filed under its division, all others under type and content. */
export function toWorksInput(works: WorksFields, projectId: string, isLot = false): LotAcceptInput {
  const { id, location, isHidden, people, isPass, remark, files } = works;
  const { type, content, otherAcceptPerson, problems } = works;
  return {
    ...(id && { id }),
    ...(isLot
      ? { divisionEngineer: works.operation }
      : { type, content, otherAcceptPerson, problems: problems.map(sentWithWorks) }),
    unitEngineerId: works.unitEngineerId || undefined,
    buildOrgId: works.buildOrgId || undefined,
    acceptTime: works.acceptTime || undefined,
    supervisorIds: people.map((person) => person.id),
    checkItems: [...works.checkItems],
    files: toFileInfo(files),
    projectId,
    location,
    isHidden,
    isPass,
    remark,
  };
}

function sentWithWorks({ limitTime, pics, hiddenPoints, ...problem }: PatrolProblem) {
  const { backupName: _, isComplete: __, projectId: ___, sourceType: ____, ...form } = problem;
  return {
    ...form,
    ...(limitTime && { limitTime: timeTransform(limitTime) }),
    pics: toFileInfo(pics ?? []),
    hiddenPoints: (hiddenPoints ?? []).filter((point) => typeof point === "string"),
  };
}

/** The problem that the failed points amount to; none when all passed. */
export function suggestProblem(works: WorksFields, trackerId: string): PatrolProblem | null {
  const failed = works.checkItems.filter(({ isPass }) => isPass === false);
  if (failed.length === 0) return null;
  return {
    ...startProblem(works, trackerId),
    type: "Quality",
    qualityType: "Model",
    severity: "Severe",
    dealType: "Report",
    desc: failed.map(({ name }, at) => `${at + 1}.${name}`).join("\n"),
  };
}

/**
 * What a new problem has of the works that it was found in. The user tracks it, as the member that
 * they are in the works' project.
 */
export function startProblem(works: WorksFields, trackerId: string): PatrolProblem {
  const { unitEngineerId, buildOrgId, location, backupName, people } = works;
  return {
    unitEngineerId,
    buildOrgId,
    location,
    trackerId,
    discoverPersonId: people[0]?.id ?? "",
    discoveryTime: formatDate(new Date(), "yyyy-MM-dd hh:mm"),
    backupName: { ...backupName, discoverPersonName: people[0]?.name ?? "" },
  };
}

/** The first problem must name the builder, and those after it need a picture of whatever kind. */
const problemRules = [
  { requireBuildOrg: true, requireImage: false },
  { requireBuildOrg: false, requireImage: true },
] as const;

export const nextProblemRules = ({ problems }: WorksFields) =>
  problemRules[problems.length === 0 ? 0 : 1];
