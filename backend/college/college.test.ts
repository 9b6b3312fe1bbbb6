/*
 * Checks how answers are marked, directly on the marking function, and then the release of the
 * right answers, through a running backend. The second test follows one exam from before its start
 * to its hand-in.
 */
import { startBackend } from "../server";
import { askAs } from "../testing";
import { mark } from "./marking";
import type { QuestionRow } from "./records";

/**
 * Fills in what a case doesn't care about.
 */
const question = (fields: Partial<QuestionRow>): QuestionRow => ({
  id: "1",
  type: "MultiChoice",
  name: "",
  choices: [],
  answerAnalysis: "",
  ...fields,
});

// Each row is a question, an answer and the points it earns out of 10. One of two right choices
// earns 5, but a wrong one beside it earns 0. In ",14" the first blank is empty and the second
// right, hence 5.
test.each([
  [question({ choiceAnswers: ["A", "B"] }), "B,A", 10],
  [question({ choiceAnswers: ["A", "B"] }), "A", 5],
  [question({ choiceAnswers: ["A", "B"] }), "A,C", 0],
  [question({ type: "Judgment", judgeAnswer: false }), "false", 10],
  [question({ type: "Judgment", judgeAnswer: false }), "", 0],
  [question({ type: "Blank", blankAnswers: ["7", "14"] }), ",14", 5],
])("an answer earns its share: %#", (asked, result, score) => {
  // With 6 needed to pass, the cases that earn half end as NotPass.
  const paper = { passScore: 6, questions: [{ number: 1, questionId: "1", score: 10 }] };
  const marked = mark(paper, [{ number: 1, questionType: asked.type, result }], () => asked);
  expect(marked.score).toBe(score);
  expect(marked.status).toBe(score >= 6 ? "Pass" : "NotPass");
});

test("the right answers are given out when the exam is handed in, and to nobody else", async () => {
  // Port 0 lets the system pick a free one.
  const backend = await startBackend({ port: 0 });
  const ask = (userId: string, query: string) => askAs(backend, userId, query);
  const { db } = backend;
  const staff = db.of("staffs").find(({ userId }) => userId === "2");
  const task = db.of("examTasks").find(({ name }) => name === "安全生产月考");
  const exam = db
    .of("requiredExams")
    .find(({ staffId, taskId }) => staffId === staff?.id && taskId === task?.id);
  const paper = `{ getCollegeRequiredExamTask(id: "${exam?.id}") { questions { question { choiceAnswers } } } }`;
  const rightAnswer = async () =>
    (await ask("2", paper)).data.getCollegeRequiredExamTask.questions[0].question.choiceAnswers;

  expect(await rightAnswer()).toBeNull();
  // An exam can't be handed in before it is entered, so this has to come first.
  await ask("2", `mutation { collegeRequiredExamTaskStart(id: "${exam?.id}") { task { id } } }`);
  await ask("2", `mutation { collegeRequiredExamTaskCommit(id: "${exam?.id}") { id } }`);
  expect(await rightAnswer()).toEqual(["A"]);
  // The exam belongs to user 2, so even after the hand-in another user is refused.
  expect((await ask("1", paper)).errors[0].extensions.code).toBe("NO_PERMISSION");
  await backend.close();
});
