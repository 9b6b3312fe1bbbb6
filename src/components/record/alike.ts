import { formatDate } from "@/core/utils/dates";

const TIME = /^\d{4}[-/]\d{1,2}[-/]\d{1,2}/;

/** What one field says: nothing is nothing, and times count to the minute. */
function textOf(value: unknown) {
  if (typeof value === "string" && TIME.test(value)) return formatDate(value, "yyyy-MM-dd hh:mm");
  return typeof value === "object" && value !== null ? JSON.stringify(value) : String(value ?? "");
}

/** The stored records that say the same in all of these fields. */
export const alike = <F extends string, R extends { [field in F]?: unknown }>(
  stored: readonly R[],
  sent: { [field in F]?: unknown },
  fields: readonly F[],
) =>
  stored.filter((record) => fields.every((field) => textOf(record[field]) === textOf(sent[field])));

/** Ids for what has none: with one more than before, the last is the one whose answer was lost. */
export const numbered = (entries: readonly unknown[]) => entries.map((_, at) => ({ id: `${at}` }));
