/*
 * Drives `PagedList` without a screen and looks at the pages it asked for and the state it ended
 * in. Most tests hold the loader's answers back and release them by hand, so that the order of
 * arrival is part of the test.
 */
import { type PagedAnswer, PagedList } from "./pagedList";

/** A loader whose answers arrive when the test says so. */
function makeList(rows: number[] = []) {
  const asked: number[] = [];
  const waiting: ((answer?: PagedAnswer<number>) => void)[] = [];
  const load = (page: number) => {
    asked.push(page);
    return new Promise<PagedAnswer<number> | undefined>((resolve) => waiting.push(resolve));
  };
  const list = new PagedList<number>(rows, load, () => {});
  const answer = async (reply?: PagedAnswer<number>, at = 0) => {
    // `at` counts from the oldest question still open; taking one out moves the later ones up.
    waiting.splice(at, 1)[0]?.(reply);
    // Gives the list's own awaits time to run on before the test looks at its state.
    await new Promise(process.nextTick);
  };
  return { list, asked, answer };
}

const page = (from: number, count: number, total: number, size = 2): PagedAnswer<number> => ({
  list: Array.from({ length: count }, (_, at) => from + at),
  total,
  size,
});

test("asks for page after page, and stops when all is there", async () => {
  const { list, asked, answer } = makeList([1, 2]);
  list.begin();
  await answer(page(1, 2, 5));
  list.more();
  // Ignored, since the list is already "loadingMore".
  list.more();
  await answer(page(3, 2, 5));
  list.more();
  await answer(page(5, 1, 5));
  // Three pages of 2 cover the total of 5, so this ends the list without a question.
  list.more();
  expect(asked).toEqual([0, 1, 2]);
  expect(list.state).toMatchObject({ rows: [1, 2, 3, 4, 5], state: "end" });
});

test("an answer older than the last refresh is dropped", async () => {
  const { list, answer } = makeList();
  list.begin();
  await answer(page(1, 2, 9));
  list.more();
  list.refresh();
  // Index 1 is the refresh; the older question for page 1 is answered after it and must change
  // nothing.
  await answer(page(7, 2, 9), 1);
  await answer(page(3, 2, 9));
  expect(list.state).toMatchObject({ rows: [7, 8], page: 1, state: "idle" });
});

test("a load that fails leaves the rows and a list that can be tried again", async () => {
  const { list, asked, answer } = makeList();
  list.begin();
  await answer(page(1, 2, 9));
  list.refresh();
  expect(list.state.rows).toEqual([]);
  await answer(undefined);
  expect(list.state).toMatchObject({ rows: [1, 2], state: "idle", failed: true, total: 9 });
  list.more();
  await answer(undefined);
  list.more();
  await answer(page(3, 2, 9));
  // A failure doesn't move `page` on, so page 1 is asked for twice.
  expect(asked).toEqual([0, 0, 1, 1]);
  expect(list.state).toMatchObject({ rows: [1, 2, 3, 4], failed: false });
});

test("two refreshes that both fail don't lose the rows either", async () => {
  const { list, answer } = makeList([1, 2]);
  list.refresh();
  // The rows are already cleared by now; keeping them a second time would put the empty list in
  // place of [1, 2].
  list.refresh();
  await answer(undefined);
  await answer(undefined);
  expect(list.state).toMatchObject({ rows: [1, 2], failed: true });
});

test("rows whose first question failed ask it again at their end", async () => {
  const { list, asked, answer } = makeList([1, 2]);
  list.begin();
  await answer(undefined);
  list.more();
  await answer(page(1, 2, 9));
  list.more();
  expect(asked).toEqual([0, 0, 1]);
});

test("a short first page is the last, and a size of 0 is no size", async () => {
  const { list, asked, answer } = makeList();
  list.begin();
  await answer(page(1, 4, 4, 0));
  list.more();
  // The size stays at the initial 10, and 4 rows are fewer than that.
  expect(list.state).toMatchObject({ pageSize: 10, state: "end" });
  expect(asked).toEqual([0]);
});

test("a record that is added while somebody scrolls repeats no row, and loses none", async () => {
  const records = [{ id: "4" }, { id: "3" }, { id: "2" }, { id: "1" }];
  const load = async (page: number) => ({
    list: records.slice(page * 2, page * 2 + 2),
    total: records.length,
    size: 2,
  });
  const list = new PagedList<{ id: string }>([], load, () => {});
  await list.begin();
  records.unshift({ id: "5" });
  // Page 1 now holds 3 and 2, of which 3 is known and dropped; page 2 brings 1; the third turn
  // finds 3 * 2 >= 5 and ends.
  for (let turn = 0; turn < 3; turn += 1) await list.more();
  expect(list.state).toMatchObject({
    rows: [{ id: "4" }, { id: "3" }, { id: "2" }, { id: "1" }],
    state: "end",
  });
});
