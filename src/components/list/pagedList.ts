/** What a list's loader resolves with. */
export interface PagedAnswer<T> {
  list?: readonly T[] | null;
  /** How many rows there are on all pages. */
  total?: number | null;
  size?: number | null;
}

export interface PagedState<T> {
  rows: readonly T[];
  /** "opening": the first answer is on its way; "end": nothing more is to be asked. */
  state: "opening" | "idle" | "refreshing" | "loadingMore" | "end";
  /** The newest load brought nothing; the rows from before are still there. */
  failed: boolean;
  total: number;
  /** The next page to ask for. */
  page: number;
  pageSize: number;
}

/** The page of a GraphQL answer as a list takes it. */
export const pagedAnswer = <T>(
  answer?: {
    items?: readonly (T | null)[] | null;
    page?: { totalElements: number | null; pageSize: number | null } | null;
  } | null,
) => ({
  list: (answer?.items ?? []).filter((item) => item !== null),
  total: answer?.page?.totalElements ?? 0,
  size: answer?.page?.pageSize ?? 0,
});

const idOf = (row: unknown) => (row as { id?: unknown } | null)?.id;

/** A record that a colleague adds pushes the others on, so that the next page begins with known ones. */
function withNext<T>(rows: readonly T[], next: readonly T[]) {
  const known = new Set(rows.map(idOf).filter(Boolean));
  return [...rows, ...next.filter((row) => !known.has(idOf(row)))];
}

/** Pages count from 0. */
export type LoadPage<T> = (page: number) => Promise<PagedAnswer<T> | undefined | null>;

/** The paging of one list: it knows what to ask for next, and which answers still count. */
export class PagedList<T> {
  state: PagedState<T>;
  /** Answers may race: it grows with every refresh, and stale ones are dropped. */
  private round = 0;
  /** What a refresh that fails brings back. */
  private kept: readonly T[];

  constructor(
    rows: readonly T[],
    private readonly load: LoadPage<T>,
    private readonly onChange: (state: PagedState<T>) => void,
  ) {
    this.state = { rows, state: "opening", failed: false, total: 0, page: 0, pageSize: 10 };
    this.kept = rows;
  }

  /** Learns how much there is, while the rows that the screen has loaded are shown. */
  begin() {
    return this.firstPage();
  }

  refresh() {
    if (this.state.state !== "refreshing") this.kept = this.state.rows;
    this.change({ state: "refreshing", failed: false, rows: [] });
    return this.firstPage();
  }

  /** The user has reached the end. */
  async more() {
    const { state, page, pageSize, total, rows } = this.state;
    if (state !== "idle" || rows.length === 0) return;
    if (page > 0 && page * pageSize >= total) return this.change({ state: "end" });
    this.change({ state: "loadingMore", failed: false });
    if (page === 0) return this.firstPage();
    const { round } = this;
    const answer = await this.ask(page);
    if (round !== this.round) return;
    if (!answer) return this.change({ state: "idle", failed: true });
    this.change({
      rows: withNext(rows, answer.list ?? []),
      total: answer.total ?? total,
      page: page + 1,
      pageSize: answer.size || pageSize,
      state: "idle",
    });
  }

  /** The list is gone: nothing that is still on its way counts. */
  stop() {
    this.round += 1;
  }

  private async firstPage() {
    this.round += 1;
    const { round } = this;
    const answer = await this.ask(0);
    if (round !== this.round) return;
    if (!answer) return this.change({ state: "idle", failed: true, rows: this.kept });
    const rows = answer.list ?? [];
    const pageSize = answer.size || this.state.pageSize;
    const state = rows.length < pageSize ? "end" : "idle";
    this.kept = rows;
    this.change({ rows, pageSize, page: 1, total: answer.total ?? 0, state });
  }

  /** Loaders tell the user of a failure themselves and resolve with nothing. */
  private async ask(page: number) {
    try {
      return await this.load(page);
    } catch {
      return null;
    }
  }

  private change(fields: Partial<PagedState<T>>) {
    this.state = { ...this.state, ...fields };
    this.onChange(this.state);
  }
}
