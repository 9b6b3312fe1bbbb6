import {
  action,
  actionBound,
  computed,
  makeObservable,
  observable,
  observableRef,
  runInAction,
} from "mobx";
import { hasUnsentFiles } from "@/components/media/unsentFiles";
import { trackWrite } from "@/core/data/writes";
import { dealSysError } from "@/core/screen/session";
import { projectScope, type RecordProject, readProjectScope } from "@/core/session/scope";
import { deepClone } from "@/core/utils/deepClone";
import { emit } from "@/core/utils/events";
import { showToast } from "@/platform/toast";
import { changesOf, withChanges } from "./changes";
import { merged } from "./merged";
import { type Attempt, type FindAlike, isUnclear, sendOnce } from "./sendOnce";
import { singleRequest } from "./singleRequest";
import type { Kept, TryKeeper, Unsent } from "./useKeptPage";

/** Whether something is missing, and what the user is told then. */
export type Check = readonly [isMissing: unknown, message: string];

/** Stands among the checks of a form that doesn't wait for its files before all else. */
export const waitForFiles: Check = [false, "上传中，请稍后"];

/**
 * Shows what the first check that fails has to say; true when all pass. No form need check its
 * files: one that was picked on this page must be stored, and is sent again if its upload failed.
 */
export function passes(checks: readonly Check[] = []): boolean {
  const all = checks.includes(waitForFiles) ? checks : [waitForFiles, ...checks];
  const failed = all.find((check) => (check === waitForFiles ? hasUnsentFiles() : check[0]));
  if (!failed) return true;
  if (failed === waitForFiles) emit("uploadAgain");
  showToast(failed[1]);
  return false;
}

interface Sent<F> {
  form: F;
  isCommit: boolean;
}

/**
 * A record while it is being filled in: new, a draft, or sent before. Each kind of record derives
 * its own, which says how it is read, what must hold, and how it is sent; `RecordPage` shows it.
 */
export abstract class RecordForm<F extends { id?: string; isCommit?: boolean }> {
  /** What is filled in so far; changed through `set` alone, never in place. */
  form: F;
  /** What was filled in when the form was opened or last sent. */
  private baseline: F;
  /** What was sent last, while nobody knows whether it got through. */
  private tried: F | null = null;
  state: "loading" | "failed" | "ready" = "loading";
  /** What the back end said when it refused the record. */
  reason?: string;
  /** The project that the record lives in, whichever the user works in now. */
  scope = projectScope();
  /** The last try to send or delete it failed; it may have got through all the same. */
  isUnsure = false;
  private opening = 0;
  private readonly request = singleRequest();
  /** Knows the last try, also after the app has ended. */
  keeper?: TryKeeper;
  private once: ReturnType<typeof sendOnce<Sent<F>>> | null = null;
  /** What was filled in before the app ended holds against all that is read. */
  private isResumed = false;

  constructor(form: F) {
    this.form = form;
    this.baseline = form;
    makeObservable<this, "baseline" | "fill">(this, {
      form: observableRef,
      baseline: observableRef,
      state: observable,
      scope: observableRef,
      isChanged: computed,
      unsent: computed,
      set: actionBound,
      fill: action,
      resume: actionBound,
    });
  }

  private get store() {
    const find: FindAlike<Sent<F>> = ({ sent }) => this.findSent(sent.form, sent.isCommit);
    this.once ??= sendOnce(find, this.keeper);
    return this.once;
  }

  /** What outlives the app: a new record whole, as it was begun; of any other what was changed. */
  get unsent(): Unsent {
    const { form, baseline, state, isChanged } = this;
    if (!isChanged) return { changes: [] };
    if (form.id) return { changes: changesOf(form, baseline, this.isShared) };
    return { changes: changesOf(form, {}), isRead: state === "ready" };
  }

  /**
   * A draft that is submitted by now was so by its last try. Laid over it, what was kept would undo
   * what colleagues have done with it since.
   */
  hasArrived({ changes, attempt }: Kept) {
    const { form, isCommit } = (attempt?.sent ?? {}) as Partial<Sent<F>>;
    if (!form || !isCommit || form.isCommit || !this.form.isCommit) return false;
    return changesOf(withChanges(form, changes), form).length === 0;
  }

  /** Goes on with what was filled in before the app has ended. */
  resume({ changes, isRead = false }: Unsent) {
    const begun = this.keeper?.begun as Attempt<Sent<F>> | null | undefined;
    this.isUnsure = Boolean(begun);
    this.form = withChanges(this.form, changes, begun?.sent.form);
    this.isResumed = isRead;
  }

  /**
   * Reads what the form starts with. A stored record says which project it lives in (`liveIn`). A
   * new one fills only what is still empty, since the user may have begun, and opens without a
   * network too.
   */
  protected abstract read(): Promise<Partial<F>>;

  /** In the order in which they are reported; a draft needs less than what is submitted. */
  protected abstract checks(isCommit: boolean): readonly Check[];

  /** Sends a copy that may be changed, and resolves with the record's id. */
  protected abstract send(form: F, isCommit: boolean): Promise<string>;

