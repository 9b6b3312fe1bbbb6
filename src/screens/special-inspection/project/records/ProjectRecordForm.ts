/*
 * Supplies what CheckRecordForm leaves open for a project's own inspection: reading the record,
 * sending it and wording the problem for a failed item. Stored problems pass through
 * toFoundProblem on the way in and toSentProblem on the way out.
 */
import { toProblemForm } from "@/components/detail/problemForms";
import { CompanyInspectType } from "@/components/maps";
import { AppError } from "@/core/config/ErrorCode";
import { type ItemOf, itemsOf } from "@/core/data/graphql";
import { getListLabel } from "@/core/utils/lists";
import {
  type CheckRecordFields,
  CheckRecordForm,
  type FoundProblemForm,
  toRecordFields,
  toSentProblem,
  toSentRecord,
} from "../../shared/CheckRecordForm";
import type { FailedItem } from "../../shared/tree";
import recordStore, { type RecordToEdit } from "./ProjectSIRecordEditStore";

type ReadProblem = ItemOf<RecordToEdit["problems"]>;

/**
 * Builder and danger ids that are null or undefined become empty strings here, because they have
 * to go back as empty and not be left out. The name of the dangerous work's type joins the other
 * names in backupName.
 */
function toFoundProblem(problem: ReadProblem): FoundProblemForm {
  const form = toProblemForm({ ...problem, pics: itemsOf(problem.pics) });
  const work = problem.dangerousEngineer?.dangerousEngineerType?.name;
  return {
    ...form,
    buildOrgId: form.buildOrgId ?? "",
    hiddenTypeId: form.hiddenTypeId ?? "",
    backupName: { ...form.backupName, dangerousEngineerName: work },
  };
}

/** "经安全管理，发现以下问题： 1、无防护不合格，已要求整改。" */
export const describeFailed = ({ name, contents }: FailedItem) =>
  contents.reduce(
    (text, { content, desc }, at) =>
      `${text} ${at + 1}、${content}不合格${desc ? `，${desc}` : ""}。\n`,
    `经${name}，发现以下问题：`,
  );

/** A record of a project's own inspection. */
export class ProjectRecordForm extends CheckRecordForm {
  protected override async read(): Promise<Partial<CheckRecordFields>> {
    const record = await recordStore.getProjectSpecialInspectTaskRecord(this.recordId);
    // Stops the opening before any field of a deleted record is read.
    if (!record) throw new AppError("该检查记录已被删除");
    // Uses the record's own project, which may differ from the session's current one, and is
    // awaited before the fields are handed back.
    await this.liveIn({ id: record.projectId });
    const task = record.task?.baseInfo;
    return {
      ...toRecordFields(record),
      id: this.recordId,
      taskName: task?.name ?? "",
      taskFact: getListLabel(task?.inspectType, CompanyInspectType) ?? "",
      problems: itemsOf(record.problems).map(toFoundProblem),
    };
  }

  protected override async send(form: CheckRecordFields, isCommit: boolean) {
    // The time limit and the discoverer are added after the spread, so they win over fields of the
    // same name from toSentProblem.
    const problems = form.problems.map((problem) => ({
      ...toSentProblem(problem),
      limitTime: problem.limitTime,
      discoverPersonId: problem.discoverPersonId,
    }));
    const sent = { id: this.recordId, form: { ...toSentRecord(form), problems } };
    // Submitting and saving take the same id and form and differ only in the mutation. A failure
    // of either passes on to the caller, and no id is returned.
    await (isCommit
      ? recordStore.projectSpecialInspectTaskRecordSubmit(sent)
      : recordStore.specialInspectTaskRecordEdit(sent));
    return this.recordId;
  }

  /**
   * The signed-in member of the scope becomes the discoverer, by id and by name. For an item 安全管理
   * with the failed contents 无防护, described as 已要求整改, and 无标识 without a description, the text
   * counts them as "1、无防护不合格，已要求整改。" and "2、无标识不合格。", each ending its line.
   */
  protected override describe(item: FailedItem): FoundProblemForm {
    const { memberId, memberName } = this.scope;
    return {
      desc: describeFailed(item),
      discoverPersonId: memberId,
      backupName: { discoverPersonName: memberName },
    };
  }
}
