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
import { type FindAlike, sendOnce } from "./sendOnce";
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
  private readonly store: ReturnType<typeof sendOnce<{ form: F; isCommit: boolean }>>;

  /** `kind` as `sendOnce` takes it: for records that say in which minute they were made. */
  constructor(form: F, kind?: string) {
    this.form = form;
    this.kept = form;
    this.store = sendOnce(({ sent }) => this.findSent(sent.form, sent.isCommit), kind);
    makeObservable<this, "kept" | "fill">(this, {
      form: observableRef,
      kept: observableRef,
      state: observable,
      scope: observableRef,
      isChanged: computed,
      set: actionBound,
      fill: action,
    });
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
      if (mine === this.opening) become("ready", fields);
    } catch (failure) {
      if (mine !== this.opening) return;
      this.reason = dealSysError(failure)?.message;
      become("failed");
    }
  };

  /** Resolves with the record's id once it is stored, and with null when the user has to go on. */
  async submit(isCommit: boolean): Promise<string | null> {
    // The page of a new record is open while what it starts with is on its way, or was lost on it.
    if (this.state === "failed") await this.request(this.open);
    else if (this.state === "loading") showToast("加载中，请稍后");
    if (this.state !== "ready" || !passes(this.checks(isCommit))) return null;
    const { form } = this;
    const send = (found?: string) =>
      this.send(deepClone(found ? { ...form, id: found } : form), isCommit);
    const id = await this.request.ask(() => this.store({ form, isCommit }, send, form.id));
    this.isUnsure = !id;
    // A second "保存" changes the same draft.
    if (id) this.fill({ ...this.form, id });
    return id;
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