  protected abstract delete(id: string): Promise<unknown>;

  /** All stored records of the user's own that say the same as a new one. */
  protected abstract findSent(sent: F, isCommit: boolean): ReturnType<FindAlike<F>>;

  /** Several people write such a record: what the user has left alone is sent as it is by then. */
  protected get isShared() {
    return false;
  }

  /** A new one belongs to the current company, not to a project. */
  get isOfCompany() {
    return false;
  }

  get isChanged() {
    return JSON.stringify(this.form) !== JSON.stringify(this.baseline);
  }

  /** What the user changes: fields, or what follows from those that the form holds by then. */
  set(next: Partial<F> | ((now: F) => Partial<F>)) {
    this.form = { ...this.form, ...(typeof next === "function" ? next(this.form) : next) };
  }

  /** Who the user is in the record's project is read there; records say no more than its id. */
  protected async liveIn(project: Pick<RecordProject, "id"> | null) {
    const scope = await readProjectScope(project?.id);
    runInAction(() => {
      this.scope = scope;
    });
  }

  /** What the form has of itself: nobody need be asked about losing it. */
  protected fill(fields: Partial<F>) {
    this.form = { ...this.form, ...fields };
    this.baseline = { ...this.baseline, ...fields };
  }

  open = async () => {
    this.opening += 1;
    const mine = this.opening;
    const become = (state: typeof this.state, fields: Partial<F> = {}) =>
      runInAction(() => {
        this.fill(fields);
        this.state = state;
      });
    become("loading");
    try {
      const fields = await this.read();
      if (mine === this.opening) become("ready", this.isResumed ? {} : fields);
    } catch (failure) {
      if (mine !== this.opening) return;
      this.reason = dealSysError(failure)?.message;
      become("failed");
    }
  };

  /** Lays what the user has changed since opening over what colleagues have made of the record. */
  protected async catchUp() {
    if (!this.form.id) await this.findNew();
    if (!this.form.id) return;
    const read = await trackWrite(this.read());
    runInAction(() => {
      const { baseline, tried } = this;
      const stored = { ...baseline, ...read };
      this.form = merged(this.form, baseline, stored, tried);
      this.baseline = stored;
      this.tried = null;
    });
  }

  /** A new record that got through unanswered is a stored one from now on, as it was sent. */
  private async findNew() {
    const lost = await this.store.findLost({ form: this.form, isCommit: false });
    if (!lost) return;
    runInAction(() => {
      this.baseline = lost.sent.form;
      this.fill({ id: lost.id } as Partial<F>);
      this.tried = null;
    });
  }

  /**
   * Whether an unanswered "提交" got through all the same: "保存" would make a draft of it again. Null
   * when nobody can say. `isWhole` as long as nothing was changed since.
   */
  protected async findSubmitted(): Promise<{ isThere: boolean; isWhole?: boolean } | null> {
    if (!this.isUnsure) return { isThere: false };
    const { form } = this;
    return this.request.ask(async () => {
      const lost = await this.store.findLost({ form, isCommit: true }, form.id);
      return { isThere: lost?.sent.isCommit === true, isWhole: lost?.isWhole };
    });
  }

  /**
   * Resolves with the record's id once it is stored, and whether it is submitted then; with null
   * when the user has to go on. Of a record that `wasCommitted` before nobody can say whether a
   * change has arrived.
   */
  async submit(
    wantsCommit: boolean,
    wasCommitted = Boolean(this.form.id),
  ): Promise<{ id: string; isCommit: boolean } | null> {
    // The page of a new record is open while what it starts with is on its way, or was lost on it.
    if (this.state === "failed") await this.request(this.open);
    else if (this.state === "loading") showToast("加载中，请稍后");
    if (this.state !== "ready") return null;
    if (this.isShared && !(await this.request(() => this.catchUp()))) return null;
    const submitted = await this.findSubmitted();
    const isCommit = wantsCommit || submitted?.isThere === true;
    if (!submitted || !passes(this.checks(isCommit))) return null;
    const { form } = this;
    const send = async (found?: string) => {
      // Sent again, it would undo what colleagues have done with it since.
      if (found && submitted.isWhole && !wasCommitted) return found;
      return this.send(deepClone(found ? { ...form, id: found } : form), isCommit);
    };
    this.tried = null;
    const id = await this.request.ask(() =>
      this.store({ form, isCommit }, send, form.id).catch((failure) => {
        if (isUnclear(failure)) this.tried = form;
        throw failure;
      }),
    );
    this.isUnsure = !id;
    if (!id) return null;
    if (this.keeper) this.keeper.begun = null;
    // A second "保存" changes the same draft.
    this.fill({ ...this.form, id });
    return { id, isCommit };
  }

  /** Resolves with true once the stored record is gone. */
  async remove(): Promise<boolean> {
    const { id } = this.form;
    const isGone = await this.request(async () => {
      if (id) await this.delete(id);
      return Boolean(id);
    });
    this.isUnsure = !isGone;
    return isGone === true;
  }
}
