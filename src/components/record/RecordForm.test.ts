/*
 * Drives a small note form through opening, saving and submitting, with the mutable `answer`
 * object as its back end and the toasts collected in `messages`. The form looks up the functions
 * of `answer` when it calls them, so a test goes offline, or gets its answer back, by swapping one
 * between two steps. Such swaps outlast a test: whoever replaces `read` or `findSent` puts it
 * back, while `send` stays replaced and is set anew by each test that sends.
 */
import { LoadingUtil } from "@/core/screen/LoadingUtil";
import { type Check, RecordForm } from "./RecordForm";

const messages: string[] = [];
jest.mock("@/platform/toast", () => ({ showToast: (text: string) => messages.push(text) }));
jest.mock("@/platform/splash", () => ({ hideSplash: () => {} }));
afterEach(() => {
  messages.length = 0;
  LoadingUtil.hideLoading();
});

interface Note {
  id?: string;
  text: string;
  place: string;
}

const offline = new TypeError("Failed to fetch");
const answer: {
  read: () => Promise<Partial<Note>>;
  send: (note: Note, isCommit: boolean) => Promise<string>;
  findSent: (isCommit: boolean) => { id: string }[];
} = {
  read: async () => ({ place: "一层" }),
  send: async () => "7",
  findSent: () => [],
};

class NoteForm extends RecordForm<Note> {
  constructor() {
    super({ text: "", place: "" });
  }
  protected override read() {
    return answer.read();
  }
  protected override checks(isCommit: boolean): Check[] {
    // Only a submit needs a text; an empty note passes as a draft.
    return [[isCommit && !this.form.text, "请输入内容"]];
  }
  protected override send(note: Note, isCommit: boolean) {
    return answer.send(note, isCommit);
  }
  protected override async findSent(_: Note, isCommit: boolean) {
    return answer.findSent(isCommit);
  }
  protected override async delete() {}
}

async function openForm() {
  const form = new NoteForm();
  await form.open();
  return form;
}

test("what the form fills in itself is no change; what the user typed meanwhile is", async () => {
  const form = new NoteForm();
  const opening = form.open();
  // Typed before the read has answered. The answer brings `place` alone, which goes into form and
  // baseline alike, so emptying the text again leaves both at "" and "一层": no change.
  form.set({ text: "脚手架" });
  await opening;
  expect(form.form).toEqual({ text: "脚手架", place: "一层" });
  expect(form.isChanged).toBe(true);
  form.set({ text: "" });
  expect(form.isChanged).toBe(false);
});

test("nothing is sent before the record is there; one that failed to load is read again first", async () => {
  const send = jest.fn(async () => "7");
  Object.assign(answer, { send });
  const early = new NoteForm();
  // Not awaited, so the form is still loading when submit looks, and it says so instead of
  // sending.
  early.open();
  expect(await early.submit(false)).toBeNull();
  const read = answer.read;
  answer.read = () => Promise.reject(offline);
  const lost = await openForm();
  lost.set({ text: "脚手架" });
  // Submit reads again first; that fails too, hence the second network message.
  expect(await lost.submit(false)).toBeNull();
  expect(messages).toEqual(["加载中，请稍后", "网络开小差了", "网络开小差了"]);
  expect(send).not.toHaveBeenCalled();
  answer.read = read;
  expect(await lost.submit(false)).toEqual({ id: "7", isCommit: false });
  expect(send).toHaveBeenCalledWith({ text: "脚手架", place: "一层" }, false);
});

test("a second press sends nothing; a second save changes the same record", async () => {
  const sent: Note[] = [];
  answer.send = async (note) => {
    sent.push(note);
    return "7";
  };
  const form = await openForm();
  expect(await form.submit(true)).toBeNull();
  expect(messages).toEqual(["请输入内容"]);

  const first = form.submit(false);
  // Pressed while the first save is under way; had that been awaited, this would be an ordinary
  // second save.
  expect(await form.submit(false)).toBeNull();
  expect(await first).toMatchObject({ id: "7" });
  expect(form.isChanged).toBe(false);
  await form.submit(false);
  // The id from the first answer went into the form, so the second save carries "7" instead of
  // making another record.
  expect(sent.map(({ id }) => id)).toEqual([undefined, "7"]);
});

test("a failed save keeps everything, and can be tried again", async () => {
  answer.send = () => Promise.reject(offline);
  const form = await openForm();
  form.set({ text: "脚手架" });
  expect(await form.submit(true)).toBeNull();
  expect(messages).toEqual(["网络开小差了"]);
  expect(form.form.text).toBe("脚手架");
  answer.send = async () => "8";
  expect(await form.submit(true)).toEqual({ id: "8", isCommit: true });
});

