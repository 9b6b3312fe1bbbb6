/*
 * Drives `BaseStore` through two small stores, with answers that arrive in the order a test
 * chooses. The tests settle which of several loads may fill the fields, what a failure leaves
 * behind, and what a change of subject or user empties. A load's promise tells its caller whether
 * the answer was shown, so most tests check both that result and the store's state.
 */
import { autorun, observable, observableRef } from "mobx";
import { forgetLastUser } from "@/core/session/userChange";
import { BaseStore } from "./BaseStore";

interface Sheet {
  id: string;
  problems: string[];
}

class SheetStore extends BaseStore {
  sheet: Sheet | null = null;
  caption = "";
  draft = { words: [] as string[] };

  constructor() {
    super();
    // Called after `super()`, because a derived class's fields get their first values only then.
    // Those values are what the fields go back to when they are emptied.
    this.track({ sheet: observableRef, caption: observable, draft: observable });
  }

  open(id: string, read: () => Promise<Sheet>) {
    // A new subject empties the fields named here, and `show` fills them from the answer: sheet
    // "1" gives the caption 记录1.
    return this.load({
      subject: id,
      fields: ["sheet", "caption"],
      read,
      show: (sheet) => ({ sheet, caption: `记录${sheet.id}` }),
    });
  }
}

/** A derived store of a derived store, as the messaging stores are. */
class ListStore extends SheetStore {
  rows: number[] = [];

  constructor() {
    super();
    // Adds to what the parent class tracks, so a change of user empties the fields of both.
    this.track({ rows: observableRef });
  }
}

const sheet = (id: string): Sheet => ({ id, problems: [] });

/** An answer that arrives when the test says so. */
function later<T>() {
  // Placeholders for the compiler, which can't tell that a promise runs its function at once and
  // so sets both.
  let resolve: (value: T) => void = () => {};
  let reject: (failure: unknown) => void = () => {};
  const answer = new Promise<T>((yes, no) => {
    resolve = yes;
    reject = no;
  });
  return { read: () => answer, resolve, reject };
}

const offline = { code: "Connect_Error", message: "网络开小差了" };

test("a late answer for another record never shows", async () => {
  const store = new SheetStore();
  const [first, second] = [later<Sheet>(), later<Sheet>()];
  const slow = store.open("1", first.read);
  const quick = store.open("2", second.read);

  second.resolve(sheet("2"));
  expect(await quick).toBe(true);
  first.resolve(sheet("1"));
  // The late answer is dropped without an error; false tells the caller that it wasn't shown.
  expect(await slow).toBe(false);

  expect(store.sheet?.id).toBe("2");
  expect(store.isLoaded("2")).toBe(true);
  expect(store.isLoaded("1")).toBe(false);
});

test("another subject empties the fields at once, the same one keeps them while it loads again", async () => {
  const store = new SheetStore();
  await store.open("1", async () => sheet("1"));

  const again = later<Sheet>();
  const refresh = store.open("1", again.read);
  expect(store.caption).toBe("记录1");
  expect(store.isLoaded("1")).toBe(true);
  again.resolve(sheet("1"));
  await refresh;

  // This load is never answered and isn't awaited, so the fields must have been emptied during the
  // call itself.
  store.open("2", later<Sheet>().read);
  expect([store.sheet, store.caption, store.loading]).toEqual([null, "", true]);
});

test("a failed load is a state of its own, and an old answer survives a failed refresh", async () => {
  const store = new SheetStore();
  await expect(store.open("1", () => Promise.reject(offline))).rejects.toEqual(offline);
  expect([store.loading, store.isFailed(), store.isLoaded("1")]).toEqual([false, true, false]);

  // `frame` says loading even though `store.loading` is false by now. A lost connection gets no
  // reason, whereas the refusal below passes on its own words.
  expect(store.frame("1")).toEqual({ loading: true, failed: true, reason: undefined });
  const refusal = { code: "FORBIDDEN", message: "您没有权限进行此操作" };
  await expect(store.open("1", () => Promise.reject(refusal))).rejects.toEqual(refusal);
  expect(store.frame("1").reason).toBe(refusal.message);

  await store.open("1", async () => sheet("1"));
  expect(store.isFailed()).toBe(false);
  await expect(store.open("1", () => Promise.reject(offline))).rejects.toEqual(offline);
  // The sheet from the earlier load is still there, so the store doesn't count as failed, though
  // the caller did get the error.
  expect([store.isFailed(), store.sheet?.id]).toEqual([false, "1"]);
});

test("the first answer to several tries is shown, and the newest takes its place", async () => {
  const store = new SheetStore();
  const [first, second] = [later<Sheet>(), later<Sheet>()];
  const slow = store.open("1", first.read);
  const again = store.open("1", second.read);
  // Nothing has been shown for this record yet, so the older try may fill the gap while the newer
  // one is on its way.
  first.resolve({ id: "1", problems: ["裂缝"] });
  expect(await slow).toBe(true);
  expect([store.sheet?.problems, store.loading]).toEqual([["裂缝"], false]);

  // The newer try fails after the older one was shown: its caller hears of it, the store stays
  // loaded.
  second.reject(offline);
  await expect(again).rejects.toEqual(offline);
  expect([store.isFailed(), store.isLoaded("1")]).toEqual([false, true]);

  const [old, newest] = [later<Sheet>(), later<Sheet>()];
  const overtaken = store.open("1", old.read);
  const last = store.open("1", newest.read);
  // Now a sheet is already there, so the older try has no gap to fill and must leave the place to
  // the newest.
  old.resolve({ id: "1", problems: ["旧"] });
  expect(await overtaken).toBe(false);
  newest.resolve(sheet("1"));
  await last;
  expect(store.sheet?.problems).toEqual([]);
});

test("the failure of a load that another has overtaken is nobody's concern", async () => {
  const store = new SheetStore();
  const first = later<Sheet>();
  const slow = store.open("1", first.read);
  await store.open("2", async () => sheet("2"));
  first.reject(offline);
  // The promise resolves with false instead of rejecting, so a screen that has moved on has no
  // error to handle.
  expect(await slow).toBe(false);
  expect(store.isFailed()).toBe(false);
});

test("a change of user empties every store, also of what is still on its way", async () => {
  const store = new ListStore();
  await store.open("1", async () => sheet("1"));
  store.setState({ rows: [1, 2], draft: { words: ["未提交"] } });
  const late = later<Sheet>();
  const loading = store.open("1", late.read);

  forgetLastUser();
  // The same subject is opened again on purpose: the late answer matches it by id and must still
  // be dropped, as it was asked for before the change of user.
  store.open("1", later<Sheet>().read);
  late.resolve(sheet("1"));

  expect(await loading).toBe(false);
  expect([store.sheet, store.rows, store.draft]).toEqual([null, [], { words: [] }]);
  expect(store.isLoaded("1")).toBe(false);
});

test("setState is one change, and leaves out what the store doesn't have", () => {
  const store = new SheetStore();
  const seen: string[] = [];
  // `autorun` runs once at the start and again after each change. Two changes in place of one
  // would leave a third entry, such as "新/true", between the two expected below.
  const stop = autorun(() => seen.push(`${store.caption}/${store.loading}`));
  store.setState({ caption: "新", loading: false, unknown: 1 } as never);
  stop();
  expect(seen).toEqual(["/true", "新/false"]);
  expect("unknown" in store).toBe(false);
});
