/*
 * Holds a report while it is written, as a RecordForm that supplies its own steps for reading,
 * checking, sending and deleting. Reading either loads a stored report or begins one from a
 * template, and in both cases sets the template and the author before it returns the fields. The
 * answers are kept as a list of entries that are matched to the template's inputs by title. An
 * input has no entry until it is answered.
 */
import { makeObservable, observableRef, runInAction } from "mobx";
import { type Answer, noAnswer, saysSame, toRefs } from "@/components/customForm/answers";
import { type Check, RecordForm } from "@/components/record";
import { AppError } from "@/core/config/ErrorCode";
import { itemsOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import { withEntry } from "@/core/utils/lists";
import { isFilled, type ReportEntry, readEntry, toSheetEntry } from "./entries";
import { periodOf } from "./period";
import reportStore, { type ReportTemplate, type TemplateInput } from "./ReportStore";

interface ReportFields {
  id?: string;
  /** The period that the report is about. */
  submitTime: string;
  /**
   * Found by title, so two inputs with the same title would share one entry.
   */
  entries: readonly ReportEntry[];
  isCommit: boolean;
}

interface Author {
  staffId: string;
  staffName: string;
  /** None for whoever belongs to no department. */
  departmentId?: string;
  departmentName?: string;
}

export interface ReportParams {
  /** The template of a new report. */
  appId?: string;
  /** The report to change. */
  id?: string;
}

/**
 * Stands for the author until read has put in the real one.
 */
const nobody: Author = { staffId: "", staffName: "" };

/**
 * Fills up from noAnswer, so an entry has all the parts of an answer even if only one is given.
 */
const entryOf = ({ title, inputType }: TemplateInput, answer: Partial<Answer>): ReportEntry => ({
  title,
  inputType,
  answer: { ...noAnswer, ...answer },
});

/** A work report while it is being written. */
export class ReportForm extends RecordForm<ReportFields> {
  template: ReportTemplate | null = null;
  /**
   * Not observable, since it is used for sending and searching and not for drawing.
   */
  private author = nobody;

  constructor(private readonly params: ReportParams) {
    super({ submitTime: "", entries: [], isCommit: false });
    // Only the reference is watched: a new template redraws the page, a change inside the old one
    // does not.
    makeObservable(this, { template: observableRef });
  }

  /**
   * Empty until the template is there, so the checks and the rows have nothing to go through
   * before that.
   */
  get inputs(): TemplateInput[] {
    return itemsOf(this.template?.inputs);
  }

  override get isOfCompany() {
    return true;
  }

  protected override read(): Promise<Partial<ReportFields>> {
    const { id, appId = "" } = this.params;
    // An id wins over a template's id. With neither, a report is begun with "" as the template's
    // id.
    return id ? this.readReport(id) : this.begin(appId);
  }

  private async readReport(id: string) {
    const report = await reportStore.getWorkReport(id);
    // Ends the reading with a message for the user, so that no empty form is shown for a report
    // that is gone.
    if (!report) throw new AppError("该汇报已删除");
    // The department is left out, since only a new report sends its author; here the staffId
    // serves findSent.
    this.author = { staffId: report.staffId ?? "", staffName: report.staffName ?? "" };
    this.show(report.workReportApp);
    return {
      id,
      submitTime: report.submitTime ?? "",
      entries: itemsOf(report.sheetData).map(readEntry),
      isCommit: report.isCommit === true,
    };
  }

  private async begin(appId: string) {
    const { template, staff } = await reportStore.getWorkReportApp(appId);
    // An empty department id or name becomes undefined, so it is sent as missing and not as "".
    this.author = {
      staffId: staff?.id ?? "",
      staffName: staff?.name ?? "",
      departmentId: staff?.department?.id || undefined,
      departmentName: staff?.department?.name || undefined,
    };
    // Has to come before the inputs are read below, because they are taken from this template.
    this.show(template);
    const refs = toRefs(itemsOf(template.reportStaffsDefaultValues));
    // The default receivers go to the last input of this type if there are several. Without such
    // an input, or without receivers, the report begins with no entries.
    const input = this.inputs.findLast(({ inputType }) => inputType === "ReportStaff");
    return {
      submitTime: periodOf(template.cycleSetting, new Date()),
      entries: input && refs.length > 0 ? [entryOf(input, { refs })] : [],
    };
  }

  private show(template: ReportTemplate | null) {
    // The callers get here after an await, where MobX no longer counts the code as part of an
    // action; the change needs one of its own.
    runInAction(() => {
      this.template = template;
    });
  }

  private entryTo(input: TemplateInput) {
    return this.form.entries.find(({ title }) => title === input.title);
  }

  answerTo(input: TemplateInput): Answer {
    return this.entryTo(input)?.answer ?? noAnswer;
  }

  /**
   * Replaces the whole answer of the input: parts that are not given go back to those of noAnswer,
   * so { text } after { files } leaves no files. The index is -1 for a first answer, and withEntry
   * then has no entry to replace.
   */
  answer(input: TemplateInput, answer: Partial<Answer>) {
    const { entries } = this.form;
    const next = entryOf(input, answer);
    const index = entries.findIndex(({ title }) => title === input.title);
    this.set({ entries: withEntry(entries, next, index) });
  }

  protected override checks(): Check[] {
    // Each pair is whether something is wrong and what to say about it. The template's own tip
    // goes before the general message.
    return this.inputs.map((input) => [
      input.required === true && !isFilled(this.entryTo(input)),
      input.tip || `请完善${input.title}`,
    ]);
  }

  protected override send({ id, submitTime, entries }: ReportFields, isCommit: boolean) {
    // Both ways of sending share these fields, so a draft and a submitted report differ only in
    // isCommit.
    const fields = { submitTime, isCommit, sheetData: entries.map(toSheetEntry) };
    // A stored report keeps its author, template and company: only its fields and id are sent.
    if (id) return reportStore.workReportEdit({ ...fields, id });
    return reportStore.workReportCreate({
      ...fields,
      ...this.author,
      workReportId: this.template?.id,
      companyId: appStore.companyId,
    });
  }

  /**
   * Looks for reports on the server that match the one sent. The list is asked for by author,
   * template and state, narrowed to the same period, and at most three of those are loaded in full
   * to compare their answers. Of five reports for one period, the last two are thus not looked at.
   */
  protected override async findSent({ submitTime, entries }: ReportFields, isCommit: boolean) {
    const query = { staffId: this.author.staffId, workReportId: this.template?.id, isCommit };
    const { list } = await reportStore.getWorkReports(0, query, "id");
    const sheetData = entries.map(toSheetEntry);
    const ofPeriod = list?.filter((report) => report.submitTime === submitTime) ?? [];
    // The cut to three comes first, so a report without an id uses up one of the places.
    const ids = ofPeriod.slice(0, 3).flatMap(({ id }) => id || []);
    const reports = await Promise.all(ids.map((id) => reportStore.getWorkReport(id)));
    return reports.filter((report) => saysSame(report?.sheetData, sheetData));
  }

  protected override delete(id: string) {
    return reportStore.workReportDelete(id);
  }
}
