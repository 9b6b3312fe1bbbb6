import { observable, runInAction } from "mobx";
import { AppError, ErrorCode, toSystemError } from "@/core/config/ErrorCode";
import appStore from "@/core/session/AppStore";
import { readStored } from "@/core/session/persist";
import { emit } from "@/core/utils/events";
import { keyValueStore } from "@/platform/keyValueStore";
import { type Answer, answersOf } from "./answers";
import examStore from "./ExamStore";

/** What of an exam hasn't reached the back end. */
interface KeptExam {
  /** Only the answers given since the last ones that arrived: the others may be older here. */
  answers: readonly Answer[];
  /** Whole minutes left on its clock. */
  minutes: number;
  /** The time is over: it is handed in as soon as that can be. */
  isDue: boolean;
  keptAt: number;
}

const PAUSE = 800;
const RETRY = 15_000;
/** An exam that nobody has taken by then never will be. */
const KEPT_FOR = 30 * 24 * 60 * 60_000;

const keyFor = (userId: string) => `exam-answers-${userId}`;

const newShelf = (exams: Record<string, KeptExam> = {}) =>
  observable.map<string, KeptExam>(exams, { deep: false });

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
  private shelf = newShelf();
  /** Exams that somebody asks to hand in at this moment. */
  private readonly asked = new Set<string>();
  private readonly sending = new Map<string, Promise<void>>();
  private timer?: ReturnType<typeof setTimeout>;

  /** What is still to be sent of an exam. */
  async keptOf(id: string): Promise<KeptExam | undefined> {
    await this.open();
    return this.shelf.get(id);
  }

  /** Whether an exam whose time is over has still to be handed in. */
  isDue = (id: string) => this.shelf.get(id)?.isDue ?? false;

  /** Takes an answer and sends it soon; `keptOf` has been asked before. */
  keep(id: string, answer: Answer, minutes: number) {
    const others = this.shelf.get(id)?.answers.filter(({ number }) => number !== answer.number);
    this.put(id, { answers: [...(others ?? []), answer], minutes });
    this.sendSoon(PAUSE);
  }

  /** Sends the answers and hands the exam in. Where that fails, the exam goes on. */
  async handIn(id: string, minutes: number) {
    this.put(id, { minutes });
    this.asked.add(id);
    try {
      await this.send(id);
    } catch (failure) {
      this.sendSoon(RETRY);
      throw failure;
    } finally {
      this.asked.delete(id);
    }
  }

  /** Hands in an exam whose time is over, and tries again until that goes through. */
  endTime(id: string) {
    this.put(id, { minutes: 0, isDue: true });
    return this.handIn(id, 0);
  }

  /** Sends all that is still here, be it from the last time the app was open. */
  async sendAll() {
    await this.open();
    const results = await Promise.allSettled([...this.shelf.keys()].map((id) => this.send(id)));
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
      for (let exam = shelf.get(id); exam; exam = shelf.get(id)) {
        const isIn = await this.deliverOne(id, exam, this.isLast(id));
        // Another user's shelf is no business of this request any more.
        if (shelf !== this.shelf) return;
        const isSurprise = isIn && !this.isLast(id);
        if (isIn || shelf.get(id) === exam) this.remove(id);
        else this.forget(id, exam.answers);
        if (isIn) emit("refreshList");
        if (isSurprise) throw new AppError("该考试已交卷");
      }
      runInAction(() => this.troubles.delete(id));
    } catch (failure) {
      const { code, message } = toSystemError(failure);
      const trouble = mayPass(code) ? "网络不佳，答案已存在手机上，稍后自动保存" : message;
      runInAction(() => this.troubles.set(id, trouble));
      throw failure;
    }
  }

  private isLast = (id: string) => this.isDue(id) || this.asked.has(id);

  /**
   * Lays the answers over those that the back end has, as the exam may have gone on elsewhere; says
   * whether it is handed in then.
   */
  private async deliverOne(id: string, { answers, minutes }: KeptExam, isLast: boolean) {
    const there = await examStore.getProgress(id);
    // Done elsewhere, or by a request whose answer got lost.
    if (there.isHandedIn) return true;
    await examStore.collegeRequiredExamTaskResultSave(
      id,
      Math.min(minutes, there.duration ?? minutes),
      answersOf(there.questions, [...answers, ...there.answers]),
    );
    if (isLast) await examStore.collegeRequiredExamTaskCommit(id);
    return isLast;
  }

  private async open() {
    const { userId } = appStore;
    if (userId === this.userId) return;
    const text = await keyValueStore.read(keyFor(userId)).catch(() => null);
    if (userId === this.userId) return;
    const stored = readStored(text) as Record<string, KeptExam>;
    const oldest = Date.now() - KEPT_FOR;
    this.userId = userId;
    this.shelf = newShelf(
      Object.fromEntries(Object.entries(stored).filter(([, { keptAt }]) => keptAt > oldest)),
    );
    runInAction(() => this.troubles.clear());
  }

  /** Changes only what it is told: an exam that is due stays due. */
  private put(id: string, changes: Partial<KeptExam>) {
    const before = this.shelf.get(id) ?? { answers: [], minutes: 0, isDue: false };
    runInAction(() => this.shelf.set(id, { ...before, ...changes, keptAt: Date.now() }));
    this.write();
  }

  /** What has arrived may be changed elsewhere from now on, while later answers still wait here. */
  private forget(id: string, arrived: readonly Answer[]) {
    const answers = this.shelf.get(id)?.answers.filter((answer) => !arrived.includes(answer));
    if (answers) this.put(id, { answers });
  }

  private remove(id: string) {
    runInAction(() => this.shelf.delete(id));
    this.write();
  }

  private write() {
    const key = keyFor(this.userId);
    const text = JSON.stringify(Object.fromEntries(this.shelf));
    // Without room on the device the answers are still sent.
    (text === "{}" ? keyValueStore.remove(key) : keyValueStore.write(key, text)).catch(() => {});
  }
}

export default new AnswerKeeper();
