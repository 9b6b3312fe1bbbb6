import { formatDate } from "@/core/utils/dates";
import { isProposed } from "./place";

/**
 * Some of a form's fields, by name and value. One that was emptied has no value, as JSON has none
 * for it; a text or a list changes as a whole, under no name.
 */
export type Changes = readonly (readonly [name: string, value?: unknown])[];

type Fields = Record<string, unknown>;

const fieldsOf = (form: object | string) =>
  (typeof form === "string" || Array.isArray(form) ? { "": form } : form) as Fields;

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/** What a form says otherwise than it did before. */
export function changesOf(now: object | string, before: object | string): Changes {
  const old = fieldsOf(before);
  return Object.entries(fieldsOf(now))
    .filter(([name, value]) => !isSame(value, old[name]))
    .map(([name, value]) => (value === undefined ? [name] : [name, value]));
}

/**
 * What a form has just proposed by itself: a moment as "now", or a place. It is what the user
 * means, also later on.
 */
export function proposalsOf(form: object | string): Changes {
  const now = formatDate(new Date(), "yyyy-MM-dd hh:mm");
  const fields = fieldsOf(form);
  const hasPlace = "backupName" in fields;
  return Object.entries(fields).filter(
    ([name, value]) => (hasPlace && isProposed(name)) || JSON.stringify(value)?.includes(now),
  );
}

/** Lays changes over what a form holds by now. */
export function withChanges<F extends object | string>(form: F, changes: Changes): F {
  const fields = { ...fieldsOf(form), ...Object.fromEntries(changes) };
  return ("" in fields ? fields[""] : fields) as F;
}
