/*
 * Opens pages with a form on made-up screens, changes something, ends them, and opens others to
 * see what is offered again. `open` mounts a hook under a screen key, and the way it ends decides
 * between keeping and removing. The results are read from `questions`, from the form on the later
 * page, or from the device's store. `screens`, `questions`, `backEnd` and the app store are shared
 * by the tests, so the order of steps within a test matters.
 */
import { act, render } from "@testing-library/react-native";
import { runInAction } from "mobx";
import { observer } from "mobx-react";
import { unread } from "@/components/loading/unread";
import { NavigationContext } from "@/core/navigation/context";
import type { Navigation } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { formatDate } from "@/core/utils/dates";
import { keyValueStore } from "@/platform/keyValueStore";
import { type Check, RecordForm } from "./RecordForm";
import { useForm } from "./useForm";
import { useRecord } from "./useRecord";

/**
 * Stands for what `openedWith` tells about a screen. `findPath` builds the path of a kept form
 * from these three, so two screens with equal values share one kept form although their keys
 * differ.
 */
interface Screen {
  name: string;
  given: object;
  below: { key: string; params?: object }[];
}

/** The open screens, by key. */
const screens: Record<string, Screen | null> = {};
jest.mock("@/core/navigation/rootNavigation", () => ({
  ...jest.requireActual("@/core/navigation/rootNavigation"),
  // Looked up at each call, because `KeptPage.close` takes null for a page that was left and
  // anything else for one that the user will come back to.
  openedWith: (key: string) => screens[key] ?? null,
}));

const questions: string[] = [];
jest.mock("@/platform/alert", () => ({
  Alert: {
    // Goes on with the kept form at once, without a person. A question that has no such button is
    // only noted and stays unanswered.
    alert: (_: string, question: string, buttons: { text: string; onPress?: () => void }[]) => {
      questions.push(question);
      buttons.find(({ text }) => text === "继续填写")?.onPress?.();
    },
  },
}));
jest.mock("@/platform/toast", () => ({ showToast: () => {} }));
jest.mock("@/platform/splash", () => ({ hideSplash: () => {} }));

/**
 * Both users get the same mobile number and tokens, so only `userId` can tell their kept forms
 * apart.
 */
const signIn = (userId: string) => {
  appStore.setUser({ userId, mobile: "13800000001" } as never);
  appStore.setToken({ accessToken: "a", refreshToken: "r" } as never);
};

// The array is emptied in place because the mocked alert pushes into this very one. Signing in
// again matters after a test that has logged out. `backEnd` isn't reset here: a test that changes
// it must leave it fit for the next.
beforeEach(async () => {
  await keyValueStore.remove("keptForms");
  questions.length = 0;
  signIn("1");
});

const kept = async () => (await keyValueStore.read("keptForms")) ?? "";
/** What a page has put aside is on the device a moment later. */
const settled = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)));

/** Draws what a screen holds; it is closed by a person, or goes with the app. */
async function open<T>(
  key: string,
  hook: (navigation: Navigation) => T,
  screen: Partial<Screen> = {},
) {
  // Has to stand before the page is drawn, since its path is worked out from this entry. Without
  // `screen`, all pages look alike and find each other's kept form.
  screens[key] = { name: "Page", given: {}, below: [], ...screen };
  let leave = () => {};
  // `useLeaveCheck` hands over a new `back` whenever the form becomes changed or unchanged. The
  // returned `leave` therefore looks up the latest one when it is called.
  const setParams = ({ back }: { back: () => void }) => {
    leave = back;
  };
  // Made once, outside the component: a new object at each drawing would run the effects that
  // depend on it again.
  const navigation = { key, setParams, goBack: () => {} } as unknown as Navigation;
  const result = {} as { current: T };
  // As an observer it is drawn again when a MobX record changes, which keeps `result.current` and
  // what the page puts aside up to date.
  const Page = observer(() => {
    result.current = hook(navigation);
    return null;
  });
  const { unmount } = render(
    <NavigationContext value={navigation}>
      <Page />
    </NavigationContext>,
  );
  await settled();
  const end = async (isClosed: boolean) => {
    // Must come before `unmount`, which runs `KeptPage.close`. With null there, a signed-in user's
    // begun form is removed; with the screen still there, it is written at once instead of after
    // the 500 ms that `keep` waits.
    if (isClosed) screens[key] = null;
    unmount();
    await settled();
    screens[key] = null;
  };
  return { result, leave: () => leave(), close: () => end(true), endApp: () => end(false) };
}

interface Card {
  name: string;
  phone?: string;
  idNumber?: string;
}

const openCard = (key: string, read: Card, screen?: Partial<Screen>) =>
  open(key, (navigation) => useForm<Card>(navigation, read), screen);

