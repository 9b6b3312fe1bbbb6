/*
 * Tests how an exam session opens: where its clock comes from, and which of two overlapping
 * openings counts. The keeper is mocked to hold nothing, so the answers and the time come from the
 * paper alone.
 */
import answerKeeper from "./AnswerKeeper";
import { ExamSession } from "./ExamSession";
import examStore from "./ExamStore";

const paper = {
  duration: null,
  task: { duration: 20 },
  questions: [{ number: 1, question: { type: "ShortAnswer", name: "", choices: [] } }],
  result: { results: [] },
};

beforeEach(() => {
  jest.spyOn(answerKeeper, "keptOf").mockResolvedValue(undefined);
  jest.spyOn(answerKeeper, "keep").mockReturnValue();
  jest
    .spyOn(examStore, "collegeRequiredExamTaskStart")
    .mockResolvedValue({ collegeRequiredExamTaskStart: null });
});

test("an exam without a clock of its own has its whole time", async () => {
  const load = jest.spyOn(examStore, "getCollegeRequiredExamTask").mockResolvedValue(paper);
  const exam = new ExamSession("1");
  await exam.open();
  expect(exam.endsAt - Date.now()).toBeGreaterThan(19 * 60_000);
  // Only a missing duration falls back to the task's 20 minutes; 0 is a real value and ends the
  // exam at once.
  load.mockResolvedValue({ ...paper, duration: 0 });
  await exam.open();
  expect(exam.endsAt).toBeLessThanOrEqual(Date.now());
});

test("a request that was given up doesn't put back old answers when it arrives at last", async () => {
  let arrive: (answer: typeof paper) => void = () => {};
  jest
    .spyOn(examStore, "getCollegeRequiredExamTask")
    .mockReturnValueOnce(new Promise((resolve) => (arrive = resolve)))
    .mockResolvedValueOnce(paper);

  const exam = new ExamSession("1");
  // Hangs on its paper while the second opening gets through. When it arrives, its number 1 no
  // longer matches the session's 2, so it changes nothing.
  const first = exam.open();
  await exam.open();
  exam.write("核对配合比");
  arrive(paper);
  await first;
  expect(exam.answer?.result).toBe("核对配合比");
});
