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
import { dealSysError } from "@/core/screen/session";
import { projectScope, type RecordProject, readProjectScope } from "@/core/session/scope";
import { deepClone } from "@/core/utils/deepClone";
import { emit } from "@/core/utils/events";
import { showToast } from "@/platform/toast";
import { type KeptForm, keptForm } from "./keptForms";
import { type Attempt, type FindAlike, sendOnce } from "./sendOnce";
import { singleRequest } from "./singleRequest";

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

/** A new record as it outlives the app: what is filled in, and the last try to send it. */
interface UnsentRecord<F> {
  form: F;
  attempt: Attempt<Sent<F>> | null;
  /** It holds what the form starts with. */
  isRead: boolean;
}

/**
 * A record while it is being filled in: new, a draft, or sent before. Each kind of record derives
 * its own, which says how it is read, what must hold, and how it is sent; `RecordPage` shows it.
 */
export abstract class RecordForm<F extends { id?: string }> {
  /** What is filled in so far; changed through `set` alone, never in place. */
  form: F;
  /** What was filled in when the form was opened or last sent. */
  private kept: F;
  state: "loading" | "failed" | "ready" = "loading";
  /** What the back end said when it refused the record. */
  reason?: string;
  /** The project that the record lives in, whichever the user works in now. */
  scope = projectScope();
  /** The last try to send or delete it failed; it may have got through all the same. */
  isUnsure = false;
  private opening = 0;
  private readonly request = singleRequest();
  /** Where it outlives the app for as long as it has no id. */
  private place: KeptForm<UnsentRecord<F>> | null = null;
  private attempt: Attempt<Sent<F>> | null = null;
  private store = this.newStore();
  /** What was filled in before the app ended holds against all that is read. */
  private isResumed = false;

  constructor(form: F) {
    this.form = form;
    this.kept = form;
    makeObservable<this, "kept" | "fill" | "resume">(this, {
      form: observableRef,
      kept: observableRef,
      state: observable,
      scope: observableRef,
      isChanged: computed,
      set: actionBound,
      fill: action,
      resume: action,
    });
  }

  private newStore(begun?: UnsentRecord<F>["attempt"]) {
    return sendOnce<Sent<F>>(({ sent }) => this.findSent(sent.form, sent.isCommit), {
      begun,
      onTry: (attempt) => {
        this.attempt = attempt;
        this.keep();
      },
    });
  }

  /**
   * From now on, what is filled in is kept on the device until the record has an id. `ask` says
   * whether to go on with what is there from the last time that the form was opened in this way.
   */
  async keepAs(opened: unknown, ask: (at: number) => Promise<boolean>) {
    const place = keptForm<UnsentRecord<F>>(opened);
    const last = await place.read();
    if (last && (await ask(last.at))) this.resume(last.value);
    else if (last) place.remove();
    this.place = place;
  }

  private resume({ form, attempt, isRead }: UnsentRecord<F>) {
    this.form = form;
    this.attempt = attempt;
    this.isUnsure = attempt !== null;
    this.store = this.newStore(attempt);
    this.isResumed = isRead;
  }

  keep() {
    const { form, attempt, state } = this;
    if (!form.id) this.place?.write({ form, attempt, isRead: state === "ready" });
  }

  /** It is stored, or the user doesn't want it. */
  forget() {
    this.place?.remove();
    this.place = null;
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

  get isChanged() {
    return JSON.stringify(this.form) !== JSON.stringify(this.kept);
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
    this.kept = { ...this.kept, ...fields };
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

  /**
   * Whether an unanswered "提交" got through all the same: "保存" would make a draft of it again. Null
   * when nobody can say.
   */
  protected async isSubmitted(): Promise<boolean | null> {
    if (!this.isUnsure) return false;
    const { form } = this;
    return this.request.ask(async () => {
      const lost = await this.store.findLost({ form, isCommit: false }, form.id);
      return lost?.sent.isCommit === true;
    });
  }

  /**
   * Resolves with the record's id once it is stored, and whether it is submitted then; with null
   * when the user has to go on.
   */
  async submit(wantsCommit: boolean): Promise<{ id: string; isCommit: boolean } | null> {
    // The page of a new record is open while what it starts with is on its way, or was lost on it.
    if (this.state === "failed") await this.request(this.open);
    else if (this.state === "loading") showToast("加载中，请稍后");
    if (this.state !== "ready") return null;
    const isSubmitted = await this.isSubmitted();
    const isCommit = wantsCommit || isSubmitted === true;
    if (isSubmitted === null || !passes(this.checks(isCommit))) return null;
    const { form } = this;
    const send = (found?: string) =>
      this.send(deepClone(found ? { ...form, id: found } : form), isCommit);
    const id = await this.request.ask(() => this.store({ form, isCommit }, send, form.id));
    this.isUnsure = !id;
    if (!id) return null;
    // A second "保存" changes the same draft.
    this.fill({ ...this.form, id });
    this.forget();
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
