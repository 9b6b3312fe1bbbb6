import { action, makeObservable, observableRef } from "mobx";
import { RecordForm } from "@/components/record/RecordForm";
import { isSameMinute } from "@/components/record/sendOnce";
import { AppError } from "@/core/config/ErrorCode";
import { itemsOf } from "@/core/data/graphql";
import { dealSysError } from "@/core/screen/session";
import { showToast } from "@/platform/toast";
import {
  type PatrolProblem,
  suggestDangerProblem,
  withCompleteness,
} from "@/screens/patrol/problems";
import {
  type AcceptedWork,
  type AcceptFields,
  type AcceptStart,
  acceptChecks,
  type CheckItem,
  newAccept,
  toAcceptFields,
  toAcceptInput,
} from "./acceptFields";
import acceptStore from "./DangerousAcceptStore";

/** The acceptance of a dangerous work while it is being filled in. */
export class AcceptForm extends RecordForm<AcceptFields> {
  /** The problem that the failed checks amount to; offered while the form has none. */
  suggested: readonly PatrolProblem[] = [];

  constructor(
    private readonly id?: string,
    start?: AcceptStart,
  ) {
    super(newAccept(start), "dangerousAcceptance");
    makeObservable(this, { suggested: observableRef, setCheckItems: action });
  }

  protected override async read(): Promise<Partial<AcceptFields>> {
    if (!this.id) return {};
    const accept = await acceptStore.getDangerousEngineerAccept(this.id);
    if (!accept?.id) throw new AppError("验收已删除");
    this.liveIn(accept.project);
    return toAcceptFields(accept);
  }

  protected override checks(isCommit: boolean) {
    return acceptChecks(this.form, isCommit);
  }

  protected override async send(form: AcceptFields, isCommit: boolean) {
    const input = toAcceptInput(form, this.scope.projectId);
    if (!isCommit) return acceptStore.dangerousEngineerAcceptSave(input);
    const id = await acceptStore.dangerousEngineerAcceptCommit(input);
    showToast("提交成功");
    return id;
  }

  protected override async findSent(sent: AcceptFields, isCommit: boolean) {
    const { projectId, memberId } = this.scope;
    const accepts = isCommit
      ? await acceptStore.getNewest(projectId)
      : await acceptStore.getNewestDrafts(projectId, memberId);
    return itemsOf(accepts).filter(
      (accept) =>
        isSameMinute(accept.acceptTime, sent.acceptTime) &&
        accept.supervisors?.[0]?.memberId === sent.supervisors[0]?.id &&
        (accept.dangerEngineerId ?? "") === (sent.work?.id ?? "") &&
        (accept.content ?? "") === sent.content,
    );
  }

  protected override delete(id: string) {
    return acceptStore.dangerousEngineerAcceptDelete(id);
  }

  /** What was checked last on works of its kind is checked again. */
  async chooseWork(work: AcceptedWork) {
    const problems = this.form.problems.map((problem) => ({ ...problem, hiddenTypeId: work.id }));
    this.set({ work, problems });
    try {
      const items = await acceptStore.getAcceptDangerCheckItems(
        this.scope.projectId,
        work.dangerousEngineerType?.id ?? "",
      );
      if (items && this.form.work === work) this.set({ checkItems: items });
    } catch (failure) {
      dealSysError(failure);
    }
  }

  setCheckItems(change: (items: readonly CheckItem[]) => readonly CheckItem[]) {
    const checkItems = change(this.form.checkItems);
    this.set({ checkItems });
    this.suggested = suggestDangerProblem(checkItems, this.form.work, this.scope.memberId);
  }

  putProblem = (problem?: PatrolProblem, index?: number) => {
    if (!problem) return;
    const { problems } = this.form;
    const put = withCompleteness(problem, true);
    this.set({ problems: index === undefined ? [...problems, put] : problems.with(index, put) });
  };
}