test("what was changed is laid over what is read next time", async () => {
  const first = await openCard("a", { name: "周建国", phone: "138", idNumber: "" });
  act(() => first.result.current[1]({ phone: undefined, idNumber: "310" }));
  await first.endApp();
  // `write` drops the fields that `isKept` refuses, so the number never reaches the device, while
  // the emptied phone does.
  expect(await kept()).not.toContain("310");

  const second = await openCard("b", { name: "周建国（退休）", phone: "138" });
  expect(questions).toEqual([expect.stringMatching(/^有未提交的内容/)]);
  // The name is the one just read, as it wasn't changed the first time. The phone was "138" in
  // both readings and is empty only because that change was laid over it.
  expect(second.result.current[0]).toEqual({ name: "周建国（退休）", phone: undefined });
  await second.endApp();

  // A colleague has done the same meanwhile.
  await openCard("c", { name: "周建国" });
  // Without a phone in what is read, the kept change makes no difference any more, so `isNews` is
  // false and the question count stays at one.
  expect(questions).toHaveLength(1);
});

test("it goes with its page, but not with the session, and is nobody else's", async () => {
  const type = async (key: string) => {
    const page = await openCard(key, { name: "" });
    act(() => page.result.current[1]({ name: "李晓东" }));
    return page;
  };
  await (await type("a")).close();
  await openCard("b", { name: "" });
  expect(questions).toEqual([]);

  const expelled = await type("c");
  // The session ends before the page does. `close` then finds nobody signed in and writes the
  // form, although the screen is gone.
  appStore.logout();
  await expelled.close();
  signIn("2");
  await openCard("d", { name: "" });
  expect(questions).toEqual([]);
  signIn("1");
  const back = await openCard("e", { name: "" });
  expect(back.result.current[0].name).toBe("李晓东");
});

test("how a page was opened tells it apart, but for files and times of day", async () => {
  const start = (time: string, status: string) => ({
    place: "九层",
    time,
    files: [{ fileType: "Pic", status }],
  });
  const first = await openCard("a", { name: "" }, { given: start("2026-12-24 09:00", "ready") });
  act(() => first.result.current[1]({ name: "李晓东" }));
  await first.endApp();
  await openCard("b", { name: "" }, { given: { ...start("", ""), place: "十层" } });
  expect(questions).toEqual([]);
  // Both times match `TIME` and drop out, and the files leave an empty array, so this path equals
  // that of "a". The one before held 十层 instead of 九层.
  await openCard("c", { name: "" }, { given: start("2026-12-24 10:30", "online") });
  expect(questions).toHaveLength(1);
});

test("a record that a page was opened with is told by its id, and a file by its name", async () => {
  const type = async (key: string, given: object) => {
    const page = await openCard(key, { name: "" }, { given });
    act(() => page.result.current[1]({ name: "李晓东" }));
    await page.endApp();
  };
  // Of this engineer the path holds the id "3" and `isEdit`. Without `isEdit` the next page is
  // another one; with a new name but the same id and flag it is the same.
  await type("a", { engineer: { id: "3", name: "主体", isEdit: true } });
  await openCard("b", { name: "" }, { given: { engineer: { id: "3", name: "主体" } } });
  expect(questions).toEqual([]);
  const renamed = { id: "3", name: "主体结构", isEdit: true };
  await openCard("c", { name: "" }, { given: { engineer: renamed } });
  expect(questions).toHaveLength(1);

  const photo = (fileName: string) => ({ item: { fileType: "Pic", fileName } });
  await type("d", photo("a.png"));
  await openCard("e", { name: "" }, { given: photo("b.png") });
  expect(questions).toHaveLength(1);
});

test("who has changed nothing isn't asked", async () => {
  const page = await openCard("a", { name: "周建国" });
  act(() => page.result.current[1]({ name: "周" }));
  // `goBack` does nothing here, so the page stays open and can be left a second time.
  page.leave();
  expect(questions).toEqual(["当前内容未提交，确定离开？"]);
  // Typing the old name back counts as no change: the form is compared by what it holds, not by
  // whether somebody has typed.
  act(() => page.result.current[1]({ name: "周建国" }));
  page.leave();
  expect(questions).toHaveLength(1);
});

test("what stood there as the present moment comes back with the rest", async () => {
  // Only the clock is faked. `settled` and `KeptPage` wait with real timeouts and would hang
  // otherwise.
  const now = jest.useFakeTimers({ doNotFake: ["setTimeout", "clearTimeout"] });
  now.setSystemTime(new Date(2026, 11, 24, 16, 5));
  const newExit = () => ({ name: "", phone: formatDate(new Date(), "yyyy-MM-dd hh:mm") });
  const first = await openCard("a", newExit());
  act(() => first.result.current[1]({ name: "塔吊" }));
  await first.endApp();
  // This is 15 hours and 55 minutes later, still within the day in which a kept form is offered.
  now.setSystemTime(new Date(2026, 11, 25, 8, 0));
  const second = await openCard("b", newExit());
  now.useRealTimers();
  expect(second.result.current[0].phone).toBe("2026-12-24 16:05");
});

