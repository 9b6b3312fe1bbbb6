import { formatDate } from "@/core/utils/dates";
import { isSame, merged } from "./merged";
import { isProposed } from "./place";

/**
 * Some of a form's fields, by name and value. One that was emptied has no value, as JSON has none
 * for it; a text or a list changes as a whole, under no name. What colleagues change, too, comes with
 * what it was before, unless it is a plain value.
 */
export type Changes = readonly (readonly [name: string, value?: unknown, before?: unknown])[];

type Fields = Record<string, unknown>;

const fieldsOf = (form: object | string) =>
  (typeof form === "string" || Array.isArray(form) ? { "": form } : form) as Fields;

/** What a form says otherwise than it did before. */
export function changesOf(
  now: object | string,
  before: object | string,
  isShared = false,
): Changes {
  const old = fieldsOf(before);
  return Object.entries(fieldsOf(now))
    .filter(([name, value]) => !isSame(value, old[name]))
    .map(([name, value]) => {
      if (value === undefined) return [name];
      return isShared && value instanceof Object ? [name, value, old[name]] : [name, value];
    });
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

/** Lays changes over what a form holds by now; `tried` as for `merged`. */
export function withChanges<F extends object | string>(
  form: F,
  changes: Changes,
  tried?: object | null,
): F {
  const fields = { ...fieldsOf(form) };
  const sent = (tried ?? {}) as Fields;
  for (const [name, value, before] of changes) {
    fields[name] = before ? merged(value, before, fields[name], sent[name]) : value;
  }
  return ("" in fields ? fields[""] : fields) as F;
}
