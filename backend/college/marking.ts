/*
 * Turns the answers of one paper into a score and a status. mark walks the exam's questions, looks
 * up each question and its answer, and shareOf says which part of the points the answer earns. A
 * null share keeps the whole paper at "Marking".
 */
import type { AnswerRow, ExamRow, ExamStatus, QuestionRow } from "./records";

const parts = (answer: string) => answer.split(",").filter(Boolean);

/** The share of its points that an answer earns; null for what a person has to read. */
function shareOf(question: QuestionRow, answer: string): number | null {
  // This comes before the switch so that an empty short answer earns 0 at once and doesn't hold
  // the paper up for a reader.
  if (answer === "") return 0;
  switch (question.type) {
    case "SingleChoice":
      return question.choiceAnswers?.[0] === answer ? 1 : 0;
    case "MultiChoice": {
      const chosen = parts(answer);
      const right = question.choiceAnswers ?? [];
      // One wrong key costs everything. With A, B and C right, "A,B,C" earns 1, "A,B" earns 0.5
      // and "A,D" earns 0.
      if (chosen.some((key) => !right.includes(key))) return 0;
      return chosen.length === right.length ? 1 : 0.5;
    }
    case "Judgment":
      return String(question.judgeAnswer) === answer ? 1 : 0;
    case "Blank": {
      // Empty entries stay here, unlike in parts, because answers are compared by place: ",14"
      // against 7 and 14 still hits the second gap and earns 0.5.
      const given = answer.split(",");
      const right = question.blankAnswers ?? [];
      const hits = right.filter((text, at) => given[at]?.trim() === text);
      return right.length === 0 ? 0 : hits.length / right.length;
    }
    default:
      return null;
  }
}

interface Marked {
  status: ExamStatus;
  score: number;
  answers: AnswerRow[];
}

/** Marks a paper; with an answer that a person has to read it waits for them. */
export function mark(
  exam: Pick<ExamRow, "questions" | "passScore">,
  answers: readonly AnswerRow[],
  questionOf: (id: string) => QuestionRow | undefined,
): Marked {
  let isOpen = false;
  const marked = exam.questions.flatMap(({ number, questionId, score }) => {
    const question = questionOf(questionId);
    const answer = answers.find((entry) => entry.number === number);
    if (!question || !answer) return [];
    const share = shareOf(question, answer.result);
    if (share === null) isOpen = true;
    // Rounded to one decimal: half of 12.5 points is 6.25 and counts as 6.3. An unread answer
    // counts as 0 for now.
    const earned = Math.round((share ?? 0) * score * 10) / 10;
    return [{ ...answer, score: earned, isMarked: share !== null, isRight: share === 1 }];
  });
  const score = marked.reduce((total, entry) => total + entry.score, 0);
  // An open answer outweighs the score, so a paper already above passScore still waits.
  const status = isOpen ? "Marking" : score >= exam.passScore ? "Pass" : "NotPass";
  return { status, score, answers: marked };
}
