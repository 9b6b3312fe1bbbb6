import { codeToText } from "element-china-area-data";

const names: Record<string, string | undefined> = codeToText;

/** A place of the administrative table: province, city and district by the code's digits. */
export function regionOf(code: string | null | undefined) {
  if (!code) return null;
  const levels = [code.slice(0, 2), code.slice(0, 4), code].map((part) => names[part]);
  const known = levels.filter((name, at) => name && name !== levels[at - 1]);
  return { id: code, code, name: known.at(-1), fullName: known.join(" ") };
}
