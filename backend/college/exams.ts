/*
 * Runs the exams that staff have to take: listing them, entering, saving answers and handing in.
 * Each person's row starts as NotFinish, gets a startedAt on entering, and leaves that status by
 * being marked or by being absent. No timer does this; rows are settled when somebody reads them,
 * so the resolvers go through settle before they trust a status. Right answers are held back until
 * the row has left NotFinish.
 */
import type { AreaPart, Context } from "../core/area";
import { pageOf } from "../core/collection";
import type { Database } from "../core/database";
import { notAllowed, notFound, Refusal } from "../core/errors";
import { localTime } from "../core/localTime";
import { mark } from "./marking";
import type { AnswerRow, ExamRow, QuestionRow, RequiredExamRow } from "./records";
import { mustBeOwn } from "./staff";

const MINUTE = 60_000;

/**
 * With the "T" and no zone the text is read as local time.
 */
const timeOf = (text: string) => new Date(text.replace(" ", "T")).getTime();

const examOf = (db: Database, { taskId }: RequiredExamRow) => {
  const exam = db.of("examTasks").get(taskId);
  if (!exam) throw notFound("考试");
  return exam;
};

function handIn(db: Database, row: RequiredExamRow) {
  const questionOf = (id: string) => db.of("collegeQuestions").get(id);
  // The marks are written over the row itself, and with them the status that ends the exam.
  return Object.assign(row, mark(examOf(db, row), row.answers, questionOf));
}

/**
 * Who never came is absent. What somebody entered in time and never handed in counts as it was
 * saved, once the last minute that they could have had is over.
 */
function settle(db: Database, row: RequiredExamRow): RequiredExamRow {
  const exam = examOf(db, row);
  const end = timeOf(exam.endTime);
  // A row that is already finished is never settled again, and nothing happens up to the end time
  // itself.
  if (row.status !== "NotFinish" || Date.now() <= end) return row;
  if (!row.startedAt) return Object.assign(row, { status: "Absent" });
  // Somebody may enter just before the end and still have the full duration. With an end at 10:00
  // and 60 minutes, a started row stays open until 11:00 and is marked from its saved answers at
  // the first reading after that.
  return Date.now() > end + exam.duration * MINUTE ? handIn(db, row) : row;
}

function requiredOf(id: string, context: Context): RequiredExamRow {
  const row = context.db.of("requiredExams").get(id);
  if (!row) throw notFound("考试");
  mustBeOwn(row.staffId, context);
  // Settled before it is returned, so the mutations below test a status that is up to date.
  return settle(context.db, row);
}

/** The right answers stay here while the exam can still be written. */
const whenHandedIn =
  (field: keyof QuestionRow) =>
  ({ isHandedIn, ...question }: QuestionRow & { isHandedIn?: boolean }): unknown =>
    isHandedIn ? (question[field as keyof typeof question] ?? null) : null;

export const examPart: AreaPart = {
  query: {
    getCollegeRequiredExamTasks: (query, context) => {
      const { staffId, status, name, startDate, endDate, pageable } = query;
      mustBeOwn(staffId, context);
      const { db } = context;
      // Rows are settled before the status filter; otherwise an exam that ended since the last
      // reading would still be listed as NotFinish.
      const found = db
        .of("requiredExams")
        .filter((row) => row.staffId === staffId)
        .map((row) => settle(db, row))
        .filter((row) => !status || row.status === status)
        .filter((row) => {
          // Keeps exams whose days overlap the asked range: one from 1 to 3 May is found for 3 to
          // 10 May. Only the day, the first ten characters, is compared.
          const exam = examOf(db, row);
          return (
            (!name || exam.name.includes(name)) &&
            (!startDate || exam.endTime.slice(0, 10) >= startDate) &&
            (!endDate || exam.startTime.slice(0, 10) <= endDate)
          );
        });
      return pageOf(found, pageable);
    },
    getCollegeExamTask: ({ id }, context) => {
      const own = context.db
        .of("requiredExams")
        .filter(({ taskId }) => taskId === id)
        .find(({ staffId }) => context.db.of("staffs").get(staffId)?.userId === context.userId);
      // An unknown exam and one the caller needn't take get the same refusal.
      if (!own) throw notAllowed();
      return examOf(context.db, own);
    },
    getCollegeRequiredExamTask: ({ id }, context) => requiredOf(id, context),
  },

  mutation: {
    collegeRequiredExamTaskStart: ({ id }, context) => {
      const row = requiredOf(id, context);
      if (row.status !== "NotFinish") throw new Refusal("EXAM_OVER", "该考试已结束");
      const now = localTime(Date.now());
      // Compared as text, which works only while both times are written in the same year-first
      // form.
      if (now < examOf(context.db, row).startTime) throw new Refusal("EXAM_EARLY", "考试未开始");
      // Entering again keeps the first time.
      row.startedAt ||= now;
      return row;
    },
    // The remaining duration can only shrink: with 30 left, sending 40 keeps 30, sending 20 gives
    // 20, and sending -5 gives 0.
    collegeRequiredExamTaskResultSave: ({ id, duration, results }, context) => {
      const row = requiredOf(id, context);
      if (row.status !== "NotFinish") throw new Refusal("EXAM_OVER", "该考试已交卷");
      if (!row.startedAt) throw new Refusal("EXAM_NOT_ENTERED", "请先进入考试");
      // Each save replaces all earlier answers, so the caller has to send the full set.
      row.answers = (results ?? []).map(({ number, questionType, result }: AnswerRow) => ({
        number,
        questionType,
        result: result ?? "",
      }));
      // Nobody gains time by what they send.
      row.duration = Math.max(0, Math.min(row.duration, duration ?? row.duration));
      return row;
    },
    collegeRequiredExamTaskCommit: ({ id }, context) => {
      const row = requiredOf(id, context);
      // Who was absent never started, and is refused here too.
      if (!row.startedAt) throw new Refusal("EXAM_NOT_ENTERED", "请先进入考试");
      // A second hand-in returns the row as it was marked, without marking it again.
      return row.status === "NotFinish" ? handIn(context.db, row) : row;
    },
  },

  types: {
    CollegeExamTask: {
      isPublish: () => true,
    },
    CollegeRequiredExamTask: {
      task: (row: RequiredExamRow, _, { db }) => examOf(db, row),
      // A question alone doesn't know whose exam it is in, so the row's state goes along as
      // isHandedIn for the answer fields below to read.
      questions: (row: RequiredExamRow, _, { db }) =>
        examOf(db, row).questions.map(({ questionId, ...place }: ExamRow["questions"][number]) => ({
          ...place,
          question: {
            ...db.of("collegeQuestions").get(questionId),
            isHandedIn: row.status !== "NotFinish",
          },
        })),
      result: ({ status, score, answers }: RequiredExamRow) => ({
        status,
        score,
        results: answers,
      }),
    },
    CollegeQuestion: {
      judgeAnswer: whenHandedIn("judgeAnswer"),
      choiceAnswers: whenHandedIn("choiceAnswers"),
      blankAnswers: whenHandedIn("blankAnswers"),
      shortAnswer: whenHandedIn("shortAnswer"),
      answerAnalysis: whenHandedIn("answerAnalysis"),
    },
  },
};
