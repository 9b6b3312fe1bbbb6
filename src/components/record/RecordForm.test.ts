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

const answer: { read: () => Promise<Partial<Note>>; send: (note: Note) => Promise<string> } = {
  read: async () => ({ place: "一层" }),
  send: async () => "7",
};

class NoteForm extends RecordForm<Note> {
  constructor() {
    super({ text: "", place: "" });
  }
  protected override read() {
    return answer.read();
  }
  protected override checks(isCommit: boolean): Check[] {
    return [[isCommit && !this.form.text, "请输入内容"]];
  }
  protected override send(note: Note) {
    return answer.send(note);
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
  form.set({ text: "脚手架" });
  await opening;
  expect(form.form).toEqual({ text: "脚手架", place: "一层" });
  expect(form.isChanged).toBe(true);
  form.set({ text: "" });
  expect(form.isChanged).toBe(false);
});

test("nothing is sent before the record is there, nor after it failed to load", async () => {
  const send = jest.fn(async () => "7");
  Object.assign(answer, { send });
  const early = new NoteForm();
  expect(await early.submit(false)).toBeNull();
  const read = answer.read;
  answer.read = () => Promise.reject({ code: "NOT_FOUND", message: "已删除" });
  const lost = await openForm();
  answer.read = read;
  expect([lost.state, await lost.submit(false)]).toEqual(["failed", null]);
  expect(messages).toEqual(["已删除"]);
  expect(send).not.toHaveBeenCalled();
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
  expect(await form.submit(false)).toBeNull();
  expect(await first).toBe("7");
  expect(form.isChanged).toBe(false);
  await form.submit(false);
  expect(sent.map(({ id }) => id)).toEqual([undefined, "7"]);
});

test("a failed save keeps everything, and can be tried again", async () => {
  answer.send = () => Promise.reject(new TypeError("Failed to fetch"));
  const form = await openForm();
  form.set({ text: "脚手架" });
  expect(await form.submit(true)).toBeNull();
  expect(messages).toEqual(["网络开小差了"]);
  expect(form.form.text).toBe("脚手架");
  answer.send = async () => "8";
  expect(await form.submit(true)).toBe("8");
});
