/** The answer to one question, as text: "B"; "C,A"; "true"; "first blank,second blank". */
export interface Answer {
  number: number;
  questionType: string;
  result: string;
}

export const BLANK = "%##%";

/** How many blanks a question's text has. */
export const countBlanks = (name: string) => name.split(BLANK).length - 1;

/** The keys of a multiple choice, in the order in which they were chosen. */
export const keysOf = (answer: string) => answer.split(",").filter(Boolean);

export function toggleKey(answer: string, key: string): string {
  const keys = keysOf(answer);
  return (keys.includes(key) ? keys.filter((other) => other !== key) : [...keys, key]).join();
}

export const blanksOf = (answer: string) => (answer === "" ? [] : answer.split(","));

/**
 * Fills in one blank. A comma parts the blanks, so one that is typed is kept as the Chinese comma;
 * blanks behind the last one filled in leave nothing behind.
 */
export function withBlank(answer: string, at: number, text: string): string {
  const blanks = blanksOf(answer);
  while (blanks.length <= at) blanks.push("");
  blanks[at] = text.replaceAll(",", "，");
  while (blanks.at(-1) === "") blanks.pop();
  return blanks.join();
}

/** Whether nothing of a question is left open; `name` is the question's text. */
export function isComplete({ questionType, result }: Answer, name: string): boolean {
  if (questionType !== "Blank") return result.trim() !== "";
  const blanks = blanksOf(result);
  return Array.from({ length: countBlanks(name) }, (_, at) => blanks[at]?.trim()).every(Boolean);
}

interface Saved {
  number: number | null;
  result: string | null;
}

/** One answer for each question, in the paper's order, with what of them is known. */
export function answersOf(
  questions: readonly { number: number | null; question: { type: string | null } | null }[],
  saved: readonly (Saved | null)[],
): Answer[] {
  return questions.map(({ number, question }) => ({
    number: number ?? 0,
    questionType: question?.type ?? "",
    result: saved.find((entry) => entry?.number === number)?.result ?? "",
  }));
}
