/*
 * Tests the keeper of exam answers against a store with three mocked calls, while fake timers
 * drive its pauses and retries. The keeper is one shared instance, so its shelf would carry over
 * from test to test without the hooks. Advancing by 1000 ms gets past the pause of 800 ms after an
 * answer, and 20,000 ms past the 15 seconds before a retry.
 */
import { ErrorCode } from "@/core/config/ErrorCode";
import appStore from "@/core/session/AppStore";
import { keyValueStore } from "@/platform/keyValueStore";
import answerKeeper from "./AnswerKeeper";
import examStore from "./ExamStore";

/**
 * The keeper counts this code among the failures that may pass, so `sendAll` plans another try
 * after it.
 */
const offline = { code: ErrorCode.ConnectWrong, message: "" };
const answer = (number: number, result: string) => ({
  number,
  questionType: "SingleChoice",
  result,
});
/** What the back end holds, written by whatever device. */
const there = (...answers: ReturnType<typeof answer>[]) => ({
  isHandedIn: false,
  duration: 20,
  questions: [1, 2, 3].map((number) => ({ number, question: { type: "SingleChoice" } })),
  answers,
});

const read = jest.spyOn(examStore, "getProgress");
const save = jest.spyOn(examStore, "collegeRequiredExamTaskResultSave");
const commit = jest.spyOn(examStore, "collegeRequiredExamTaskCommit");
/**
 * An emptied shelf removes its key from the device, which reads as `{}` here.
 */
const stored = async () => JSON.parse((await keyValueStore.read("exam-answers-7")) ?? "{}");

beforeEach(async () => {
  jest.useFakeTimers();
  read.mockReset().mockResolvedValue(there());
  save.mockReset().mockResolvedValue({ collegeRequiredExamTaskResultSave: null });
  commit.mockReset().mockResolvedValue({ collegeRequiredExamTaskCommit: null });
  appStore.setUser({ userId: "7" });
  // Opens the shelf of user 7, which `keep` doesn't do itself: without this the first answers
  // would be written under another key.
  await answerKeeper.keptOf("1");
});
afterEach(async () => {
  // Sends what a test left behind while its mocks still stand, so the next one starts with an
  // empty shelf.
  await answerKeeper.sendAll();
  jest.useRealTimers();
});

test("answers stay on the device until they arrive, and replace none given elsewhere", async () => {
  read.mockRejectedValueOnce(offline);
  answerKeeper.keep("1", answer(2, "A"), 9);
  await jest.advanceTimersByTimeAsync(1000);
  expect((await stored())["1"].answers[0].result).toBe("A");
  expect(answerKeeper.troubles.has("1")).toBe(true);

  read.mockResolvedValue({ ...there(answer(1, "B"), answer(2, "C")), duration: 4 });
  await jest.advanceTimersByTimeAsync(20_000);
  // The first try failed before it could save, hence a single call. The clock is the smaller of 9
  // and 4 minutes, the kept "A" wins over "C", "B" is taken over, and question 3 goes out empty.
  expect(save.mock.calls).toEqual([["1", 4, [answer(1, "B"), answer(2, "A"), answer(3, "")]]]);
  expect(await stored()).toEqual({});
  expect(answerKeeper.troubles.has("1")).toBe(false);
});

test("an answer that has arrived doesn't go out again over a newer one", async () => {
  let arrive: (answer: { collegeRequiredExamTaskResultSave: null }) => void = () => {};
  // Holds the first save open, so that the second answer comes in while the request is still
  // running.
  save.mockReturnValueOnce(new Promise((resolve) => (arrive = resolve)));
  answerKeeper.keep("1", answer(1, "A"), 9);
  await jest.advanceTimersByTimeAsync(1000);
  answerKeeper.keep("1", answer(2, "B"), 9);
  // Once the save arrives the keeper goes round again for answer 2; this failure stops that round
  // and leaves answer 2 for the retry.
  read.mockRejectedValueOnce(offline);
  arrive({ collegeRequiredExamTaskResultSave: null });
  await jest.advanceTimersByTimeAsync(10);

  read.mockResolvedValue(there(answer(1, "C")));
  await jest.advanceTimersByTimeAsync(20_000);
  // Answer 1 was forgotten on arrival, so the "C" given elsewhere stands, while "B" still goes
  // out.
  expect(save.mock.calls.at(-1)?.[2]).toEqual([answer(1, "C"), answer(2, "B"), answer(3, "")]);
});

test("an exam that can't be handed in goes on, unless its time runs out meanwhile", async () => {
  commit.mockRejectedValueOnce(offline);
  await expect(answerKeeper.handIn("1", 1)).rejects.toEqual(offline);
  await jest.advanceTimersByTimeAsync(20_000);
  // The retry saves the answers but doesn't commit: the wish to hand in ended with the failed
  // call, and the exam isn't due.
  expect(commit).toHaveBeenCalledTimes(1);

  let fail: (failure: unknown) => void = () => {};
  save.mockReturnValueOnce(new Promise((_, reject) => (fail = reject)));
  const pressed = answerKeeper.handIn("1", 0);
  await jest.advanceTimersByTimeAsync(0);
  // Joins the request that is already running, so both promises fail with it. The exam is marked
  // as due all the same, which makes the next retry commit.
  const ended = answerKeeper.endTime("1");
  fail(offline);
  await expect(pressed).rejects.toEqual(offline);
  await expect(ended).rejects.toEqual(offline);
  expect(answerKeeper.isDue("1")).toBe(true);

  await jest.advanceTimersByTimeAsync(20_000);
  expect(commit).toHaveBeenCalledTimes(2);
  expect(answerKeeper.isDue("1")).toBe(false);
});

test("what is left of an exam that was handed in already is dropped", async () => {
  read.mockResolvedValue({ ...there(), isHandedIn: true });
  answerKeeper.keep("1", answer(1, "A"), 9);
  await jest.advanceTimersByTimeAsync(1000);
  expect(answerKeeper.troubles.get("1")).toBe("该考试已交卷");
  expect(await stored()).toEqual({});

  // Handing in is what was asked for this time, so finding it done already is no error, and
  // nothing is saved.
  await answerKeeper.handIn("1", 9);
  expect(save).not.toHaveBeenCalled();
});
