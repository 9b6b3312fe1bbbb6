import { toProblemForm } from "@/components/detail/problemForms";
import { toFileInfo, type UploadItem } from "@/components/media/uploadItem";
import { type Person, toPerson } from "@/components/record/people";
import type { Check } from "@/components/record/RecordForm";
import { itemsOf } from "@/core/data/graphql";
import { projectScope } from "@/core/session/scope";
import { formatDate } from "@/core/utils/dates";
import { withNew } from "@/core/utils/lists";
import { type PatrolProblem, toSentProblem } from "@/screens/patrol/problems";
import type { PickedWork } from "../works/DangerousWorksStore";
import { placeOf } from "../works/workGroups";
import type { Accept, AcceptInput, ListedAccept } from "./DangerousAcceptStore";

type Text = string | null | undefined;

/** The accepted work, as far as the form needs it. */
export type AcceptedWork = Pick<
  PickedWork,
  "id" | "location" | "unitEngineers" | "dangerousEngineerType"
> & { buildOrg?: PickedWork["buildOrg"] };

export interface CheckItem {
  name?: Text;
  /** Null or absent while nobody has judged it. */
  isPass?: boolean | null;
  isMaster?: boolean | null;
  desc?: Text;
}

/** What a new acceptance begins with when another one is copied. */
export interface AcceptStart {
  dangerEngineer?: AcceptedWork;
  content?: string;
  checkItems?: readonly CheckItem[];
}

export interface AcceptFields {
  id?: string;
  isCommit: boolean;
  work?: AcceptedWork;
  content: string;
  checkItems: readonly CheckItem[];
  /** What the form has put among them by itself. */
  filled: readonly CheckItem[];
  /** The user has had a hand in what was checked. */
  isJudged: boolean;
  problems: readonly PatrolProblem[];
  files: readonly UploadItem[];
  isPass: boolean;
  remark: string;
  supervisors: readonly Person[];
  otherAcceptPerson: string;
  acceptTime: string;
}

/** What a work is called where it is chosen. */
export const workText = (work?: AcceptedWork) =>
  work ? `${work.dangerousEngineerType?.name ?? ""} ${placeOf(work)}`.trim() : "";

export function newAccept(start: AcceptStart = {}): AcceptFields {
  const { memberId, memberName } = projectScope();
  return {
    isCommit: false,
    work: start.dangerEngineer,
    content: start.content ?? "",
    checkItems: start.checkItems ?? [],
    filled: start.checkItems ?? [],
    isJudged: false,
    problems: [],
    files: [],
    isPass: true,
    remark: "",
    supervisors: [{ id: memberId, name: memberName }],
    otherAcceptPerson: "",
    acceptTime: formatDate(new Date(), "yyyy-MM-dd hh:mm"),
  };
}

/** The work of an acceptance of the list, which doesn't know its builder. */
const listedWork = (accept: ListedAccept): AcceptedWork => ({
  id: accept.dangerEngineerId,
  location: accept.location,
  unitEngineers: accept.unitEngineers,
  dangerousEngineerType: accept.dangerEngineerType,
});

/** A copy is about the same work and checks, all passed; the rest is found anew. */
export const copyOf = (accept: ListedAccept): AcceptStart => ({
  dangerEngineer: listedWork(accept),
  content: accept.content ?? "",
  checkItems: itemsOf(accept.checkItems).map((item) => ({ ...item, isPass: true })),
});

/**
 * What was checked when a work of the same kind was last accepted, in place of what the form had
 * filled in before. What the user has judged or added stays.
 */
export function withLastChecks(
  { checkItems, filled }: Pick<AcceptFields, "checkItems" | "filled">,
  last: readonly CheckItem[],
): CheckItem[] {
  const untouched = filled.map((item) => JSON.stringify(item));
  const own = checkItems.filter((item) => !untouched.includes(JSON.stringify(item)));
  return withNew(own, last, "name");
}

export const toAcceptFields = (accept: Accept): AcceptFields => ({
  id: accept.id ?? undefined,
  isCommit: accept.isCommit === true,
  work: accept.dangerEngineerId
    ? {
        id: accept.dangerEngineerId,
        location: accept.location,
        unitEngineers: accept.unitEngineers,
        dangerousEngineerType: accept.dangerEngineerType,
        buildOrg: accept.buildOrg,
      }
    : undefined,
  content: accept.content ?? "",
  checkItems: itemsOf(accept.checkItems),
  filled: [],
  isJudged: false,
  problems: itemsOf(accept.problems).map((problem) => ({
    ...toProblemForm({ ...problem, pics: itemsOf(problem.pics) }),
    isComplete: problem.isComplete,
  })),
  files: itemsOf(accept.files),
  isPass: accept.isPass === true,
  remark: accept.remark ?? "",
  supervisors: itemsOf(accept.supervisors).map(toPerson),
  otherAcceptPerson: accept.otherAcceptPerson ?? "",
  acceptTime: accept.acceptTime ?? "",
});

export function acceptChecks(form: AcceptFields, isCommit: boolean): Check[] {
  if (!isCommit) return [];
  return [
    [!form.work?.id, "请选择危大工程"],
    [form.checkItems.length === 0, "请添加检查项"],
    [form.problems.some(({ isComplete }) => !isComplete), "请完善问题"],
    [form.supervisors.length === 0, "请选择验收人"],
    [!form.acceptTime, "请选择验收时间"],
  ];
}

export const toAcceptInput = (form: AcceptFields, projectId: string): AcceptInput => ({
  id: form.id,
  dangerEngineerId: form.work?.id,
  content: form.content,
  checkItems: form.checkItems.map(({ name, isPass, isMaster, desc }) => ({
    name,
    isPass,
    isMaster,
    desc,
  })),
  problems: form.problems.map(toSentProblem),
  files: toFileInfo(form.files),
  isPass: form.isPass,
  remark: form.remark,
  supervisorIds: form.supervisors.map(({ id }) => id),
  otherAcceptPerson: form.otherAcceptPerson,
  acceptTime: form.acceptTime || undefined,
  projectId,
});
