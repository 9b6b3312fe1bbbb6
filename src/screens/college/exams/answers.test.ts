/*
 * Pins down the text form of answers: choices joined in the order of tapping, blanks held by
 * position, completeness judged by question type, and saved answers matched by number.
 */
import { answersOf, isComplete, toggleKey, withBlank } from "./answers";

test("choices keep the order in which they were made", () => {
  const both = toggleKey(toggleKey("", "C"), "A");
  expect(both).toBe("C,A");
  expect(toggleKey(both, "C")).toBe("A");
  expect(toggleKey("A", "A")).toBe("");
});

test("blanks keep their places, whatever is written in them", () => {
  expect(withBlank("", 2, "Z")).toBe(",,Z");
  // The typed comma turns into the Chinese one, so splitting the text again still gives three
  // blanks.
  expect(withBlank("A1,,Z", 1, "1,200")).toBe("A1,1，200,Z");
  expect(withBlank(",,Z", 2, "")).toBe("");
});

test.each([
  ["SingleChoice", "", false],
  ["ShortAnswer", " \n", false],
  ["Judgment", "false", true],
  ["Blank", "7,14", true],
  ["Blank", "7", false],
  ["Blank", ",14", false],
])("%s with the answer %j: complete is %s", (questionType, result, expected) => {
  // Two marks make two blanks: "7" leaves the second open, ",14" the first.
  const name = "不少于%##%天，抗渗不少于%##%天";
  expect(isComplete({ number: 1, questionType, result }, name)).toBe(expected);
});

test("saved answers find their questions by number, in whatever order they come", () => {
  const questions = [1, 2, 3].map((number) => ({ number, question: { type: "SingleChoice" } }));
  const saved = [
    { number: 3, result: "C" },
    { number: 1, result: "A" },
  ];
  expect(answersOf(questions, saved).map(({ result }) => result)).toEqual(["A", "", "C"]);
});
