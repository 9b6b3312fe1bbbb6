/*
 * Checks that typed text becomes a positive whole count or null.
 */
import { countOf } from "./crew";

test.each([
  ["12人", 12],
  ["0012.5.3", 12],
  [".5", 5],
  ["0", null],
  ["0.5", null],
  ["", null],
])("%j counts as %j", (text, count) => expect(countOf(text)).toBe(count));
