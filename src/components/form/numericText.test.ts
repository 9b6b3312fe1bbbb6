/*
 * Fixes what numericText keeps in each mode, as rows of mode, input and result.
 */
import { numericText } from "./numericText";

// In "...5" the first point is dropped and the other two merge, leaving ".5".
test.each([
  ["float", "12.3.4", "12.34"],
  ["float", "a1b2", "12"],
  ["float", ".5", "5"],
  ["float", "...5", ".5"],
  ["float", "1..2", "1.2"],
  ["float", "5.", "5."],
  ["float", ".", ""],
  ["int", "1.5", "15"],
  ["int", "0", ""],
  ["int", "007", "07"],
  [true, "1.2.3", "1.2.3"],
] as const)("%s: %s becomes %s", (numeric, text, kept) => {
  expect(numericText(text, numeric)).toBe(kept);
});
