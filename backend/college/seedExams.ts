/*
 * Seeds the question bank, the exams and one paper for each person with an account. Each sketch
 * becomes an exam whose questions are taken by place from the bank. Where wrongEvery is set,
 * answers are made up and run through mark, so seeded scores and statuses obey the same rules as
 * real marking. The questions have to be inserted first, since exams refer to their ids and mark
 * looks them up.
 */
import type { Database } from "../core/database";
import { inDays } from "../core/days";
import { mark } from "./marking";
import { questionBank } from "./questions";
import type { QuestionRow, RequiredExamRow } from "./records";

interface Sketch {
  name: string;
  /** Days from today. */
  from: number;
  to: number;
  minutes: number;
  /** Places in the question bank. */
  questions: number[];
  /** Every which answer was wrong; none for an exam that nobody wrote. */
  wrongEvery?: number;
}

/**
 * Leaves out place 10, the short answer, so papers made from this list never wait for a reader.
 */
const everyChoice = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9];

/**
 * With wrongEvery 5, questions 5 and 10 fail and the paper passes with 80; with 2, it ends at 50
 * and fails. With 9 on four questions none is wrong, but the short answer leaves the paper at
 * "Marking" with 75.
 */
const sketches: Sketch[] = [
  {
    name: "新员工入职考试",
    from: -90,
    to: -83,
    minutes: 30,
    questions: everyChoice,
    wrongEvery: 5,
  },
  {
    name: "危大工程专项考试",
    from: -60,
    to: -53,
    minutes: 30,
    questions: everyChoice,
    wrongEvery: 2,
  },
  { name: "继续教育结业考试", from: -30, to: -25, minutes: 60, questions: everyChoice },
  { name: "旁站工作考核", from: -4, to: 3, minutes: 30, questions: [0, 1, 8, 10], wrongEvery: 9 },
  { name: "混凝土工程质量考试", from: 3, to: 10, minutes: 45, questions: everyChoice },
  { name: "监理基础知识测试", from: -2, to: 12, minutes: 20, questions: [1, 4, 6, 8, 10] },
  { name: "安全生产月考", from: -5, to: 9, minutes: 30, questions: everyChoice },
];

const remark =
  "1. 请在规定时间内独立完成。\n2. 每次作答后答案会自动保存，中途退出可以继续。\n3. 时间结束后系统自动交卷。";

/**
 * Writes the answer in the form shareOf reads: keys or blanks joined by commas, as in "A,B,C" or
 * "7,14", and a judgment as "true" or "false".
 */
function rightAnswer(question: QuestionRow): string {
  const { judgeAnswer, choiceAnswers, blankAnswers, shortAnswer } = question;
  return (choiceAnswers ?? blankAnswers)?.join() ?? shortAnswer ?? String(judgeAnswer);
}

/** What somebody might write who doesn't know. */
const wrongAnswers: Record<string, string> = {
  SingleChoice: "D",
  MultiChoice: "A,D",
  Judgment: "",
  Blank: "3",
  ShortAnswer: "不清楚",
};

/** Exams ahead, open, missed, marked and waiting to be marked, for everybody with an account. */
export function seedExams(db: Database) {
  // The inserted rows keep the bank's order, so the places in the sketches still fit.
  const bank = questionBank.map((question) => db.of("collegeQuestions").insert(question));
  const staffs = db.of("staffs").filter(({ userId }) => userId !== "");

  for (const { name, from, to, minutes, questions, wrongEvery } of sketches) {
    const chosen = questions.flatMap((place) => bank[place] ?? []);
    // The 100 points are shared equally: ten questions give 10 each, four give 25.
    const score = 100 / chosen.length;
    const exam = db.of("examTasks").insert({
      name,
      remark,
      createdBy: "培训中心",
      startTime: `${inDays(from)} 08:00:00`,
      endTime: `${inDays(to)} 18:00:00`,
      totalScore: 100,
      passScore: 60,
      duration: minutes,
      questions: chosen.map(({ id }, at) => ({ number: at + 1, questionId: id, score })),
    });
    for (const { id: staffId } of staffs) {
      const row: Omit<RequiredExamRow, "id"> = {
        staffId,
        taskId: exam.id,
        duration: minutes,
        startedAt: "",
        status: "NotFinish",
        score: 0,
        answers: [],
      };
      // Without wrongEvery the row stays untouched at "NotFinish", whether the exam is past, open
      // or still ahead.
      if (wrongEvery) {
        const answers = chosen.map((question, at) => ({
          number: at + 1,
          questionType: question.type,
          result:
            (at + 1) % wrongEvery === 0
              ? (wrongAnswers[question.type] ?? "")
              : rightAnswer(question),
        }));
        Object.assign(row, { startedAt: `${inDays(from)} 09:00:00`, duration: 0 });
        // Overwrites status, score and answers of the blank row with the marked ones.
        Object.assign(
          row,
          mark(exam, answers, (id) => db.of("collegeQuestions").get(id)),
        );
      }
      db.of("requiredExams").insert(row);
    }
  }
}
