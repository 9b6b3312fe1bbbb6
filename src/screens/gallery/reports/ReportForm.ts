/*
 * Holds a work report while it is written, from reading through checking to sending. `read` loads
 * either an existing report or a template with its defaults, and both ways set `template`, from
 * which the inputs come. Answers are matched to inputs by title and enter the form only once they
 * are given. `send` creates or edits depending on the id, and `findSent` looks for a report that
 * an earlier attempt may have left on the server.
 */
import { makeObservable, observableRef, runInAction } from "mobx";
import { isUploading } from "@/components/media";
import { type Check, RecordForm } from "@/components/record";
import { toSystemError } from "@/core/config/ErrorCode";
import { itemsOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import { type Answer, isBlank, type Named, newAnswer, readAnswer, toSheetEntry } from "./answers";
import { periodOf } from "./period";
import reportStore, { type ReportTemplate, type TemplateInput } from "./ReportStore";

interface ReportFields {
  id?: string;
  /** The period that the report is about. */
  submitTime: string;
  /**
   * May be shorter than the template's inputs, as untouched ones have no answer here.
   */
  answers: readonly Answer[];
  isCommit: boolean;
}

interface Author {
  staffId: string;
  staffName: string;
  departmentId: string;
  departmentName: string;
}

export interface ReportParams {
  /** The template of a new report. */
  appId?: string;
  /** The report to change. */
  id?: string;
}

/**
 * Stands in until `begin` has read the author; a report opened for change keeps it.
 */
const nobody: Author = { staffId: "", staffName: "", departmentId: "", departmentName: "" };

/** A work report while it is being written. */
export class ReportForm extends RecordForm<ReportFields> {
  template: ReportTemplate | null = null;
  private author = nobody;

  constructor(private readonly params: ReportParams) {
    super({ submitTime: "", answers: [], isCommit: false });
    // By reference, because the template is replaced whole and its inside is never changed here.
    makeObservable(this, { template: observableRef });
  }

  get inputs(): TemplateInput[] {
    return itemsOf(this.template?.inputs);
  }

  protected override read(): Promise<Partial<ReportFields>> {
    const { id, appId = "" } = this.params;
    // An id wins over `appId`, which then isn't used.
    return id ? this.readReport(id) : this.begin(appId);
  }

  private async readReport(id: string) {
    const report = await reportStore.getWorkReport(id);
    // No report means that it is gone, so reading fails with a message instead of showing an empty
    // form.
    if (!report) throw toSystemError({ message: "该汇报已删除" });
    this.show(report.workReportApp);
    return {
      id,
      submitTime: report.submitTime ?? "",
      answers: itemsOf(report.sheetData).map(readAnswer),
      isCommit: report.isCommit === true,
    };
  }

  private async begin(appId: string) {
    // The author comes with the template, and is kept aside since it is sent with a new report but
    // isn't part of what the user fills in.
    const { template, staff } = await reportStore.getWorkReportApp(appId);
    this.author = {
      staffId: staff?.id ?? "",
      staffName: staff?.name ?? "",
      departmentId: staff?.department?.id ?? "",
      departmentName: staff?.department?.name ?? "",
    };
    // Has to come before `this.inputs` is read below, which is empty without a template.
    this.show(template);
    const recipients = itemsOf(template.reportStaffsDefaultValues) as Named[];
    // If the template has several inputs of this kind, the last one gets the default recipients.
    // Without such an input or without defaults, the form starts with no answers.
    const input = this.inputs.findLast(({ inputType }) => inputType === "ReportStaff");
    return {
      submitTime: periodOf(template.cycleSetting, new Date()),
      answers:
        input && recipients.length > 0
          ? [{ ...newAnswer(input.title, input.inputType), named: recipients }]
          : [],
    };
  }

  private show(template: ReportTemplate | null) {
    // Runs after an await, where MobX no longer counts the code as part of an action.
    runInAction(() => {
      this.template = template;
    });
  }

  /**
   * Falls back to a blank answer that isn't stored, so reading an input leaves the form unchanged.
   */
  answerTo({ title, inputType }: TemplateInput): Answer {
    return (
      this.form.answers.find((answer) => answer.title === title) ?? newAnswer(title, inputType)
    );
  }

  /** Works on what is there by then: uploads end late. */
  answer(input: TemplateInput, change: (now: Answer) => Partial<Answer>) {
    const { answers } = this.form;
    const now = this.answerTo(input);
    const next = { ...now, ...change(now) };
    // Looks for the very object that `answerTo` returned. A blank one isn't in the list, gives -1
    // and is appended; one at index 1 is replaced there, in a new array, so the old list stays as
    // it was.
    const index = answers.indexOf(now);
    this.set({ answers: index < 0 ? [...answers, next] : answers.with(index, next) });
  }

  protected override checks(): Check[] {
    const { answers } = this.form;
    // Running uploads are checked first, then the required inputs in the template's order, each
    // with its own tip or else a text made from its title.
    return [
      [answers.some(({ files }) => isUploading(files)), "上传中，请稍后"],
      ...this.inputs.map(
        (input): Check => [
          input.required === true && isBlank(this.answerTo(input)),
          input.tip || `请完善${input.title}`,
        ],
      ),
    ];
  }

  protected override send({ id, submitTime, answers }: ReportFields, isCommit: boolean) {
    const fields = { submitTime, isCommit, sheetData: answers.map(toSheetEntry) };
    // An edit sends neither author nor template nor company; these go only with a new report.
    if (id) return reportStore.workReportEdit({ ...fields, id });
    return reportStore.workReportCreate({
      ...fields,
      ...this.author,
      workReportId: this.template?.id,
      companyId: appStore.companyId,
    });
  }

  protected override async findSent({ submitTime, answers }: ReportFields, isCommit: boolean) {
    const query = { staffId: this.author.staffId, workReportId: this.template?.id, isCommit };
    const { list } = await reportStore.getWorkReports(0, query, "id");
    // Compares answers by their values as they would be sent, in order; titles don't count.
    const words = JSON.stringify(answers.map((answer) => toSheetEntry(answer).value));
    // Each candidate costs a request for its full content, so only the first three of the list are
    // considered, and those of another period are passed over before asking.
    for (const { id, ...report } of list?.slice(0, 3) ?? []) {
      if (report.submitTime !== submitTime || !id) continue;
      const data = itemsOf((await reportStore.getWorkReport(id))?.sheetData);
      if (JSON.stringify(data.map(({ value }) => value)) === words) return id;
    }
    // Nothing alike was found, so there is no id to take over.
    return null;
  }

  protected override delete(id: string) {
    return reportStore.workReportDelete(id);
  }
}
