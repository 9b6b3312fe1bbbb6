import { makeObservable, observable, runInAction } from "mobx";
import { type FileInfo, toFileInfo } from "@/components/media/uploadItem";
import { type Check, RecordForm } from "@/components/record/RecordForm";
import { singleRequest } from "@/components/record/singleRequest";
import { AppError } from "@/core/config/ErrorCode";
import { itemsOf } from "@/core/data/graphql";
import { getDayTime } from "@/core/utils/dates";
import personalStore from "./ProjectPersonalJournalStore";

interface LogFields {
  id?: string;
  date: string;
  workContent: string;
  workSummary: string;
  tomorrowPlan: string;
  files: FileInfo[];
}

interface Options {
  projectId: string;
  memberId: string;
  /** The log to edit. */
  id?: string;
  /** It may be saved again without being committed. */
  isSave?: boolean;
}

/** A personal log that is written on the phone, in three texts. */
export class PersonalLogForm extends RecordForm<LogFields> {
  /** The member has a log of the chosen day already. */
  isTaken = false;
  private readonly checking = singleRequest();

  constructor(private readonly options: Options) {
    super({
      id: options.id,
      date: getDayTime(0),
      workContent: "",
      workSummary: "",
      tomorrowPlan: "",
      files: [],
    });
    makeObservable(this, { isTaken: observable });
  }

  protected override async read(): Promise<Partial<LogFields>> {
    const { id } = this.options;
    if (!id) {
      await this.checkDay(this.form.date);
      return {};
    }
    const log = await personalStore.getProjectPersonDayLog(id);
    if (!log) throw new AppError("该日志已删除");
    return {
      date: log.date ?? "",
      workContent: log.workContent ?? "",
      workSummary: log.workSummary ?? "",
      tomorrowPlan: log.tomorrowPlan ?? "",
      files: toFileInfo(itemsOf(log.files)),
    };
  }

  private async checkDay(date: string) {
    const { projectId, memberId } = this.options;
    const isTaken = await personalStore.checkDayLogsByDate(projectId, memberId, date);
    runInAction(() => {
      this.isTaken = isTaken;
    });
    return true;
  }

  /** Another day counts once it is known whether it is free. */
  async chooseDay(date: string) {
    if (await this.checking(() => this.checkDay(date))) this.set({ date });
  }

  protected override checks(isCommit: boolean): readonly Check[] {
    const { workContent, workSummary, tomorrowPlan } = this.form;
    const mayRepeat = isCommit ? this.options.id : this.options.isSave;
    const day: Check = [this.isTaken && !mayRepeat, "当天已提交个人日志，不可重复提交"];
    if (!isCommit) return [day];
    return [
      day,
      [!workContent, "请先填写工作记录"],
      [!workSummary, "请先填写工作总结"],
      [!tomorrowPlan, "请先填写明日计划"],
    ];
  }

  protected override async send(fields: LogFields, isCommit: boolean) {
    const { projectId, memberId } = this.options;
    const form = { ...fields, projectId, memberId };
    const log = isCommit
      ? await personalStore.projectPersonalLogCommit(form)
      : await personalStore.projectPersonalLogSave(form);
    return log?.id ?? "";
  }

  /** A member has one log a day. */
  protected override findSent({ date }: LogFields, isCommit: boolean) {
    const { projectId, memberId } = this.options;
    return personalStore.findLogsOf({ projectId, memberId, date }, isCommit);
  }

  protected override delete(id: string) {
    return personalStore.deletePersonalLog(id);
  }
}
