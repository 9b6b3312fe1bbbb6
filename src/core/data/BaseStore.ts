import {
  type AnnotationsMap,
  action,
  isComputedProp,
  isObservableProp,
  makeObservable,
  observable,
  runInAction,
  toJS,
} from "mobx";
import { ErrorCode, type SystemError, toSystemError } from "@/core/config/ErrorCode";
import { onUserChange } from "@/core/session/userChange";
import { deepClone } from "@/core/utils/deepClone";
import { showToast } from "@/platform/toast";
import graphClient from "./GraphqlClient";
import { restClient } from "./restClient";
import { commonApi } from "./upload";

interface Load {
  /** Later loads have higher ones. */
  readonly number: number;
  readonly subject: string;
  /** The fields hold an answer for this subject, be it an earlier one. */
  readonly held: boolean;
  readonly error: SystemError | null;
}

interface LoadOptions<S, F extends keyof S, T> {
  /** What the load is for: a record's id, a project, a filter, a day. Compared by value. */
  subject: unknown;
  /** The fields that hold the answer, captions included. */
  fields: readonly F[];
  read: () => Promise<T>;
  show: (answer: T) => Pick<S, F>;
  /** Tells apart what one store loads side by side. */
  name?: string;
}

const MAIN = "main";
const keyOf = (subject: unknown) => JSON.stringify(subject) ?? "";

const living = new Set<WeakRef<BaseStore>>();
onUserChange(() => {
  for (const ref of living) {
    const store = ref.deref();
    if (store) store.empty();
    else living.delete(ref);
  }
});

/**
 * The base of every store that talks to the back end.
 *
 * Stores are shared and live on, so what they hold may belong to another record than the one on
 * screen. `load` keeps the two together: it knows what it loads for, empties the fields when that
 * changes, and lets only the newest answer in. A screen asks `isLoaded(subject)` before it acts.
 */
export class BaseStore {
  readonly restClient = restClient;
  readonly graphClient = graphClient;
  readonly commonApi = commonApi;

  loading: boolean;
  private readonly loads = observable.map<string, Load>({}, { deep: false });
  private readonly initial = new Map<string, unknown>();
  private begun = 0;
  /** Loads up to this one were for another user. */
  private dropped = 0;

  constructor({ loading = true } = {}) {
    this.loading = loading;
    living.add(new WeakRef(this));
    this.track({ loading: observable, setState: action, empty: action });
  }

  /**
   * Makes the fields of a class observable; each derived class calls it once, in its constructor.
   * The values they have then are the ones they go back to.
   */
  protected track(annotations: AnnotationsMap<this, never>) {
    makeObservable(this, annotations);
    for (const key of Object.keys(annotations)) {
      if (isObservableProp(this, key) && !isComputedProp(this, key)) {
        this.initial.set(key, deepClone(toJS(this[key as keyof this])));
      }
    }
  }

  /** Assigns the fields the store has and whose value differs, as one change. */
  setState<K extends keyof this>(values: Pick<this, K>) {
    for (const key of Object.keys(values) as K[]) {
      if (key in this && this[key] !== values[key]) this[key] = values[key] as this[typeof key];
    }
  }

  showToast = showToast;

  /**
   * Resolves with true when the answer is in the fields, with false when a newer load has taken
   * over, and rejects when the newest one failed.
   */
  protected async load<F extends keyof this, T>(options: LoadOptions<this, F, T>) {
    const { fields, read, show, name = MAIN } = options;
    const subject = keyOf(options.subject);
    const before = this.loads.get(name);
    this.begun += 1;
    const number = this.begun;
    const held = before?.subject === subject && before.held;
    runInAction(() => {
      if (!held) this.emptyFields(fields);
      this.loads.set(name, { number, subject, held, error: null });
      if (name === MAIN) this.loading = true;
    });
    const end = (counts: (now: Load) => boolean, result: Partial<Load>, change?: () => void) =>
      runInAction(() => {
        const now = this.loads.get(name);
        if (!now || !counts(now)) return false;
        change?.();
        this.loads.set(name, { ...now, ...result });
        if (name === MAIN) this.loading = false;
        return true;
      });
    const isNewest = (now: Load) => now.number === number;
    try {
      const answer = await read();
      // On a slow line an earlier try may bring the first answer; the newest still takes its place.
      const isFirst = (now: Load) => now.subject === subject && !now.held && number > this.dropped;
      return end(
        (now) => isNewest(now) || isFirst(now),
        { held: true, error: null },
        () => this.setState(show(answer)),
      );
    } catch (failure) {
      const error = toSystemError(failure);
      if (end(isNewest, { error })) throw error;
      return false;
    }
  }

  /** Whether what the store holds is this subject's. */
  isLoaded(subject: unknown, name = MAIN) {
    const load = this.loads.get(name);
    return load?.held === true && load.subject === keyOf(subject);
  }

  /** The same, unless the newest load has failed and what is held is older. */
  isUpToDate(subject: unknown, name = MAIN) {
    return this.isLoaded(subject, name) && this.loads.get(name)?.error === null;
  }

  /** The newest load failed and there is nothing to show in its place. */
  isFailed(name = MAIN) {
    const load = this.loads.get(name);
    return load !== undefined && load.error !== null && !load.held;
  }

  /** For the view around what is shown of this subject. */
  frame(subject: unknown) {
    const { code, message } = this.loads.get(MAIN)?.error ?? {};
    return {
      loading: !this.isLoaded(subject),
      failed: this.isFailed(),
      reason: code === ErrorCode.ConnectWrong ? undefined : message,
    };
  }

  /** Back to the start: nothing loaded, every field as it was at first. */
  empty() {
    this.dropped = this.begun;
    this.loads.clear();
    this.emptyFields([...this.initial.keys()] as (keyof this)[]);
  }

  private emptyFields(fields: readonly (keyof this)[]) {
    for (const field of fields) {
      this[field] = deepClone(this.initial.get(field as string)) as this[typeof field];
    }
  }
}
