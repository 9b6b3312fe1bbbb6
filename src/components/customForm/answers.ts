import {
  type FileInfo,
  isStored,
  toFileInfo,
  type UploadItem,
} from "@/components/media/uploadItem";
import { itemsOf } from "@/core/data/graphql";
import { parseJson } from "@/core/utils/json";

type Text = string | null | undefined;

export interface Ref {
  id: string;
  name: string;
}

/** What an input is answered with; its kind says which of the fields counts. */
export interface Answer {
  text: string;
  choices: readonly string[];
  refs: readonly Ref[];
  files: readonly UploadItem[];
}

export const noAnswer: Answer = { text: "", choices: [], refs: [], files: [] };

const lists: Record<string, "choices" | "refs" | "files" | undefined> = {
  MultiSelect: "choices",
  StaffSelect: "refs",
  ReportStaff: "refs",
  DepartSelect: "refs",
  ProjectSelect: "refs",
  Picture: "files",
  File: "files",
};

export const isList = (inputType: Text) => lists[inputType ?? ""] !== undefined;

export const toRefs = (list: readonly { id?: Text; name?: Text }[]): Ref[] =>
  list.flatMap(({ id, name }) => (id ? { id, name: name ?? "" } : []));

type KeptFile = UploadItem & { name?: Text };

/** Pictures may come as their addresses alone. */
function toFile(file: string | KeptFile, inputType: Text): UploadItem {
  const { name, ...item }: KeptFile = typeof file === "string" ? { uri: file } : file;
  return {
    ...item,
    fileType: inputType === "Picture" ? "Pic" : item.fileType,
    fileName: item.fileName ?? name ?? "",
    uri: item.uri || item.url,
  };
}

/** Reads what the back end keeps: a text, into which lists are written as JSON. */
export function readAnswer(inputType: Text, value: unknown): Answer {
  const field = lists[inputType ?? ""];
  if (!field) return { ...noAnswer, text: String(value ?? "") };
  const list = typeof value === "string" ? parseJson(value) : value;
  const isRead = Array.isArray(list);
  const items = isRead ? itemsOf(list) : [];
  switch (field) {
    case "choices":
      // An input that takes several choices now may have taken one before.
      return { ...noAnswer, choices: (isRead || !value ? items : [value]).map(String) };
    case "refs":
      return { ...noAnswer, refs: toRefs(items) };
    case "files":
      return { ...noAnswer, files: items.map((file) => toFile(file, inputType)) };
  }
}

/** What is kept of a list's items, where one back end differs from another. */
interface Formats {
  picture: (file: FileInfo) => object;
  file: (file: FileInfo) => object;
  department: (department: Ref) => unknown;
}

/** The other way round; a file counts once it is stored. */
export function writeAnswer(inputType: Text, answer: Answer, formats: Formats): string {
  const { text, choices, refs, files } = answer;
  switch (lists[inputType ?? ""]) {
    case "choices":
      return JSON.stringify(choices);
    case "refs":
      return JSON.stringify(inputType === "DepartSelect" ? refs.map(formats.department) : refs);
    case "files": {
      const format = inputType === "Picture" ? formats.picture : formats.file;
      return JSON.stringify(toFileInfo(files.filter(isStored)).map(format));
    }
    default:
      return text;
  }
}

type Kept = readonly ({ inputType?: Text; value?: Text } | null)[] | null | undefined;

/** Whether two forms are filled in alike; files may come back written and signed in another way. */
export function saysSame(one: Kept, other: Kept): boolean {
  const words = (form: Kept) =>
    itemsOf(form).map(({ inputType, value }) => {
      const { files } = readAnswer(inputType, value);
      return files.length > 0 ? files.map(({ uri }) => uri?.split("?")[0]) : value;
    });
  return JSON.stringify(words(one)) === JSON.stringify(words(other));
}

export const isBlank = ({ text, choices, refs, files }: Answer) =>
  text === "" && choices.length + refs.length + files.length === 0;

/** What the user reads for it, files aside. */
export const answerText = ({ text, choices, refs }: Answer, between: string) =>
  text || [...choices, ...refs.map(({ name }) => name)].join(between);
