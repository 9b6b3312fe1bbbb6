const codes = Array.from({ length: 99 }, (_, at) => String(at + 1).padStart(2, "0"));

/**
 * The code proposed for the next of so many: that of what it belongs to, and a number of two digits.
 * One that is taken is passed over, since others may have been deleted.
 */
export function nextCode(
  prefix: string,
  count: number,
  taken: readonly (string | null | undefined)[],
) {
  const first = Math.min(count, codes.length - 1);
  const inTurn = [...codes.slice(first), ...codes.slice(0, first)];
  return prefix + (inTurn.find((code) => !taken.includes(prefix + code)) ?? codes.at(-1));
}
