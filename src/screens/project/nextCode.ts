/** The code proposed for the next of so many: that of what it belongs to, and a number of two digits. */
export const nextCode = (prefix: string, count: number) =>
  prefix + String(Math.min(count + 1, 99)).padStart(2, "0");
