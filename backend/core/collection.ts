export interface Row {
  id: string;
}

/** What the app sends with every paged read; `order` is "startDate|desc,id|desc". */
export interface Pageable {
  page?: number | null;
  size?: number | null;
  order?: string | null;
}

/** The number given last. */
export interface Ids {
  last: number;
}

/** All records of one kind, in memory, in the order in which they were made. */
export class Collection<T extends Row> {
  private readonly rows = new Map<string, T>();

  constructor(private ids: Ids = { last: 0 }) {}

  /** Goes on with ids that other kinds take theirs from, too. */
  numberWith(ids: Ids) {
    ids.last = Math.max(ids.last, this.ids.last);
    this.ids = ids;
  }

  insert(row: Omit<T, "id"> & { id?: string }): T {
    this.ids.last += 1;
    const stored = { ...row, id: row.id ?? String(this.ids.last) } as T;
    this.rows.set(stored.id, stored);
    return stored;
  }

  get(id: string | null | undefined): T | undefined {
    return id ? this.rows.get(id) : undefined;
  }

  /** Those that are still there. */
  getAll(ids: readonly (string | null | undefined)[] | null | undefined): T[] {
    return (ids ?? []).flatMap((id) => this.get(id) ?? []);
  }

  /** Changes only the fields given. */
  update(id: string, fields: Partial<T>): T | undefined {
    const row = this.rows.get(id);
    return row && Object.assign(row, fields);
  }

  delete(id: string): boolean {
    return this.rows.delete(id);
  }

  all(): T[] {
    return [...this.rows.values()];
  }

  filter(test: (row: T) => boolean): T[] {
    return this.all().filter(test);
  }

  find(test: (row: T) => boolean): T | undefined {
    return this.all().find(test);
  }
}

const compare = (a: unknown, b: unknown) =>
  typeof a === "number" && typeof b === "number"
    ? a - b
    : String(a ?? "").localeCompare(String(b ?? ""), "zh", { numeric: true });

/** One page of rows in the order asked for, as every paged read answers. */
export function pageOf<T extends object>(rows: T[], pageable?: Pageable | null) {
  const number = pageable?.page ?? 0;
  const size = pageable?.size || 10;
  const keys = (pageable?.order || "").split(",").filter(Boolean);
  const sorted = rows.toSorted((a, b) => {
    for (const key of keys) {
      const [field, direction] = key.split("|") as [keyof T, string?];
      const order = compare(a[field], b[field]);
      if (order !== 0) return direction === "desc" ? -order : order;
    }
    return 0;
  });
  return {
    page: {
      totalElements: rows.length,
      totalPages: Math.ceil(rows.length / size),
      pageNumber: number,
      pageSize: size,
    },
    items: sorted.slice(number * size, (number + 1) * size),
  };
}
