/** "float" and "int" keep digits; anything else only brings the numeric keyboard. */
export type Numeric = "float" | "int" | boolean;

/** What remains of a typed or pasted text in a numeric field. */
export function numericText(text: string, numeric?: Numeric): string {
  if (numeric === "int") return text.replace(/\D/g, "").replace(/^0/, "");
  if (numeric !== "float") return text;
  const [whole = "", ...rest] = text
    .replace(/[^\d.]/g, "")
    .replace(/^\./, "")
    .replace(/\.{2,}/g, ".")
    .split(".");
  return rest.length === 0 ? whole : `${whole}.${rest.join("")}`;
}