test('"保存" after an unanswered "提交" that got through makes no draft of it again', async () => {
  const form = await openForm();
  form.set({ text: "脚手架" });
  answer.send = () => Promise.reject(offline);
  await form.submit(true);
  answer.findSent = (isCommit) => (isCommit ? [{ id: "7" }] : []);
  // An empty text would do for a draft. That it is refused shows that "保存" is checked as a submit
  // once the lost one is found.
  form.set({ text: "" });
  expect(await form.submit(false)).toBeNull();
  expect(messages).toEqual(["网络开小差了", "请输入内容"]);

  form.set({ text: "脚手架西侧" });
  const sent: unknown[] = [];
  answer.send = async (note, isCommit) => {
    sent.push([note, isCommit]);
    return "7";
  };
  expect(await form.submit(false)).toEqual({ id: "7", isCommit: true });
  // The changed text still has to be sent, under the found id, and as a submit although `false`
  // was asked for.
  expect(sent).toEqual([[{ id: "7", text: "脚手架西侧", place: "一层" }, true]]);
  answer.findSent = () => [];
});

test.each([
  ["a new record", undefined, false, 0],
  ["a draft", "7", false, 0],
  ["a record that was submitted before", "7", true, 1],
])("%s got through unanswered, and is pressed again unchanged", async (...row) => {
  const [, id, wasCommitted, times] = row;
  const read = answer.read;
  answer.read = async () => ({ id, text: "脚手架" });
  const form = await openForm();
  answer.send = () => Promise.reject(offline);
  await form.submit(true, wasCommitted);
  answer.findSent = () => [{ id: "7" }];
  const send = jest.fn(async () => "7");
  answer.send = send;
  expect(await form.submit(true, wasCommitted)).toEqual({ id: "7", isCommit: true });
  // A found record that is unchanged gives its id without being sent. If it was submitted before,
  // finding it proves nothing about the last change, so it is sent once more.
  expect(send).toHaveBeenCalledTimes(times);
  Object.assign(answer, { read, findSent: () => [] });
});

class SharedNoteForm extends NoteForm {
  protected override get isShared() {
    return true;
  }
}

describe("a record that several people write", () => {
  // Taken while the tests are being collected, before one of them has swapped `read`.
  const { read } = answer;
  // `note` comes last, so an `id` of undefined overrides the "7" and makes the record a new one.
  const stored = (note: Partial<Note>) => async () => ({ id: "7", ...note });
  const lose = () => Promise.reject(offline);
  afterEach(() => Object.assign(answer, { read, findSent: () => [] }));

  async function openShared(note: Partial<Note>) {
    answer.read = stored(note);
    const form = new SharedNoteForm();
    await form.open();
    const send = jest.fn(async () => "7");
    Object.assign(answer, { send });
    return { form, send };
  }

  test("is sent with what colleagues have written since, and not before that was read", async () => {
    const { form, send } = await openShared({ text: "脚手架", place: "一层" });
    form.set({ text: "脚手架西侧" });
    answer.read = lose;
    expect(await form.submit(true)).toBeNull();
    expect(send).not.toHaveBeenCalled();
    // Only the read was lost; nothing was sent that might have got through.
    expect(form.isUnsure).toBe(false);
    answer.read = stored({ text: "脚手架", place: "二层" });
    await form.submit(true);
    expect(send).toHaveBeenCalledWith({ id: "7", text: "脚手架西侧", place: "二层" }, true);
  });

  test("what a lost try has changed can be taken back", async () => {
    const { form } = await openShared({ text: "脚手架", place: "一层" });
    form.set({ text: "脚手架西侧" });
    answer.send = lose;
    await form.submit(true);
    answer.read = stored({ text: "脚手架西侧", place: "二层" });
    // This is the text the form was opened with, so against the baseline it looks untouched. Only
    // the remembered try tells that "脚手架西侧" in the store is the user's own and must give way.
    form.set({ text: "脚手架" });
    const send = jest.fn(async () => "7");
    answer.send = send;
    await form.submit(true);
    expect(send).toHaveBeenCalledWith({ id: "7", text: "脚手架", place: "二层" }, true);
  });

  test("a new one that got through unanswered may have been changed since", async () => {
    const { form } = await openShared({ id: undefined, place: "一层" });
    form.set({ text: "脚手架" });
    answer.send = lose;
    await form.submit(false);
    Object.assign(answer, { findSent: () => [{ id: "7" }] });
    // The lost note went out with "一层". Once found it becomes the baseline, which the form's place
    // still equals, so the colleague's "二层" is kept.
    answer.read = stored({ text: "脚手架", place: "二层" });
    const send = jest.fn(async () => "7");
    answer.send = send;
    await form.submit(false);
    expect(send).toHaveBeenCalledWith({ id: "7", text: "脚手架", place: "二层" }, false);
  });
});
