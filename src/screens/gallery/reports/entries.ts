/*
 * Turns a stored report value into an entry that holds a parsed answer, and back again. The title
 * passes through unchanged, while the input type also steers the parsing and writing.
 */
import { type Answer, readAnswer, writeAnswer } from "@/components/customForm/answers";

type Text = string | null;

/** One value of a report as the back end keeps it. */
export interface SheetEntry {
  title: Text;
  value: Text;
  inputType: Text;
}

export interface ReportEntry extends Omit<SheetEntry, "value"> {
  answer: Answer;
}

export const readEntry = ({ title, inputType, value }: SheetEntry): ReportEntry => ({
  title,
  inputType,
  answer: readAnswer(inputType, value),
});

export const toSheetEntry = ({ title, inputType, answer }: ReportEntry): SheetEntry => ({
  title,
  value: writeAnswer(inputType, answer, {
    picture: (file) => file,
    // A file is cut down to these three fields; anything else it carries isn't sent.
    file: ({ fileName, uri, fileType }) => ({ fileName, uri, fileType }),
    department: (department) => department,
  }),
  inputType,
});
