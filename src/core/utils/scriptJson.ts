/** JSON that can stand inside a script element: no text in it can end the element. */
export const scriptJson = (value: unknown) =>
  (JSON.stringify(value) ?? "null").replace(
    /[<\u2028\u2029]/g,
    (sign) => `\\u${sign.charCodeAt(0).toString(16).padStart(4, "0")}`,
  );
