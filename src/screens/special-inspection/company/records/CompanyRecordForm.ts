import { makeObservable, observableRef, runInAction } from "mobx";
import type { Check } from "@/components/record/RecordForm";
import { AppError } from "@/core/config/ErrorCode";
import { type ItemOf, itemsOf } from "@/core/data/graphql";
import { showToast } from "@/platform/toast";
import {
  type CheckRecordFields,
  CheckRecordForm,
  type FoundProblemForm,
  toRecordFields,
  toSentProblem,
  toSentRecord,
} from "../../shared/CheckRecordForm";
import type { FailedItem } from "../../shared/tree";
import store, { type RecordToEdit } from "./SpecialInspectRecordEditStore";

type ReadProblem = ItemOf<RecordToEdit["problems"]>;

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

const toFields = (record: RecordToEdit) => ({
  ...toRecordFields(record),
  id: record.id ?? "",
  taskName: record.task?.baseInfo?.name ?? "",
  taskFact: record.task?.cycleValue ?? "",
  problems: itemsOf(record.problems).map(toFoundProblem),
});

/** " 临边防护：(不合格，已要求整改。）" */
export const describeFailed = ({ contents }: FailedItem) =>
  contents
    .map(({ content, desc }) => ` ${content}：(不合格${desc ? `，${desc}` : ""}。）\n`)
    .join("");

export type SummaryMode = "合并" | "覆盖";

type Submitted = Parameters<typeof store.specialInspectTaskRecordSubmit>[0];

/** Changes whenever somebody settles theirs with a stored summary. */
async function readState(summaryId: string) {
  const summary = await store.getSpecialInspectTaskRecord(summaryId);
  return JSON.stringify([summary?.submitterTime, summary?.checkers, summary?.countInfo]);
}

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
  /** What the user has submitted, and to which state of the summary it was joined. */
  private joined: { own: Submitted; state: string } | null = null;

  constructor(recordId: string) {
    super(recordId);
    makeObservable(this, { summary: observableRef, mode: observableRef });
  }

  /** A submit isn't done before the summary is settled, whatever was changed since. */
  override get isChanged() {
    return this.summary !== null || super.isChanged;
  }

  /** The summary isn't the user's own. */
  override get unsent() {
    return this.summary === null ? super.unsent : { changes: [] };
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
    const problems = fields.problems.map((problem) => ({
      ...toSentProblem(problem),
      checkItem: problem.checkItem,
    }));
    const form = { ...toSentRecord(fields), problems };
    if (this.summary) {
      const sumRecordId = this.summary.id ?? "";
      const recordId = this.submitted;
      const { joined, mode } = this;
      if (joined && mode === "合并" && (await readState(sumRecordId)) !== joined.state) {
        // It would undo what others have found since.
        const submittedId = await this.submitRecord(joined.own);
        if (!submittedId) showToast("其他参与人刚刚提交，请重新确认汇总结果");
        return submittedId;
      }
      // Should the answer be lost, the next press says the same: the summary may hold it by then.
      this.joined = null;
      await store.specialInspectTaskSumRecordConfirm({ recordId, sumRecordId, form });
      return id;
    }
    if (!isCommit) {
      await store.specialInspectTaskRecordEdit({ id, form });
      return id;
    }
    return this.submitRecord({ id, form });
  }

  /** Resolves with "" while there is a summary to settle: nothing is done yet, and the page stays. */
  private async submitRecord(own: Submitted) {
    const answer = await store.specialInspectTaskRecordSubmit(own);
    if (!answer?.needConfirm || !answer.sumTaskRecord) return own.id;
    this.joined = { own, state: await readState(answer.sumTaskRecord.id ?? "") };
    this.submitted = answer.recordId ?? own.id;
    this.settle(answer.sumTaskRecord, "合并");
    return "";
  }

  private settle(summary: RecordToEdit, mode: SummaryMode) {
    runInAction(() => {
      this.summary = summary;
      this.mode = mode;
    });
    this.set({ isJudged: false });
    if (mode === "合并") this.set(toFields(summary));
    else this.open();
  }

  chooseMode(mode: SummaryMode) {
    if (this.summary && mode !== this.mode) this.settle(this.summary, mode);
  }

  protected override describe(item: FailedItem): FoundProblemForm {
    return { checkItem: item.name, desc: describeFailed(item) };
  }
}
