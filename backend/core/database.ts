import { Collection, type Row } from "./collection";

/**
 * The kinds of record, by name. An area adds its own beside its code:
 * `declare module "../core/database" { interface Records { patrols: Patrol } }`.
 */
// biome-ignore lint/suspicious/noEmptyInterface: areas fill it in
export interface Records {}

/** All records in memory; a restart starts from the demonstration's again. */
export class Database {
  private readonly collections = new Map<string, Collection<Row>>();

  of<K extends keyof Records>(name: K): Collection<Extract<Records[K], Row>> {
    const collection = this.collections.get(name) ?? new Collection<Row>();
    this.collections.set(name, collection);
    return collection as unknown as Collection<Extract<Records[K], Row>>;
  }
}
