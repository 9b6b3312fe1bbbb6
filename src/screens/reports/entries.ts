import {
  type Answer,
  isBlank,
  isList,
  readAnswer,
  writeAnswer,
} from "@/components/customForm/answers";
import { parseJson } from "@/core/utils/json";

type Text = string | null;

/** One value of a report as the back end keeps it. */
export interface SheetEntry {
  title: Text;
  value: Text;
  inputType: Text;
}

export interface ReportEntry extends Omit<SheetEntry, "value"> {
  answer: Answer;
  /** What the app can't read goes back as it came, until the user changes it. */
  unread?: Text;
}

/** Whether a value says more than was made of it. */
function isUnread(inputType: Text, value: Text, { choices, refs, files }: Answer) {
  if (!isList(inputType) || !value) return false;
  const list = parseJson(value);
  const count = choices.length + refs.length + files.length;
  return Array.isArray(list) ? list.length !== count : count === 0;
}

export function readEntry({ title, inputType, value }: SheetEntry): ReportEntry {
  const answer = readAnswer(inputType, value);
  return { title, inputType, answer, ...(isUnread(inputType, value, answer) && { unread: value }) };
}

export const isFilled = (entry?: ReportEntry) =>
  entry !== undefined && (Boolean(entry.unread) || !isBlank(entry.answer));

export const toSheetEntry = ({ title, inputType, answer, unread }: ReportEntry): SheetEntry => ({
  title,
  value:
    unread ??
    writeAnswer(inputType, answer, {
      picture: (file) => file,
      file: ({ fileName, uri, fileType }) => ({ fileName, uri, fileType }),
      department: (department) => department,
    }),
  inputType,
});
