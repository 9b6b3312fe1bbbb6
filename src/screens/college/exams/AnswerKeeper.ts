import { observable, runInAction } from "mobx";
import { ErrorCode, toSystemError } from "@/core/config/ErrorCode";
import appStore from "@/core/session/AppStore";
import { readStored } from "@/core/session/persist";
import { emit } from "@/core/utils/events";
import { keyValueStore } from "@/platform/keyValueStore";
import type { Answer } from "./answers";
import examStore from "./ExamStore";

/** What of an exam hasn't reached the back end. */
export interface KeptExam {
  answers: readonly Answer[];
  /** Whole minutes left on its clock. */
  minutes: number;
  /** Nothing is left to do but hand it in. */
  isOver: boolean;
  keptAt: number;
}

type Shelf = Record<string, KeptExam>;

const PAUSE = 800;
const RETRY = 15_000;
/** An exam that nobody has taken by then never will be. */
const KEPT_FOR = 30 * 24 * 60 * 60_000;

const keyFor = (userId: string) => `exam-answers-${userId}`;

/** The back end didn't answer, or couldn't: the same may go well in a moment. */
const mayPass = (code: string) => code === ErrorCode.ConnectWrong || code === ErrorCode.SystemError;

/**
 * Sees to it that exam answers arrive. Each is put on the device before it is sent, and stays there
 * until the back end has it: through a weak signal, a closed app and the end of the exam's time.
 */
class AnswerKeeper {
  /** Why an exam's newest answers haven't arrived yet, by the exam. */
  readonly troubles = observable.map<string, string>({}, { deep: false });
  private userId = "";
  private shelf: Shelf = {};
  private readonly sending = new Map<string, Promise<void>>();
  private timer?: ReturnType<typeof setTimeout>;

  /** What is still to be sent of an exam. */
  async keptOf(id: string): Promise<KeptExam | undefined> {
    await this.open();
    return this.shelf[id];
  }

  /** Takes the newest answers and sends them soon; `keptOf` has been asked before. */
  keep(id: string, exam: KeptExam) {
    this.put(id, exam);
    this.sendSoon(PAUSE);
  }

  /**
   * Sends the answers and hands the exam in. Where that fails, the exam goes on, unless its time is
   * over: then handing it in is tried until it goes through.
   */
  async handIn(id: string, exam: KeptExam) {
    this.put(id, { ...exam, isOver: true });
    try {
      await this.send(id);
    } catch (failure) {
      if (!exam.isOver) this.put(id, exam);
      this.sendSoon(RETRY);
      throw failure;
    }
  }

  /** Sends all that is still here, be it from the last time the app was open. */
  async sendAll() {
    await this.open();
    const results = await Promise.allSettled(Object.keys(this.shelf).map((id) => this.send(id)));
    const isWorthIt = results.some(
      (result) => result.status === "rejected" && mayPass(toSystemError(result.reason).code),
    );
    if (isWorthIt) this.sendSoon(RETRY);
  }

  private sendSoon(pause: number) {
    clearTimeout(this.timer);
    this.timer = setTimeout(() => void this.sendAll(), pause);
  }

  /** One request at a time for each exam, so that older answers never follow newer ones. */
  private send(id: string): Promise<void> {
    const running = this.sending.get(id) ?? this.deliver(id).finally(() => this.sending.delete(id));
    this.sending.set(id, running);
    return running;
  }

  private async deliver(id: string) {
    const { shelf } = this;
    try {
      for (let exam = shelf[id]; exam; exam = shelf[id]) {
        await this.deliverOne(id, exam);
        // Another user's shelf is no business of this request any more.
        if (shelf !== this.shelf) return;
        if (shelf[id] === exam) this.remove(id);
        if (exam.isOver) emit("refreshTaskList");
      }
      runInAction(() => this.troubles.delete(id));
    } catch (failure) {
      const { code, message } = toSystemError(failure);
      const trouble = mayPass(code) ? "网络不佳，答案已存在手机上，稍后自动保存" : message;
      runInAction(() => this.troubles.set(id, trouble));
      throw failure;
    }
  }

  private async deliverOne(id: string, { answers, minutes, isOver }: KeptExam) {
    try {
      await examStore.collegeRequiredExamTaskResultSave(id, minutes, [...answers]);
      if (isOver) await examStore.collegeRequiredExamTaskCommit(id);
    } catch (failure) {
      // It may have been handed in by a request whose answer got lost.
      const isRefused = !mayPass(toSystemError(failure).code);
      if (!isOver || !isRefused || !(await examStore.isHandedIn(id))) throw failure;
    }
  }

  private async open() {
    const { userId } = appStore;
    if (userId === this.userId) return;
    const text = await keyValueStore.read(keyFor(userId)).catch(() => null);
    if (userId === this.userId) return;
    const stored = readStored(text) as Shelf;
    const oldest = Date.now() - KEPT_FOR;
    this.userId = userId;
    this.shelf = Object.fromEntries(
      Object.entries(stored).filter(([, { keptAt }]) => keptAt > oldest),
    );
    runInAction(() => this.troubles.clear());
  }

  private put(id: string, exam: KeptExam) {
    this.shelf[id] = exam;
    this.write();
  }

  private remove(id: string) {
    delete this.shelf[id];
    this.write();
  }

  private write() {
    const key = keyFor(this.userId);
    const text = JSON.stringify(this.shelf);
    // Without room on the device the answers are still sent.
    (text === "{}" ? keyValueStore.remove(key) : keyValueStore.write(key, text)).catch(() => {});
  }
}

export default new AnswerKeeper();
