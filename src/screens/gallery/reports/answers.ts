import { toFileInfo, type UploadItem } from "@/components/media/uploadItem";
import { parseJson } from "@/core/utils/json";

type Text = string | null;

/** One value of a report as the back end keeps it; lists are written into it as JSON. */
export interface SheetEntry {
  title: Text;
  value: Text;
  inputType: Text;
}

export interface Named {
  id: string;
  name: string;
}

/** The answer to one input of a report; the input's type says which of the fields counts. */
export interface Answer {
  title: string;
  inputType: string;
  text: string;
  choices: readonly string[];
  named: readonly Named[];
  files: readonly UploadItem[];
}

const fields: Record<string, "choices" | "named" | "files" | undefined> = {
  MultiSelect: "choices",
  ProjectSelect: "named",
  StaffSelect: "named",
  ReportStaff: "named",
  DepartSelect: "named",
  Picture: "files",
  File: "files",
};

export const newAnswer = (title: Text, inputType: Text): Answer => ({
  title: title ?? "",
  inputType: inputType ?? "",
  text: "",
  choices: [],
  named: [],
  files: [],
});

/** Pictures come back as their addresses alone. */
const toFile = (file: string | { name?: string; uri?: string; fileType?: string }): UploadItem =>
  typeof file === "string"
    ? { fileType: "Pic", fileName: "", uri: file }
    : { ...file, fileName: file.name };

/** A list that can't be read starts empty. */
export function readAnswer({ title, value, inputType }: SheetEntry): Answer {
  const answer = newAnswer(title, inputType);
  const field = fields[answer.inputType];
  if (!field) return { ...answer, text: value ?? "" };
  const list: unknown = parseJson(value);
  if (!Array.isArray(list)) return answer;
  return { ...answer, [field]: field === "files" ? list.map(toFile) : list };
}

function wireValue(answer: Answer): string {
  switch (fields[answer.inputType]) {
    case "choices":
      return JSON.stringify(answer.choices);
    case "named":
      return JSON.stringify(answer.named.map(({ id, name }) => ({ id, name })));
    case "files":
      return JSON.stringify(toFileInfo(answer.files));
    default:
      return answer.text;
  }
}

export const toSheetEntry = (answer: Answer) => ({
  title: answer.title,
  value: wireValue(answer),
  inputType: answer.inputType,
});

export const isBlank = (answer?: Answer) => !answer || ["", "[]"].includes(wireValue(answer));

/** What the user reads for it, files aside. */
export function answerText(answer: Answer): string {
  const list = answer.named.map(({ name }) => name);
  return [answer.text, ...answer.choices, ...list].filter(Boolean).join("、");
}
