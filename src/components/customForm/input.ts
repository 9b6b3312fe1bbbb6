import type { Answer } from "./answers";

type Text = string | null;

/** What a company has a form ask. */
export interface CustomInput {
  inputType: Text;
  title: Text;
  /** Stands where the answer will, and says what is missing. */
  tip: Text;
  required: boolean | null;
  options: readonly Text[] | null;
  isDateTime: boolean | null;
  isSingleSelect: boolean | null;
  projectInputType: Text;
}

export interface InputRowProps {
  input: CustomInput;
  answer: Answer;
  onChange: (answer: Partial<Answer>) => void;
  /** Whose people and projects are offered; the current company's when left out. */
  companyId?: string;
}

export const rowOf = ({ title, required, tip }: CustomInput) => ({
  title: title ?? "",
  required: required === true,
  placeholder: tip || "请选择",
});
