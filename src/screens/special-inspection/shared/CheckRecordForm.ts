import type { ProblemForm } from "@/components/detail/problemForms";
import { toFileInfo, type UploadItem } from "@/components/media/uploadItem";
import { toPhotoRecords } from "@/components/record/photos";
import { type Check, RecordForm } from "@/components/record/RecordForm";
import { itemsOf } from "@/core/data/graphql";
import { formatDate } from "@/core/utils/dates";
import { withEntry } from "@/core/utils/lists";
import { type FailedItem, failedItems, type ItemNode, toSentTree, toTree } from "./tree";

/** A problem of a check record while it is being filled in. */
export type FoundProblemForm = ProblemForm & {
  /** What was looked at; a company's inspection asks for it. */
  checkItem?: string | null;
};

export interface CheckRecordFields {
  id?: string;
  projectId: string;
  projectName: string;
  taskName: string;
  /** What else the task says of itself: its kind, or its period. */
  taskFact: string;
  remark: string;
  pictures: UploadItem[];
  results: readonly ItemNode[];
  problems: readonly FoundProblemForm[];
  /** The tree has been judged here, and no problems were made of that yet. */
  isJudged: boolean;
}

const emptyRecord: CheckRecordFields = {
  projectId: "",
  projectName: "",
  taskName: "",
  taskFact: "",
  remark: "",
  pictures: [],
  results: [],
  problems: [],
  isJudged: false,
};

interface StoredRecord {
  projectId: string | null;
  projectName: string | null;
  remark: string | null;
  pictures: readonly (UploadItem | null)[] | null;
  results: Parameters<typeof toTree>[0];
}

/** The fields that a record of either kind of inspection begins with. */
export const toRecordFields = (record: StoredRecord) => ({
  projectId: record.projectId ?? "",
  projectName: record.projectName ?? "",
  remark: record.remark ?? "",
  pictures: itemsOf(record.pictures),
  results: toTree(record.results),
});

/** What is sent of a record, but for its problems. */
export const toSentRecord = ({ pictures, remark, results }: CheckRecordFields) => ({
  pictures: toPhotoRecords(pictures),
  remark,
  results: toSentTree(results),
});

/** What every record keeps of a problem. */
export const toSentProblem = (problem: FoundProblemForm) => ({
  qualityType: problem.qualityType,
  location: problem.location,
  desc: problem.desc,
  type: problem.type,
  severity: problem.severity,
  pics: toFileInfo(problem.pics ?? []),
  unitEngineerId: problem.unitEngineerId,
  buildOrgId: problem.buildOrgId,
  conUser: problem.conUser,
  discoveryTime: problem.discoveryTime,
  dealType: problem.dealType,
  dealDesc: problem.dealDesc,
  status: problem.status,
  hiddenDangerLevel: problem.hiddenDangerLevel,
  hiddenTypeId: problem.hiddenTypeId,
});

/** What one checker fills in: the scoring tree, pictures, problems and a remark. */
export abstract class CheckRecordForm extends RecordForm<CheckRecordFields> {
  constructor(readonly recordId: string) {
    super(emptyRecord);
  }

  /** What problems can be made of. */
  get failed() {
    return this.form.isJudged ? failedItems(this.form.results) : [];
  }

  /** What a problem says of the failed item that it is made of, and what else it begins with. */
  protected abstract describe(item: FailedItem): FoundProblemForm;

  protected override checks(isCommit: boolean): Check[] {
    const { problems } = this.form;
    return [[isCommit && problems.some(({ pics }) => !pics?.length), "请完善问题内容！"]];
  }

  /** Records come and go with their task; nobody creates or deletes one. */
  protected override async findSent() {
    return [];
  }
  protected override async delete() {}

  putResults = (results: readonly ItemNode[]) => {
    this.set({ results, isJudged: true });
  };

  putProblem = (problem: FoundProblemForm, index?: number) => {
    const { problems } = this.form;
    this.set({
      problems: withEntry(problems, problem, index),
    });
  };

  removeProblem(index: number) {
    const problems = this.form.problems.filter((_, at) => at !== index);
    this.set({ problems, ...(problems.length === 0 && { isJudged: true }) });
  }

  generateProblems() {
    const made = this.failed.map((item) => ({
      type: "Other",
      qualityType: "Material",
      severity: "Severe",
      status: "Processing",
      dealType: "Report",
      dealDesc: "",
      buildOrgId: "",
      pics: item.contents.flatMap(({ pictures }) => pictures ?? []),
      discoveryTime: formatDate(new Date(), "yyyy-MM-dd hh:mm"),
      ...this.describe(item),
    }));
    this.set({ problems: [...this.form.problems, ...made], isJudged: false });
  }
}
