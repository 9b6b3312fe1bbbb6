import { isStored, type UploadItem } from "@/components/media/uploadItem";

type Text = string | null;

export interface Ref {
  id: string;
  name: string;
}

/** What has been filled into an input; its kind says which of the fields counts. */
export interface Filled {
  text: string;
  choices: readonly string[];
  refs: readonly Ref[];
  files: readonly UploadItem[];
}

export const nothing: Filled = { text: "", choices: [], refs: [], files: [] };

const fields: Record<string, keyof Filled | undefined> = {
  MultiSelect: "choices",
  StaffSelect: "refs",
  ProjectSelect: "refs",
  DepartSelect: "refs",
  Picture: "files",
  File: "files",
};

const fieldOf = (inputType: Text) => fields[inputType ?? ""] ?? "text";

/** The value as the back end keeps it: a text, into which lists are written as JSON. */
export function wireValue(inputType: Text, { text, choices, refs, files }: Filled): string {
  const stored = files.filter(isStored);
  switch (inputType) {
    case "MultiSelect":
      return JSON.stringify(choices);
    case "DepartSelect":
      return JSON.stringify(refs.map(({ id }) => id));
    case "StaffSelect":
    case "ProjectSelect":
      return JSON.stringify(refs.map(({ id, name }) => ({ id, name })));
    case "Picture":
      return JSON.stringify(
        stored.map(({ fileName, uri }) => ({ fileType: "Pic", fileName, uri })),
      );
    case "File":
      return JSON.stringify(
        stored.map(({ fileName, uri, fileType }) => ({ name: fileName, uri, fileType })),
      );
    default:
      return text;
  }
}

export const isBlank = (inputType: Text, filled: Filled = nothing) =>
  ["", "[]"].includes(wireValue(inputType, filled));

/** The value as drafts keep it, and as a sheet that is sent again brings it. */
export const plainValue = (inputType: Text, filled: Filled): unknown =>
  fieldOf(inputType) === "files" ? filled.files.filter(isStored) : filled[fieldOf(inputType)];

type AnyFile = UploadItem & { name?: Text };

/** Departments start empty: a sheet names them by their ids alone. */
export function readValue(inputType: Text, value: unknown): Filled {
  const field = fieldOf(inputType);
  if (field === "text") return { ...nothing, text: String(value ?? "") };
  if (!Array.isArray(value) || inputType === "DepartSelect") return nothing;
  if (field === "choices") return { ...nothing, choices: value.map(String) };
  if (field === "refs") return { ...nothing, refs: value as Ref[] };
  const files = (value as AnyFile[]).map(({ name, ...file }) => ({
    ...file,
    fileType: inputType === "Picture" ? "Pic" : file.fileType,
    fileName: file.fileName ?? name ?? "",
    uri: file.uri || file.url,
  }));
  return { ...nothing, files };
}

/** What the rules of attendance see of the form that they belong to. */
export interface Filling {
  readonly inputs: readonly { title: Text; inputType: Text }[];
  textOf(title: string): string;
  set(title: string, filled: Partial<Filled>): void;
}
