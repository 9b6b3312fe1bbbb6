/*
 * Checks that marked answers are joined to their questions by number, and which of them then count
 * as right.
 */
import { isRight, reviewItemsOf } from "./reviewItems";

const question = {
  type: "SingleChoice",
  name: "",
  choices: [],
  judgeAnswer: null,
  choiceAnswers: ["A"],
  blankAnswers: null,
  shortAnswer: null,
  answerAnalysis: null,
};

test("any points make an answer right; a question left out earned none", () => {
  // The results arrive as 3, 1 with none for question 2, so joining them by position would fail
  // here.
  const items = reviewItemsOf({
    questions: [1, 2, 3].map((number) => ({ number, score: 5, question })),
    result: {
      score: 2,
      status: "NotPass",
      results: [
        { number: 3, result: "B", score: 0 },
        { number: 1, result: "A", score: 2 },
      ],
    },
  });
  expect(items.map(({ result }) => result)).toEqual(["A", "", "B"]);
  expect(items.map(isRight)).toEqual([true, false, false]);
});
