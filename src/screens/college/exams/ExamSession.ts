import { action, computed, makeObservable, observable, observableRef, runInAction } from "mobx";
import { itemsOf } from "@/core/data/graphql";
import answerKeeper from "./AnswerKeeper";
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
  /** The time has run out: nothing more can be written. */
  isOver = false;

  private opening = 0;

  constructor(readonly id: string) {
    makeObservable(this, {
      questions: observableRef,
      answers: observableRef,
      index: observable,
      endsAt: observable,
      isOver: observable,
      question: computed,
      answer: computed,
      write: action,
      goTo: action,
      endTime: action,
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
    const kept = await answerKeeper.keptOf(this.id);
    await examStore.collegeRequiredExamTaskStart(this.id);
    const paper = await examStore.getCollegeRequiredExamTask(this.id);
    const questions = itemsOf(paper?.questions);
    // Answers that never left the phone are newer than what the back end has.
    const answers = answersOf(questions, [
      ...(kept?.answers ?? []),
      ...itemsOf(paper?.result?.results),
    ]);
    // A record that was never entered may not have a clock of its own yet.
    const left = paper?.duration ?? paper?.task?.duration ?? 0;
    const minutes = Math.min(left, kept?.minutes ?? left);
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
    if (!answer || this.isOver) return;
    const written = { ...answer, result };
    this.answers = this.answers.with(this.index, written);
    answerKeeper.keep(this.id, written, this.minutes);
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
    return answerKeeper.handIn(this.id, this.minutes);
  }

  /** What there is goes in, now or as soon as it can. */
  endTime() {
    this.isOver = true;
    return answerKeeper.endTime(this.id);
  }

  /** Whole minutes left. */
  private get minutes() {
    return Math.max(0, Math.floor((this.endsAt - Date.now()) / MINUTE));
  }
}
