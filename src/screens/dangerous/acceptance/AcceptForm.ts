/*
 * Keeps the state of one acceptance and carries it between the store and the screen: stored data
 * becomes fields, fields are checked, then saved as a draft or committed. Choosing a work also
 * asks for the checks last made on its kind, and until the answer is in, asked holds that work and
 * the first check reports that loading is under way.
 */
import { computed, makeObservable, observableRef, runInAction } from "mobx";
import { type Check, RecordForm, waitForFiles } from "@/components/record/RecordForm";
import { isSameMinute } from "@/components/record/sendOnce";
import { AppError } from "@/core/config/ErrorCode";
import { itemsOf } from "@/core/data/graphql";
import { dealSysError } from "@/core/screen/session";
import { withEntry } from "@/core/utils/lists";
import { showToast } from "@/platform/toast";
import {
  type PatrolProblem,
  suggestDangerProblem,
  withCompleteness,
} from "@/screens/patrol/problems";
import problemStore from "@/screens/problems/ProblemStore";
import {
  type AcceptedWork,
  type AcceptFields,
  type AcceptStart,
  acceptChecks,
  type CheckItem,
  newAccept,
  toAcceptFields,
  toAcceptInput,
  withLastChecks,
} from "./acceptFields";
import acceptStore from "./DangerousAcceptStore";

/** The acceptance of a dangerous work while it is being filled in. */
export class AcceptForm extends RecordForm<AcceptFields> {
  /** The work whose last checks are on their way. */
  private asked: AcceptedWork | null = null;

  constructor(
    private readonly id?: string,
    start?: AcceptStart,
  ) {
    super(newAccept(start));
    // The work is held by reference because chooseWork compares it with ===; a deep observable
    // would wrap a plain object in a proxy, and the comparison would fail.
    makeObservable<this, "asked">(this, {
      asked: observableRef,
      hasFailure: computed,
    });
  }

  /** Whether the checks amount to a problem that is worth an offer. */
  get hasFailure() {
    // Failed items of a loaded or copied acceptance don't count until the user changes the list.
    // After that an item without a verdict counts as failed too.
    return this.form.isJudged && this.form.checkItems.some(({ isPass }) => isPass !== true);
  }

  protected override async read(): Promise<Partial<AcceptFields>> {
    if (!this.id) return {};
    const accept = await acceptStore.getDangerousEngineerAccept(this.id);
    if (!accept?.id) throw new AppError("验收已删除");
    await this.liveIn({ id: accept.projectId });
    const fields = toAcceptFields(accept);
    return { ...fields, problems: await problemStore.withPlaces(fields.problems) };
  }

  protected override checks(isCommit: boolean): Check[] {
    // The pending lookup concerns drafts as well, while acceptChecks returns nothing for them.
    return [[this.asked, "加载中，请稍后"], ...acceptChecks(this.form, isCommit), waitForFiles];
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
    // Commits are sought on the first page for the same kind of work, drafts in the member's draft
    // box.
    const accepts = isCommit
      ? await acceptStore.getNewest(projectId, sent.work?.dangerousEngineerType?.id ?? "")
      : await acceptStore.getNewestDrafts(projectId, memberId);
    // All four must agree. Nulls are read as empty text, so a draft without a work or content can
    // still be matched.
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
    if (work.id === this.form.work?.id) return;
    // Problems noted so far follow the acceptance to the new work's id.
    const problems = this.form.problems.map((problem) => ({ ...problem, hiddenTypeId: work.id }));
    this.set({ work, problems });
    const ask = (asked: AcceptedWork | null) => runInAction(() => (this.asked = asked));
    // Set before the wait so that a later choice can overtake this one: if A and then B are
    // chosen, A's answer finds B in asked and is dropped.
    ask(work);
    try {
      const last = await acceptStore.getAcceptDangerCheckItems(
        this.scope.projectId,
        work.dangerousEngineerType?.id ?? "",
      );
      if (last && this.asked === work) {
        // An undefined answer leaves the list alone. Otherwise filled remembers what came from
        // here, so the next choice can take out the untouched items.
        this.set({ checkItems: withLastChecks(this.form, last), filled: last });
      }
    } catch (failure) {
      if (this.asked === work) dealSysError(failure);
    }
    // Only the latest request may end the waiting.
    if (this.asked === work) ask(null);
  }

  setCheckItems = (change: (items: readonly CheckItem[]) => readonly CheckItem[]) => {
    this.set({ checkItems: change(this.form.checkItems), isJudged: true });
  };

  /** Makes a problem of what has failed, as the form is now. */
  generateProblem() {
    const { checkItems, work } = this.form;
    this.set({ problems: suggestDangerProblem(checkItems, work, this.scope.memberId) });
  }

  putProblem = (problem?: PatrolProblem, index?: number) => {
    if (!problem) return;
    const { problems } = this.form;
    // A problem that comes back from its form counts as complete, which a commit demands of each
    // one.
    const put = withCompleteness(problem, true);
    this.set({ problems: withEntry(problems, put, index) });
  };
}