test("a part stays at the place that was proposed, whatever is proposed by then", async () => {
  const openFace = (key: string, unitEngineerId: string) => {
    // The path leaves out what `isProposed` names, so 1#楼 and 2#楼 lead to the same kept form.
    const face = { text: "", unitEngineerId, backupName: { unitEngineerName: unitEngineerId } };
    return open(key, (navigation) => useForm(navigation, face), { given: { face } });
  };
  const first = await openFace("a", "1#楼");
  act(() => first.result.current[1]({ text: "钢筋绑扎" }));
  await first.endApp();
  const second = await openFace("b", "2#楼");
  expect(second.result.current[0]).toEqual({
    text: "钢筋绑扎",
    unitEngineerId: "1#楼",
    backupName: { unitEngineerName: "1#楼" },
  });
});

test("a day later nobody is asked", async () => {
  const first = await openCard("a", { name: "" });
  act(() => first.result.current[1]({ name: "李晓东" }));
  await first.endApp();
  // One millisecond more than 24 hours. The spy still calls through while its argument is worked
  // out, so the sum starts from the real time.
  const now = jest.spyOn(Date, "now").mockReturnValue(Date.now() + 86_400_001);
  await openCard("b", { name: "" });
  now.mockRestore();
  expect(questions).toEqual([]);
});

interface Note {
  id?: string;
  isCommit?: boolean;
  text: string;
  place: string;
}

/**
 * `NoteForm` looks these up at each call, so a test can change an answer between two submits of
 * the same record.
 */
const backEnd = {
  read: {} as Partial<Note>,
  send: async (_: Note) => "7",
  sent: [] as { id: string }[],
};

class NoteForm extends RecordForm<Note> {
  constructor() {
    super({ text: "", place: "" });
  }
  protected override async read() {
    return backEnd.read;
  }
  protected override checks(): Check[] {
    return [];
  }
  protected override send(note: Note) {
    return backEnd.send(note);
  }
  protected override async findSent() {
    return backEnd.sent;
  }
  protected override async delete() {}
}

/**
 * For a stored record the key in `unread` holds back the recall until the record has been read.
 * Its id is then known, and the kept form is looked for under that id.
 */
async function openNote(key: string, isStored = false, screen?: Partial<Screen>) {
  const record = new NoteForm();
  // As the frame around a page says that nothing is shown yet.
  if (isStored) runInAction(() => unread.add(key));
  const page = await open(key, () => useRecord(record, { isStored }), screen);
  act(() => runInAction(() => void unread.delete(key)));
  await settled();
  return { record, ...page };
}

test("a new record comes back whole, with what its last try had sent", async () => {
  backEnd.read = { place: "一层" };
  const first = await openNote("a");
  act(() => first.record.set({ text: "脚手架", place: "九层" }));
  // A request that fails like this may still have arrived, so the try is kept along with the
  // changes.
  backEnd.send = () => Promise.reject(new TypeError("Failed to fetch"));
  await act(() => first.record.submit(true));
  act(() => first.record.set({ text: "脚手架西侧" }));
  await first.endApp();

  backEnd.sent = [{ id: "7" }];
  // Answers with the id it is given, or "8" for a new record. Getting "7" below shows that the
  // kept try was found again and sent as a change, not stored twice.
  backEnd.send = async ({ id = "8" }) => id;
  const second = await openNote("b");
  expect(second.record.form).toEqual({ text: "脚手架西侧", place: "九层" });
  expect(second.record.isChanged).toBe(true);
  expect(await act(() => second.record.submit(true))).toEqual({ id: "7", isCommit: true });
  backEnd.sent = [];
});

test("what is changed once a record has its id is offered with that record alone", async () => {
  backEnd.read = {};
  backEnd.send = async () => "7";
  const first = await openNote("a");
  act(() => first.record.set({ text: "脚手架" }));
  await act(() => first.record.submit(false));
  act(() => first.record.set({ text: "脚手架西侧" }));
  await first.endApp();
  // `settle` has moved the kept form to the path of id "7", so a blank record finds nothing.
  await (await openNote("b")).close();
  expect(questions).toEqual([]);

  backEnd.read = { id: "7", text: "脚手架", place: "九层" };
  const stored = await openNote("c", true, { given: { draftsId: "7" } });
  expect(stored.record.form).toEqual({ id: "7", text: "脚手架西侧", place: "九层" });
});

