import { makeObservable, observableRef, runInAction } from "mobx";
import { toFileInfo } from "@/components/media/uploadItem";
import { toPhotoRecords } from "@/components/record/photos";
import type { Check } from "@/components/record/RecordForm";
import { AppError } from "@/core/config/ErrorCode";
import { itemsOf } from "@/core/data/graphql";
import { formatDate } from "@/core/utils/dates";
import {
  type CheckRecordFields,
  CheckRecordForm,
  type FoundProblemForm,
} from "../../shared/CheckRecordForm";
import { type FailedItem, toSentTree, toTree } from "../../shared/tree";
import store, { type RecordToEdit } from "./SpecialInspectRecordEditStore";

type ReadProblem = NonNullable<NonNullable<RecordToEdit["problems"]>[number]>;

function toFoundProblem(problem: ReadProblem): FoundProblemForm {
  const { unitEngineer, buildOrg, dangerousEngineer, hiddenTypeName: _, pics, ...form } = problem;
  return {
    ...form,
    pics: itemsOf(pics),
    backupName: {
      unitEngineerName: unitEngineer?.name,
      buildOrgName: buildOrg?.name,
      dangerousEngineerName: dangerousEngineer?.dangerousEngineerType?.name,
    },
  };
}

/** Only what the record keeps of a problem. */
const toSentProblem = (problem: FoundProblemForm) => ({
  checkItem: problem.checkItem,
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

const toFields = (record: RecordToEdit): CheckRecordFields => ({
  id: record.id ?? "",
  projectId: record.projectId ?? "",
  projectName: record.projectName ?? "",
  taskName: record.task?.baseInfo?.name ?? "",
  taskFact: record.task?.cycleValue ?? "",
  remark: record.remark ?? "",
  pictures: itemsOf(record.pictures),
  results: toTree(record.results),
  problems: itemsOf(record.problems).map(toFoundProblem),
});

const toSent = ({ problems, pictures, remark, results }: CheckRecordFields) => ({
  problems: problems.map(toSentProblem),
  pictures: toPhotoRecords(pictures),
  remark,
  results: toSentTree(results),
});

/** " 临边防护：(不合格，已要求整改。）" */
export const describeFailed = ({ contents }: FailedItem) =>
  contents
    .map(({ content, desc }) => ` ${content}：(不合格${desc ? `，${desc}` : ""}。）\n`)
    .join("");

export type SummaryMode = "合并" | "覆盖";

/**
 * A record of a company's inspection. Whoever isn't the first to submit for a project settles what
 * becomes of its summary: theirs is joined to it, or takes its place.
 */
export class CompanyRecordForm extends CheckRecordForm {
  /** The summary to settle; there is none until a submit has asked for it. */
  summary: RecordToEdit | null = null;
  mode: SummaryMode = "合并";
  /** The record that waits for it, as the submit has named it. */
  private submitted = "";

  constructor(recordId: string) {
    super(recordId);
    makeObservable(this, { summary: observableRef, mode: observableRef });
  }

  /** A submit isn't done before the summary is settled, whatever was changed since. */
  override get isChanged() {
    return this.summary !== null || super.isChanged;
  }

  protected override async read() {
    const record = await store.getSpecialInspectTaskRecord(this.recordId);
    if (!record) throw new AppError("该检查记录已被删除");
    return toFields(record);
  }

  /** A problem without a picture isn't even kept for later. */
  protected override checks(): Check[] {
    return super.checks(true);
  }

  protected override async send(fields: CheckRecordFields, isCommit: boolean) {
    const id = this.recordId;
    const form = toSent(fields);
    if (this.summary) {
      const sumRecordId = this.summary.id ?? "";
      const recordId = this.submitted;
      await store.specialInspectTaskSumRecordConfirm({ recordId, sumRecordId, form });
      return id;
    }
    if (!isCommit) {
      await store.specialInspectTaskRecordEdit({ id, form });
      return id;
    }
    const answer = await store.specialInspectTaskRecordSubmit({ id, form });
    if (!answer?.needConfirm || !answer.sumTaskRecord) return id;
    this.submitted = answer.recordId ?? id;
    this.settle(answer.sumTaskRecord, "合并");
    // Nothing is done yet: the page stays.
    return "";
  }

  private settle(summary: RecordToEdit, mode: SummaryMode) {
    runInAction(() => {
      this.summary = summary;
      this.mode = mode;
    });
    this.offer([]);
    if (mode === "合并") this.set(toFields(summary));
    else this.open();
  }

  chooseMode(mode: SummaryMode) {
    if (this.summary && mode !== this.mode) this.settle(this.summary, mode);
  }

  protected override toProblem(item: FailedItem): FoundProblemForm {
    return {
      checkItem: item.name,
      type: "Other",
      qualityType: "Material",
      severity: "Severe",
      status: "Processing",
      dealType: "Report",
      dealDesc: "",
      buildOrgId: "",
      desc: describeFailed(item),
      pics: item.contents.flatMap(({ pictures }) => pictures ?? []),
      discoveryTime: formatDate(new Date(), "yyyy-MM-dd hh:mm"),
    };
  }
}
