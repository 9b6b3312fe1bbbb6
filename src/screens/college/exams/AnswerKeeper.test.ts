import { ErrorCode } from "@/core/config/ErrorCode";
import appStore from "@/core/session/AppStore";
import { keyValueStore } from "@/platform/keyValueStore";
import answerKeeper from "./AnswerKeeper";
import examStore from "./ExamStore";

const offline = { code: ErrorCode.ConnectWrong, message: "" };
const written = (result: string) => ({
  answers: [{ number: 1, questionType: "SingleChoice", result }],
  minutes: 9,
  isOver: false,
  keptAt: Date.now(),
});

const save = jest.spyOn(examStore, "collegeRequiredExamTaskResultSave");
const commit = jest.spyOn(examStore, "collegeRequiredExamTaskCommit");
const isHandedIn = jest.spyOn(examStore, "isHandedIn");
const stored = async () => JSON.parse((await keyValueStore.read("exam-answers-7")) ?? "{}");

beforeEach(async () => {
  jest.useFakeTimers();
  isHandedIn.mockReset().mockResolvedValue(false);
  save.mockReset().mockResolvedValue({ collegeRequiredExamTaskResultSave: null });
  commit.mockReset().mockResolvedValue({ collegeRequiredExamTaskCommit: null });
  appStore.setUser({ userId: "7" });
  await answerKeeper.keptOf("1");
});
afterEach(async () => {
  await answerKeeper.sendAll();
  jest.useRealTimers();
});

test("answers stay on the device until they have arrived", async () => {
  save.mockRejectedValueOnce(offline);
  answerKeeper.keep("1", written("A"));
  await jest.advanceTimersByTimeAsync(1000);
  expect((await stored())["1"].answers[0].result).toBe("A");
  expect(answerKeeper.troubles.has("1")).toBe(true);

  await jest.advanceTimersByTimeAsync(20_000);
  expect(save).toHaveBeenCalledTimes(2);
  expect(await stored()).toEqual({});
  expect(answerKeeper.troubles.has("1")).toBe(false);
});

test("an exam that can't be handed in goes on, unless its time is over", async () => {
  commit.mockRejectedValueOnce(offline);
  await expect(answerKeeper.handIn("1", written("A"))).rejects.toEqual(offline);
  await jest.advanceTimersByTimeAsync(20_000);
  expect(commit).toHaveBeenCalledTimes(1);

  commit.mockRejectedValueOnce(offline);
  await expect(answerKeeper.handIn("1", { ...written("A"), isOver: true })).rejects.toEqual(
    offline,
  );
  await jest.advanceTimersByTimeAsync(20_000);
  expect(commit).toHaveBeenCalledTimes(3);
});

test("handing in again what has arrived already is no failure", async () => {
  save.mockRejectedValue({ code: "EXAM_OVER", message: "该考试已交卷" });
  isHandedIn.mockResolvedValueOnce(true);
  await answerKeeper.handIn("1", written("A"));
  expect(await stored()).toEqual({});
});
