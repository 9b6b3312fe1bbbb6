import type { Answer } from "@/components/customForm/answers";

/** What the rules of attendance see of the form that they belong to. */
export interface Filling {
  readonly inputs: readonly { title: string | null; inputType: string | null }[];
  textOf(title: string): string;
  set(title: string, answer: Partial<Answer>): void;
}
