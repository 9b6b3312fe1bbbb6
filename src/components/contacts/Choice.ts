import { action, computed, makeObservable, observableRef } from "mobx";
import { deepClone } from "@/core/utils/deepClone";

export interface Choosable {
  id?: string | null;
  name?: string | null;
}

/** How a row of a picker is marked; "constance" is an entry that the caller has locked. */
export type ChoiceMark = "selected" | "unselected" | "constance";

interface Options<T> {
  /** What the list of everything chosen calls these entries. */
  title: string;
  /** What the form holds already; an entry may be no more than its id. */
  chosen?: readonly Choosable[] | null;
  /** Entries that can't be touched. */
  isLocked?: (item: T) => boolean;
}

/**
 * What is chosen of one kind, in the order of choosing. Each picker makes its own when it opens and
 * hands it to its deeper levels and its search: what an abandoned picker held reaches nobody.
 */
export class Choice<T extends Choosable> {
  readonly title: string;
  items: readonly T[];
  private readonly given: ReadonlySet<string | null | undefined>;
  readonly isLocked: (item: T) => boolean;

  constructor({ title, chosen, isLocked = () => false }: Options<T>) {
    this.title = title;
    // Until the record is loaded, the caller's own stands in for it.
    this.items = deepClone([...(chosen ?? [])]) as T[];
    this.given = new Set(this.items.map(({ id }) => id));
    this.isLocked = isLocked;
    makeObservable<this, "ids">(this, {
      items: observableRef,
      ids: computed,
      toggle: action,
      chooseOnly: action,
      add: action,
      remove: action,
      know: action,
      keepTo: action,
    });
  }

  private get ids(): ReadonlySet<string | null | undefined> {
    return new Set(this.items.map(({ id }) => id));
  }

  has = ({ id }: Choosable) => this.ids.has(id);

  markOf = (item: T): ChoiceMark => {
    if (this.isLocked(item)) return "constance";
    return this.has(item) ? "selected" : "unselected";
  };

  /** Whether every one of them is chosen. */
  hasAll = (list: readonly T[]) => {
    const { ids } = this;
    return list.length > 0 && list.every(({ id }) => ids.has(id));
  };

  toggle(item: T) {
    if (this.isLocked(item)) return;
    if (this.has(item)) this.items = this.items.filter(({ id }) => id !== item.id);
    else this.items = [...this.items, item];
  }

  /** For pickers of a single entry: pressed again, it is chosen no more. */
  chooseOnly(item: T): boolean {
    if (this.isLocked(item)) return false;
    this.items = this.has(item) ? [] : [item];
    return true;
  }

  add(list: readonly T[]) {
    const { ids } = this;
    this.items = [...this.items, ...list.filter(({ id }) => !ids.has(id))];
  }

  /** What was locked when the picker opened stays. */
  remove(list: readonly T[]) {
    const gone = new Set(list.map(({ id }) => id));
    const stays = (item: T) => this.given.has(item.id) && this.isLocked(item);
    this.items = this.items.filter((item) => !gone.has(item.id) || stays(item));
  }

  /** Loaded records take the places of what the caller gave. */
  know(list: readonly T[]) {
    const loaded = new Map(list.map((item) => [item.id, item]));
    this.items = this.items.map((item) => loaded.get(item.id) ?? item);
  }

  /** Knows a complete list: whom it lacks is chosen no more. */
  keepTo(list: readonly T[]) {
    this.know(list);
    const there = new Set(list.map(({ id }) => id));
    this.items = this.items.filter(({ id }) => there.has(id));
  }

  /** For the caller, who may change it. */
  copy = () => deepClone([...this.items]);
}

/** What a list needs to know of a choice to mark its rows and to change it. */
export interface Chooser<T> {
  readonly items: readonly unknown[];
  markOf(item: T): ChoiceMark;
  hasAll(list: readonly T[]): boolean;
  toggle(item: T): void;
  chooseOnly(item: T): boolean;
  add(list: readonly T[]): void;
  remove(list: readonly T[]): void;
  know(list: readonly T[]): void;
}

/** Lets a list of one kind of record choose another kind that each of them stands for. */
export const choosingThrough = <T, C extends Choosable>(
  choice: Choice<C>,
  of: (item: T) => C,
): Chooser<T> => ({
  get items() {
    return choice.items;
  },
  markOf: (item) => choice.markOf(of(item)),
  hasAll: (list) => choice.hasAll(list.map(of)),
  toggle: (item) => choice.toggle(of(item)),
  chooseOnly: (item) => choice.chooseOnly(of(item)),
  add: (list) => choice.add(list.map(of)),
  remove: (list) => choice.remove(list.map(of)),
  know: (list) => choice.know(list.map(of)),
});
