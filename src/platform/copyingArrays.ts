/** Array methods of 2023, for phones and browsers whose script engine is older. */
const copying = {
  toSorted<T>(this: readonly T[], compare?: (a: T, b: T) => number) {
    return [...this].sort(compare);
  },
  toReversed<T>(this: readonly T[]) {
    return [...this].reverse();
  },
  toSpliced<T>(this: readonly T[], ...change: Parameters<T[]["splice"]>) {
    const copy = [...this];
    copy.splice(...change);
    return copy;
  },
  with<T>(this: readonly T[], index: number, value: T) {
    const copy = [...this];
    // A negative index counts from the end: -1 in a list of three is 3 - 1 = 2.
    copy[index < 0 ? copy.length + index : index] = value;
    return copy;
  },
};

for (const [name, value] of Object.entries(copying)) {
  // An engine's own method stays in use.
  if (name in Array.prototype) continue;
  // Properties defined this way are not enumerable; a plain assignment would show up in every
  // for...in loop over an array.
  Object.defineProperty(Array.prototype, name, { value, configurable: true, writable: true });
}
