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
  protected override async findSent() {
    return [];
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

test("nothing is sent before the record is there; one that failed to load is read again first", async () => {
  const send = jest.fn(async () => "7");
  Object.assign(answer, { send });
  const early = new NoteForm();
  early.open();
  expect(await early.submit(false)).toBeNull();
  const read = answer.read;
  answer.read = () => Promise.reject(new TypeError("Failed to fetch"));
  const lost = await openForm();
  lost.set({ text: "脚手架" });
  expect(await lost.submit(false)).toBeNull();
  expect(messages).toEqual(["加载中，请稍后", "网络开小差了", "网络开小差了"]);
  expect(send).not.toHaveBeenCalled();
  answer.read = read;
  expect(await lost.submit(false)).toBe("7");
  expect(send).toHaveBeenCalledWith({ text: "脚手架", place: "一层" });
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
