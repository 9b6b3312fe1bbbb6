/** What a form has said; a field that it left out stays as it is. */
export const given = <T extends object>(form: T) =>
  Object.fromEntries(Object.entries(form).filter(([, value]) => value !== undefined)) as T;
