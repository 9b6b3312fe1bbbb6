/** The names of a photo's labels on one line. */
export const labelText = (names: readonly string[]) =>
  names.join(",") + (names.length >= 3 ? "等" : "");
