import answerKeeper from "./AnswerKeeper";
import { ExamSession } from "./ExamSession";
import examStore from "./ExamStore";

const paper = {
  id: "1",
  duration: 20,
  questions: [{ number: 1, question: { type: "ShortAnswer", name: "", choices: [] } }],
  result: { results: [] },
};

test("a request that was given up doesn't put back old answers when it arrives at last", async () => {
  jest.spyOn(answerKeeper, "keptOf").mockResolvedValue(undefined);
  jest.spyOn(answerKeeper, "keep").mockReturnValue();
  jest
    .spyOn(examStore, "collegeRequiredExamTaskStart")
    .mockResolvedValue({ collegeRequiredExamTaskStart: null });
  let arrive: (answer: typeof paper) => void = () => {};
  jest
    .spyOn(examStore, "getCollegeRequiredExamTask")
    .mockReturnValueOnce(new Promise((resolve) => (arrive = resolve)))
    .mockResolvedValueOnce(paper);

  const exam = new ExamSession("1");
  const first = exam.open();
  await exam.open();
  exam.write("核对配合比");
  arrive(paper);
  await first;
  expect(exam.answer?.result).toBe("核对配合比");
});
