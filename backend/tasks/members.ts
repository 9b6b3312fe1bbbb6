import { Refusal } from "../core/errors";

/** The application whose managers look after all tasks. */
export const TASKS = "P_0300";

export function mustFill(value: string | null | undefined, message: string) {
  if (!value?.trim()) throw new Refusal("FIELD_MISSING", message);
}
