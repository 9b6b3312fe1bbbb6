import { action, computed, makeObservable, observable, observableRef, runInAction } from "mobx";
import answerKeeper, { type KeptExam } from "./AnswerKeeper";
import { type Answer, answersOf, isComplete } from "./answers";
import examStore from "./ExamStore";
import type { PaperQuestion } from "./examGql";

const MINUTE = 60_000;

/** One exam from the moment it is entered until it is handed in. */
export class ExamSession {
  questions: readonly PaperQuestion[] = [];
  /** One for each question, in the paper's order. */
  answers: readonly Answer[] = [];
  index = 0;
  /** When its time runs out; a phone that sleeps doesn't stop the clock. */
  endsAt = 0;
  /** The time has run out, and after that: whether the exam has arrived. */
  state: "writing" | "over" | "handedIn" = "writing";

  private opening = 0;

  constructor(readonly id: string) {
    makeObservable(this, {
      questions: observableRef,
      answers: observableRef,
      index: observable,
      endsAt: observable,
      state: observable,
      question: computed,
      answer: computed,
      write: action,
      goTo: action,
    });
  }

  get question(): PaperQuestion | undefined {
    return this.questions[this.index];
  }

  get answer(): Answer | undefined {
    return this.answers[this.index];
  }

  /** Begins the exam, or goes on with the answers of last time, at the first question still open. */
  async open() {
    this.opening += 1;
    const mine = this.opening;
    // Answers that never left the phone are newer than what the back end has.
    const kept = await answerKeeper.keptOf(this.id);
    await examStore.collegeRequiredExamTaskStart(this.id);
    const paper = await examStore.getCollegeRequiredExamTask(this.id);
    const questions = (paper?.questions ?? []).filter((question) => question !== null);
    const answers = answersOf(questions, kept?.answers ?? paper?.result?.results ?? []);
    const minutes = Math.min(paper?.duration ?? 0, kept?.minutes ?? Number.POSITIVE_INFINITY);
    // One that was given up for another would put back what has been written since.
    if (mine !== this.opening) return true;
    runInAction(() => {
      this.questions = questions;
      this.answers = answers;
      this.index = Math.max(
        answers.findIndex(({ result }) => result === ""),
        0,
      );
      this.endsAt = Date.now() + minutes * MINUTE;
    });
    return true;
  }

  /** Takes the answer to the question on show. */
  write(result: string) {
    const { answer } = this;
    if (!answer || this.state !== "writing") return;
    this.answers = this.answers.with(this.index, { ...answer, result });
    answerKeeper.keep(this.id, this.written(false));
  }

  goTo(index: number) {
    this.index = index;
  }

  goToNumber = (number: number) =>
    this.goTo(this.questions.findIndex((question) => question.number === number));

  get isComplete() {
    return this.answers.every((answer, at) =>
      isComplete(answer, this.questions[at]?.question?.name ?? ""),
    );
  }

  handIn() {
    return answerKeeper.handIn(this.id, this.written(false));
  }

  /** Nothing more can be written: what there is goes in, now or as soon as it can. */
  async endTime() {
    runInAction(() => {
      this.state = "over";
    });
    await answerKeeper.handIn(this.id, this.written(true));
    runInAction(() => {
      this.state = "handedIn";
    });
  }

  private written(isOver: boolean): KeptExam {
    const minutes = Math.max(0, Math.floor((this.endsAt - Date.now()) / MINUTE));
    return { answers: this.answers, minutes, isOver, keptAt: Date.now() };
  }
}
