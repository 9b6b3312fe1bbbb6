import { Collection, type Ids, type Row } from "./collection";

/**
 * The kinds of record, by name. An area adds its own beside its code:
 * `declare module "../core/database" { interface Records { patrols: Patrol } }`.
 */
// biome-ignore lint/suspicious/noEmptyInterface: areas fill it in
export interface Records {}

/** All records in memory; a restart starts from the demonstration's again. */
export class Database {
  private readonly collections = new Map<string, Collection<Row>>();
  private ids?: Ids;

  of<K extends keyof Records>(name: K): Collection<Extract<Records[K], Row>> {
    const collection = this.collections.get(name) ?? new Collection<Row>(this.ids);
    this.collections.set(name, collection);
    return collection as unknown as Collection<Extract<Records[K], Row>>;
  }

  /** Whether any record, or a part of one, is like this. */
  has<T extends object>(isLike: (part: Partial<T>) => unknown): boolean {
    const holds = (value: unknown): boolean =>
      typeof value === "object" &&
      value !== null &&
      (Boolean(isLike(value)) || Object.values(value).some(holds));
    return [...this.collections.values()].some((rows) => rows.find(holds) !== undefined);
  }

  /** From now on no new record has the id of another, of whatever kind that is. */
  shareIds() {
    this.ids = { last: 0 };
    for (const collection of this.collections.values()) collection.numberWith(this.ids);
  }
}
