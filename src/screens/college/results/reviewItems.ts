import { type ItemOf, itemsOf } from "@/core/data/graphql";
import type { ExamResult } from "./ExamResultStore";

type Question = NonNullable<ItemOf<ExamResult["questions"]>["question"]>;

/** One question of a marked exam. */
export interface ReviewItem {
  number: number;
  question: Question;
  /** The points that the answer earned. */
  score: number;
  /** The answer given, as text. */
  result: string;
}

/** Any points at all make an answer a right one. */
export const isRight = ({ score }: ReviewItem) => score > 0;

/** Every question with what its answer earned; one without an answer earned nothing. */
export function reviewItemsOf({ questions, result }: Pick<ExamResult, "questions" | "result">) {
  const results = itemsOf(result?.results);
  return itemsOf(questions).flatMap(({ number, question }): ReviewItem[] => {
    if (!question) return [];
    const given = results.find((entry) => entry.number === number);
    return [
      { number: number ?? 0, question, score: given?.score ?? 0, result: given?.result ?? "" },
    ];
  });
}

/** The right answer in words. */
export function rightAnswerOf({ question }: ReviewItem): string {
  switch (question.type) {
    case "SingleChoice":
    case "MultiChoice":
      return question.choiceAnswers?.join() ?? "";
    case "Judgment":
      return question.judgeAnswer ? "对" : "错";
    case "Blank":
      return question.blankAnswers?.join() ?? "";
    default:
      return question.shortAnswer ?? "";
  }
}
