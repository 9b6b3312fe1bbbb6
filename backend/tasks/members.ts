import { Refusal } from "../core/errors";

/** The application whose managers look after all tasks. */
export const TASKS = "P_0300";

export function mustFill(value: string | null | undefined, message: string) {
  if (!value?.trim()) throw new Refusal("FIELD_MISSING", message);
}

/** What a form leaves out, or sends as nothing, stays as it is. */
export const given = <T extends object>(form: T) =>
  Object.fromEntries(Object.entries(form).filter(([, value]) => value !== null)) as {
    [K in keyof T]: Exclude<T[K], null>;
  };
