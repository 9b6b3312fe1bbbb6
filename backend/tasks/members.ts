import type { Context } from "../core/area";
import { Refusal } from "../core/errors";
import { mustBelong, staffOf } from "../people/rights";

/** The project's members and its company's staff read what belongs to everybody there. */
export function mayRead(projectId: string | null | undefined, context: Context) {
  const companyId = context.db.of("projects").get(projectId)?.companyId;
  if (!staffOf(companyId, context)) mustBelong(projectId, context);
}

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