test("a draft that was submitted unanswered is offered only with what was changed since", async () => {
  const openDraft = async (key: string, isCommit: boolean) => {
    backEnd.read = { id: "7", text: "脚手架", place: "九层", isCommit };
    return openNote(key, true, { given: { id: "7" } });
  };
  const submit = async (key: string) => {
    const draft = await openDraft(key, false);
    backEnd.send = () => Promise.reject(new TypeError("Failed to fetch"));
    act(() => draft.record.set({ text: "脚手架西侧" }));
    await act(() => draft.record.submit(true));
    return draft;
  };
  await (await submit("a")).endApp();
  // The text read is still 脚手架, so there is a difference to the kept 脚手架西侧. Only `hasArrived`
  // holds the question back.
  await (await openDraft("b", true)).close();
  expect(questions).toEqual([]);

  const draft = await submit("c");
  // Changed after the try, so this text can't have arrived with it.
  act(() => draft.record.set({ text: "脚手架东侧" }));
  await draft.endApp();
  const again = await openDraft("d", true);
  expect(again.record.form.text).toBe("脚手架东侧");
});

test("a part belongs to its record: it isn't offered in another, and goes with it", async () => {
  backEnd.read = {};
  // The key leads to an open page with a form, whose path becomes the beginning of the part's own.
  const below = (key: string) => ({ name: "Part", below: [{ key }] });
  const type = async (key: string, record: string) => {
    const part = await openCard(key, { name: "" }, below(record));
    act(() => part.result.current[1]({ name: "配电箱" }));
    await part.endApp();
  };
  const first = await openNote("a", false, { given: { type: "one" } });
  await type("b", "a");
  const other = await openNote("c", false, { given: { type: "another" } });
  await openCard("d", { name: "" }, below("c"));
  expect(questions).toEqual([]);
  await other.close();
  await openCard("e", { name: "" }, below("a"));
  expect(questions).toHaveLength(1);
  // Whoever sees a blank record may leave it before they look for what they wrote within.
  await first.close();
  const second = await openNote("o", false, { given: { type: "one" } });
  await openCard("p", { name: "" }, below("o"));
  expect(questions).toHaveLength(2);
  act(() => second.record.set({ text: "脚手架" }));
  // Now something was changed in the record, so closing it removes its kept form together with
  // those of the parts within.
  await second.close();

  const again = await openNote("f", false, { given: { type: "one" } });
  await openCard("g", { name: "" }, below("f"));
  expect(questions).toHaveLength(2);
  await again.close();

  // So it is with a page that keeps a draft by itself.
  const openMinutes = (key: string) =>
    open(key, (navigation) => useForm<Card>(navigation, { name: "" }, { hasDraft: true }), {
      name: "Minutes",
    });
  // `hasDraft` makes the page count as begun from the start: closing it takes its parts along
  // although nothing was typed on it.
  const minutes = await openMinutes("k");
  await type("l", "k");
  await minutes.close();
  await openMinutes("m");
  await openCard("n", { name: "" }, below("m"));
  expect(questions).toHaveLength(2);

  // A page that only shows a record has no form: the record's id tells it apart.
  const shown = (id: string) => ({ name: "Look", below: [{ key: "z", params: { sheetId: id } }] });
  // No form is open under "z", so the path begins with the `sheetId` from its params: "8" finds
  // nothing, "7" does.
  const look = await openCard("h", { name: "" }, shown("7"));
  act(() => look.result.current[1]({ name: "已整改" }));
  await look.endApp();
  await openCard("i", { name: "" }, shown("8"));
  expect(questions).toHaveLength(2);
  await openCard("j", { name: "" }, shown("7"));
  expect(questions).toHaveLength(3);
});

test("what belongs to a company is offered there alone, what belongs to a project in any", async () => {
  const openIn = async (key: string, companyId: string, isOfCompany: boolean) => {
    appStore.setCompany({ companyId } as never);
    const name = isOfCompany ? "Contract" : "Patrol";
    const hook = (navigation: Navigation) =>
      useForm<Card>(navigation, { name: "" }, { isOfCompany });
    return open(key, hook, { name });
  };
  for (const [isOfCompany, times] of [
    [true, 0],
    [false, 1],
  ] as const) {
    questions.length = 0;
    const first = await openIn("a", "1", isOfCompany);
    act(() => first.result.current[1]({ name: "配电箱" }));
    await first.endApp();
    // Ended with the app, not closed: closing would remove a form that the user went on with, and
    // the last step needs it. A project's form is thus asked about twice, a company's once.
    await (await openIn("b", "2", isOfCompany)).endApp();
    expect(questions).toHaveLength(times);
    await openIn("c", "1", isOfCompany);
    expect(questions).toHaveLength(times + 1);
  }
});
