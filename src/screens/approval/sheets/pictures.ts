import { listOf } from "./sheetText";

/** The addresses of a value's pictures, which may come alone or in records. */
export const addressesOf = (value: string | null | undefined): string[] =>
  listOf(value)
    .map((item) => (typeof item === "string" ? item : (item as { uri?: string } | null)?.uri))
    .filter((uri) => typeof uri === "string" && uri !== "") as string[];
