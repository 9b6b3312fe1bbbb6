/** What a form leaves out, or sends as nothing, stays as it is. */
export const given = <T extends object>(form: T) =>
  Object.fromEntries(
    Object.entries(form).filter(([, value]) => value !== null && value !== undefined),
  ) as { [K in keyof T]: Exclude<T[K], null> };
