import { toProblemForm } from "@/components/detail/problemForms";
import { CompanyInspectType } from "@/components/maps";
import { toFileInfo } from "@/components/media/uploadItem";
import { toPhotoRecords } from "@/components/record/photos";
import { AppError } from "@/core/config/ErrorCode";
import { itemsOf } from "@/core/data/graphql";
import { formatDate } from "@/core/utils/dates";
import { getListLabel } from "@/core/utils/lists";
import {
  type CheckRecordFields,
  CheckRecordForm,
  type FoundProblemForm,
} from "../../shared/CheckRecordForm";
import { type FailedItem, toSentTree, toTree } from "../../shared/tree";
import recordStore, { type RecordToEdit } from "./ProjectSIRecordEditStore";

type ReadProblem = NonNullable<NonNullable<RecordToEdit["problems"]>[number]>;

function toFoundProblem(problem: ReadProblem): FoundProblemForm {
  const form = toProblemForm({ ...problem, pics: itemsOf(problem.pics) });
  const work = problem.dangerousEngineer?.dangerousEngineerType?.name;
  return { ...form, backupName: { ...form.backupName, dangerousEngineerName: work } };
}

/** Only what the record keeps of a problem. */
const toSentProblem = (problem: FoundProblemForm) => ({
  qualityType: problem.qualityType,
  location: problem.location,
  desc: problem.desc,
  type: problem.type,
  severity: problem.severity,
  pics: toFileInfo(problem.pics ?? []),
  conUser: problem.conUser,
  limitTime: problem.limitTime,
  discoveryTime: problem.discoveryTime,
  dealType: problem.dealType,
  dealDesc: problem.dealDesc,
  status: problem.status,
  hiddenDangerLevel: problem.hiddenDangerLevel,
  discoverPersonId: problem.discoverPersonId,
  unitEngineerId: problem.unitEngineerId,
  buildOrgId: problem.buildOrgId,
  hiddenTypeId: problem.hiddenTypeId,
});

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
    if (!record) throw new AppError("该检查记录已被删除");
    await this.liveIn({ id: record.projectId });
    const task = record.task?.baseInfo;
    return {
      id: this.recordId,
      projectId: record.projectId ?? "",
      projectName: record.projectName ?? "",
      taskName: task?.name ?? "",
      taskFact: getListLabel(task?.inspectType, CompanyInspectType) ?? "",
      remark: record.remark ?? "",
      pictures: itemsOf(record.pictures),
      results: toTree(record.results),
      problems: itemsOf(record.problems).map(toFoundProblem),
    };
  }

  protected override async send(form: CheckRecordFields, isCommit: boolean) {
    const sent = {
      id: this.recordId,
      form: {
        problems: form.problems.map(toSentProblem),
        pictures: toPhotoRecords(form.pictures),
        remark: form.remark,
        results: toSentTree(form.results),
      },
    };
    await (isCommit
      ? recordStore.projectSpecialInspectTaskRecordSubmit(sent)
      : recordStore.specialInspectTaskRecordEdit(sent));
    return this.recordId;
  }

  protected override toProblem(item: FailedItem): FoundProblemForm {
    const { memberId, memberName } = this.scope;
    return {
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
      discoverPersonId: memberId,
      backupName: { discoverPersonName: memberName },
    };
  }
}
