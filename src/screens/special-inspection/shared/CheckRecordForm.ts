import { action, makeObservable, observableRef } from "mobx";
import type { ProblemForm } from "@/components/detail/problemForms";
import type { UploadItem } from "@/components/media/uploadItem";
import { type Check, RecordForm } from "@/components/record/RecordForm";
import { type FailedItem, failedItems, type ItemNode } from "./tree";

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
};

/** What one checker fills in: the scoring tree, pictures, problems and a remark. */
export abstract class CheckRecordForm extends RecordForm<CheckRecordFields> {
  /** What problems can be made of: known once the tree has been judged in this form. */
  failed: readonly FailedItem[] = [];

  constructor(readonly recordId: string) {
    super(emptyRecord);
    makeObservable<this, "offer">(this, { failed: observableRef, offer: action });
  }

  /** The problem that a failed item amounts to. */
  protected abstract toProblem(item: FailedItem): FoundProblemForm;

  protected override checks(isCommit: boolean): Check[] {
    const { problems } = this.form;
    return [[isCommit && problems.some(({ pics }) => !pics?.length), "请完善问题内容！"]];
  }

  /** Records come and go with their task; nobody creates or deletes one. */
  protected override async findSent() {
    return [];
  }
  protected override async delete() {}

  protected offer(failed: readonly FailedItem[]) {
    this.failed = failed;
  }

  putResults = (results: readonly ItemNode[]) => {
    this.set({ results });
    this.offer(failedItems(results));
  };

  putProblem = (problem: FoundProblemForm, index?: number) => {
    const { problems } = this.form;
    this.set({
      problems: index === undefined ? [...problems, problem] : problems.with(index, problem),
    });
  };

  removeProblem(index: number) {
    const problems = this.form.problems.filter((_, at) => at !== index);
    this.set({ problems });
    if (problems.length === 0) this.offer(failedItems(this.form.results));
  }

  generateProblems() {
    const made = this.failed.map((item) => this.toProblem(item));
    this.set({ problems: [...this.form.problems, ...made] });
    this.offer([]);
  }
}
